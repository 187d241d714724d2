import { resolve } from 'node:path';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin } from 'vite';
import { buildContentSecurityPolicy } from './main/config/content-security-policy.ts';
import { libraryLook } from './tools/library-look.ts';

/** A page loaded as a file gets no response headers, so the built page carries its policy itself. */
function packagedPolicy(): Plugin {
  return {
    name: 'packaged-policy',
    apply: 'build',
    transformIndexHtml: () => [
      {
        tag: 'meta',
        injectTo: 'head-prepend',
        attrs: { 'http-equiv': 'Content-Security-Policy', content: buildContentSecurityPolicy() },
      },
    ],
  };
}

/** `--mode kit` builds the page that shows the whole control kit, which no package contains. */
export default defineConfig(({ mode }) => {
  const isKit = mode === 'kit';
  return {
    root: 'ui',
    base: './',
    cacheDir: '../.cache/vite',
    // The page reads the switches that it shares with the main process by the same names.
    envPrefix: ['VITE_', 'KORVANO_ENABLE_'],
    plugins: [react(), libraryLook(), packagedPolicy()],
    optimizeDeps: { rolldownOptions: { plugins: [libraryLook()] } },
    server: { host: 'localhost', port: 5173 },
    build: {
      outDir: isKit ? '../.cache/kit' : '../dist/ui',
      emptyOutDir: true,
      target: 'chrome130',
      modulePreload: { polyfill: false },
      assetsInlineLimit: 0,
      chunkSizeWarningLimit: 4000,
      rolldownOptions: { input: resolve(isKit ? 'ui/kit/index.html' : 'ui/index.html') },
    },
  };
});

import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export interface ViewerFile {
  readonly path: string;
  readonly mediaType: string;
}

const SCRIPT = 'text/javascript; charset=utf-8';
const TYPEFACE = '@fontsource-variable/source-sans-3/files/source-sans-3-latin-wght-normal.woff2';

/** The viewer's own files, by their addresses. */
const BUILT: Readonly<Record<string, readonly [file: string, mediaType: string]>> = {
  '/viewer': ['viewer.html', 'text/html; charset=utf-8'],
  '/viewer.css': ['viewer.css', 'text/css; charset=utf-8'],
  '/viewer.js': ['viewer.js', SCRIPT],
};

const PDF_LIBRARY: Readonly<Record<string, string>> = {
  '/pdf/pdf.mjs': 'legacy/build/pdf.min.mjs',
  '/pdf/pdf.worker.mjs': 'legacy/build/pdf.worker.min.mjs',
};
/** What the library loads for some documents: without it their letters or pictures stay blank. */
const PDF_RESOURCE = /^\/pdf\/((?:cmaps|iccs|standard_fonts|wasm)\/\w[\w.-]*)$/;

/** The installed file that the viewer page gets under an address; none for any other address. */
export function findViewerFile(
  address: string,
  { isPdf }: { readonly isPdf: boolean },
): ViewerFile | undefined {
  if (Object.hasOwn(BUILT, address)) {
    const [file = '', mediaType = ''] = BUILT[address] ?? [];
    return { path: join(builtFolder(), file), mediaType };
  }
  const { resolve } = createRequire(import.meta.url);
  if (address === '/source-sans-3.woff2') return { path: resolve(TYPEFACE), mediaType: 'font/woff2' };
  if (!isPdf) return undefined;
  const inPackage = (file: string) => join(dirname(resolve('pdfjs-dist/package.json')), file);
  if (Object.hasOwn(PDF_LIBRARY, address))
    return { path: inPackage(PDF_LIBRARY[address] ?? ''), mediaType: SCRIPT };
  const resource = PDF_RESOURCE.exec(address)?.[1];
  if (!resource) return undefined;
  const mediaType = resource.endsWith('.js') ? SCRIPT : 'application/octet-stream';
  return { path: inPackage(resource), mediaType };
}

/** Found from wherever this module runs: built, or as a test. */
function builtFolder(): string {
  let folder = dirname(fileURLToPath(import.meta.url));
  for (; folder !== dirname(folder); folder = dirname(folder)) {
    const built = join(folder, 'dist/main/preview');
    if (existsSync(built)) return built;
  }
  throw new Error('The page for previews is not built.');
}

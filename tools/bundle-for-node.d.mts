import type { BuildOptions } from 'esbuild';

export const BUNDLE_FOR_NODE: BuildOptions;

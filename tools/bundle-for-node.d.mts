import type { BuildOptions, OnResolveArgs } from 'esbuild';

export declare function isBundled(wanted: Pick<OnResolveArgs, 'kind' | 'path' | 'importer'>): boolean;
export const BUNDLE_FOR_NODE: BuildOptions;

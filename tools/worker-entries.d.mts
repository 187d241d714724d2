export declare function workerEntries(files: readonly string[]): Record<string, string>;

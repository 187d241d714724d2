export interface LaunchMode {
  /** Tests drive this run: several may run at once, and the clocks can be moved. Never in a packaged application. */
  readonly isE2E: boolean;
  /** Replaces the user-data folder; empty to leave it alone. */
  readonly userDataDirOverride: string;
}

export function resolveE2eMode({
  isPackaged,
  devBuild = !isPackaged,
  env = {},
}: {
  isPackaged: boolean;
  devBuild?: boolean;
  env?: NodeJS.ProcessEnv;
}): LaunchMode {
  return {
    isE2E: !isPackaged && env['KORVANO_E2E'] === '1',
    userDataDirOverride: devBuild ? (env['KORVANO_USER_DATA_DIR'] ?? '').trim() : '',
  };
}

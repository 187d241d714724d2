import { spawn } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { dirname } from 'node:path';

/** Replaces the application with what was downloaded, once this process has ended. */
export interface InstallTool {
  /** Throws with the reason when this copy cannot be replaced. */
  assertReplaceable(): void;
  install(file: string, options: { readonly isRelaunch: boolean }): void;
}

/** The former application comes back when the new one cannot take its place. */
const REPLACE_BUNDLE = `
while kill -0 "$1" 2>/dev/null; do sleep 0.3; done
work=$(mktemp -d "$3.update.XXXXXX") || exit 1
if ditto -x -k "$2" "$work/new" && set -- "$1" "$2" "$3" "$4" "$work"/new/*.app &&
  codesign --verify --deep --strict "$5" && mv "$3" "$work/former.app"; then
  mv "$5" "$3" || mv "$work/former.app" "$3"
fi
[ -e "$3" ] && rm -rf "$work"
[ "$4" = relaunch ] && open "$3"
`;

type Start = (program: string, programArguments: readonly string[]) => void;

const startDetached: Start = (program, programArguments) =>
  spawn(program, programArguments, { detached: true, stdio: 'ignore' }).unref();

/** None where nothing can be installed from a download. */
export function installToolFor(
  platform: string,
  executablePath: string,
  start: Start = startDetached,
): InstallTool | undefined {
  if (platform === 'win32')
    return {
      assertReplaceable() {},
      install: (file, { isRelaunch }) => start(file, ['/S', ...(isRelaunch ? ['/relaunch'] : [])]),
    };
  const bundle = /^.*?\.app(?=\/)/.exec(executablePath)?.[0];
  if (platform !== 'darwin' || !bundle) return undefined;
  return {
    assertReplaceable() {
      try {
        accessSync(dirname(bundle), constants.W_OK);
      } catch {
        throw new Error(
          'Korvano cannot replace itself here. Move it to your Applications folder and try again.',
        );
      }
    },
    install: (file, { isRelaunch }) =>
      start('/bin/sh', [
        '-c',
        REPLACE_BUNDLE,
        'sh',
        String(process.pid),
        file,
        bundle,
        isRelaunch ? 'relaunch' : 'stay',
      ]),
  };
}

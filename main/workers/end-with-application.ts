import { type SpawnOptions, spawn } from 'node:child_process';
import { system32 } from '../config/system-tools.ts';

export interface WatcherCommand {
  readonly program: string;
  readonly args: readonly string[];
  readonly options?: SpawnOptions;
}

/** A small program of the system that waits for its input to close, and then ends the process. */
export function watcherCommand(pid: number, platform: NodeJS.Platform = process.platform): WatcherCommand {
  if (platform === 'win32')
    return {
      program: system32('cmd.exe'),
      args: ['/d', '/s', '/c', `"set /p _= & ${system32('taskkill.exe')} /f /pid ${pid}"`],
      options: { windowsVerbatimArguments: true },
    };
  return { program: '/bin/sh', args: ['-c', 'read -r _; kill -9 "$0"', String(pid)] };
}

/**
 * Sees to it that a program which knows nothing of us ends when this process does, also when it is killed: the pipe to the
 * watcher closes then. To be called off as soon as the program has ended, since its pid may be given to another.
 */
export function endWithApplication(pid: number | undefined): () => void {
  if (pid === undefined) return () => {};
  const { program, args, options } = watcherCommand(pid);
  const watcher = spawn(program, args, {
    ...options,
    stdio: ['pipe', 'ignore', 'ignore'],
    windowsHide: true,
  });
  watcher.once('error', (error) => console.warn('[processes] nobody watches over a program:', error.message));
  watcher.stdin?.on('error', () => {});
  watcher.unref();
  return () => void watcher.kill('SIGKILL');
}

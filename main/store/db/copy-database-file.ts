import { execFile, spawnSync } from 'node:child_process';
import { promisify } from 'node:util';

const COPY = `try { require('node:fs').copyFileSync(process.argv[1], process.argv[2]); }
  catch (error) { process.stdout.write(String(error.code)); process.exit(1); }`;

/**
 * As `copyFileSync`, for the file of a database that may be open. Another process copies it, since closing the file here
 * would take back the locks of every connection of this one.
 */
export function copyDatabaseFile(from: string, to: string): void {
  const { status, stdout } = spawnSync(process.execPath, ['-e', COPY, from, to], {
    env: {},
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'ignore'],
    windowsHide: true,
  });
  if (status !== 0) throw copyingFailed(stdout);
}

/** The same of one that nothing changes meanwhile, so that nobody has to wait for it. */
export async function copyHeldDatabaseFile(from: string, to: string): Promise<void> {
  try {
    await promisify(execFile)(process.execPath, ['-e', COPY, from, to], { env: {}, windowsHide: true });
  } catch (error) {
    throw copyingFailed((error as { stdout?: string }).stdout);
  }
}

const copyingFailed = (code?: string) =>
  Object.assign(new Error('The database could not be copied.'), { code });

import { mkdtempSync, rmSync } from 'node:fs';
import { createServer, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';

/** Stands for a desktop that is asked through a socket: what was recorded of a real one is said again, in hexadecimal. */
export function playDesktop() {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-desktop-'));
  const path = join(folder, 'socket');
  let socket: Socket | undefined;
  let questions = '';
  const server = createServer((connected) => {
    socket = connected;
    connected.on('data', (data) => {
      questions += data.toString('hex');
    });
  }).listen(path);
  onTestFinished(() => {
    socket?.destroy();
    server.close();
    rmSync(folder, { recursive: true });
  });
  return {
    path,
    /** All that it was asked so far. */
    questions: () => questions,
    say: (hex: string) => socket?.write(Buffer.from(hex, 'hex')),
    end: () => socket?.end(),
  };
}

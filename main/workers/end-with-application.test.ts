import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { expect, onTestFinished, test, vi } from 'vitest';
import { watcherCommand } from './end-with-application.ts';

test('a program ends with the process that started its watcher, however that ends', async () => {
  const program = spawn('/bin/sleep', ['60']);
  onTestFinished(() => void program.kill());
  const watcher = JSON.stringify(watcherCommand(program.pid ?? 0));
  const application = spawn(process.execPath, [
    '-e',
    `const { program, args } = ${watcher};
     require('node:child_process').spawn(program, args, { stdio: ['pipe', 'ignore', 'ignore'] });
     setInterval(() => {}, 1000);
     console.log('started');`,
  ]);
  await once(application.stdout, 'data');
  expect(program.signalCode).toBeNull();
  application.kill('SIGKILL');
  await expect.poll(() => program.signalCode).toBe('SIGKILL');
});

test('Windows has programs of its own for it', () => {
  vi.stubEnv('SystemRoot', 'C:\\Windows');
  onTestFinished(() => void vi.unstubAllEnvs());
  expect(watcherCommand(42, 'win32')).toEqual({
    program: 'C:\\Windows\\System32\\cmd.exe',
    args: ['/d', '/s', '/c', '"set /p _= & C:\\Windows\\System32\\taskkill.exe /f /pid 42"'],
    options: { windowsVerbatimArguments: true },
  });
});

/*
 * Follows a real shell from waiting to being the program that was asked for. Each process that is
 * started goes into a list: its length tells when the refill has come, its order which shell was
 * taken.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { expect, test, vi } from 'vitest';
import { type Command, WaitingProcesses } from './waiting-processes.ts';

test('a process that waits becomes the program, with its words, its pipes and its messages', async () => {
  const started: ChildProcess[] = [];
  const waiting = new WaitingProcesses(({ program, args }: Command) => {
    const child = spawn(program, args, {
      stdio: ['pipe', 'pipe', 'inherit', 'ipc'],
      serialization: 'advanced',
    });
    started.push(child);
    return child;
  });
  const program = `process.send(new Map([[process.argv[1], 1]]));
    process.stdin.once('data', (bytes) => process.stdout.write(bytes, () => process.exit()));`;
  // Words go to the shell a line each, so the program's own line break becomes a blank. The last
  // word holds a backslash and an n, not a line break.
  const command = {
    program: process.execPath,
    args: ['-e', program.replace('\n', ' '), `it's $HOME "\\n" *`],
  };
  expect(waiting.become(command)).toBeUndefined();

  waiting.keep();
  await vi.waitFor(() => expect(started).toHaveLength(2), 15_000);
  // Refused without using up a shell, so the next call still gets the first one. `exec` keeps its
  // pid.
  expect(waiting.become({ ...command, args: ['two\nlines'] })).toBeUndefined();
  const child = waiting.become(command);
  expect(child?.pid).toBe(started[0]?.pid);
  child?.stdin?.write('bytes');
  const [message] = await once(child as ChildProcess, 'message');
  expect(message).toEqual(new Map([[`it's $HOME "\\n" *`, 1]]));
  expect(String((await once(child?.stdout as NodeJS.ReadableStream & NodeJS.EventEmitter, 'data'))[0])).toBe(
    'bytes',
  );

  // Another takes its place, and none outlasts whoever might ask it.
  await vi.waitFor(() => expect(started).toHaveLength(3), 15_000);
  // At the end of its input the shell's `read` fails, its loop ends and it exits with 0. The first
  // exit also stops the refilling.
  for (const idle of started.slice(1)) {
    idle.ref();
    idle.stdin?.end();
    expect(await once(idle, 'exit')).toEqual([0, null]);
  }
});

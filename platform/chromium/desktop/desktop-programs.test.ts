import { chmodSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { PowerEvent } from '../../power-monitor.ts';
import { KeyringStorage } from './keyring-storage.ts';
import { ZenityDialogs } from './linux/program-dialogs.ts';
import { SecretService } from './linux/secret-service.ts';
import { LinuxSleepWatcher } from './linux/sleep-watcher.ts';
import { MacSleepWatcher } from './macos/sleep-watcher.ts';
import { DesktopPowerMonitor } from './power-monitor.ts';
import { SystemTools } from './system-tools.ts';
import { PowerShell } from './windows/powershell.ts';
import { WindowsSleepWatcher } from './windows/sleep-watcher.ts';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'desktop-'));
});
afterEach(() => rmSync(folder, { recursive: true, force: true }));

/** The desktop's programs as shell scripts, which find the test's folder in $FOLDER. */
function installPrograms(scripts: Record<string, string>): SystemTools {
  for (const [name, script] of Object.entries(scripts)) {
    writeFileSync(join(folder, name), `#!/bin/sh\n${script}\n`);
    chmodSync(join(folder, name), 0o755);
  }
  return new SystemTools({ environment: { ...process.env, FOLDER: folder } }, [folder]);
}

test('the keyring keeps one key for every run, and makes no other while it cannot be read', async () => {
  const tools = installPrograms({
    'secret-tool': `[ -e $FOLDER/locked ] && { echo 'The keyring is locked' >&2; exit 1; }
      [ -e $FOLDER/silent ] && kill $$
      [ -e $FOLDER/lost ] && { echo 'GTask finalized without ever returning' >&2; exec sleep 50; }
      [ $1 = lookup ] && [ -e $FOLDER/dismissed ] && exit 1
      if [ $1 = store ]; then cat > $FOLDER/key; else cat $FOLDER/key 2>/dev/null; fi`,
  });
  const open = async () => {
    const storage = new KeyringStorage(new SecretService(tools, 'Korvano'));
    await storage.open();
    return storage;
  };
  const sealed = (await open()).encrypt('a sealed text');

  for (const [state, reason] of [
    ['locked', 'The keyring is locked'],
    ['dismissed', 'The keyring is locked'],
    ['silent', 'did not answer'],
    ['lost', 'did not answer'],
  ] as const) {
    writeFileSync(join(folder, state), '');
    await expect(open()).rejects.toThrow(reason);
    rmSync(join(folder, state));
  }

  expect((await open()).decrypt(sealed)).toBe('a sealed text');
  const altered = sealed.map((byte, index) => (index === sealed.length - 1 ? byte ^ 1 : byte));
  expect(() => new KeyringStorage(new SecretService(tools, 'Korvano')).decrypt(sealed)).toThrow('no keyring');
  await expect(open().then((storage) => storage.decrypt(altered))).rejects.toThrow();
});

test('the computer falls asleep only when everybody has heard of it', async () => {
  const signal = (value: boolean) => `printf 'signal sender=:1.4\\n   bool'; printf 'ean ${value}\\n'`;
  const tools = installPrograms({
    'systemd-inhibit': 'echo $$ > $FOLDER/inhibitor; exec cat',
    'dbus-monitor': `[ $1 = --session ] && exec sleep 9
      until [ -s $FOLDER/inhibitor ]; do sleep 0.05; done
      ${signal(true)}
      while kill -0 $(cat $FOLDER/inhibitor) 2>/dev/null; do sleep 0.05; done
      ${signal(false)}; exec sleep 9`,
  });
  const isHeldBack = () => {
    try {
      return process.kill(Number(readFileSync(join(folder, 'inhibitor'), 'utf8')), 0);
    } catch {
      return false;
    }
  };
  const heard: [PowerEvent, boolean][] = [];
  const monitor = new DesktopPowerMonitor(new LinuxSleepWatcher(tools, 'Korvano'));
  monitor.on('suspend', (waitFor) => waitFor(wait(100).then(() => heard.push(['suspend', isHeldBack()]))));
  monitor.on('resume', () => heard.push(['resume', isHeldBack()]));
  monitor.start();

  await expect.poll(() => heard).toHaveLength(2);
  expect(heard).toEqual([
    ['suspend', true],
    ['resume', false],
  ]);
  await expect.poll(isHeldBack).toBe(true);
  monitor.stop();
});

test('whoever listens for the screen lock has a successor, later each time, until the application ends', async () => {
  const tools = installPrograms({
    'dbus-monitor': `[ $1 = --system ] && exec sleep 9
      echo >> $FOLDER/starts; printf 'signal\\n   boolean true\\n'`,
  });
  const planned: [start: () => void, pause: number][] = [];
  const plan = (start: () => void, pause: number) => ({ unref: () => planned.push([start, pause]) });
  const setTimeout = vi.spyOn(globalThis, 'setTimeout').mockImplementation(plan as never);
  const nextStart = async () => {
    await expect.poll(() => planned).toHaveLength(1);
    return planned.pop() ?? expect.unreachable();
  };
  const monitor = new DesktopPowerMonitor(new LinuxSleepWatcher(tools, 'Korvano'));
  let locks = 0;
  monitor.on('screen-locked', () => locks++);
  try {
    monitor.start();
    for (const expected of [1000, 2000, 4000]) {
      const [start, pause] = await nextStart();
      expect(pause).toBe(expected);
      start();
    }
    const [start] = await nextStart();
    expect(locks).toBe(4);
    monitor.stop();
    start();
    expect(planned).toEqual([]);
    expect(readFileSync(join(folder, 'starts'), 'utf8')).toHaveLength(4);
  } finally {
    monitor.stop();
    setTimeout.mockRestore();
  }
});

test.each([
  ['macOS', 'osascript', 'sleep', (tools: SystemTools) => new MacSleepWatcher(tools)],
  ['Windows', 'powershell.exe', '4', (tools: SystemTools) => new WindowsSleepWatcher(new PowerShell(tools))],
] as const)(
  'whoever listens for the sleep of %s has a successor, and leaves no computer asleep',
  async (_, name, sleep, watch) => {
    const monitor = new DesktopPowerMonitor(watch(installPrograms({ [name]: `echo ${sleep}` })));
    const heard: PowerEvent[] = [];
    for (const event of ['suspend', 'resume'] as const) monitor.on(event, () => heard.push(event));
    monitor.start();
    try {
      await expect.poll(() => heard, { timeout: 5000 }).toHaveLength(4);
      expect(heard).toEqual(['suspend', 'resume', 'suspend', 'resume']);
    } finally {
      monitor.stop();
    }
  },
);

test('a message answers with the button pressed, the default one for the Enter key', async () => {
  const tools = installPrograms({
    zenity: `[ -e $FOLDER/closed ] && exit 1
      for option; do case $option in --extra-button=*) echo "\${option#*=}"; exit 1;; esac; done`,
  });
  const ask = () =>
    new ZenityDialogs(tools).showMessage({
      type: 'warning',
      message: 'Delete three documents?',
      buttons: ['Delete', 'Keep', 'Later'],
      defaultButton: 1,
    });
  expect(await ask()).toBe(1);
  writeFileSync(join(folder, 'closed'), '');
  expect(await ask()).toBe(2);
});

/*
 * Imports files into the built main process, which runs as a child process over its own data
 * folder, and kills it midway to check that the work is taken up again without loss or repetition.
 * A second test reports high system pressure and checks that documents wait until a person or a
 * calmer system lets them go on. Requests travel over the IPC channel as a task with one value,
 * and the next message back counts as the answer, so they have to be awaited one after another.
 * The bundle is built before the first test, and the shared vault variable lets the hook after
 * each test stop the process that is left.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { copyFileSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  makeLines,
  makePdf,
  makeScanPdf,
  scanPicture,
  textPage,
} from '@korvano/main/services/document-parsing/testing/make-documents.ts';
import { build } from 'esbuild';
import sharp from 'sharp';
import { afterEach, beforeAll, expect, test } from 'vitest';
import { BUNDLE_FOR_NODE } from '../../tools/bundle-for-node.mjs';
import { makeTemporaryFolder } from './start-application.ts';
import type { Tasks } from './vault-process.ts';

const FIXTURES = join(import.meta.dirname, '../fixtures');
const FILE_COUNT = 200;
/** Its own: another test may be building the same program at this moment. */
const PROGRAMS = '.cache/tests/processing';

beforeAll(() =>
  build({
    ...BUNDLE_FOR_NODE,
    entryPoints: [join(import.meta.dirname, 'vault-process.ts')],
    outdir: PROGRAMS,
  }),
);

/** The application's main process over one data folder, which may be killed and started again. */
class VaultProcess {
  /**
   * Belongs to the instance and not to one process, so a start after a kill finds the data that
   * the killed process left behind.
   */
  readonly #folder = makeTemporaryFolder();
  #process: ChildProcess | undefined;

  async start(): Promise<void> {
    this.#process = fork(join(PROGRAMS, 'vault-process.js'), [this.#folder], {
      stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
      env: { ...process.env, KORVANO_E2E: '1', KORVANO_E2E_SYSTEM_PRESSURE_STATE: 'normal' },
    });
    // Waits for the answer to 'open', so whoever awaits start can send the next task at once.
    await this.ask('open');
  }

  /**
   * The task's name picks both the type of its value and that of its answer. The value is a rest
   * parameter so that tasks without one, such as 'pending', can be asked with the name alone.
   */
  async ask<Task extends keyof Tasks>(
    task: Task,
    ...[value]: Parameters<Tasks[Task]>
  ): Promise<Awaited<ReturnType<Tasks[Task]>>> {
    this.#process?.send({ task, value });
    // Messages carry no number to match them with a request. Two overlapping calls would both take
    // the first answer that arrives.
    const [{ answer }] = await once(this.#process as ChildProcess, 'message');
    return answer;
  }

  async kill(): Promise<void> {
    // A process that a signal has ended keeps its signalCode. Without this check the hook after a
    // test would wait for an exit that has already happened.
    if (!this.#process || this.#process.signalCode) return;
    // SIGKILL cannot be caught, so the process gets no chance to finish its work or tidy up.
    this.#process.kill('SIGKILL');
    // The exit is awaited so that the next start does not run beside the old process over the same
    // folder.
    await once(this.#process, 'exit');
  }
}

let vault: VaultProcess;
afterEach(() => vault.kill());

/** Text, office files, PDFs and scans, and some that cannot be read. No two are the same. */
async function makeFiles(): Promise<string[]> {
  const folder = makeTemporaryFolder();
  const paths: string[] = [];
  const add = (name: string, content: string | Uint8Array) => {
    const path = join(folder, name);
    writeFileSync(path, content);
    paths.push(path);
  };
  for (const name of readdirSync(join(FIXTURES, 'documents')).filter((file) => !file.endsWith('.md'))) {
    copyFileSync(join(FIXTURES, 'documents', name), join(folder, name));
    paths.push(join(folder, name));
  }
  const page = textPage(makeLines(1, 12));
  add('protected.pdf', await makePdf([page], { password: 'secret' }));
  add('broken.pdf', '%PDF-1.7 and nothing else');
  add('blank.txt', ' \n');
  const picture = await sharp({ create: { width: 600, height: 300, channels: 3, background: 'white' } })
    .composite([
      {
        input: Buffer.from(
          '<svg width="600" height="300"><text x="40" y="150" font-size="40">Invoice 2024-118</text></svg>',
        ),
      },
    ])
    .png()
    .toBuffer();
  add('photo.png', picture);
  add('scan.pdf', await makeScanPdf([await scanPicture(picture, { noise: 8 })]));
  for (let index = 0; index < 50; index++)
    add(`letter-${index}.pdf`, await makePdf([textPage(makeLines(index, 20))]));

  const texts = readdirSync(join(FIXTURES, 'printed-documents')).map((name) =>
    readFileSync(join(FIXTURES, 'printed-documents', name), 'utf8'),
  );
  const endings = ['txt', 'md', 'html', 'csv'];
  // Fills the list up to FILE_COUNT, however many fixtures there are. Number 102 becomes
  // document-102.html, as 102 % 4 is 2, and its closing line "Copy 102" keeps it different from
  // other files with the same text.
  while (paths.length < FILE_COUNT) {
    const number = paths.length;
    add(`document-${number}.${endings[number % 4]}`, `${texts[number % texts.length]}\nCopy ${number}\n`);
  }
  return paths;
}

test('killed again and again, the application reads every document once and loses none', async () => {
  vault = new VaultProcess();
  const files = await makeFiles();
  await vault.start();
  expect(await vault.ask('import', files)).toHaveLength(FILE_COUNT);

  // The limits fall so that each round has to get further before its kill: with 200 files, the
  // first comes once fewer than 170 are pending, and the last with fewer than 50 to go.
  for (const left of [170, 110, 50]) {
    await expect.poll(() => vault.ask('pending')).toBeLessThan(left);
    await vault.kill();
    await vault.start();
  }
  await expect.poll(() => vault.ask('pending')).toBe(0);

  const documents = await vault.ask('report');
  // 200 different names show that none is lost, and a list of just 200 entries shows that none is
  // there twice.
  expect(new Set(documents.map(({ originalName }) => originalName)).size).toBe(FILE_COUNT);
  expect(documents).toHaveLength(FILE_COUNT);
  const unread = documents.filter(({ status }) => status !== 'ready' && status !== 'needs_review');
  // The expected list is as long as the unread one, so this checks just the notes: one for each
  // document, ending in a full stop. Which documents they are is checked next.
  expect(unread).toMatchObject(unread.map(() => ({ notes: [expect.stringMatching(/\.$/)] })));
  expect(unread.map(({ originalName, status }) => `${originalName} ${status}`).sort()).toEqual([
    'broken.pdf failed',
    'protected.pdf password_required',
  ]);
});

test('a busy computer holds the reading back until a person wants it to go on', async () => {
  vault = new VaultProcess();
  await vault.start();
  // The end of the list lies past the fixtures and the files that cannot be read, so these six can
  // be read once they are let go.
  const files = (await makeFiles()).slice(-6);
  // Pressure comes before the import, or the reading could begin before there is a reason to wait.
  await vault.ask('press', 'critical');
  const [first = '', ...others] = await vault.ask('import', files);
  const stateOf = async (id: string) => {
    const document = (await vault.ask('report')).find((one) => one.id === id);
    // The reason for waiting goes before the status, so a document that is held back shows
    // 'system_resources' here.
    return document?.waitState?.reason ?? document?.status;
  };
  expect(await stateOf(first)).toBe('system_resources');

  await vault.ask('continue', first);
  await expect.poll(() => stateOf(first)).toMatch(/ready|needs_review/);
  // Letting one document go on must not release the other five.
  for (const id of others) expect(await stateOf(id)).toBe('system_resources');

  await vault.ask('press', 'normal');
  await expect.poll(() => vault.ask('pending')).toBe(0);
});

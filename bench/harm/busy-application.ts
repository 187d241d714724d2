import { createHash, randomUUID } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { KorvanoApi } from '@korvano/shared/bridge/korvano-api.ts';
import { FollowedPapers } from '../../tests/phone/followed-papers.ts';
import { Phone } from '../../tests/phone/phone.ts';
import { OpenApplication } from '../window/open-application.ts';
import { PASSWORD } from './harmed-vault.ts';

declare global {
  var korvano: KorvanoApi;
}

/** A paper that the application said to have, with what it said to have noted of it. */
export interface ConfirmedPaper {
  readonly id: string;
  readonly digest: string;
  note?: string;
  /** Given by the phone. */
  tag?: string;
}

const TEXTS = 'tests/fixtures/printed-documents';
/** They take a reader of their own, and longer. */
const OTHERS = ['letter.pdf', 'receipt.jpg'].map((name) => `tests/fixtures/documents/${name}`);
const SEARCHES = ['passports expiring next year', 'invoice', 'insurance', 'what did I pay for electricity'];
const LONGEST_WAIT_MS = 60_000;

export const digestOf = (bytes: Uint8Array): string => createHash('sha256').update(bytes).digest('hex');

/** One vault with a phone and a drive for its backups, through many starts, and all that was ever confirmed of it. */
export class BusyApplication {
  readonly papers: ConfirmedPaper[] = [];
  readonly #folder: string;
  readonly #sources: readonly string[];
  readonly #phonePapers = new FollowedPapers();
  #backups: string[] = [];
  #phone: Phone | undefined;
  #application: OpenApplication | undefined;
  #files = 0;

  constructor(folder: string) {
    this.#folder = folder;
    for (const name of ['data', 'new', 'drive']) mkdirSync(join(folder, name));
    const texts = readdirSync(TEXTS).map((name) => join(TEXTS, name));
    this.#sources = texts.flatMap((path, index) =>
      index % 8 === 0 ? [path, OTHERS[(index / 8) % 2] ?? path] : [path],
    );
  }

  get dataFolder(): string {
    return join(this.#folder, 'data');
  }

  async start(): Promise<void> {
    this.#application = await OpenApplication.start(this.dataFolder, {
      KORVANO_E2E_DIALOGS: join(this.#folder, 'dialogs'),
    });
  }

  async createVault(): Promise<void> {
    await this.#page.evaluate((password) => korvano.auth.setupMasterPassword(password), PASSWORD);
    await this.#prove();
    const { qr } = await this.#page.evaluate(async () => {
      await korvano.mobileSync.start();
      return korvano.pairing.generateQr();
    });
    const phone = new Phone(qr);
    await phone.hello();
    await this.#page.evaluate((id) => korvano.pairing.approve(id), phone.code.id);
    this.#phone = phone;
    await this.#reachPhone();
  }

  async unlock(): Promise<void> {
    await this.#page.evaluate((password) => korvano.auth.unlock(password), PASSWORD);
  }

  /** What the open vault, its phone and its backups lack of what was confirmed. */
  async findMissing(): Promise<string[]> {
    const ids = new Set(await this.#page.evaluate(() => korvano.vault.listLibraryIds({})));
    const missing = this.papers.filter(({ id }) => !ids.has(id)).map(({ id }) => `the paper ${id}`);

    await this.#reachPhone();
    missing.push(...(await this.#findMissingOnPhone()));

    for (const path of this.#backups.splice(0)) {
      const verified = await this.#page
        .evaluate((backup) => korvano.backup.verify(backup), path)
        .catch((error: Error) => error);
      if (verified instanceof Error) missing.push(`a backup (${verified.message})`);
    }
    return missing;
  }

  /** By a copy that a phone begins anew, and by the one that it has kept and goes on with. */
  async #findMissingOnPhone(): Promise<string[]> {
    const anew = new FollowedPapers();
    const deadline = Date.now() + LONGEST_WAIT_MS;
    for (;;) {
      await anew.pull(this.#reached);
      await this.#phonePapers.pull(this.#reached);
      const missing = this.papers
        .filter((paper) => ![anew, this.#phonePapers].every((phone) => hasPaper(phone, paper)))
        .map(({ id }) => `what a phone has of the paper ${id}`);
      // What is changed during a pull, as by being read, comes with the next.
      if (missing.length === 0 || Date.now() > deadline) return missing;
      await wait(200);
    }
  }

  /** Does everything at once until the application is killed at a moment of chance; `before` gets its process. */
  async workUntilKilled(afterMs: number, before?: (pid: number) => Promise<void>): Promise<void> {
    let isKilled = false;
    const forever = async (act: () => Promise<unknown>) => {
      while (!isKilled)
        try {
          await act();
        } catch (error) {
          if (!isKilled) throw error;
        }
    };
    const work = Promise.all([
      forever(() => this.#import()),
      forever(() => this.#writeNote()),
      forever(() => this.#search()),
      forever(() => this.#sync()),
      forever(() => this.#backUp()),
    ]);
    // What fails before it is killed is a failure of the trial.
    await Promise.race([wait(afterMs), work]);
    isKilled = true;
    await before?.(this.#application?.pid ?? 0);
    await this.kill();
    await work;
  }

  /**
   * Resolves once nothing waits to be read. A paper that was being read at one kill after the other is set aside, and the
   * person told: they have it read again.
   */
  async readAll(): Promise<{ readonly setAside: number; readonly unread: number }> {
    const setAside = await this.#untilRead();
    await this.#page.evaluate(() => korvano.vault.retryAllFailed());
    return { setAside, unread: await this.#untilRead() };
  }

  async #untilRead(): Promise<number> {
    for (;;) {
      const { pending, failed } = await this.#page.evaluate(() => korvano.vault.getQueueStats());
      if (pending === 0) return failed;
      await wait(500);
    }
  }

  async kill(): Promise<void> {
    await this.#application?.kill();
  }

  async quit(): Promise<void> {
    await this.#application?.quit();
  }

  async #import(): Promise<void> {
    const files = Array.from({ length: 1 + (this.#files % 3) }, () => {
      const source = this.#sources[this.#files++ % this.#sources.length] ?? '';
      const content = Buffer.concat([readFileSync(source), Buffer.from(`\n${randomUUID()}\n`)]);
      const path = join(this.#folder, 'new', `${this.#files}${source.slice(source.lastIndexOf('.'))}`);
      writeFileSync(path, content);
      return { path, digest: digestOf(content) };
    });
    const { imported } = await this.#page.evaluate(
      (paths) => korvano.vault.importFiles(paths),
      files.map(({ path }) => path),
    );
    for (const { id, sourcePath } of imported)
      this.papers.push({ id, digest: files.find(({ path }) => path === sourcePath)?.digest ?? '' });
    await wait(Math.random() * 300);
  }

  async #writeNote(): Promise<void> {
    await wait(Math.random() * 100);
    const paper = this.papers.findLast(({ note }) => !note);
    if (!paper) return;
    const note = `Note ${randomUUID()}`;
    await this.#page.evaluate(([id, text]) => korvano.documents.saveUserNote(id, text), [
      paper.id,
      note,
    ] as const);
    paper.note = note;
  }

  async #search(): Promise<void> {
    const query = SEARCHES[Math.floor(Math.random() * SEARCHES.length)] ?? '';
    await this.#page.evaluate((text) => korvano.vault.searchDocuments(text), query);
    await wait(Math.random() * 100);
  }

  async #sync(): Promise<void> {
    await this.#phonePapers.pull(this.#reached);
    const paper = this.papers.findLast(({ tag }) => !tag);
    if (!paper) return;
    const tag = `tag ${randomUUID().slice(0, 8)}`;
    const { json } = await this.#reached.call('POST', '/organization/tags', {
      items: [{ documentId: paper.id, tags: [tag], editedAt: new Date().toISOString() }],
    });
    if (json['accepted'] === 1) paper.tag = tag;
    await wait(Math.random() * 100);
  }

  async #backUp(): Promise<void> {
    await this.#prove();
    writeFileSync(join(this.#folder, 'dialogs'), `${JSON.stringify([join(this.#folder, 'drive')])}\n`);
    const path = await this.#page.evaluate(async () => {
      const destination = await korvano.backup.pickDestination();
      return (await korvano.backup.create(destination ?? '')).backupPath;
    });
    this.#backups.push(path);
  }

  async #prove(): Promise<void> {
    await this.#page.evaluate(
      (password) => korvano.stepUp.verify({ factor: 'password', password, tier: 'critical' }),
      PASSWORD,
    );
  }

  /** The link to phones opens by itself, a moment after the vault. */
  async #reachPhone(): Promise<void> {
    const deadline = Date.now() + LONGEST_WAIT_MS;
    while (!(await this.#page.evaluate(() => korvano.mobileSync.getStatus())).running) {
      if (Date.now() > deadline) throw new Error('Nobody listens for the phone.');
      await wait(50);
    }
    const { port } = await this.#page.evaluate(() => korvano.mobileSync.start());
    this.#reached.followTo(port);
    const { json } = await this.#reached.handshake();
    if (json['ok'] !== true) throw new Error(`The phone is not let in: ${JSON.stringify(json)}`);
    await this.#reached.openSession({ withIdentity: true });
    // One that was just allowed gets nothing for some seconds, and comes back.
    while (!(await this.#reached.call('GET', '/sync-status')).isSealed) {
      if (Date.now() > deadline) throw new Error('The phone is told nothing.');
      await wait(200);
    }
  }

  get #page() {
    if (!this.#application) throw new Error('The application was not started.');
    return this.#application.page;
  }

  get #reached(): Phone {
    if (!this.#phone) throw new Error('No phone was paired.');
    return this.#phone;
  }
}

function hasPaper({ papers }: FollowedPapers, { id, tag = '' }: ConfirmedPaper): boolean {
  const paper = papers.get(id);
  return paper !== undefined && JSON.stringify(paper['labels']).includes(tag);
}

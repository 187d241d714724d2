import { randomUUID } from 'node:crypto';
import { homedir } from 'node:os';
import type { Application } from '@korvano/platform/application.ts';
import { scrubErrorEvent } from '@korvano/shared/kit/telemetry.ts';
import { codeOf, framesOf, nameOf, pageFramesOf } from './describe-error.ts';
import { post } from './post.ts';

interface CrashReportingOptions {
  readonly application: Pick<Application, 'version' | 'isPackaged' | 'installFolder'>;
  /** Null: nothing is ever sent. */
  readonly address: string | null;
}

const MOST_HELD = 20;
/** An error that comes back all the time is told often enough by then. */
const MOST_REPORTS = 100;

/**
 * Tells the maker which of our errors nobody caught, while the person agrees; never what the error's message says,
 * because that may name a person, a paper or a folder. Errors of the start are held until the consent can be read.
 */
export class CrashReportingService {
  readonly #options: CrashReportingOptions;
  #isConsented: (() => boolean) | undefined;
  #held: (() => void)[] = [];
  #reports = 0;

  constructor(options: CrashReportingOptions) {
    this.#options = options;
  }

  get address(): string | null {
    return this.#options.address;
  }

  isConfigured(): boolean {
    return this.address !== null;
  }

  /** Whether an error that happened now would be sent. */
  isActive(): boolean {
    return this.isConfigured() && this.#isConsented?.() === true;
  }

  /** From here on the consent is asked at each report. */
  start(isConsented: () => boolean): void {
    this.#isConsented = isConsented;
    for (const report of this.#held.splice(0)) report();
  }

  captureException(error: unknown): void {
    const type = nameOf(error instanceof Error && error.name);
    const value = codeOf(error);
    const frames = framesOf(error, this.#options.application.installFolder);
    this.#report({ platform: 'node', exception: { values: [{ type, value, stacktrace: { frames } }] } });
  }

  /** An error of the page, whose stack comes without the message. */
  capturePageError({ name, stack }: { readonly name: string; readonly stack: string }): void {
    const exception = { type: nameOf(name), value: '', stacktrace: { frames: pageFramesOf(stack) } };
    this.#report({ platform: 'javascript', exception: { values: [exception] } });
  }

  /** The message holds fixed words and codes alone. */
  captureMessage(message: string): void {
    this.#report({ platform: 'node', message });
  }

  #report(report: object): void {
    if (!this.address) return;
    const { version, isPackaged } = this.#options.application;
    const event = {
      event_id: randomUUID().replaceAll('-', ''),
      timestamp: new Date().toISOString(),
      level: 'error',
      release: version,
      environment: isPackaged ? 'production' : 'development',
      ...report,
    };
    const send = () => this.#send(event);
    if (this.#isConsented) send();
    else if (this.#held.length < MOST_HELD) this.#held.push(send);
  }

  #send(event: { readonly event_id: string }): void {
    if (!this.address || !this.isActive() || this.#reports >= MOST_REPORTS) return;
    const scrubbed = scrubErrorEvent(event, { strict: true, homeDir: homedir() });
    if (!scrubbed) return;
    this.#reports += 1;
    const { protocol, host, pathname } = new URL(this.address);
    const lines = [{ event_id: event.event_id, dsn: this.address }, { type: 'event' }, scrubbed];
    const body = lines.map((line) => `${JSON.stringify(line)}\n`).join('');
    post(`${protocol}//${host}/api${pathname}/envelope/`, body, 'application/x-envelope').catch(() => {});
  }
}

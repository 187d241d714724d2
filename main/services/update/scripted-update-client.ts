import { release } from 'node:os';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { UpdateClient, UpdateInfo, UpdateListener } from './update-client.ts';
import { parseFeed } from './update-feed.ts';

const LOOPBACK = /^http:\/\/(127\.0\.0\.1|localhost|\[::1\])(:\d+)?$/;

/** Plays the updates of a test: its events come from a script, its feed from this computer, and it installs nothing. */
export class ScriptedUpdateClient implements UpdateClient {
  installRequests = 0;
  readonly #installed: string;
  readonly #feedBase: string;
  #failInstall = false;
  #listener: UpdateListener | undefined;

  constructor(installed: string, feedBase = '') {
    this.#installed = installed;
    this.#feedBase = LOOPBACK.test(feedBase) ? feedBase : '';
  }

  listen(listener: UpdateListener): void {
    this.#listener = listener;
  }

  async check(headers: Readonly<Record<string, string>>) {
    if (!this.#feedBase) return null;
    const answer = await fetch(`${this.#feedBase}/update/latest-mac.yml`, { headers });
    if (!answer.ok) throw new Error(`HTTP ${answer.status} from the update feed`);
    const info = parseFeed(await answer.text());
    if (info.minimumSystemVersion && isNewer(info.minimumSystemVersion, release()))
      return { info, isDeclined: true };
    if (!isNewer(info.version, this.#installed)) return null;
    this.#listener?.onAvailable(info);
    return { info, isDeclined: false };
  }

  async download(): Promise<void> {}

  quitAndInstall(): void {
    this.installRequests += 1;
    if (this.#failInstall) throw new Error('e2e: could not restart to install');
  }

  /** One step of the script. */
  simulate(step: JsonRecord): { readonly installRequests: number } {
    if ('failInstall' in step) this.#failInstall = Boolean(step['failInstall']);
    const event = textOf(step['event']);
    const listener = this.#listener;
    if (event === 'update-available') listener?.onAvailable(step as unknown as UpdateInfo);
    else if (event === 'download-progress') listener?.onProgress(step);
    else if (event === 'update-downloaded') listener?.onDownloaded(step);
    else if (event === 'error')
      listener?.onError(new Error(textOf(step['message']) || 'e2e download failure'));
    else if (event) throw new Error(`Unknown update event: ${event}`);
    return { installRequests: this.installRequests };
  }
}

/** Compares part by part; what is no number counts as 0. */
function isNewer(version: string, than: string): boolean {
  const [a, b] = [version, than].map((text) => text.split('.').map((part) => Number.parseInt(part, 10) || 0));
  for (let index = 0; index < Math.max(a?.length ?? 0, b?.length ?? 0); index += 1) {
    const difference = (a?.[index] ?? 0) - (b?.[index] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}

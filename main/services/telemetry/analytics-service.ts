import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { arch, cpus, platform } from 'node:os';
import type { Application } from '@korvano/platform/application.ts';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { isEventAllowed, sanitizeEventProperties } from '@korvano/shared/telemetry-event-registry.ts';
import { isAutomationRun } from '../../config/automation-signals.ts';
import { personLocale } from '../../config/person-locale.ts';
import { systemVersion } from '../../config/system-version.ts';
import { replaceFile } from '../replace-file.ts';
import { TELEMETRY_ACCOUNT_ID_RE } from '../settings/settings-service.ts';
import { post } from './post.ts';

interface AnalyticsOptions {
  readonly application: Pick<Application, 'version' | 'isPackaged'>;
  /** Null: nothing is ever sent. */
  readonly apiKey: string | null;
  readonly host: string;
  readonly isConsented: () => boolean;
  readonly anonymousIdFile: string;
  readonly accountIdFile: string;
}

const PLATFORM_NAMES: Readonly<Record<string, string>> = { darwin: 'macos', win32: 'windows' };

/**
 * The one door by which usage events leave this computer. None leaves that the registry does not know, and only with the
 * person's consent, which is asked at each event. Never throws: whoever raises an event goes on as if nothing were.
 */
export class AnalyticsService {
  readonly #options: AnalyticsOptions;
  readonly #context: JsonRecord;
  readonly #run = { run_id: randomUUID() };
  readonly #reported = new Set<string>();
  readonly #sending = new Set<Promise<unknown>>();
  #accountId: string | undefined;

  constructor(options: AnalyticsOptions) {
    this.#options = options;
    this.#context = describeComputer(options.application);
  }

  /** What the application noticed; sent with consent. `context` is for callers of this process alone. */
  track(event: string, properties: JsonRecord = {}, context: JsonRecord = {}): void {
    if (!this.#isRegistered(event) || !this.#options.apiKey || !this.#options.isConsented()) return;
    void this.#send(event, this.#distinctId(), {
      ...this.#run,
      ...context,
      ...sanitizeEventProperties(event, properties),
    });
  }

  /**
   * What the person sends by an act of their own, which is the consent. Nothing joins it to their usage. Answers whether
   * it arrived.
   */
  async trackExplicit(event: string, properties: JsonRecord): Promise<boolean> {
    if (!this.#isRegistered(event) || !this.#options.apiKey) return false;
    return this.#send(event, randomUUID(), sanitizeEventProperties(event, properties));
  }

  isConfigured(): boolean {
    return this.#options.apiKey !== null;
  }

  /** From now on the devices of this vault count as one. */
  setAccountId(id: unknown): void {
    if (typeof id === 'string' && TELEMETRY_ACCOUNT_ID_RE.test(id)) this.#accountId = id;
  }

  /** Resolves once everything has been sent or given up. */
  async shutdown(): Promise<void> {
    await Promise.all(this.#sending);
  }

  #isRegistered(event: string): boolean {
    if (isEventAllowed(event)) return true;
    if (!this.#reported.has(event))
      console.warn(`[analytics] dropped event not in shared/telemetry-event-registry: ${event}`);
    this.#reported.add(event);
    return false;
  }

  #send(event: string, distinctId: string, properties: JsonRecord): Promise<boolean> {
    const body = JSON.stringify({
      api_key: this.#options.apiKey,
      event,
      distinct_id: distinctId,
      timestamp: new Date().toISOString(),
      // The last one asks for no profile of a person.
      properties: { ...this.#context, ...properties, $process_person_profile: false },
    });
    const sending = post(`${this.#options.host}/capture/`, body).then(
      () => true,
      () => false,
    );
    this.#sending.add(sending);
    void sending.then(() => this.#sending.delete(sending));
    return sending;
  }

  #distinctId(): string {
    const { accountIdFile, anonymousIdFile } = this.#options;
    this.#accountId ??= readId(accountIdFile, 'accountId');
    return this.#accountId ?? readId(anonymousIdFile, 'id') ?? makeId(anonymousIdFile);
  }
}

function describeComputer({ version, isPackaged }: AnalyticsOptions['application']): JsonRecord {
  const deviceModel = cpus()[0]?.model.trim();
  return {
    product: 'desktop',
    platform: PLATFORM_NAMES[platform()] ?? platform(),
    os_version: systemVersion(),
    arch: arch(),
    app_version: version,
    device_type: 'desktop',
    locale: personLocale() ?? null,
    shell_version: null,
    environment: isPackaged ? 'production' : 'development',
    is_packaged: isPackaged,
    ...(deviceModel && { device_model: deviceModel }),
    is_automation: isAutomationRun(),
  };
}

function readId(file: string, key: string): string | undefined {
  try {
    const id = membersOf(JSON.parse(readFileSync(file, 'utf8')))[key];
    return typeof id === 'string' && TELEMETRY_ACCOUNT_ID_RE.test(id) ? id : undefined;
  } catch {
    return undefined;
  }
}

function makeId(file: string): string {
  const id = randomUUID();
  try {
    replaceFile(file, JSON.stringify({ id }));
    return id;
  } catch {
    return 'unknown-device';
  }
}

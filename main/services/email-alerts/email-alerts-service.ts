import type { EmailAlertsAnswer, EmailAlertsStatus } from '@korvano/shared/bridge/email-alerts.ts';
import { type AddressRecord, readAddressRecord } from '@korvano/shared/email-alerts/address-record.ts';
import {
  EMPTY_STATE,
  type EmailAlertsState,
  type ScheduledAlert,
} from '@korvano/shared/email-alerts/email-alerts-state.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { dueAlerts, rebuildQueue, withBackOff, without, withSent } from './alert-queue.ts';
import type { PostToService, ServiceAnswer } from './alert-service-client.ts';
import type { EmailAlertsStore } from './email-alerts-store.ts';

export interface EmailAlertsOptions {
  readonly store: Pick<EmailAlertsStore, 'load' | 'update' | 'canEncrypt'>;
  /** Null in a build that knows no alert service. */
  readonly post: PostToService | null;
  readonly now?: () => number;
}

export interface SendResult {
  readonly sent: number;
  /** Why nothing was sent. */
  readonly skipped?: string;
}

const CODE_LIFETIME_MS = 900_000;
/** No device's clock is further ahead than that, or it could not speak to this computer. */
const CLOCK_DIFFERENCE_MS = 300_000;

const NOT_PENDING = {
  pendingEmail: null,
  pendingClaim: null,
  pendingMatchWord: null,
  pendingStartedAt: null,
} as const;

const NO_SERVICE: PostToService = async () => ({ status: 503, body: {}, retryAfterSeconds: 0 });

const refused = (error: (EmailAlertsAnswer & { ok: false })['error']): EmailAlertsAnswer => ({
  ok: false,
  error,
});

/**
 * Has the maker's alert service write to one confirmed address. The alerts are queued while the vault is open and sent
 * while it is locked as well; the service learns the address, and of each alert its key, kind and date. A refusal is an
 * answer; only a request that got none rejects.
 */
export class EmailAlertsService {
  readonly #store: EmailAlertsOptions['store'];
  readonly #post: PostToService;
  readonly #isOffered: boolean;
  readonly #now: () => number;
  /** The keys of the request that is under way. */
  #inFlight: ReadonlySet<string> = new Set();

  constructor({ store, post, now = () => Date.now() }: EmailAlertsOptions) {
    this.#store = store;
    this.#post = post ?? NO_SERVICE;
    this.#isOffered = post !== null;
    this.#now = now;
  }

  /** A state that cannot be read is told as such: it is no address that was never set up. */
  getStatus(): EmailAlertsStatus {
    const host = { isOffered: this.#isOffered, encryptedAtRest: this.#store.canEncrypt() };
    try {
      const state = this.#current();
      const { enabled, email, pendingEmail, pendingMatchWord, lastSentAt, lastError, endedAt } = state;
      const verified = state.token !== null;
      return {
        ...host,
        enabled: enabled && verified,
        email,
        pendingEmail,
        pendingMatchWord,
        verified,
        queued: state.queue.length,
        lastSentAt,
        lastError: email && !verified ? (lastError ?? 'verification_required') : lastError,
        endedAt,
      };
    } catch (error) {
      console.warn('[email-alerts] state unreadable:', (error as Error)?.message);
      return {
        ...host,
        enabled: false,
        email: null,
        pendingEmail: null,
        pendingMatchWord: null,
        verified: false,
        queued: 0,
        lastSentAt: null,
        lastError: 'state_unreadable',
        endedAt: null,
      };
    }
  }

  async startVerification(address: string): Promise<EmailAlertsAnswer> {
    this.#store.load();
    const email = address.trim();
    const { status, body } = await this.#post('/v1/verify/start', { email });
    if (status === 400) return refused('invalid_email');
    if (status === 409) return refused('verification_in_progress');
    if (status === 429) return refused('too_many_codes');
    if (status !== 202) return refused('service_unavailable');
    this.#store.update((state) => ({
      ...state,
      lastError: null,
      endedAt: null,
      pendingEmail: email,
      pendingClaim: textOf(body['claim']) || null,
      pendingMatchWord: textOf(body['matchWord']) || null,
      pendingStartedAt: this.#now(),
    }));
    return { ok: true };
  }

  async confirmVerification(code: string): Promise<EmailAlertsAnswer> {
    const { pendingEmail: email } = this.#store.load();
    if (!email) return refused('no_pending_email');
    const { status, body } = await this.#post('/v1/verify/confirm', { email, code: code.trim() });
    if (status === 400) return refused('invalid_code');
    return this.#acceptToken(email, status, body);
  }

  /** Asks whether the button in the e-mail was pressed. */
  async pollVerification(): Promise<EmailAlertsAnswer> {
    const wasPending = this.#store.load().pendingEmail !== null;
    const { pendingEmail: email, pendingClaim: claim } = this.#current();
    if (wasPending && !email) return refused('expired');
    if (!email || !claim) return refused('no_pending_email');
    const { status, body } = await this.#post('/v1/verify/poll', { email, claim });
    if (status === 202) return refused('pending');
    if (status !== 410) return this.#acceptToken(email, status, body);
    this.#store.update((state) => (state.pendingClaim === claim ? { ...state, ...NOT_PENDING } : state));
    return refused('expired');
  }

  setEnabled(enabled: boolean): EmailAlertsStatus {
    this.#store.update((state) => ({ ...state, enabled: enabled && state.token !== null, endedAt: null }));
    return this.getStatus();
  }

  forget(): EmailAlertsStatus {
    this.#current();
    this.#store.update((state) => ({
      ...EMPTY_STATE,
      addressUpdatedAt: state.email ? this.#nextStamp(state) : state.addressUpdatedAt,
    }));
    return this.getStatus();
  }

  getAddressRecord(): AddressRecord {
    const { email, token, verifiedAt, addressUpdatedAt } = this.#store.load();
    return email
      ? { email, token, verifiedAt, addressUpdatedAt }
      : { email: null, token: null, verifiedAt: null, addressUpdatedAt };
  }

  /** Takes over the address that another device has, when it was changed there later, and gives the one that stands. */
  mergeAddressRecord(received: unknown): AddressRecord {
    const record = readAddressRecord(received);
    const { addressUpdatedAt: standing } = this.#current();
    if (record && record.addressUpdatedAt > standing && !this.#isTooFarAhead(record))
      this.#store.update((state) =>
        record.email
          ? {
              ...state,
              ...NOT_PENDING,
              ...record,
              enabled: state.email ? state.enabled : true,
              lastError: state.email === record.email ? state.lastError : null,
              endedAt: null,
            }
          : { ...EMPTY_STATE, addressUpdatedAt: record.addressUpdatedAt },
      );
    return this.getAddressRecord();
  }

  /** Takes in what is to be sent from now on. Without the live keys nothing that is owed counts as removed. */
  syncSchedule(alerts: readonly ScheduledAlert[], liveKeys: ReadonlySet<string> | null): void {
    this.#store.update((state) =>
      rebuildQueue(state, alerts, { liveKeys, inFlight: this.#inFlight, now: this.#now() }),
    );
  }

  /** Sends one batch of what is due, whether the vault is open or not. */
  async drain(): Promise<SendResult> {
    if (this.#inFlight.size > 0) return { sent: 0, skipped: 'already_running' };
    let state: EmailAlertsState;
    try {
      state = this.#store.load();
    } catch {
      return { sent: 0, skipped: 'state_unreadable' };
    }
    const { enabled, email, token } = state;
    if (!this.#isOffered || !enabled || !email || !token) return { sent: 0, skipped: 'not_configured' };
    const due = dueAlerts(state, this.#now());
    if (due.length === 0) return { sent: 0, skipped: 'nothing_due' };
    const keys = new Set(due.map(({ key }) => key));
    this.#inFlight = keys;
    try {
      const alerts = due.map(({ key, kind, date }) => ({ key, kind, date }));
      const answer = await this.#post('/v1/alerts', { email, token, alerts }).catch(
        (error: unknown) => (error as Error)?.message || 'network error',
      );
      return this.#applyAnswer(answer, keys, { email, token });
    } finally {
      this.#inFlight = new Set();
    }
  }

  /** An answer counts only for the address and the token that it was asked for. */
  #applyAnswer(
    answer: ServiceAnswer | string,
    keys: ReadonlySet<string>,
    asked: { readonly email: string; readonly token: string },
  ): SendResult {
    const now = this.#now();
    const endedAt = new Date(now).toISOString();
    const apply = (change: (state: EmailAlertsState) => EmailAlertsState): void => {
      this.#store.update((state) =>
        state.email === asked.email && state.token === asked.token ? change(state) : state,
      );
    };
    if (typeof answer === 'string') {
      apply((state) => withBackOff(state, keys, { seconds: 0, reason: answer, now }));
      return { sent: 0, skipped: 'offline' };
    }
    const { status, body, retryAfterSeconds: seconds } = answer;
    const problem = textOf(body['error']);
    switch (status) {
      case 202:
        apply((state) => withSent(state, keys, now));
        return { sent: keys.size };
      case 410: {
        const reason = textOf(body['reason']) || 'unsubscribed';
        apply((state) => ({ ...state, enabled: false, queue: [], lastError: reason, endedAt }));
        return { sent: 0, skipped: reason };
      }
      case 401:
        apply((state) => ({ ...state, token: null, lastError: 'verification_required', endedAt }));
        return { sent: 0, skipped: 'verification_required' };
      case 400:
        console.warn('[email-alerts] service rejected a batch as malformed');
        apply((state) => ({ ...without(state, keys), lastError: problem || 'rejected' }));
        return { sent: 0, skipped: 'rejected' };
      default:
        apply((state) => withBackOff(state, keys, { seconds, reason: problem || `http_${status}`, now }));
        return { sent: 0, skipped: 'retry_later' };
    }
  }

  /** The person may have thought of another address meanwhile. */
  #acceptToken(email: string, status: number, body: ServiceAnswer['body']): EmailAlertsAnswer {
    const token = textOf(body['token']);
    if (status !== 200 || !token) return refused('service_unavailable');
    if (this.#store.load().pendingEmail !== email) return refused('no_pending_email');
    this.#store.update((state) => ({
      ...state,
      ...NOT_PENDING,
      email,
      token,
      verifiedAt: new Date(this.#now()).toISOString(),
      addressUpdatedAt: this.#nextStamp(state),
      enabled: true,
      lastError: null,
      endedAt: null,
    }));
    return { ok: true };
  }

  /** Later than the change that it follows, also when another device's clock ran ahead. */
  #nextStamp({ addressUpdatedAt }: EmailAlertsState): number {
    return Math.max(this.#now(), addressUpdatedAt + 1);
  }

  /** Without a code that has waited for too long, and with no stamp that would stand against every later change. */
  #current(): EmailAlertsState {
    const now = this.#now();
    return this.#store.update((state) => ({
      ...state,
      ...(state.pendingStartedAt !== null && now - state.pendingStartedAt > CODE_LIFETIME_MS && NOT_PENDING),
      ...(this.#isTooFarAhead(state) && { addressUpdatedAt: now }),
    }));
  }

  #isTooFarAhead({ addressUpdatedAt }: Pick<AddressRecord, 'addressUpdatedAt'>): boolean {
    return addressUpdatedAt > this.#now() + CLOCK_DIFFERENCE_MS;
  }
}

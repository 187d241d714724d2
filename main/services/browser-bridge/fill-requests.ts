/*
 * Answers what a paired extension asks for over its sealed connection: offers for a page,
 * searches, the reveal of one item, and telemetry to pass on. An offer or a search first gets
 * consent through the door, then leaves an approval on the connection that names the origin, the
 * fields and the item ids just offered. A reveal uses up that approval and gives values only for
 * what lies within it. The guards count over all connections of an instance, while approvals and
 * telemetry times belong to one connection.
 */
import { type JsonRecord, listOf, membersOf } from '@korvano/shared/json/records.ts';
import { isEventAllowed } from '@korvano/shared/telemetry-event-registry.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { CanonicalFieldId } from '@korvano/shared/vault-item-schema.ts';
import type { CandidateGroup } from '../../domain/autofill/candidates.ts';
import { fillValue, isBoundToSite, isCanonical, isSensitive } from '../../domain/autofill/fill-values.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { AuthService } from '../auth/auth-service.ts';
import type { StepUpService } from '../auth/step-up-service.ts';
import type { CredentialVaultService } from '../credentials/credential-vault-service.ts';
import type { AnalyticsService } from '../telemetry/analytics-service.ts';
import type { BridgeConnection, FillApproval } from './bridge-connection.ts';
import { RevealGuards } from './reveal-guards.ts';
import { APPROVAL_TTL_MS, type VaultDoor } from './vault-door.ts';

/**
 * These go to the extension as `error`. They must stay plain strings, since `revealSelection`
 * tells a refusal from values by `typeof`.
 */
type RevealRefusal =
  | 'locked'
  | 'rate_limited'
  | 'approval_expired'
  | 'not_approved'
  | 'not_found'
  | 'user_declined'
  | 'autofill_disabled';

export interface FillRequestsOptions {
  readonly analyticsService: Pick<AnalyticsService, 'track'>;
  readonly authService: Pick<AuthService, 'isUnlocked'>;
  readonly credentialVaultService: Pick<CredentialVaultService, 'listForAutofill' | 'getEntry'>;
  readonly stepUpService: Pick<StepUpService, 'getCredentialKey'>;
  readonly documentStoreService: Pick<DocumentStoreService, 'queuePostUnlockWork' | 'logAuditEvent'>;
  readonly door: VaultDoor;
  readonly isAutofillEnabled: () => boolean;
}

/** As many as an extension sends at once. */
const MAX_TELEMETRY_BATCH = 50;
/**
 * With batches of 50, two full ones of allowed events pass within a window; of a third, only 20
 * events do.
 */
const MAX_TELEMETRY_EVENTS_PER_WINDOW = 120;
const TELEMETRY_WINDOW_MS = 60_000;

/** They bring the list of all public suffixes, which takes ten megabytes: nobody without an extension loads it. */
const loadCandidates = () => import('../../domain/autofill/candidates.ts');

/**
 * What a paired extension can ask for. Until a reveal it learns titles and masked previews; a reveal gives the values of
 * one item that was just offered, for the fields of that page, once.
 */
export class FillRequests {
  readonly #options: FillRequestsOptions;
  /**
   * Kept here and not on the connection, so that calling again doesn't reset the counts.
   */
  readonly #guards = new RevealGuards();

  constructor(options: FillRequestsOptions) {
    this.#options = options;
  }

  async detectFields(connection: BridgeConnection, request: JsonRecord): Promise<void> {
    const { credentialVaultService, door } = this.#options;
    // The imports of this module at the top are types only and load nothing; this call does.
    const { offerFor } = await loadCandidates();
    const origin = textOf(request['origin']).trim();
    const canonicals = canonicalsOfPage(request);
    const consent = await door.requestConsent(origin, canonicals);
    const { approved, via } = consent;
    // Noted before the answer is looked at, so that a declined request leaves a record too.
    this.#record('browser_autofill_requested', null, { origin, canonicals, approved, via });
    const type = 'list-candidates';
    if (!consent.approved) return connection.replySecure({ type, denied: true, reason: consent.reason });
    if (this.#isSwitchedOff(connection)) return;
    const { groups, loginIds } = offerFor(credentialVaultService.listForAutofill(), canonicals, origin);
    // Set before the reply, so that a reveal sent in answer to it finds the approval. It replaces
    // the earlier one, whose items can then no longer be revealed.
    this.#approve(connection, { origin, canonicals, groups, loginIds });
    connection.replySecure({ type, origin, groups });
  }

  async search(connection: BridgeConnection, request: JsonRecord): Promise<void> {
    const { credentialVaultService, door } = this.#options;
    const { loginsAfterSearch, searchItems } = await loadCandidates();
    const origin = textOf(request['origin']).trim();
    const query = textOf(request['query']).trim();
    const canonicals = canonicalsOfPage(request);
    const consent = await door.requestConsent(origin, canonicals);
    const type = 'search-results';
    if (!consent.approved) return connection.replySecure({ type, denied: true, reason: consent.reason });
    if (this.#isSwitchedOff(connection)) return;
    const items = credentialVaultService.listForAutofill();
    const groups = searchItems(items, query);
    const loginIds = loginsAfterSearch(items, query, origin);
    this.#approve(connection, { origin, canonicals, groups, loginIds });
    // The record says only whether something was typed, not what. An item that stands in two
    // groups counts once.
    this.#record('browser_autofill_searched', null, {
      origin,
      query: query ? '(non-empty)' : '(empty)',
      results: idsOf(groups).size,
    });
    connection.replySecure({ type, query, groups });
  }

  async revealSelection(connection: BridgeConnection, request: JsonRecord): Promise<void> {
    const { approval } = connection;
    // Taken away before anything is awaited: of two reveals sent at once, only the first holds the
    // approval. A refused reveal uses it up as well, so the extension must ask for a new offer.
    connection.approval = undefined;
    try {
      const answer = await this.#reveal(connection, approval, request);
      connection.replySecure({
        type: 'reveal-selection',
        ...(typeof answer === 'string' ? { error: answer } : { values: answer }),
      });
    } finally {
      // Runs after refusals and errors too, so that nothing opened for this reveal stays open.
      this.#options.door.relock();
    }
  }

  /** The extension has no analytics of its own. */
  async takeTelemetry(connection: BridgeConnection, { events }: JsonRecord): Promise<void> {
    // A batch of 51 is turned away whole. `ok` speaks of the batch only: single events may still
    // be dropped without notice.
    const ok = Array.isArray(events) && events.length <= MAX_TELEMETRY_BATCH;
    if (ok) this.#relayEvents(connection, events);
    connection.replySecure({ type: 'telemetry-batch', ok });
  }

  /** What one caller sends beyond its share is dropped. */
  #relayEvents(connection: BridgeConnection, events: readonly unknown[]): void {
    const now = Date.now();
    // The window slides: 100 events relayed 30 seconds ago leave room for 20 now, and once they
    // are 60 seconds old they no longer count.
    const relayed = connection.relayedEventTimes.filter((at) => at > now - TELEMETRY_WINDOW_MS);
    for (const entry of events) {
      if (relayed.length >= MAX_TELEMETRY_EVENTS_PER_WINDOW) break;
      const { event, properties } = membersOf(entry);
      // Skipped before it is counted, so an event that isn't allowed uses up none of the share.
      if (typeof event !== 'string' || !isEventAllowed(event, 'extension')) continue;
      relayed.push(now);
      this.#options.analyticsService.track(event, membersOf(properties), { product: 'browser-extension' });
    }
    connection.relayedEventTimes = relayed;
  }

  /**
   * Goes from cheap to costly: general refusals, the approval, the fields that may be given, the
   * person's consent for secrets, and only then the entry itself. Mistaken requests count as
   * failures; a person's no doesn't.
   */
  async #reveal(
    connection: BridgeConnection,
    approval: FillApproval | undefined,
    request: JsonRecord,
  ): Promise<Readonly<Record<string, string>> | RevealRefusal> {
    const { credentialVaultService, door, stepUpService } = this.#options;
    const refusal = this.#refusal();
    if (refusal) return refusal;
    const id = textOf(request['id']);
    // Unknown names and repeats fall away here. If nothing is left, `isWithin` refuses the
    // request.
    const wanted = [...new Set(listOf(request['fields']).filter(isCanonical))];
    if (!approval || !isWithin(approval, id, wanted)) {
      this.#guards.noteFailure();
      // Age is looked at first: an old approval is reported as expired even if the id was wrong
      // too.
      return approval && isExpired(approval) ? 'approval_expired' : 'not_approved';
    }
    // Undefined if the item has gone since the offer; that ends as `not_found` below.
    const item = credentialVaultService.listForAutofill().find(({ entry }) => entry.id === id);
    const { isLogin } = await loadCandidates();
    const isOfSite = approval.loginIds.has(id);
    // Fields are dropped silently, not refused. A sensitive one needs a secure origin. An item
    // that isn't among the site's logins gives no field bound to a site, and if it is a login
    // itself, it gives nothing at all.
    const given = wanted.filter(
      (canonical) =>
        (!isSensitive(canonical) || isSecureOrigin(approval.origin)) &&
        (isOfSite || !(isBoundToSite(canonical) || (item && isLogin(item)))),
    );
    // Judged by the fields that are left: if the sensitive ones were dropped for a plain http
    // page, nobody is asked to open secrets.
    const needsSecrets = item?.hasSecrets && given.some(isSensitive);
    if (needsSecrets) {
      if (!(await door.openSecrets(approval.origin, given)))
        return this.#options.authService.isUnlocked() ? 'user_declined' : 'locked';
      // Much may have happened while the person was asked.
      const laterRefusal = this.#refusal();
      // The vault may have been locked, the switch turned off or the limit reached while the
      // question stood open, so the first check no longer holds.
      if (laterRefusal) return laterRefusal;
      if (!connection.isOpen) return 'not_approved';
    }
    // The key is fetched only after consent was given; otherwise null is passed.
    const entry = item && this.#openItem(id, needsSecrets ? stepUpService.getCredentialKey() : null);
    if (!entry) {
      this.#guards.noteFailure();
      return 'not_found';
    }
    // A field without a value is left out, so the extension gets no empty strings.
    const values = Object.fromEntries(
      given.map((canonical) => [canonical, fillValue(entry, canonical)]).filter(([, value]) => value),
    );
    // Counted even when no value was found, as the entry was opened.
    this.#guards.noteReveal();
    this.#record('browser_autofill_revealed', id, { origin: approval.origin, fields: Object.keys(values) });
    return values;
  }

  /** Only the open vault knows for certain whether the person wants this, and they may have changed their mind. */
  #isSwitchedOff(connection: BridgeConnection): boolean {
    const { door, isAutofillEnabled } = this.#options;
    if (isAutofillEnabled()) return false;
    // The reply is sent here, so callers just return. The door is relocked because consent may
    // have opened it.
    connection.replySecure({ type: 'error', error: 'autofill_disabled' });
    door.relock();
    return true;
  }

  /** Why nothing is revealed to anybody now. */
  #refusal(): RevealRefusal | undefined {
    const { authService, isAutofillEnabled } = this.#options;
    if (!authService.isUnlocked()) return 'locked';
    if (!isAutofillEnabled()) return 'autofill_disabled';
    if (this.#guards.isLockedOut()) return 'rate_limited';
    if (!this.#guards.isRateExceeded()) return undefined;
    try {
      this.#record('browser_autofill_rate_limited', null, {});
    } catch {
      // It is refused all the same.
    }
    return 'rate_limited';
  }

  #openItem(id: string, key: Uint8Array | null | undefined) {
    try {
      // An entry that can't be opened looks like a missing one: the caller hears `not_found` and a
      // failure is counted.
      return this.#options.credentialVaultService.getEntry(id, key);
    } catch {
      return null;
    }
  }

  #approve(
    connection: BridgeConnection,
    {
      origin,
      canonicals,
      groups,
      loginIds,
    }: {
      origin: string;
      canonicals: readonly CanonicalFieldId[];
      groups: readonly CandidateGroup[];
      loginIds: ReadonlySet<string>;
    },
  ): void {
    connection.approval = {
      origin,
      canonicals: new Set(canonicals),
      candidateIds: idsOf(groups),
      loginIds,
      approvedAt: Date.now(),
    };
  }

  /** Waits for the first unlock of a run: until then the record can't be written. */
  #record(event: string, itemId: string | null, payload: object): void {
    const { documentStoreService } = this.#options;
    documentStoreService.queuePostUnlockWork(() =>
      documentStoreService.logAuditEvent(event, itemId, payload),
    );
  }
}

const idsOf = (groups: readonly CandidateGroup[]): Set<string> =>
  new Set(groups.flatMap(({ candidates }) => candidates.map(({ id }) => id)));

/**
 * One field outside the offer refuses the whole request. The length is checked because `every` is
 * true for an empty list.
 */
function isWithin(approval: FillApproval, id: string, wanted: readonly CanonicalFieldId[]): boolean {
  return (
    !isExpired(approval) &&
    approval.candidateIds.has(id) &&
    wanted.length > 0 &&
    wanted.every((canonical) => approval.canonicals.has(canonical))
  );
}

const isExpired = ({ approvedAt }: FillApproval): boolean => Date.now() - approvedAt > APPROVAL_TTL_MS;

/** The fields that this build knows, each once. */
function canonicalsOfPage({ fields }: JsonRecord): CanonicalFieldId[] {
  // A page's fields come as objects with a `canonical` member, whereas a reveal lists bare names.
  const named = listOf(fields).map((field) => membersOf(field)['canonical']);
  return [...new Set(named.filter(isCanonical))];
}

/** Whether nobody on the way to the page can read what is filled in. */
export function isSecureOrigin(origin: string): boolean {
  try {
    const { protocol, hostname } = new URL(origin);
    return (
      protocol === 'https:' ||
      (protocol === 'http:' && ['localhost', '127.0.0.1', '[::1]'].includes(hostname))
    );
  } catch {
    return false;
  }
}

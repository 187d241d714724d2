import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { WorkInTurns } from '../../../background/work-in-turns.ts';
import { flushLog } from '../../../store/db/flush-log.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import { BadRequestError, DatabaseUnavailableError } from '../sync-errors.ts';

const MAX_PUSH_ITEMS = 5_000;
/** How far the clock of a phone may be ahead. */
const CLOCK_SKEW_MS = 5 * 60 * 1000;

export interface EditedVault {
  readonly documentStoreService: DocumentStoreService;
  readonly isUnlocked: () => boolean;
}

/** The edits that a phone sends together, oldest first. */
export function pushedItems(request: PhoneRequest): readonly JsonRecord[] {
  const { items = [] } = request.json();
  if (!Array.isArray(items)) throw new BadRequestError('items must be an array.');
  if (items.length > MAX_PUSH_ITEMS) throw new BadRequestError('Too many items in push.');
  return items.map(membersOf);
}

export const trimmed = (value: unknown): string => textOf(value).trim();

/** When the phone says that it happened, as the database writes times; null for no time and for one that is to come. */
export function pushedTime(value: unknown, now = Date.now()): string | null {
  const time = Date.parse(trimmed(value));
  return time <= now + CLOCK_SKEW_MS ? new Date(time).toISOString() : null;
}

/** One line about what a phone changed: counts and ids, and nothing that a person wrote. */
export function logChange({ path, pairingId }: PhoneRequest, facts: Readonly<Record<string, unknown>>): void {
  const listed = Object.entries({ device: pairingId, ...facts }).map(
    ([name, value]) => `${name}=${String(value)}`,
  );
  console.info(`[${path.slice(1)}] ${listed.join(' ')}`);
}

/**
 * Decides the edits one by one, in turns that nobody feels, and resolves once they outlast a power cut, with the number of
 * those that `decide` says have counted. What was decided before one of them fails stays: the phone sends all of them
 * again, and they change nothing then. So `tellChanges` is called either way.
 */
export async function decideEach(
  { documentStoreService, isUnlocked }: EditedVault,
  items: readonly JsonRecord[],
  decide: (item: JsonRecord) => boolean,
  tellChanges: () => void,
): Promise<number> {
  const turns = new WorkInTurns();
  let accepted = 0;
  let isHalfDone = false;
  try {
    for (const item of items) {
      await turns.pauseWhenDue();
      if (!documentStoreService.isOpen || !isUnlocked()) throw new DatabaseUnavailableError();
      isHalfDone = true;
      if (decide(item)) accepted++;
      isHalfDone = false;
    }
    await flushLog(documentStoreService.dbPath);
    return accepted;
  } finally {
    if (accepted > 0 || isHalfDone) tellChanges();
  }
}

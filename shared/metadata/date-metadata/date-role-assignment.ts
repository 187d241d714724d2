import { scoreOf } from '../../text/number-forms.ts';
import { textOf } from '../../text/text-forms.ts';

/** One role of a document holding one date. Other members travel along. */
export interface DateRoleEntry {
  readonly id: string;
  readonly value?: unknown;
  /** The date as stored. When there is one, it is compared instead of `value`. */
  readonly rawValue?: unknown;
  readonly source?: string | null;
  readonly confidence?: number | null;
  readonly status?: string | null;
}

/** The stores of a date by their authority over it. */
export const SOURCE_PRECEDENCE: Readonly<Record<string, number>> = Object.freeze({
  trusted_metadata_v1: 6,
  manual_review: 5,
  metadata_core: 4,
  date_decision: 3,
  date_signal: 2,
  metadata: 1,
});

/** From this rank on, a person stands behind the date. */
const CONFIRMED_RANK = 5;

const STATUS_RANK: Readonly<Record<string, number>> = { accepted: 3, estimated: 2, needs_review: 1 };

/** The roles from the one that a document states most explicitly. Breaks ties only. */
export const ROLE_PRIORITY: readonly string[] = Object.freeze([
  'date_of_birth',
  'issue_date',
  'registration_date',
  'event_date',
  'statement_start_date',
  'statement_end_date',
  'generated_date',
  'expiry_date',
  'renewal_date',
]);

/** Roles that share their date with any other: a policy may have to be paid on the day on which it ends. */
export const NON_CLAIM_ROLE_IDS: ReadonlySet<string> = new Set(['imported_at', 'payment_due_date']);

const ROLE_OF_COLUMN = {
  dateOfBirth: 'date_of_birth',
  issueDate: 'issue_date',
  registrationDate: 'registration_date',
  eventDate: 'event_date',
  generatedDate: 'generated_date',
  expiryDate: 'expiry_date',
  renewalDate: 'renewal_date',
} as const;

export type DateColumnKey = keyof typeof ROLE_OF_COLUMN;

/** The date columns of a document's row. */
export const DATE_COLUMN_KEYS: readonly DateColumnKey[] = Object.freeze(
  Object.keys(ROLE_OF_COLUMN) as DateColumnKey[],
);

/**
 * Lets one date stand in one role only: the role with the strongest claim keeps it, and the entries that lose
 * it are left out. A date that a person confirmed stays in every role in which it was confirmed: a permit may
 * expire on the day it was issued.
 */
export function assignDateRoles<Entry extends DateRoleEntry | null | undefined>(
  entries: readonly Entry[] | null | undefined,
): Entry[] {
  if (!Array.isArray(entries)) return [];
  const holders = new Map<string, DateRoleEntry>();
  const lastDays = new Set(entries.filter(isSureLastDay).map(claimedDate));
  for (const entry of entries) {
    const date = claimedDate(entry);
    if (!entry || !date || (entry.id === 'event_date' && lastDays.has(date) && !isConfirmed(entry))) continue;
    const holder = holders.get(date);
    if (!holder || hasStrongerClaim(entry, holder)) holders.set(date, entry);
  }
  return entries.filter((entry) => {
    const date = claimedDate(entry);
    if (!entry || !date) return true;
    const holder = holders.get(date);
    return entry === holder || (isConfirmed(entry) && holder !== undefined && isConfirmed(holder));
  });
}

/**
 * The updates of a document's row with every date taken out that another column has the stronger claim to.
 * Columns that the write does not mention never change. What a person saves is written as it is.
 */
export function projectDateColumns<Updates extends object>(
  existingRow: object | null | undefined,
  updates: Updates,
): Updates {
  const written = updates as Readonly<Record<string, unknown>>;
  const stored = (existingRow ?? {}) as Readonly<Record<string, unknown>>;
  const touched = DATE_COLUMN_KEYS.filter((column) => Object.hasOwn(written, column));
  if (touched.length === 0 || isConfirmedByPerson(written)) return updates;

  const storedIsConfirmed = isConfirmedByPerson(stored);
  const entries = DATE_COLUMN_KEYS.map((column) => {
    const isWritten = touched.includes(column);
    const rawValue = isWritten ? written[column] : stored[column];
    const isConfirmedDate = storedIsConfirmed && rawValue === stored[column];
    return {
      column,
      id: ROLE_OF_COLUMN[column],
      rawValue,
      source: isConfirmedDate ? 'manual_review' : isWritten ? 'metadata' : 'metadata_core',
      status: 'accepted',
      confidence: null,
    };
  }).filter((entry) => claimedDate(entry));

  const kept = new Set(assignDateRoles(entries));
  const lost = entries.filter((entry) => !kept.has(entry) && touched.includes(entry.column));
  return { ...updates, ...Object.fromEntries(lost.map(({ column }) => [column, null])) };
}

/** The date an entry wants for itself, in the form in which claims are compared; empty when it wants none. */
function claimedDate(entry: DateRoleEntry | null | undefined): string {
  if (!entry || NON_CLAIM_ROLE_IDS.has(entry.id)) return '';
  return textOf(entry.rawValue ?? entry.value)
    .trim()
    .toLowerCase();
}

/** Whoever is told of no event must still hear what ends on its day: that takes the date from it, however sure it is. */
const isSureLastDay = (entry: DateRoleEntry | null | undefined): boolean =>
  ['expiry_date', 'renewal_date'].includes(entry?.id ?? '') && entry?.status !== 'needs_review';

/** Whether `left` keeps a date that both claim. */
function hasStrongerClaim(left: DateRoleEntry, right: DateRoleEntry): boolean {
  const difference =
    statusRank(left) - statusRank(right) ||
    sourceRank(left) - sourceRank(right) ||
    (scoreOf(left.confidence) ?? -1) - (scoreOf(right.confidence) ?? -1);
  return difference === 0 ? rolePlace(left) <= rolePlace(right) : difference > 0;
}

function isConfirmed(entry: DateRoleEntry): boolean {
  return sourceRank(entry) >= CONFIRMED_RANK && statusRank(entry) === STATUS_RANK.accepted;
}

/** A row or a write with the time of a person's review and nothing left to review. */
function isConfirmedByPerson(record: Readonly<Record<string, unknown>>): boolean {
  const reviewed = textOf(record.reviewedAt).trim() !== '';
  return reviewed && (record.reviewRequired === false || record.reviewRequired === 0);
}

function statusRank(entry: DateRoleEntry): number {
  return rankIn(STATUS_RANK, textOf(entry.status).toLowerCase());
}

function sourceRank(entry: DateRoleEntry): number {
  return rankIn(SOURCE_PRECEDENCE, textOf(entry.source).trim());
}

function rolePlace(entry: DateRoleEntry): number {
  const place = ROLE_PRIORITY.indexOf(entry.id);
  return place < 0 ? ROLE_PRIORITY.length : place;
}

function rankIn(ranks: Readonly<Record<string, number>>, name: string): number {
  return Object.hasOwn(ranks, name) ? (ranks[name] ?? 0) : 0;
}

import { toIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';
import { assignDateRoles } from '@korvano/shared/metadata/date-metadata/date-role-assignment.ts';
import { extractDateSignals } from '@korvano/shared/metadata/date-metadata/date-signals.ts';
import type { DateDecision, MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { DateFieldKey } from '@korvano/shared/metadata/records/field-candidate.ts';
import type { PreviewDate, Urgency } from '@korvano/shared/metadata/records/metadata-preview.ts';
import type { ResolvedMetadata } from '@korvano/shared/metadata/records/resolved-metadata.ts';
import { trustedFieldValue } from '@korvano/shared/metadata/trusted-field-value.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { localDay } from '@korvano/shared/time/calendar-days.ts';
import { DATE_FIELD_KEYS } from '../../domain/resolved-metadata.ts';
import { daysUntil, evidenceOf, firstText, getUrgency, toDisplayDate } from './display-rules.ts';
import type { PreviewedDocument, PreviewOptions } from './preview-options.ts';

/** Where a date comes from; members that are not given take their defaults. */
type DateDetails = Partial<Pick<PreviewDate, 'source' | 'confidence' | 'evidence' | 'status'>>;

type DatedDocument = PreviewedDocument & Partial<Record<DateFieldKey, string | null>>;

const URGENT_ROLES: ReadonlySet<string> = new Set(['expiry_date', 'renewal_date', 'payment_due_date']);
const URGENCY_ORDER: readonly Urgency[] = ['critical', 'soon', 'upcoming', 'none'];
const DATE_LINES = 280;
const SURE_SIGNAL = 0.7;

export interface DateContext
  extends Pick<PreviewOptions, 'metadataCore' | 'trustedMetadata' | 'dateDecision'> {
  /** The one answer for each date. Without it the stores are asked one after the other. */
  readonly resolvedMetadata?: ResolvedMetadata;
  readonly now: Date;
}

/** The document's dates, the most urgent first. */
export function resolveImportantDates(document: DatedDocument, context: DateContext): PreviewDate[] {
  const dates = new DateList(context.now);
  if (context.resolvedMetadata) addResolvedDates(dates, context.resolvedMetadata);
  else addStoredDates(dates, document, context);
  dates.add('imported_at', 'Imported', document.importedAt);
  return sortImportantDates(assignDateRoles(dates.entries));
}

export function sortImportantDates(dates: readonly PreviewDate[]): PreviewDate[] {
  const rank = ({ urgency }: PreviewDate) => URGENCY_ORDER.indexOf(urgency);
  const days = (date: PreviewDate) => date.daysUntil ?? Number.MAX_SAFE_INTEGER;
  return dates.toSorted((left, right) => rank(left) - rank(right) || days(left) - days(right));
}

/** One date for each role: the first source to reach a role keeps it. */
class DateList {
  readonly entries: PreviewDate[] = [];
  readonly #now: Date;

  constructor(now: Date) {
    this.#now = now;
  }

  add(id: string, label: string, value: unknown, details: DateDetails = {}): void {
    const rawValue = textOf(value).trim();
    if (!rawValue || this.entries.some((entry) => entry.id === id)) return;
    const days = daysUntil(rawValue, this.#now);
    this.entries.push({
      id,
      label,
      value: toDisplayDate(rawValue),
      rawValue,
      daysUntil: days,
      urgency: URGENT_ROLES.has(id) ? getUrgency(days) : 'none',
      source: details.source || 'metadata',
      confidence: details.confidence ?? null,
      evidence: details.evidence ?? '',
      status: details.status || 'accepted',
    });
  }
}

function addResolvedDates(dates: DateList, { fields }: ResolvedMetadata): void {
  for (const { key, id, label } of DATE_FIELD_KEYS) dates.add(id, label, fields[key]?.value, fields[key]);
}

function addStoredDates(dates: DateList, document: DatedDocument, context: DateContext): void {
  const core = context.metadataCore ?? {};
  const decided = context.dateDecision?.fields;
  if (decided) addDecidedDates(dates, document, core, decided, context.trustedMetadata);
  addDatesOfText(dates, document.rawText, context.now);
  for (const { key, id, label } of DATE_FIELD_KEYS) {
    if (/^(?:generatedDate|statement)/.test(key))
      dates.add(id, label, core[key], { source: 'metadata_core', confidence: 1 });
    else if (key === 'dateOfBirth') dates.add(id, label, core[key] || document[key]);
    else if (/^(?:issue|expiry|renewal)Date$/.test(key)) dates.add(id, label, document[key]);
  }
}

function addDecidedDates(
  dates: DateList,
  document: DatedDocument,
  core: MetadataCore,
  decided: NonNullable<NonNullable<DateDecision>['fields']>,
  trustedMetadata: DateContext['trustedMetadata'],
): void {
  const isReviewed = firstText(core.source).toLowerCase() === 'manual_review';
  for (const { key, id, label } of DATE_FIELD_KEYS) {
    const confirmed = trustedFieldValue(trustedMetadata, key);
    const source = confirmed ? 'trusted_metadata_v1' : 'manual_review';
    const reviewed = confirmed || (isReviewed ? firstText(core[key], document[key]) : '');
    dates.add(id, label, reviewed, { source, confidence: 1 });
    const decision = decided[key];
    const status = firstText(decision?.status);
    if (/^(?:missing|rejected)$/i.test(status)) continue;
    dates.add(id, label, firstText(decision?.value, document[key]), {
      source: firstText(decision?.source) || 'date_decision',
      confidence: numberOf(decision?.confidence),
      evidence: evidenceOf(decision),
      status,
    });
    dates.add(id, label, core[key], { source: 'metadata_core', confidence: 1 });
  }
}

function addDatesOfText(dates: DateList, text: unknown, now: Date): void {
  if (!firstText(text)) return;
  const signals = extractDateSignals(text, { toIsoDate, today: localDay(now), maxLines: DATE_LINES });
  for (const { key, id, label } of DATE_FIELD_KEYS) {
    if (!/^(?:generatedDate|statement)/.test(key)) continue;
    const { confidence, evidence } = signals.roles[key];
    const status = confidence >= SURE_SIGNAL ? 'accepted' : 'estimated';
    dates.add(id, label, signals[key], {
      source: 'date_signal',
      confidence,
      evidence: evidence ?? '',
      status,
    });
  }
}

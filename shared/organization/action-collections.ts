import { fieldExpectationOf, findDocumentsByTerm } from '../document-schema/document-catalogue.ts';
import {
  CRITICAL_DAYS,
  daysUntilIsoDate,
  effectiveAlertDate,
  hadEndedOnArrival,
  localIsoDate,
  SOON_DAYS,
} from '../expiry/expiry-policy.ts';
import type { ClassifiedDocument } from './classified-document.ts';
import { createKeywordCounter } from './keyword-counter.ts';

export const RECENTLY_ADDED_DAYS = 30;

/** They stand in documents that end some day, also inside of other words. */
export const EXPIRY_RELEVANT_KEYWORDS: readonly string[] = [
  'aadhaar',
  'driver',
  'expiry',
  'expires',
  'health card',
  'id card',
  'identity',
  'insurance',
  'license',
  'medical card',
  'passport',
  'policy',
  'prescription',
  'registration',
  'travel',
  'visa',
  'warranty',
];

export interface ActionOptions {
  readonly now: Date;
  /** Another paper took its place or tells of the same date, or a person has dealt with it. */
  readonly isSilent?: boolean;
  /** Asked last, and only once. */
  readonly isDuplicate?: () => boolean;
}

const DAY_MS = 86_400_000;
const EXPIRY_TEXT_LENGTH = 3000;
const countExpiryWords = createKeywordCounter([EXPIRY_RELEVANT_KEYWORDS]);

/** The collections that show what is to be done about the document. */
export function computeActionSlugs(
  document: ClassifiedDocument,
  { now, isSilent, isDuplicate }: ActionOptions,
): string[] {
  const slugs: string[] = [];
  if (document.status === 'needs_review' || document.reviewRequired) slugs.push('metadata-review');
  const alertDate = effectiveAlertDate(document);
  const days = daysUntilIsoDate(alertDate, now);
  if (days === null) {
    if (requiresExpiryTracking(document)) slugs.push('missing-expiry');
  } else if (isSilent || hadEndedOnArrival(alertDate, document.importedAt, localIsoDate(now))) {
    // There is nothing to be done about its date.
  } else if (days <= CRITICAL_DAYS) slugs.push('expiring-30');
  else if (days <= SOON_DAYS) slugs.push('expiring-90');
  const imported = parseDate(document.importedAt);
  if (imported && (now.getTime() - imported.getTime()) / DAY_MS <= RECENTLY_ADDED_DAYS)
    slugs.push('recently-added');
  if (isDuplicate?.()) slugs.push('duplicates');
  return slugs;
}

/** Whether it is of a kind that ends some day. Asked twice of each document that is classified. */
export function requiresExpiryTracking(document: ClassifiedDocument): boolean {
  const known =
    endsSomeDay.get(document) ?? (!isKindWithoutEnd(document.documentSubtype) && hasExpiryWord(document));
  endsSomeDay.set(document, known);
  return known;
}

const endsSomeDay = new WeakMap<ClassifiedDocument, boolean>();

/** Whether papers of that name never expire, as payslips and birth certificates, whatever words stand in them. */
function isKindWithoutEnd(subtype: string | null | undefined): boolean {
  const expectations = findDocumentsByTerm(subtype).map((entry) => fieldExpectationOf(entry, 'expiryDate'));
  return expectations.includes('notApplicable') && !expectations.includes('required');
}

function hasExpiryWord(document: ClassifiedDocument): boolean {
  const text = [
    document.docType,
    document.providerName,
    document.originalName,
    document.rawText?.slice(0, EXPIRY_TEXT_LENGTH),
  ]
    .map((part) => part ?? '')
    .join(' ')
    .toLowerCase();
  return countExpiryWords(text, 1)[0] === 1;
}

/** The instant that an ISO date or timestamp names. */
export function parseDate(value: string | null | undefined): Date | null {
  const date = new Date(value || Number.NaN);
  return Number.isNaN(date.getTime()) ? null : date;
}

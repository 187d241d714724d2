import { PROFILE_FIELDS } from '@korvano/shared/document-schema/regions/profile-fields.ts';
import { memberOf } from '@korvano/shared/json/records.ts';
import type { DocumentProfileId } from '@korvano/shared/metadata/document-profile/document-profile-types.ts';
import { DOUBTFUL_LAST_DAY } from '@korvano/shared/metadata/last-days/doubtful-day.ts';
import { LAST_DAYS } from '@korvano/shared/metadata/last-days/last-day-fields.ts';
import { profilePolicyFor } from '@korvano/shared/metadata/metadata-presentation/profile-policy.ts';
import type { DateDecision, Finding, MetadataCore } from '@korvano/shared/metadata/notes.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { DetailToCheck } from '../../../domain/review-decision.ts';
import { completenessRulesOf } from './completeness-rules.ts';
import { findLastDayAsked } from './last-day-asked.ts';

/** What was read of a document, as a reader gives it or as it is stored. */
export type CheckedReading = MetadataCore & {
  readonly dateDecision?: DateDecision;
  readonly documentFamiliarity?: { readonly reviewRequired: boolean };
  readonly fallbackMode?: string;
};

/** The fields of which one is enough for a key detail. A title names the document, and is no data taken off it. */
const FIELDS_OF_DETAIL: Readonly<Record<string, readonly string[]>> = {
  documentTitle: [],
  policyIdentifier: ['primaryIdentifier'],
  accountIdentifier: ['primaryIdentifier'],
  identityIdentifier: ['primaryIdentifier'],
  referenceIdentifier: ['primaryIdentifier'],
  patientOrIdentifier: ['primaryIdentifier', 'ownerName'],
  ownerOrProvider: ['providerName', 'ownerName'],
  providerOrIdentifier: ['providerName', 'primaryIdentifier'],
  issueOrGeneratedDate: ['issueDate', 'generatedDate'],
  statementPeriod: ['statementEndDate'],
};

const LABELS: Readonly<Record<string, string>> = {
  docType: 'Document Type',
  ownerName: 'Document Owner',
  providerName: 'Issuer',
  primaryIdentifier: 'Document Number',
  primaryLocation: 'Location',
};

/** A caption with something behind it that has the form of its value. */
const PRINTED: Readonly<Record<string, RegExp>> = {
  ownerName:
    /\b(?:name of (?:the )?(?:insured|patient|student|employee|holder)|policy ?holder|account holder|patient name|employee name|student name)\s*[:-]\s*\p{Lu}\p{L}/iu,
  primaryIdentifier:
    /\b(?:policy|account|passport|licen[cs]e|certificate|registration|member|employee|student|roll|card)\s*(?:no\b\.?|number|#)[\s:.-]*(?=[A-Z\d/-]*\d{3})/i,
  issueDate: /\b(?:date of issue|issue date|issued on|date issued)[\s:.-]*\d/i,
  expiryDate:
    /\b(?:date of expiry|expiry date|expiration date|expires(?: on)?|valid (?:till|until|through))[\s:.-]*\d/i,
  statementEndDate: /\bstatement period[\s:.-]*\d/i,
  amount:
    /\b(?:total premium|premium|total amount|amount due|total due)[\s:.-]*(?:\p{Sc}|[A-Z]{3}\b)?\s*\d/iu,
};

/** Nobody is reminded of a day that was refused, unless a person puts it in. */
const REMINDED: ReadonlySet<string> = new Set(LAST_DAYS);
/** A paper with one of them that is sure was read, whatever else it lacks. */
const TELLING = ['providerName', 'ownerName', 'primaryIdentifier', 'issueDate', 'expiryDate', 'amount'];

const FIRST_NAMES = String.raw`\p{Lu}\p{Ll}+(?:(?:,| and| &| und| et| y| e| en) \p{Lu}\p{Ll}+)*`;
const GREETING = new RegExp(
  String.raw`^ *(?:[Mm]y )?(?:[Dd]ear(?:est)?|Hello|Hi|Hallo|Liebe[rs]?|Ch[eè]re?|Querid[oa]|Car[oa]|Lieve|Beste) ${FIRST_NAMES}[ ,!]*$`,
  'mu',
);
const SIGNED = new RegExp(String.raw`\n *${FIRST_NAMES}[\sx.]*$`, 'u');
/** In characters: more than some first names with their kisses. */
const SIGNATURE = 200;
/** How an office is reached, or its number for something. A postcode stands on private letters as well. */
const OFFICE_MARK = /@|\bwww\.|\bhttps?:|\d{6}|\d(?:[ ()/.-]{0,3}\d){8}/i;

/** Of a friend's letter: it has no issuer and no number that anybody could look for. */
const isPrivateLetter = (profileId: string, text: string): boolean =>
  profileId === 'generic_document' && !OFFICE_MARK.test(text) && isAmongFriends(text.trimEnd());

/** Greets somebody by the first name alone, and ends with one. */
function isAmongFriends(text: string): boolean {
  const greeting = GREETING.exec(text);
  return greeting !== null && SIGNED.test(text.slice(greeting.index + greeting[0].length).slice(-SIGNATURE));
}

/**
 * What a person should look at before they rely on the document: its details that have a value of which nobody is sure,
 * and the key ones of its kind that it prints and nobody found. Empty when it can be used as it was read; nobody is ever
 * asked to look without being told at what, and what has no value is nothing to compare with the paper.
 */
export function findDetailsToCheck(
  text: string,
  reading: CheckedReading,
  { isTextUnsure = false, now = new Date() }: { readonly isTextUnsure?: boolean; readonly now?: Date } = {},
): readonly DetailToCheck[] {
  const profileId = reading.documentProfile?.id ?? '';
  const rules = completenessRulesOf(profileId)
    .map(({ key, label, condition }) => ({ label, condition, fields: FIELDS_OF_DETAIL[key] ?? [key] }))
    .filter(({ fields }) => fields.length > 0);
  const verdictOf = (field: string): Finding => memberOf(reading.fieldQuality, field) ?? {};
  const isSure = (field: string) => isFilled(verdictOf(field)) && !isDoubtful(verdictOf(field));
  const isUnsure = (field: string) => isFilled(verdictOf(field)) && isDoubtful(verdictOf(field));
  const open = rules.filter(({ fields }) => !fields.some(isSure));

  const isNothingKnown = !TELLING.some(isSure);
  const isAllUnsure =
    isTextUnsure ||
    (!isPrivateLetter(profileId, text) &&
      ((open.length === rules.length && isNothingKnown) ||
        reading.documentFamiliarity?.reviewRequired === true ||
        reading.fallbackMode === 'key_value_only'));
  const toCheck = isAllUnsure
    ? rules
        .filter(
          ({ condition, fields }) =>
            fields.some((field) => isFilled(verdictOf(field))) || (isNothingKnown && !condition),
        )
        .map(({ label, fields }) => ({ label, fields, field: fields.find(isSure) ?? fields[0] }))
    : open.map(({ label, fields }) => ({
        label,
        fields,
        field: fields.find((field) => isUnsure(field) || PRINTED[field]?.test(text)),
      }));
  const found = new Map<string, string>();
  for (const { label, fields, field } of toCheck)
    if (field && !found.has(field)) found.set(field, fields.length === 1 ? label : labelOf(field));
  const isKey = (field: string) => rules.some(({ fields }) => fields.includes(field));
  for (const field of refusedByGuards(reading)) {
    const isTold = isFilled(verdictOf(field)) && (isKey(field) || isReliedOn(field, reading));
    if (!found.has(field) && (isTold || REMINDED.has(field))) found.set(field, labelOf(field));
  }
  const asked = findLastDayAsked(
    {
      text,
      kind: isSure('documentSubtype') ? textOf(verdictOf('documentSubtype').value) : '',
      issueDate: textOf(verdictOf('issueDate').value),
      hasAmount: isFilled(verdictOf('amount')),
      hasLastDay: [...REMINDED].some((field) => isFilled(verdictOf(field))),
    },
    now,
  );
  if (asked && !found.has(asked)) found.set(asked, labelOf(asked));
  // Whether anything is to be done by a day is asked among the alerts.
  const isAskedElsewhere = (field: string) => verdictOf(field).reason === DOUBTFUL_LAST_DAY;
  return [...found].filter(([field]) => !isAskedElsewhere(field)).map(([field, label]) => ({ field, label }));
}

/**
 * Nobody relies on a place or a sum that papers of this kind only mention, and their page leaves out what is doubtful and
 * strange to them. That a paper has no type of its own is nothing to settle.
 */
function isReliedOn(field: string, reading: CheckedReading): boolean {
  const { value, status } = memberOf(reading.fieldQuality, field) ?? {};
  if (field === 'primaryLocation' || (field === 'docType' && value === 'Other')) return false;
  const { strict, policy, profileId } = profilePolicyFor(reading);
  if (!strict) return true;
  const { optional = [] } = PROFILE_FIELDS[profileId as DocumentProfileId] ?? {};
  const isMentioned = field === 'amount' && optional.includes(field);
  return (policy.fields.has(field) || status === 'accepted') && !isMentioned;
}

function refusedByGuards(reading: CheckedReading): string[] {
  const isRefused = (decision: Finding | null | undefined) => decision?.reviewRequired === true;
  const dates = Object.entries(reading.dateDecision?.fields ?? {})
    .filter(([, date]) => isRefused(date) || date?.status === 'needs_review')
    .map(([field]) => field);
  const contradicting = (reading.consistencyDecision?.issues ?? [])
    .filter(({ severity }) => severity !== 'low')
    .map(({ field }) => (field === 'primaryIdentifierValue' ? 'primaryIdentifier' : (field ?? '')));
  return [
    ...(isRefused(reading.financialDecision) ? ['amount'] : []),
    ...(isRefused(reading.dateDecision) ? (dates.length > 0 ? dates : ['issueDate']) : []),
    ...(isRefused(reading.ownerDecision) ? ['ownerName'] : []),
    ...(isRefused(reading.locationDecision) ? ['primaryLocation'] : []),
    ...contradicting.filter(Boolean),
  ];
}

const labelOf = (field: string): string =>
  LABELS[field] ?? metadataFieldRegistry.getField(field)?.label ?? 'Details';

const isFilled = ({ value }: Finding): boolean => value !== undefined && value !== null && value !== '';

const isDoubtful = ({ status }: Finding): boolean => status === 'needs_review' || status === 'estimated';

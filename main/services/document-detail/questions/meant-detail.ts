import { toIsoDate } from '@korvano/shared/metadata/date-normalization.ts';
import { type AnswerKind, answerKindOf } from '../../../domain/answers/answer-kinds.ts';
import type { AskedField } from './asked-detail.ts';
import type { MetadataEntry } from './metadata-entries.ts';
import { asksForMore } from './own-words.ts';

/** "How long do I have to pay?" asks for days, and is not told by one; only an end tells how long something holds. */
const ENDS: ReadonlySet<AskedField> = new Set(['expiry_date', 'end_date', 'renewal_date']);
const OTHER_KINDS: Partial<Record<AnswerKind, (field: AskedField) => boolean>> = {
  duration: (field) => !ENDS.has(field),
  phone: (field) => field === 'identifier',
  email: (field) => field === 'identifier',
};

/** Whether the chosen details are what the question asks for, and not only called alike. */
export function isMeantDetail(
  question: string,
  field: AskedField,
  entries: readonly MetadataEntry[],
  chosen: readonly MetadataEntry[],
): boolean {
  if (OTHER_KINDS[answerKindOf(question)]?.(field) || isOfOtherDay(question, field, chosen)) return false;
  // "What kind of account is it?" is not told by "Payslip", nor "Who is the owner of the car?" by whoever a letter is for.
  return !(
    asksForMore(question, entries, chosen) ||
    isOfOtherPaper(question, entries, chosen) ||
    (field === 'amount' && isForOtherTime(question, entries))
  );
}

const ENDING_KEYS: readonly string[] = ['expiry_date', 'renewal_date'];
/** What "the date of" or "the … date" may name without asking for another day than the paper's own. */
const OWN_DATE =
  /\b(?:the|a|this|its?|my|what|which|is|important|key|main|all|any|issue|letter|invoice|bill|statement|document|paper|agreement|contract|certificate|receipt|policy|report|notice|form)\W+dates?\b|^\W*dates?\b/i;
/** The day by which to pay does not tell when somebody paid, nor "the date of the lease" when it ends. */
const isOfOtherDay = (question: string, field: AskedField, chosen: readonly MetadataEntry[]): boolean =>
  field === 'payment_date' || field === 'due_date'
    ? /\b(?:tax|my|next) return\b|\bwhen (?:was|were|did|has|have)\b(?!.*\bdue\b)/i.test(question)
    : field === 'dates' &&
      !/\bdates\b/i.test(question) &&
      (!OWN_DATE.test(question) || chosen.every(({ fieldKey }) => ENDING_KEYS.includes(fieldKey)));

const PAPER_KEYS: readonly string[] = ['document_title', 'document_subtype', 'doc_type'];
type PaperNames = readonly (readonly [asked: RegExp, is: RegExp])[];
/** What a question may call a paper, and what such a paper is called itself. */
const PAPERS: PaperNames = [
  [
    /\b(?:bill|invoice|receipt)\b/i,
    /\b(?:bill|invoice|receipt|statement|notice|order|ticket|tax|payment|premium|dues|other|medical)\b/i,
  ],
  [
    /\b(?:policy|insurance|coverage|premium)\b/i,
    /insur|\b(?:policy|cover|coverage|premium|medical|health)\b/i,
  ],
  [/\b(?:the|his|her|my|their) will\b(?! be\b)/i, /\b(?:will|testament)\b/i],
  [/\b(?:lease|tenancy|rent)\b/i, /\b(?:lease|tenancy|rent|rental|tenant|property)\b/i],
  [
    /\b(?:contract|agreement|membership|subscription|warranty|loan)\b/i,
    /insur|\b(?:contract|lease|agreement|policy|tenancy|rent|membership|subscription|warranty|guarantee|loan|mortgage|offer|employment|legal|property)\b/i,
  ],
];
/** A visa has the number of a passport on it, and may be taken for one. */
const IDENTITY_PAPERS: PaperNames = [
  [/\bpassport\b/i, /\bpassport\b/i],
  [/\b(?:id|identity) card\b/i, /\bcard\b/i],
  [/\bdriv\w+ licen[cs]e\b/i, /\blicen[cs]e\b/i],
  [/\bvisa\b(?! card)/i, /\bvisa\b/i],
  [/\b(?:birth|marriage|death) certificate\b/i, /\bcertificate\b/i],
];

/** A bill tells when its month ends, and not when the contract does that it is for. */
const isOfOtherPaper = (
  question: string,
  entries: readonly MetadataEntry[],
  chosen: readonly MetadataEntry[],
): boolean =>
  chosen.some(({ fieldKey }) => fieldKey.endsWith('_date')) &&
  (otherPaperIn(PAPERS, question, entries) ?? otherIdentityPaper(question, entries)) !== undefined;

/** The name of a passport, a visa or the like in a question to a paper that is none. */
export const otherIdentityPaper = (question: string, entries: readonly MetadataEntry[]): RegExp | undefined =>
  otherPaperIn(
    IDENTITY_PAPERS,
    question,
    entries.filter(({ isUnsure }) => !isUnsure),
  );

const otherPaperIn = (
  papers: PaperNames,
  question: string,
  entries: readonly MetadataEntry[],
): RegExp | undefined =>
  papers.find(
    ([asked, is]) =>
      asked.test(question) &&
      !entries.some(({ fieldKey, metadataValue }) => PAPER_KEYS.includes(fieldKey) && is.test(metadataValue)),
  )?.[0];

/** Of all papers only a lease has the sum of one month for its main one, and a policy of six months none of a year. */
const isForOtherTime = (question: string, entries: readonly MetadataEntry[]): boolean =>
  (/\b(?:a|each|every|per) (?:month|week)\b|\b(?:month|week)ly\b/i.test(question) &&
    !isPaidByMonth(entries)) ||
  (/\b(?:a|each|every|per) year\b|\b(?:year|annual)ly\b|\bannual\b/i.test(question) &&
    (daysOf(entries) < LEAST_YEAR || /\brent\b/i.test(question) || entries.some(isOfPayslip)));

/** The tax of a house is that of a year. */
const isPaidByMonth = (entries: readonly MetadataEntry[]): boolean => {
  const names = entries.filter(({ fieldKey }) => PAPER_KEYS.includes(fieldKey));
  return (
    names.some(({ metadataValue }) => metadataValue === 'Property') &&
    !names.some(({ metadataValue }) => /\b(?:tax|rates)\b/i.test(metadataValue))
  );
};

/** It tells what is earned in a month or less. */
const isOfPayslip = ({ fieldKey, metadataValue }: MetadataEntry): boolean =>
  fieldKey === 'document_subtype' && /\b(?:pay ?slip|pay ?stub|salary slip)\b/i.test(metadataValue);

const LEAST_YEAR = 330;
const DAY = 24 * 60 * 60 * 1000;
/** How long the paper is for, where that is stored. */
function daysOf(entries: readonly MetadataEntry[]): number {
  const [start, end] = [
    ['statement_start_date', 'start_date'],
    ['expiry_date', 'statement_end_date'],
  ].map((keys) => entries.find(({ fieldKey }) => keys.includes(fieldKey))?.metadataValue);
  return start && end ? (Date.parse(end) - Date.parse(start)) / DAY : Number.POSITIVE_INFINITY;
}

/** What is paid each month for a house need not be its rent. */
export const isOfRent = (entries: readonly MetadataEntry[]): boolean =>
  entries.some(
    ({ fieldKey, metadataValue }) =>
      PAPER_KEYS.includes(fieldKey) && /\b(?:rent|leas|tenan)/i.test(metadataValue),
  );

const MAIL_ADDRESS = /[^\s<>:;,]+@([\p{L}\d-]+)[\p{L}\d.-]*/gu;
/** "What is their e-mail?" The address of whoever sent a paper ends with a name that the paper also has elsewhere. */
export function isMailOfOther(question: string, { metadataValue }: MetadataEntry, text: string): boolean {
  const [, name] = [...metadataValue.toLowerCase().matchAll(MAIL_ADDRESS)][0] ?? [];
  return (
    name !== undefined &&
    /\btheir\b|\bof the\b/i.test(question) &&
    !(name.length > 2 && text.toLowerCase().replace(MAIL_ADDRESS, '').includes(name))
  );
}

export const WRITTEN_DATE =
  /\p{L}{3,9}\.? \d{1,2}(?:st|nd|rd|th)?,? \d{4}|\d{1,2}(?:st|nd|rd|th)? \p{L}{3,9}\.?,? \d{4}|\d{1,4}[./-]\d{1,2}[./-]\d{1,4}/gu;
/** In characters. */
const EDGE = 2500;

/** A paper tells when it was made where it begins, or beside its signatures; in its middle it speaks of earlier ones. */
export function isDateOfOtherPaper(
  { fieldKey, metadataValue, metadataTrust }: MetadataEntry,
  text: string,
): boolean {
  if (fieldKey !== 'issue_date' || metadataTrust === 'reviewed metadata') return false;
  const places = [...text.matchAll(WRITTEN_DATE)].filter(([date]) => toIsoDate(date) === metadataValue);
  return places.length > 0 && places.every(({ index }) => index > EDGE && index < text.length - EDGE);
}

const THEM = /\b(?:landlord|lessor|seller|vendor|supplier|employer|deductor|provider|company)\b/i;
/** "What is my tax number?" is not told by "PAN of Landlord: AGRPD4471K". */
export function isNumberOfOther(question: string, { metadataValue }: MetadataEntry, text: string): boolean {
  const line = text.split('\n').find((one) => one.includes(metadataValue)) ?? '';
  const caption = line.slice(0, line.indexOf(metadataValue));
  return /\bmy\b/i.test(question) && THEM.test(caption) && !THEM.test(question);
}

/** What a paper about a car or a house costs is not what they cost. */
export const isPriceOfThing = (question: string, entries: readonly MetadataEntry[]): boolean =>
  /\b(?:car|van|bike|house|flat|home)\b.*\bcost\b/i.test(question) &&
  entries.some(
    ({ fieldKey, metadataValue }) =>
      PAPER_KEYS.includes(fieldKey) &&
      /\b(?:registration|insurance|policy|tax|licen[cs]e)\b/i.test(metadataValue),
  );

import { cleanText, comparableText, textOf } from '../../text/text-forms.ts';
import { Page, says } from '../heuristic-extraction/text/page-tests.ts';
import type { PartyDecision } from '../notes.ts';
import type { ProfileFinding } from './profile-scores.ts';

/** What a document's profile is told by. */
export interface ProfileInput {
  readonly docType?: string | null;
  readonly documentSubtype?: string | null;
  readonly documentTitle?: string | null;
  readonly ownerName?: string | null;
  readonly providerName?: string | null;
  readonly partyDecision?: PartyDecision;
  /** It may hold the lines that part its pages. */
  readonly rawText?: string | null;
  readonly identifiers?: readonly ProfileValue[] | null;
  readonly financials?: readonly ProfileValue[] | null;
  readonly facts?: readonly (ProfileValue & { readonly factKey?: string | null })[] | null;
}

interface ProfileValue {
  readonly label?: string | null;
  readonly value?: string | number | null;
}

/** A document as the rules of the profiles see it. */
export interface ProfiledDocument {
  readonly docType: string;
  readonly rawText: string;
  /** Everything known of it, in comparable form. */
  readonly words: Page;
  readonly openingPage: Page;
  readonly findings: ReadonlySet<ProfileFinding>;
}

const PAGE_MARKER_LINES = /^## Page\s+\d.*$/gim;
const OPENING_LENGTH = 5000;

const HEADING_LINES = 6;
const LONGEST_RECEIPT_HEADING = 40;
const RECEIPT_HEADING = /\b(?:receipt|bill|invoice)$/i;

const speaksOfMoney = says(
  'amount|total|premium|invoice|receipt|tax paid|deduction|contribution|fee|bill|payment|rent',
);

/** What Indian identity documents print in Hindi only, in the words of the rules. */
const HINDI_TERMS: readonly (readonly [RegExp, string])[] = [
  [/आधार/g, ' aadhaar '],
  [/जन्म\s*वर्ष/g, ' year of birth '],
  [/जन्म\s*तिथि/g, ' date of birth '],
  [/महिला|पुरुष/g, ' gender '],
];

export function describeForProfile(input: ProfileInput): ProfiledDocument {
  const rawText = textOf(input.rawText);
  const words = new Page(contextOf(input).map(normalizeText).filter(Boolean).join(' '));
  const findings = new Set<ProfileFinding>();
  if (input.identifiers?.some(hasValue)) findings.add('identifier');
  if (input.financials?.some(hasValue) || words.holds(speaksOfMoney)) findings.add('amount');
  if (hasReceiptHeading(rawText)) findings.add('receipt_heading');
  return {
    docType: textOf(input.docType).trim(),
    rawText,
    words,
    openingPage: new Page(normalizeText(openingPageOf(rawText))),
    findings,
  };
}

/** The form in which profiles are told: comparable text, with a few Hindi words in English. */
export function normalizeText(value: unknown): string {
  const text = HINDI_TERMS.reduce((read, [term, english]) => read.replace(term, english), textOf(value));
  return comparableText(text);
}

function contextOf(input: ProfileInput): unknown[] {
  const { partyDecision, identifiers, facts } = input;
  return [
    input.docType,
    input.documentSubtype,
    input.documentTitle,
    input.ownerName,
    input.providerName,
    partyDecision?.primaryDisplay,
    input.rawText,
    ...(partyDecision?.items ?? []).flatMap(({ label, role, value, name }) => [label, role, value || name]),
    ...(identifiers ?? []).flatMap(({ label, value }) => [label, value]),
    ...(facts ?? []).flatMap(({ factKey, label, value }) => [factKey, label, value]),
  ];
}

/** The text up to the second page; a text without page markers is one page. */
function openingPageOf(rawText: string): string {
  let start = 0;
  for (const marker of rawText.matchAll(PAGE_MARKER_LINES)) {
    const page = rawText.slice(start, marker.index);
    if (page.trim()) return page;
    start = marker.index + marker[0].length;
  }
  return rawText.slice(start).trim() ? rawText.slice(start) : rawText.slice(0, OPENING_LENGTH);
}

/** Whether one of the first lines is a short heading such as "Tax Invoice", and not a caption such as "Invoice #". */
function hasReceiptHeading(rawText: string): boolean {
  let lines = 0;
  for (const [printed] of rawText.matchAll(/[^\r\n]+/g)) {
    const line = cleanText(printed.slice(0, 200));
    if (!line) continue;
    if (line.length <= LONGEST_RECEIPT_HEADING && RECEIPT_HEADING.test(line)) return true;
    lines += 1;
    if (lines === HEADING_LINES) return false;
  }
  return false;
}

function hasValue({ value }: ProfileValue): boolean {
  return textOf(value).trim() !== '';
}

import { boundName } from '../../names/captured-name.ts';
import { namesOnlyRoles } from '../../names/role-words.ts';
import { cleanText, comparableText, textOf } from '../../text/text-forms.ts';
import { isPartOfName } from '../field-resolution/party-display.ts';
import type { Reading } from '../records/reading.ts';
import type { FactList } from './fact-list.ts';
import { isSoundValue } from './sound-values.ts';

const SCANNED_CHARACTERS = 50_000;
const SHORTEST_LINE = 5;
const LONGEST_LINE = 240;

/** Letters of every script: a name never ends at its first accent. */
const LETTER = String.raw`\p{L}\p{M}`;
const NAME_CHARACTERS = String.raw`[${LETTER}\p{N}][${LETTER}\p{N} &.,'()/\-]{2,110}`;
const PERSON_CHARACTERS = String.raw`[${LETTER}][${LETTER} .,'\-]{2,90}`;
const ADDRESS_CHARACTERS = String.raw`[${LETTER}\p{N}][${LETTER}\p{N} ,.'#()/\-]{7,180}`;

const OWNER_CAPTIONS = [
  'policyholder|policy holder|insured name|name of insured|life assured|proposer name|account holder|account name',
  'customer name|client name|subscriber name|patient name|member name|beneficiary name|employee name',
  'name of employee|student name|candidate name|taxpayer name|assessee name|name of assessee|deductee name',
  'document holder|holder name|resident name|person name|subject name|full name|name of applicant|applicant name',
  'bill to|billed to|ship to|sold to|issued to|in favour of|in favor of|belongs to|owner name|tenant|landlord',
  'borrower|buyer|seller|lessor|lessee|party name|first party|second party',
].join('|');

/**
 * At least seven figures behind the word that says whose they are. Sums, references, dates and opening hours have other
 * marks between theirs, or other figures in front of them.
 */
const TELEPHONE = new RegExp(
  [
    String.raw`(?<=\b(?:phone|mobile|tel|contact|helpline|customer care)\b(?:(?!\d{3}|\p{Sc}).){0,80})`,
    String.raw`(?<![\d.,/-]|\d )(?!\d{1,2}[./-]\d{1,2}[./-]\d{2,4}\b)(?=[+(]?(?:[ .()-]{0,2}\d){7})`,
    String.raw`(?:\+\d{1,3}[ .-]?)?(?:\(\d{1,5}\)[ .-]?)?\d+(?:[ .-]\d+)*\b(?![,/]\d)`,
  ].join(''),
  'iu',
);
/** Numbers that reach a machine or somebody else than who sent the paper. */
const OTHER_LINE = /\b(?:automated|ambulance|emergency|interpreter|hearing|textphone|card)\b/i;

/** A date, and no name. */
const YEAR = /\b(?:19|20)\d{2}\b/;

interface CaptionedFact {
  readonly key: string;
  readonly label: string;
  readonly category: string;
  readonly pattern: RegExp;
}

/** A dash stands behind a caption only where the line begins with it: "UniCredit Bank - HypoVereinsbank" is a name. */
const captioned = (
  key: string,
  label: string,
  category: string,
  captions: string,
  value: string,
): CaptionedFact => ({
  key,
  label,
  category,
  pattern: new RegExp(
    String.raw`\b(?:${captions})(?:\s*:\s*|(?<=^\W*(?:${captions}))\s*-\s+)(${value})`,
    'giu',
  ),
});

/** One line may state several: a "Full Name" is the owner's and some person's. */
const LABELED_FACT_PATTERNS: readonly CaptionedFact[] = [
  captioned('owner_name', 'Document Owner', 'person', OWNER_CAPTIONS, NAME_CHARACTERS),
  captioned(
    'person_name',
    'Person Name',
    'person',
    [
      'full name|name of applicant|applicant name|insured name|policyholder|policy holder|patient name',
      'account holder|owner name|customer name|passenger name|employee name|student name|taxpayer name|member name',
    ].join('|'),
    PERSON_CHARACTERS,
  ),
  captioned('nominee_name', 'Nominee', 'person', 'nominee|beneficiary', PERSON_CHARACTERS),
  captioned(
    'issuer',
    'Issuer',
    'organization',
    'issuer|issuing authority|issued by|provider|insurer|bank|hospital|employer|institution',
    NAME_CHARACTERS,
  ),
  captioned(
    'address',
    'Address',
    'address',
    String.raw`(?<!mail\s)(?:(?:registered|mailing|billing|property|residential|communication)\s+)?address`,
    ADDRESS_CHARACTERS,
  ),
  captioned(
    'status',
    'Status',
    'status',
    'status',
    String.raw`(?:active|expired|pending|approved|rejected|cancelled|canceled|paid|unpaid|closed|open)\b`,
  ),
];

interface LineSignal {
  readonly key: string;
  readonly label: string;
  readonly category: string;
  readonly valueType: string;
  readonly confidence: number;
  readonly source: string;
  readonly status?: string;
  /** Only lines that hold this are read. */
  readonly cue?: RegExp;
  /** And not this. */
  readonly unless?: RegExp;
  /** The value; without a pattern it is the whole line. */
  readonly pattern?: RegExp;
}

const CONTACT = { category: 'contact', source: 'contact_signal' };
const LINE_SIGNALS: readonly LineSignal[] = [
  {
    ...CONTACT,
    key: 'email',
    label: 'Email',
    valueType: 'email',
    confidence: 0.9,
    pattern: /\b[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,}\b/i,
  },
  {
    ...CONTACT,
    key: 'phone',
    label: 'Phone',
    valueType: 'phone',
    confidence: 0.82,
    cue: /\b(?:phone|mobile|tel|contact|helpline|customer care)\b/i,
    unless: OTHER_LINE,
    pattern: TELEPHONE,
  },
  {
    ...CONTACT,
    key: 'website',
    label: 'Website',
    valueType: 'url',
    confidence: 0.86,
    pattern: /\b(?:https?:\/\/|www\.)[a-z0-9.-]+\.[a-z]{2,}\S*/i,
  },
  {
    key: 'action_required',
    label: 'Action Required',
    category: 'action',
    valueType: 'text',
    confidence: 0.7,
    source: 'action_signal',
    status: 'needs_review',
    cue: /\b(?:pay by(?=.{0,12}\d)|due by|renew by|respond by|submit before|valid till|expires on)\b/i,
  },
];

/** Nothing when it can't be what its caption says. */
function valueOf(category: string, captured = '', rest: string): string | null {
  const value = category === 'person' ? nameBefore(rest, captured) : captured;
  return value && isSoundValue(category, value) ? value : null;
}

/**
 * The name in a captured value, without the next caption of the line; nothing when it can't be told where that begins, or
 * when only a role stands there.
 */
function nameBefore(rest: string, value = ''): string | null {
  const name = boundName(value);
  const hasNextCaption = /^\s*:/.test(rest) && name === cleanText(value);
  return hasNextCaption || YEAR.test(name ?? '') || namesOnlyRoles(name) ? null : name;
}

/** Who issued a paper and whose it is, its fields say: a tenant and a landlord both stand behind such captions. */
const FIELDS: Partial<Record<string, 'ownerName' | 'providerName'>> = {
  owner_name: 'ownerName',
  issuer: 'providerName',
};

/** Nothing when the field holds another name; while it is open, the fact is as doubtful. */
function statusBeside(key: string, value: string, extraction: Reading): string | null {
  const field = FIELDS[key];
  const decided = field && extraction[field];
  if (decided === undefined) return 'extracted';
  const known = textOf(decided);
  if (!known) return 'needs_review';
  const isSame = comparableText(value) === comparableText(known);
  return isSame || isPartOfName(value, known) || isPartOfName(known, value) ? 'extracted' : null;
}

/** What captioned lines of the text state, and whom to reach or what to do by when. */
export function addLabeledFacts(list: FactList, rawText: string, extraction: Reading): void {
  for (const rawLine of rawText.slice(0, SCANNED_CHARACTERS).split(/\r?\n/)) {
    const line = rawLine.trim();
    if (line.length < SHORTEST_LINE || line.length > LONGEST_LINE) continue;
    for (const { pattern, ...fact } of LABELED_FACT_PATTERNS)
      for (const { 0: found, 1: captured, index } of line.matchAll(pattern)) {
        const value = valueOf(fact.category, captured, line.slice(index + found.length));
        const status = value && statusBeside(fact.key, value, extraction);
        if (!status) continue;
        list.add({
          ...fact,
          value,
          status,
          valueType: fact.category,
          confidence: 0.76,
          evidence: line,
          source: 'labeled_text_signal',
        });
      }
    for (const { cue, unless, pattern, ...fact } of LINE_SIGNALS)
      if ((!cue || cue.test(line)) && !unless?.test(line))
        list.add({ ...fact, value: pattern ? pattern.exec(line)?.[0] : line, evidence: line });
  }
}

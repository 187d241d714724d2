import { hasLegalForm, holdsBodyWord, isBodyCaption } from '../../../names/name-kind.ts';
import { isTitleCaseLine } from '../../../names/name-shape.ts';
import { DOCUMENT_NOUN_PATTERN } from '../../../names/paper-words.ts';
import { comparableText, trimCharacters } from '../../../text/text-forms.ts';
import { wholeText, wholeWords } from '../../../text/word-patterns.ts';
import type { ProviderCandidate } from '../../records/field-candidate.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { captionOf } from '../captions/label-value-signals.ts';
import { findEvidenceRef } from '../text/evidence-refs.ts';
import { firstLinesOf, stripMetadataHelperLines } from '../text/metadata-lines.ts';
import { ISSUER_TEXT_RULES, type IssuerStanding } from './issuer-text-rules.ts';
import { isLetterheadName } from './letterhead.ts';

/** Where the issuers of a text are collected: the first rule to find a name keeps it. */
interface IssuerCollection {
  readonly text: string;
  readonly found: Map<string, ProviderCandidate>;
}

const MAX_ISSUERS = 6;
const SHORTEST_NAME = 3;
const LONGEST_NAME = 140;
const ACCEPTED_SCORE = 7;
const CAPTION_SCORE = 8;
const PARTY_SCORE = 4;
const LETTERHEAD_LINES = 3;

/** The rest of a longer name, as in "Civil Registry Office of the Leninsky District", or the place of an event. */
const NOT_ISSUED_BY = /\p{Lu}[\p{L}'’-]+ $|\b(?:at|before|in|to) (?:the )?$/u;
const CLAIM_DOCUMENT =
  /\bexplanation of benefits\b|\bthis is not a bill\b|\bclaim\s*(?:(?:number|no)\b|#\w)/i;
const CLAIM_CLINIC_CAPTION = wholeText('provider|provider name|service provider');
const CLINICIAN_CAPTION = wholeWords(
  '(?:ordering|referring|rendering|attending|treating|primary care) (?:provider|physician)',
);
/** Somebody else's caption on the same line, whose value then stands beside the issuer's. */
const OTHER_PARTY_CAPTION = wholeWords('employee|deductee|insured|member|patient|student');
const OWN_UNIT_CAPTION = wholeText('department|dept|division|section|team');
const NUMBER_CAPTION = wholeWords('identification|number|no|id|tin|ein|ssn|account|acct|a c|routing');
/** Passports print each caption in several languages. */
const FOREIGN_CAPTION = /^(?:autorit[eéàa]|autoridade?|autoriteit|beh[oö]rde)\b/i;
const OFFICE_CAPTION = wholeWords('sro|sub registrar|registrar office');
const ISSUER_CAPTION = wholeWords(
  'provider|supplier|issuer|issued by|authority|institution|university|college|school|bank|insurer|hospital',
  'employer|payer|payor|lender|filer|registrar|department|agency|ministry|treasury|dmv',
);
/** A branch or a place under such a caption keeps the authority's name. */
const AUTHORITY_CAPTION = wholeWords('sro|registrar|authority|department|agency|ministry');
const AUTHORITY_NAME = wholeWords('registrar|authority|department|agency|ministry');
/** Forms of the tax office that an employer or a payer fills in and hands out. */
const INFORMATION_RETURN = /\bwage and tax statement\b|\bform\s+(?:1099|1098)-/i;
const TAX_OFFICE = /\b(?:internal revenue service|irs|department of the treasury)\b/i;
const FILER_BOX = /^\W*(?:\w )?(?:payer|filer|employer|lender)['’`]?s? (?:name|nama),? /i;
const FILER_REACH = 3;
/** Whom a letter names as its subject's employer or school; its own papers name it so too. */
const PARTY_CAPTION = wholeWords(
  'employer|institution|university|college|school|bank|hospital|lender|payer|payor',
);
const OWN_PAPER =
  /\binternal revenue service\b|\bwage and tax statement\b|\bform\s+(?:1099|1098)\b|\bpay ?(?:slip|stub)\b|\bearnings statement\b|\bcontract of employment\b|\bemployment (?:contract|agreement)\b|\bp[46][05]\b|\bt4\b|\bdisclosure\b/i;
const INFORMATION_RETURN_CAPTION = wholeWords('employer|payer|payor|lender|filer');

/** Whether the text is a form of the tax office that somebody else filled in, so that the office didn't issue it. */
export function isFilledInFormOf(office: string, text: string): boolean {
  return INFORMATION_RETURN.test(text) && TAX_OFFICE.test(office);
}

/** Who filled in such a form: the name below "PAYER'S name, street address, ...". */
export function readFilerOfForm(lines: readonly string[]): string | null {
  const caption = lines.findIndex((line) => FILER_BOX.test(line));
  if (caption < 0) return null;
  const cells = lines
    .slice(caption + 1, caption + 1 + FILER_REACH)
    .map((line) => line.trim().split(/\s{2,}/, 1)[0] ?? '');
  return cells.find((cell) => /^\p{Lu}[\p{L}.,&'’ -]{3,}$/u.test(cell) && isTitleCaseLine(cell)) ?? null;
}

/**
 * Who may have written the document, as its captions and the phrases of its text say, best first. On a wage or payment
 * statement the employer or payer in its box is the issuer, and the tax authority of the form's head is not.
 */
export function extractIssuerSignals(
  text: string,
  labelValueSignals: readonly LabelValueSignal[] = [],
): ProviderCandidate[] {
  const prepared = stripMetadataHelperLines(text)
    // No name goes on in the next column.
    .replace(/(?<!\bby|\bfrom|:|\s)(?:[^\S\n]{3,}|\t)/g, '\n')
    .trim();
  const issuers: IssuerCollection = { text: prepared, found: new Map() };
  addCaptionedIssuers(issuers, labelValueSignals, firstLinesOf(text, LETTERHEAD_LINES));
  addIssuersOfText(issuers);
  const isReturn = INFORMATION_RETURN.test(prepared);
  const candidates = [...issuers.found.values()].filter(
    ({ source, value }) => !isReturn || source !== 'issuer_text_signal' || !TAX_OFFICE.test(value),
  );
  return (namesItsIssuerInABox(candidates, labelValueSignals) ? candidates.map(demoteForm) : candidates)
    .sort((left, right) => (right.score ?? 0) - (left.score ?? 0) || right.confidence - left.confidence)
    .slice(0, MAX_ISSUERS);
}

function addCaptionedIssuers(
  issuers: IssuerCollection,
  signals: readonly LabelValueSignal[],
  letterhead: readonly string[],
): void {
  const isClaim = CLAIM_DOCUMENT.test(issuers.text);
  for (const signal of signals) {
    const { label, value } = signal;
    const caption = captionOf(signal);
    if (!canNameIssuer(caption, value, isClaim)) continue;
    if (isLetterheadRow(label, letterhead)) {
      const name = { label: 'Letterhead', role: 'issuer' };
      add(issuers, label, explicitIssuer(name), CAPTION_SCORE, 'issuer_label_value', `${label}  ${value}`);
    } else if (ISSUER_CAPTION.test(caption) && !hasLegalForm(caption) && !isNameOfBody(label)) {
      const isPlace = AUTHORITY_CAPTION.test(caption) && !AUTHORITY_NAME.test(value);
      const evidence = `${label}: ${value}`;
      const name = { label, role: issuerRoleOf(caption) };
      const isParty = PARTY_CAPTION.test(caption) && !OWN_PAPER.test(issuers.text);
      add(
        issuers,
        isPlace ? evidence : value,
        isParty
          ? { ...name, providerRole: 'named_party', authorityLevel: null, documentRole: 'party' }
          : explicitIssuer(name),
        isParty ? PARTY_SCORE : CAPTION_SCORE,
        'issuer_label_value',
        evidence,
      );
    }
  }
}

function addIssuersOfText(issuers: IssuerCollection): void {
  for (const { standing, score, pattern } of ISSUER_TEXT_RULES) {
    for (const match of issuers.text.matchAll(pattern)) {
      const name = match[1] ?? match[0];
      const start = match.index + match[0].indexOf(name);
      if (NOT_ISSUED_BY.test(issuers.text.slice(Math.max(0, start - 40), start))) continue;
      // A sentence about an authority names none.
      if (!/^\p{Lu}/u.test(name) || !isTitleCaseLine(beforeComma(name))) continue;
      add(issuers, name, standing, score, 'issuer_text_signal', match[0]);
    }
  }
}

function canNameIssuer(caption: string, value: string, isClaim: boolean): boolean {
  const isOfSomethingElse = [CLINICIAN_CAPTION, OTHER_PARTY_CAPTION, OWN_UNIT_CAPTION, NUMBER_CAPTION].some(
    (other) => other.test(caption),
  );
  if (isOfSomethingElse) return false;
  if (
    /^(?:dr\b|\p{Ll})/u.test(value) ||
    /^dr\b/i.test(value) ||
    FOREIGN_CAPTION.test(value) ||
    DOCUMENT_NOUN_PATTERN.test(value)
  )
    return false;
  if (isClaim && CLAIM_CLINIC_CAPTION.test(caption)) return false;
  const asksForAddress =
    /\baddress\b/.test(caption) && !/\bname\b/.test(caption) && !OFFICE_CAPTION.test(caption);
  return !asksForAddress && isTitleCaseLine(beforeComma(value));
}

/** "Delta National Bank - Egypt" has no caption. */
function isNameOfBody(label: string): boolean {
  const name = label.trim().replace(/^for /i, '');
  return name.split(/\s+/).length >= 3 && isLetterheadName(name) && !/\b(?:name|by|of)\b/i.test(name);
}

/** Whether the pair is a letterhead printed as a row: the organisation, and then its branch and address. */
function isLetterheadRow(label: string, letterhead: readonly string[]): boolean {
  const caption = label.trim();
  return (
    !isBodyCaption(caption.replace(/['’]s\b/g, '')) &&
    holdsBodyWord(caption) &&
    isLetterheadName(caption) &&
    letterhead.some((line) => line.startsWith(caption) && /^\s{2,}\S/.test(line.slice(caption.length)))
  );
}

function issuerRoleOf(caption: string): string {
  if (caption.includes('office')) return 'office';
  return /authority|registrar/.test(caption) ? 'authority' : 'issuer';
}

function explicitIssuer(name: Pick<IssuerStanding, 'label' | 'role'>): IssuerStanding {
  return { ...name, providerRole: 'explicit_issuer', authorityLevel: null, documentRole: 'issuer' };
}

function add(
  { text, found }: IssuerCollection,
  name: string,
  standing: IssuerStanding,
  score: number,
  source: string,
  evidence: string,
): void {
  const value = trimCharacters(name, ' \n\t:;|,.-').slice(0, LONGEST_NAME);
  const key = comparableText(value);
  if (value.length < SHORTEST_NAME || !key || found.has(key)) return;
  found.set(key, {
    value,
    ...standing,
    evidencePosition: null,
    confidence: Math.max(0.5, Math.min(0.95, Math.round((0.45 + score / 14) * 100) / 100)),
    score,
    source,
    reason: 'issuer_authority_signal',
    evidence,
    evidenceRef: findEvidenceRef(text, evidence || value),
    status:
      standing.documentRole === 'party' ? 'needs_review' : score >= ACCEPTED_SCORE ? 'accepted' : 'estimated',
  });
}

function namesItsIssuerInABox(
  candidates: readonly ProviderCandidate[],
  signals: readonly LabelValueSignal[],
): boolean {
  return signals.some(
    (signal) =>
      INFORMATION_RETURN_CAPTION.test(captionOf(signal)) &&
      candidates.some(({ source, label }) => source === 'issuer_label_value' && label === signal.label),
  );
}

/** The authority whose form it is, and the offices in its head, stand above the issuer. */
function demoteForm(candidate: ProviderCandidate): ProviderCandidate {
  const documentRole = 'parent_authority';
  if (candidate.label === 'Tax Authority') {
    const providerRole = 'parent_authority';
    return { ...candidate, providerRole, documentRole, authorityLevel: 'government', score: 7 };
  }
  return candidate.source === 'issuer_text_signal' ? { ...candidate, documentRole, score: 6 } : candidate;
}

function beforeComma(text: string): string {
  return text.split(',', 1)[0] ?? '';
}

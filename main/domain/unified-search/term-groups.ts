import { isUnparted, STOP_WORDS, tokenizeSearchText } from '@korvano/shared/search/query-terms.ts';
import { fuzzyTermSimilarity } from '../keyword-search/search-query.ts';
import { tellingWords } from '../telling-captions.ts';
import { IDLE_BESIDE_OTHERS, IDLE_WORDS } from '../words/idle-words.ts';
import { SEARCH_PHRASES } from '../words/phrases.ts';
import { stemOf, stemsIn, writtenBeginningOf } from '../words/stems.ts';
import { formsOf } from '../words/word-forms.ts';
import type { TermGroup } from './purpose-evidence.ts';
import { purposeEvidenceGroups } from './purpose-evidence.ts';
import { OCR_FUZZY } from './retrieval-config.ts';

/** How far a text holds the groups of a query. */
export interface Agreement {
  /** The mean credit of the groups, from 0 to 1. */
  readonly coverage: number;
  /** How many groups have any credit. */
  readonly matched: number;
  readonly total: number;
}

/** A text, cut for any number of comparisons with groups. */
export interface MeasuredText {
  readonly tokens: readonly string[];
  readonly stems: ReadonlySet<string>;
}

const MAX_TOKENS = 256;

/** What a text says not to be the case: its words are no evidence for them. */
const DENIALS: readonly RegExp[] = [
  /\b(?:does|do|did) not (?:address|include|describe|concern)\b[^.!?]*/gi,
  /[\p{L}\p{N}_]+ (?:is|was) not (?:charged|included|applicable|provided)\b/giu,
  /\b(?:is|are|was|were) not (?:an?|the)\b[^.!?]*/gi,
  /(?:^|[.!?]\s+)(?:this is not\b|no (?!\d))[^.!?]*/gi,
];
/** Any of them, and how insurers say it. */
const DENIES = new RegExp(
  [...DENIALS.map(({ source }) => source), String.raw`\b(?:not covered|(?:does|do) not cover)\b`].join('|'),
  'iu',
);
const MAY_DENY = /\bno(?:t)?\b/i;

const tokensOf = (text: string): string[] => tokenizeSearchText(text, MAX_TOKENS);

/** The groups of a query's words; none for one that only holds stop words. */
export function groups(text: string): readonly TermGroup[] {
  const purpose = purposeEvidenceGroups(text);
  if (purpose) return purpose;
  return tellingWords(searchedTerms(text)).map((term) => ({
    term,
    variants: formsOf(term),
  }));
}

/** The words of a search that papers can hold. */
export function searchedTerms(text: string): readonly string[] {
  const rewritten = SEARCH_PHRASES.reduce((query, [said, meant]) => query.replace(said, meant), text);
  return tokensOf(rewritten).filter(
    (term) => !STOP_WORDS.has(term) && !IDLE_WORDS.has(term) && !IDLE_BESIDE_OTHERS.has(term),
  );
}

export function agreementOf(credits: readonly number[]): Agreement {
  const sum = credits.reduce((total, credit) => total + credit, 0);
  return {
    coverage: credits.length > 0 ? sum / credits.length : 0,
    matched: credits.filter((credit) => credit > 0).length,
    total: credits.length,
  };
}

/** Only its first 256 words take part: long texts are cut first. */
export function measureText(text: string): MeasuredText {
  const tokens = tokensOf(withoutDenials(text));
  return { tokens, stems: new Set(tokens.map(stemOf)) };
}

/** 1 where the text holds the group, less where it holds a damaged spelling of its term, otherwise 0. */
export function creditOf(group: TermGroup, { tokens, stems }: MeasuredText): number {
  const isSaid = (word: string) =>
    stems.has(word) || (isUnparted(word) && tokens.some((token) => token.includes(word)));
  if (stemsOf(group).some((phrase) => phrase.every(isSaid))) return 1;
  return isFuzzy(group.term) && tokens.some((token) => isDamagedSpelling(group.term, token))
    ? OCR_FUZZY.credit
    : 0;
}

/** Whether text recognition may have made one word of the other. Words with digits are never taken for others. */
function isDamagedSpelling(term: string, token: string): boolean {
  return isFuzzy(token) && fuzzyTermSimilarity(term, token) >= OCR_FUZZY.minSimilarity;
}

const isFuzzy = (word: string): boolean => word.length >= OCR_FUZZY.minTermLength && !/\d/.test(word);

/** Groups are compared with many texts each. */
const stemsOfGroups = new WeakMap<TermGroup, readonly (readonly string[])[]>();

/** The stems of each variant's words. */
function stemsOf(group: TermGroup): readonly (readonly string[])[] {
  const known = stemsOfGroups.get(group);
  if (known) return known;
  const stems = group.variants
    .map((variant) => tokensOf(variant).map(stemOf))
    .filter((words) => words.length > 0);
  stemsOfGroups.set(group, stems);
  return stems;
}

/** Tells of texts whether they speak of one of the groups only to deny it. */
export function deniesIn(queryGroups: readonly TermGroup[]): (texts: readonly string[]) => boolean {
  const asked = queryGroups.map((group) => {
    const beginnings = group.variants
      .flatMap((variant) => tokensOf(variant).slice(0, 1))
      .map(writtenBeginningOf);
    // To look closely at every sentence takes long, and the first that says it plainly settles it.
    return { phrases: stemsOf(group), mention: new RegExp(beginnings.join('|'), 'i') };
  });
  return (texts) =>
    asked.some(({ phrases, mention }) => {
      let isDenied = false;
      for (const text of texts.filter((one) => mention.test(one)))
        for (const sentence of text.split(/(?<=[.!?])\s+|[\r\n]+/)) {
          if (!mention.test(sentence)) continue;
          const stems = stemsIn(sentence);
          if (!phrases.some((phrase) => phrase.every((word) => stems.has(word)))) continue;
          if (!DENIES.test(sentence)) return false;
          isDenied = true;
        }
      return isDenied;
    });
}

function withoutDenials(text: string): string {
  return MAY_DENY.test(text) ? DENIALS.reduce((kept, denial) => kept.replace(denial, ' '), text) : text;
}

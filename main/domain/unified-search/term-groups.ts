import { STOP_WORDS, tokenizeSearchText } from '@korvano/shared/search/query-terms.ts';
import { fuzzyTermSimilarity } from '../keyword-search/search-query.ts';
import { tellingWords } from '../telling-captions.ts';
import { SAYS_NO_PAPER } from '../words/idle-words.ts';
import { SEARCH_PHRASES } from '../words/phrases.ts';
import { stemOf } from '../words/stems.ts';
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
  /(?:^|[.!?]\s+)(?:this is not\b|no )[^.!?]*/gi,
];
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
  return tokensOf(rewritten).filter((term) => !STOP_WORDS.has(term) && !SAYS_NO_PAPER.has(term));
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
  if (stemsOf(group).some((phrase) => phrase.every((word) => stems.has(word)))) return 1;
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

function withoutDenials(text: string): string {
  return MAY_DENY.test(text) ? DENIALS.reduce((kept, denial) => kept.replace(denial, ' '), text) : text;
}

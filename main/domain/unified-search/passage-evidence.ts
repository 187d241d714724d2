import type { TermGroup } from './purpose-evidence.ts';
import type { EvidenceKind, MatchReason, SearchableDocument } from './searchable-document.ts';
import { type Agreement, agreementOf, creditOf, type MeasuredText, measureText } from './term-groups.ts';

const WINDOW_WORDS = 224;
const WINDOW_STEP = 192;

const COVERAGE_QUESTION = /\b(?:cover|covering|covered|coverage|benefits?|treatment)\b/i;
const COVERAGE_TERMS: ReadonlySet<string> = new Set(
  'insurance policy covering covered coverage cover benefit benefits treatment'.split(' '),
);
const CONTRARY = /\b(?:exclud\w*|exclusions?|not covered|does not cover|not an? insured)\b/i;
const BENEFIT = /\b(?:benefits?|cover|covered|coverage|covers|applies)\b/i;

/** The share of what is asked about that a sentence must hold to answer. */
const SHOWN_ANCHORS = 0.75;
const PRIORITY: Readonly<Record<EvidenceKind, number>> = {
  benefit_terms: 2,
  contrary_evidence: 1,
  text_match: 0,
};

interface BestSentence extends MatchReason {
  readonly score: number;
}

/**
 * How far the texts of a document hold the groups, each group in the passage that holds it best: a match on a late page
 * counts as much as one on the first.
 */
export function documentAgreement(queryGroups: readonly TermGroup[], texts: Iterable<string>): Agreement {
  const credits = queryGroups.map(() => 0);
  for (const text of texts)
    for (const window of windowsOf(text)) {
      raise(credits, queryGroups, measureText(window));
      if (credits.every((credit) => credit === 1)) return agreementOf(credits);
    }
  return agreementOf(credits);
}

/** Finds in any document the sentence that shows best why it answers the query; null in one without text. */
export function sentenceChooser(
  query: string,
  queryGroups: readonly TermGroup[],
): (document: Pick<SearchableDocument, 'subtype' | 'pages'>) => BestSentence | null {
  const isAboutCoverage = COVERAGE_QUESTION.test(query);
  const anchors = anchorsOf(queryGroups);
  const kindOf = (sentence: string, anchored: () => number): EvidenceKind => {
    if (!isAboutCoverage) return 'text_match';
    if (CONTRARY.test(sentence) && anchored() >= SHOWN_ANCHORS) return 'contrary_evidence';
    return BENEFIT.test(sentence) && anchored() >= SHOWN_ANCHORS ? 'benefit_terms' : 'text_match';
  };
  const highest = 1 + (isAboutCoverage ? PRIORITY.benefit_terms : PRIORITY.text_match);

  return ({ subtype, pages }) => {
    const kind = measureText(subtype);
    const bySubtype = queryGroups.map((group) => creditOf(group, kind));
    let best: BestSentence | null = null;
    for (const { id: pageId, text: page } of pages)
      for (const text of sentencesOf(page)) {
        const credits = [...bySubtype];
        for (const window of windowsOf(text)) raise(credits, queryGroups, measureText(window));
        const shows = kindOf(text, () => documentAgreement(anchors, [text]).coverage);
        const score = PRIORITY[shows] + agreementOf(credits).coverage;
        if (!best || score > best.score) best = { kind: shows, pageId, text, score };
        if (score >= highest) return best;
      }
    return best;
  };
}

/** The words that tell what is covered, without those that only ask whether. */
const anchorsOf = (queryGroups: readonly TermGroup[]): readonly TermGroup[] =>
  queryGroups.filter(({ term }) => !COVERAGE_TERMS.has(term));

function raise(credits: number[], queryGroups: readonly TermGroup[], measured: MeasuredText): void {
  queryGroups.forEach((group, index) => {
    const known = credits[index] ?? 0;
    if (known < 1) credits[index] = Math.max(known, creditOf(group, measured));
  });
}

/** Stretches of a text that overlap, so that words which stand together are met together. */
function* windowsOf(text: string): Generator<string> {
  if (text.length < WINDOW_WORDS) return yield text;
  const words = text.split(/\s+/);
  if (words.length <= WINDOW_STEP) return yield text;
  for (let start = 0; start < words.length; start += WINDOW_STEP)
    yield words.slice(start, start + WINDOW_WORDS).join(' ');
}

function sentencesOf(text: string): string[] {
  return text.split(/(?<=[.!?])\s+|[\r\n]+/).filter((sentence) => sentence.trim() !== '');
}

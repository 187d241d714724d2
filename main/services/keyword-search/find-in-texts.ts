import { wordsOf } from '@korvano/shared/search/query-terms.ts';
import { choiceOfWords } from '../../domain/keyword-search/choice-of-words.ts';
import { decideMatch, type ScoredResult } from '../../domain/keyword-search/match-contract.ts';
import { fieldHintsFor, type SearchTexts } from '../../domain/keyword-search/search-field-hints.ts';
import { wantedTerms } from '../../domain/keyword-search/search-lanes.ts';
import type { ParsedSearchText } from '../../domain/keyword-search/search-query.ts';
import { formsOf } from '../../domain/words/word-forms.ts';
import type { ListedEntry } from '../../store/search/listed-documents.ts';
import type { FoundByWords } from './find-by-words.ts';
import type { SearchedVault } from './prepared-search.ts';
import type { Ranking } from './rank-results.ts';

/** So many texts are in memory at once. */
const STEP = 200;
const LANE = { key: 'texts', label: 'Stored texts', weight: 0.35, reason: 'All search terms match' };
const SCORES: ScoredResult = {
  searchScore: LANE.weight,
  keywordScore: LANE.weight,
  semanticScore: 0,
  chunkScore: 0,
  exactIdentifierMatch: false,
  searchFieldHints: [],
};

/**
 * Stands in for an index of words that is damaged: it reads the texts from which that was made. What says all of the search
 * comes out, the newest import first.
 */
export function findInTexts(
  { index, listed }: SearchedVault,
  parsed: ParsedSearchText,
  passes: ((document: ListedEntry) => boolean) | null,
): { readonly found: FoundByWords; readonly ranked: Ranking } {
  const saysAll = allOf(parsed);
  const documents: ListedEntry[] = [];
  const allowed = passes ? listed.documents.filter(passes) : listed.documents;
  for (let start = 0; start < allowed.length; start += STEP) {
    const some = allowed.slice(start, start + STEP);
    const entries = some.flatMap(({ id }) => listed.entryOf.get(id) ?? []);
    const [texts, bodies] = [index.textsOf(entries), index.bodiesOf(entries)];
    for (const document of some) {
      const entry = listed.entryOf.get(document.id) ?? -1;
      const { originalName: fileName } = document;
      if (saysAll({ fileName, ...texts.get(entry), ...bodies.get(entry) })) documents.push(document);
    }
  }
  return {
    found: {
      lane: LANE,
      rankedBy: [],
      matching: documents.flatMap(({ id }) => listed.entryOf.get(id) ?? []),
      related: [],
      asTyped: '',
      isTelling: false,
      weighed: null,
      corrections: new Map(),
      unsaid: [],
      stages: [{ key: LANE.key, label: LANE.label, matches: documents.length }],
      rejected: 0,
    },
    ranked: {
      documents,
      best: () => documents,
      isBeside: null,
      onlyNear: [],
      rejectedByMeaning: 0,
      describe: {
        words: { query: parsed.source, terms: parsed.importantTerms, formsOf },
        scoresOf: () => SCORES,
        reasonsOf: (_document, hints) => [LANE.reason, ...hints.map(({ label }) => `${label} match`)],
        decide: (result) => decideMatch(result, false),
      },
    },
  };
}

/** Whether a text holds each phrase as it was typed, and each other word in one of its forms, or one choice of them. */
function allOf(parsed: ParsedSearchText): (texts: Partial<SearchTexts>) => boolean {
  const shown = { isShown: false };
  const phrases = parsed.phrases.map((phrase) => ({
    isOneWord: !phrase.includes(' '),
    hintsOf: fieldHintsFor(phrase, wordsOf(phrase), (word) => [word], shown),
  }));
  const terms = wantedTerms(parsed);
  const choice = choiceOfWords(parsed.source) ?? [terms];
  const hintsOf = fieldHintsFor(terms.join(' '), terms, formsOf, shown);
  return (texts) => {
    const said = new Set(hintsOf(texts).flatMap(({ matchedTerms }) => matchedTerms));
    return (
      choice.some((words) => words.every((word) => said.has(word))) &&
      phrases.every(({ isOneWord, hintsOf: hintsOfPhrase }) =>
        hintsOfPhrase(texts).some(({ exactPhrase }) => exactPhrase || isOneWord),
      )
    );
  };
}

import { entryMask } from '../../domain/keyword-search/entry-mask.ts';
import { decideMatch } from '../../domain/keyword-search/match-contract.ts';
import { clauseOf, inKind } from '../../domain/keyword-search/search-lanes.ts';
import type { ParsedSearchText } from '../../domain/keyword-search/search-query.ts';
import { getSearchRankingProfile } from '../../domain/keyword-search/search-ranking-profile.ts';
import { formsOf } from '../../domain/words/word-forms.ts';
import type { ListedDocuments, ListedEntry } from '../../store/search/listed-documents.ts';
import type { FoundByMeaning, MeaningHit } from '../meaning/found-by-meaning.ts';
import type { FoundByWords } from './find-by-words.ts';
import type { ResultDescription } from './open-results.ts';
import type { PreparedSearch, SearchedVault } from './prepared-search.ts';
import { rankByWords } from './rank-by-words.ts';
import { relatedWords } from './related-words-table.ts';
import { type Candidate, type ScoredCandidate, scoreCandidates } from './score-candidates.ts';
import type { SaidInstead } from './weigh-papers.ts';

export interface Ranking {
  /** Every document found, in no order. */
  readonly documents: readonly ListedEntry[];
  /** The best of them, as many as asked for. */
  readonly best: (count: number) => readonly ListedEntry[];
  /** Whether others are told by all of the words, and this one isn't: it may fit, and they do. */
  readonly isBeside: ((document: ListedEntry) => boolean) | null;
  /** What a page tells of those that it shows. */
  readonly describe: ResultDescription;
  /** Those that no word found. */
  readonly onlyNear: readonly MeaningHit[];
  /** How many were near in meaning alone, and not near enough. */
  readonly rejectedByMeaning: number;
}

/** A search with what was found for it. */
export interface FoundSearch {
  readonly search: PreparedSearch;
  readonly parsed: ParsedSearchText;
  readonly found: FoundByWords;
  readonly meaning: FoundByMeaning | undefined;
  /** Null when every document may be found. */
  readonly passes: ((document: ListedEntry) => boolean) | null;
}

/** So many are looked at closely; whatever the index ranks lower is left in its order. */
const CLOSELY = 80;
const PLACE_WEIGHT = 0.3;
/** A name or a kind that some paper is told by says nearly all; other words only hint at what is meant. */
const MEANING_WEIGHT = { told: 0.3, untold: 2 };

/** Of so many words none can be spared; whoever types more describes a paper, which may say it otherwise. */
const MOST_NEEDED = 2;

export function rankResults(
  vault: SearchedVault,
  { search, parsed, found, meaning, passes }: FoundSearch,
): Ranking {
  const { index, listed } = vault;
  const rankingProfile = getSearchRankingProfile(meaning?.model);
  const said = new Map(
    parsed.terms.map((term) => [term, found.weighed?.saidFor(term) ?? found.corrections.get(term) ?? []]),
  );
  const formsWithCorrections = (term: string) => [...formsOf(term), ...(said.get(term) ?? [])];
  const near = new Map((meaning?.documents ?? []).map((hit) => [hit.id, hit]));

  const documentsByWords = documentsOf(listed, found).filter((document) => !isAboutSomethingElse(document));
  const closest = rankByWords(index, found, {
    isFiltered: passes !== null,
    expected: search.sort === 'relevance' ? Math.max(CLOSELY, search.offset + search.limit) : CLOSELY,
  });
  const byWords = candidatesByWords();
  const onlyNear = notAmong(documentsByWords, near);
  const byMeaning = candidatesByMeaning(
    onlyNear.filter(({ isMeant }) => isMeant),
    listed,
    passes,
  );
  const weighed = scoreCandidates(vault, [...byWords, ...byMeaning], {
    parsed,
    formsOf: formsWithCorrections,
    profile: rankingProfile,
    heedsIntent: search.sort === 'relevance',
    asTyped: found.asTyped,
    isWeighed: found.weighed !== null,
  }).sort(byOrder);
  const scored = meaning ? joinMeaning(weighed, found, meaning) : weighed;
  const documents = [...documentsByWords, ...byMeaning.map(({ document }) => document)];
  const saysAll = sayingAll(found, parsed.importantTerms.length, documents.length);
  const isOfOtherSort = otherSorts(index, found, parsed.importantTerms);
  const meantHits = [...near.values()].filter(
    ({ id, isMeant }) => isMeant && !isOfOtherSort(listed.entryOf.get(id) ?? -1),
  );
  const meant = new Set(meaning?.isPartial ? [] : meantHits.map(({ id }) => listed.entryOf.get(id) ?? -1));
  const isByName = hasRareName(found, parsed.importantTerms);
  // Words may come together by chance: only a paper that is near in meaning too puts the others that are near below it.
  const isNearEnough =
    found.isTelling || isByName || (saysAll && [...meant].some(saysAll))
      ? () => false
      : (entry: number) => meant.has(entry);
  const nearest =
    meaning?.isPartial || isByName
      ? undefined
      : meantHits.reduce<MeaningHit | undefined>(
          (best, hit) => (hit.nearness > (best?.nearness ?? 0) ? hit : best),
          undefined,
        );
  const known = new Map(scored.map((one) => [one.document.id, one]));

  return {
    documents,
    best(count) {
      const first = scored.map(({ document }) => document);
      if (first.length >= Math.min(count, documents.length)) return first;
      const next = closest(count).flatMap(({ entry }) => listed.byEntry[entry] ?? []);
      return [...new Set([...first, ...next, ...documentsByWords])];
    },
    isBeside:
      saysAll &&
      (({ id }) => {
        const entry = listed.entryOf.get(id) ?? -1;
        return !saysAll(entry) && !isNearEnough(entry) && id !== nearest?.id;
      }),
    onlyNear: byMeaning.flatMap(({ meaning: hit }) => hit ?? []),
    rejectedByMeaning: onlyNear.length - byMeaning.length,
    describe: {
      words: { query: parsed.source, terms: parsed.importantTerms, formsOf: formsWithCorrections },
      scoresOf: ({ id }) => known.get(id)?.result,
      meaningOf: ({ id }) => known.get(id)?.meaning,
      reasonsOf({ id }, hints) {
        const one = known.get(id);
        return [
          ...(one?.keywordScore === 0 ? [] : [reasonFor(id), ...hints.map(({ label }) => `${label} match`)]),
          ...(one?.meaning?.passageScore ? ['Semantic passage match'] : []),
          ...(one?.meaning?.documentScore ? ['Document-level semantic similarity'] : []),
          ...(one?.reasons ?? []),
        ];
      },
      decide: (result, { id }) => decideMatch(result, known.get(id)?.isRelated ?? false),
    },
  };

  /** It lacks a word and says nothing in its place, and isn't near in meaning either. */
  function isAboutSomethingElse({ id }: ListedEntry): boolean {
    if (!found.weighed || meaning?.isPartial || !near.get(id)?.isDoubtful) return false;
    return [...found.weighed.saidInstead(listed.entryOf.get(id) ?? -1).values()].includes('');
  }

  function reasonFor(id: string): string {
    const instead = found.weighed?.saidInstead(listed.entryOf.get(id) ?? -1);
    return instead ? describeInstead(instead) : found.lane.reason;
  }

  function candidatesByWords(): Candidate[] {
    const related = new Set(found.related);
    return closest(CLOSELY).flatMap(({ entry, closeness }): Candidate[] => {
      const document = listed.byEntry[entry];
      if (!document || isAboutSomethingElse(document)) return [];
      const hit = near.get(document.id);
      const isRelated = related.has(entry) && (!hit?.isMeant || meaning?.isPartial === true);
      return [{ document, entry, isRelated, keywordScore: found.lane.weight * closeness, meaning: hit }];
    });
  }
}

/** Whether some paper has a name that was typed, of which a language knows no meaning: none has it by chance. */
function hasRareName({ weighed }: FoundByWords, terms: readonly string[]): boolean {
  const names = terms.filter((term) => !relatedWords().isKnown(term));
  if (!weighed?.isWhole || names.length === 0) return false;
  return [...weighed.closeness.keys()].some((entry) => {
    const instead = weighed.saidInstead(entry);
    return names.every((name) => !instead.has(name));
  });
}

/**
 * Tells which papers are filed as another sort of what two words name: a car insurance is near "health insurance" in meaning, and
 * is none.
 */
function otherSorts(
  index: SearchedVault['index'],
  { weighed }: FoundByWords,
  terms: readonly string[],
): (entry: number) => boolean {
  const [word = '', sort, more] = terms;
  if (!weighed || !sort || more) return () => false;
  const isOfSort = entryMask(index.entriesFor(inKind(clauseOf(sort))));
  return (entry) => isOfSort(entry) && weighed.saidInstead(entry).get(word) === '';
}

/** Tells which papers say all that was asked for, where some do and others lack a part of it. */
function sayingAll(
  { isTelling, matching, weighed }: FoundByWords,
  words: number,
  count: number,
): ((entry: number) => boolean) | null {
  if (weighed?.isWhole && !isTelling && words <= MOST_NEEDED) {
    const lacksWord = (entry: number) => [...weighed.saidInstead(entry).values()].includes('');
    return (entry) => !lacksWord(entry);
  }
  return isTelling && matching.length > 0 && matching.length < count ? entryMask(matching) : null;
}

function describeInstead(instead: SaidInstead): string {
  if (instead.size === 0) return 'All search terms match';
  const words = [...instead.values()].filter(Boolean);
  return words.length > 0
    ? `Says ${words.map((word) => `“${word}”`).join(' and ')}`
    : 'Has some of your words';
}

/** A list of tens of thousands costs least in a plain loop. */
function documentsOf(listed: ListedDocuments, found: FoundByWords): ListedEntry[] {
  const documents: ListedEntry[] = [];
  for (const entries of [found.matching, found.related])
    for (const entry of entries) {
      const document = listed.byEntry[entry];
      if (document) documents.push(document);
    }
  return documents;
}

function notAmong(documents: readonly ListedEntry[], near: ReadonlyMap<string, MeaningHit>): MeaningHit[] {
  if (near.size === 0) return [];
  const ids = new Set(documents.map(({ id }) => id));
  return [...near.values()].filter(({ id }) => !ids.has(id));
}

function candidatesByMeaning(
  hits: readonly MeaningHit[],
  listed: ListedDocuments,
  passes: FoundSearch['passes'],
): Candidate[] {
  if (hits.length === 0) return [];
  const documentOf = new Map(listed.documents.map((document) => [document.id, document]));
  return hits.flatMap((hit): Candidate[] => {
    const document = documentOf.get(hit.id);
    if (!document || (passes && !passes(document))) return [];
    const entry = listed.entryOf.get(hit.id);
    return [{ document, entry, isRelated: false, keywordScore: 0, meaning: hit }];
  });
}

/**
 * One order of what the words found, best first, and of what is near in meaning. The places of the first tell more than how
 * much apart their scores are, which differs from search to search.
 */
function joinMeaning(
  ranked: readonly ScoredCandidate[],
  found: FoundByWords,
  { uncompared, isPartial }: FoundByMeaning,
): ScoredCandidate[] {
  const isByWords = ({ keywordScore }: ScoredCandidate) => keywordScore > 0;
  const nearnessOf = (one?: ScoredCandidate) => one?.meaning?.nearness ?? 0;
  if (isPartial)
    return [
      ...ranked.filter(isByWords),
      ...ranked.filter((one) => !isByWords(one)).sort((left, right) => nearnessOf(right) - nearnessOf(left)),
    ];
  const weight = MEANING_WEIGHT[found.isTelling ? 'told' : 'untold'];
  const nearest = Math.max(...ranked.map(nearnessOf), Number.EPSILON);
  const compared = ranked.filter(({ document }) => !uncompared.has(document.id));
  let place = 0;
  let next = 0;
  return ranked
    .map((one) => {
      const isCompared = one === compared[next];
      // What nobody can tell of a paper neither helps nor harms it: it counts as those beside it do.
      const nearness = isCompared
        ? nearnessOf(one)
        : (nearnessOf(compared[next - 1] ?? compared[next]) +
            nearnessOf(compared[next] ?? compared[next - 1])) /
          2;
      if (isCompared) next++;
      const byWords = isByWords(one) ? 1 / (1 + PLACE_WEIGHT * place++) : 0;
      return { ...one, order: byWords + (weight * nearness) / nearest };
    })
    .sort((left, right) => right.order - left.order);
}

const byOrder = (left: ScoredCandidate, right: ScoredCandidate): number =>
  Number(left.isRelated) - Number(right.isRelated) ||
  right.order - left.order ||
  (left.document.importedAt < right.document.importedAt ? 1 : -1);

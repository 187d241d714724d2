import { decideMatch, type ScoredResult } from '../../domain/keyword-search/match-contract.ts';
import { computeMetadataBoost } from '../../domain/keyword-search/metadata-boost.ts';
import { detectQueryIntent } from '../../domain/keyword-search/query-intent.ts';
import { formsOf } from '../../domain/keyword-search/word-forms.ts';
import { fieldHintsFor, hasExactIdentifierMatch } from '../../domain/search-field-hints.ts';
import type { ParsedSearchText, QueryProfile } from '../../domain/search-query.ts';
import { getSearchRankingProfile } from '../../domain/search-ranking-profile.ts';
import type { DatabaseHandle } from '../../store/db/database-handle.ts';
import { trustedAmong } from '../../store/search/document-hits.ts';
import type { DocumentWords } from '../../store/search/document-words.ts';
import type { ListedDocuments, ListedEntry } from '../../store/search/listed-documents.ts';
import type { FoundByMeaning, MeaningHit } from '../meaning/found-by-meaning.ts';
import type { FoundByWords } from './find-by-words.ts';
import type { PreparedSearch } from './keyword-search.ts';
import type { ResultDescription } from './open-results.ts';

export interface Ranking {
  /** Every document found, in no order. */
  readonly documents: readonly ListedEntry[];
  /** The best of them, as many as asked for. */
  readonly best: (count: number) => readonly ListedEntry[];
  /** What a page tells of those that it shows. */
  readonly describe: ResultDescription;
  /** How many were near in meaning alone, and not near enough. */
  readonly rejectedByMeaning: number;
}

interface Candidate {
  readonly document: ListedEntry;
  readonly entry: number | undefined;
  readonly isRelated: boolean;
  readonly keywordScore: number;
  readonly meaning: MeaningHit | undefined;
}

interface Scored extends Candidate {
  readonly result: ScoredResult;
  readonly order: number;
  readonly reasons: readonly string[];
}

/** So many are looked at closely; whatever the index ranks lower is left in its order. */
const CLOSELY = 120;
/** What a document gains that holds the query word for word. */
const AS_TYPED = 0.25;

export function rankResults(
  db: DatabaseHandle,
  index: DocumentWords,
  listed: ListedDocuments,
  {
    search,
    parsed,
    profile,
    found,
    meaning,
    passes,
  }: {
    readonly search: PreparedSearch;
    readonly parsed: ParsedSearchText;
    readonly profile: QueryProfile;
    readonly found: FoundByWords;
    readonly meaning: FoundByMeaning | undefined;
    readonly passes: ((document: ListedEntry) => boolean) | null;
  },
): Ranking {
  const { weights, documentSemanticFactor, semanticOnlyVisibleScore } = getSearchRankingProfile(
    meaning?.model,
  );
  const formsWithCorrections = (term: string) => [...formsOf(term), ...(found.corrections.get(term) ?? [])];
  const hintsOf = fieldHintsFor(parsed.source, parsed.importantTerms, formsWithCorrections);
  const intent = search.sort === 'relevance' ? detectQueryIntent(parsed.source) : null;
  const comparedQuery = { text: parsed.source.toLowerCase(), importantTerms: parsed.importantTerms };

  const nearInMeaning = new Map((meaning?.documents ?? []).map((hit) => [hit.id, hit]));
  const isNearEnough = ({ passageScore, documentScore }: MeaningHit) =>
    profile.allowSemanticOnly && Math.max(passageScore, documentScore) >= semanticOnlyVisibleScore;
  const isRelated = setOf(found.related);
  const isFoundOut = found.rejected > 0 || passes ? setOf([...found.matching, ...found.related]) : null;
  const byWords = rankedEntries(CLOSELY).flatMap(({ entry, closeness }): Candidate[] => {
    const document = listed.byEntry.get(entry);
    if (!document) return [];
    const near = nearInMeaning.get(document.id);
    return [
      {
        document,
        entry,
        isRelated: isRelated(entry) && !(near && isNearEnough(near)),
        keywordScore: found.lane.weight * closeness,
        meaning: near,
      },
    ];
  });
  // A list of tens of thousands costs least in a plain loop.
  const documentsFound: ListedEntry[] = [];
  for (const entries of [found.matching, found.related])
    for (const entry of entries) {
      const document = listed.byEntry.get(entry);
      if (document) documentsFound.push(document);
    }
  const isFound = nearInMeaning.size > 0 ? setOf(documentsFound.map(({ id }) => id)) : () => false;
  const onlyNear = [...nearInMeaning.values()].filter(({ id }) => !isFound(id));
  const documentOf = new Map(
    onlyNear.length > 0 ? listed.documents.map((document) => [document.id, document]) : [],
  );
  const byMeaning = onlyNear.filter(isNearEnough).flatMap((hit): Candidate[] => {
    const document = documentOf.get(hit.id);
    if (!document || (passes && !passes(document))) return [];
    const entry = listed.entryOf.get(hit.id);
    return [{ document, entry, isRelated: false, keywordScore: 0, meaning: hit }];
  });

  const scored = scoreAll([...byWords, ...byMeaning]).sort(
    (left, right) =>
      Number(left.isRelated) - Number(right.isRelated) ||
      right.order - left.order ||
      (left.document.importedAt < right.document.importedAt ? 1 : -1),
  );
  const known = new Map(scored.map((one) => [one.document.id, one]));

  return {
    documents: [...documentsFound, ...byMeaning.map(({ document }) => document)],
    best(count) {
      const first = scored.map(({ document }) => document);
      if (count <= first.length) return first;
      const seen = new Set(first);
      const next = rankedEntries(count).flatMap(({ entry }) => listed.byEntry.get(entry) ?? []);
      for (const document of [...next, ...documentsFound]) seen.add(document);
      return [...seen];
    },
    rejectedByMeaning: onlyNear.length - byMeaning.length,
    describe: {
      words: { query: parsed.source, terms: parsed.importantTerms, formsOf: formsWithCorrections },
      scoresOf: ({ id }) => known.get(id)?.result,
      meaningOf: ({ id }) => known.get(id)?.meaning,
      reasonsOf({ id }, hints) {
        const one = known.get(id);
        return [
          ...(one?.keywordScore === 0
            ? []
            : [found.lane.reason, ...hints.map(({ label }) => `${label} match`)]),
          ...(one?.meaning?.passageScore ? ['Semantic passage match'] : []),
          ...(one?.meaning?.documentScore ? ['Document-level semantic similarity'] : []),
          ...(one?.reasons ?? []),
        ];
      },
      decide: (result, { id }) => decideMatch(result, known.get(id)?.isRelated ?? false),
    },
  };

  /** Those whose names and details hold the words come before those whose texts do, however often. */
  function rankedEntries(most: number): { readonly entry: number; readonly closeness: number }[] {
    const allowed = passes ? [...found.matching, ...found.related] : undefined;
    const { shares } = found;
    if (shares)
      return [...shares]
        .sort(([, left], [, right]) => right - left)
        .slice(0, most)
        .map(([entry, closeness]) => ({ entry, closeness }));
    const best = new Map<number, number>();
    for (const expression of found.rankedBy) {
      if (best.size >= most) break;
      const ranked = index.bestFor(expression, most, allowed);
      for (const { entry, rank } of ranked)
        if (!best.has(entry) && (!isFoundOut || isFoundOut(entry)))
          best.set(entry, 1 / (1 + Math.max(0, rank - (ranked[0]?.rank ?? 0))));
    }
    return [...best].map(([entry, closeness]) => ({ entry, closeness }));
  }

  function scoreAll(candidates: readonly Candidate[]): Scored[] {
    const entriesOf = new Set(candidates.flatMap(({ entry }) => entry ?? []));
    const texts = index.textsOf([...entriesOf]);
    const typed = new Set(found.asTyped.filter((entry) => entriesOf.has(entry)));
    const trusted = trustedAmong(
      db,
      candidates.map(({ document }) => document.id),
    );
    return candidates.map((candidate) => {
      const { document, entry, keywordScore, meaning: near } = candidate;
      const own = entry === undefined ? undefined : texts.get(entry);
      const searchFieldHints = own ? hintsOf(own) : [];
      const exactIdentifierMatch = own ? hasExactIdentifierMatch(own.identifiers, parsed.source) : false;
      const boost = computeMetadataBoost(
        {
          ...document,
          documentTitle: own?.title.split('\n')[0] ?? null,
          hints: searchFieldHints,
          exactIdentifierMatch,
          trustLevel: trusted.has(document.id) ? 'trusted' : 'extracted',
        },
        comparedQuery,
      );
      const semanticScore = Math.max(
        near?.passageScore ?? 0,
        (near?.documentScore ?? 0) * documentSemanticFactor,
      );
      const searchScore =
        weights.keyword * keywordScore +
        weights.semantic * semanticScore +
        weights.chunk * (near?.passageScore ?? 0) +
        weights.metadata * boost.value +
        (entry !== undefined && typed.has(entry) ? AS_TYPED : 0);
      const evidence = searchFieldHints.map((hint) => `${hint.label} ${hint.evidence}`).join(' ');
      const intentBoost =
        intent?.boostOf({
          docType: document.docType,
          evidence: `${document.docType} ${document.originalName} ${evidence}`,
        }) ?? 0;
      return {
        ...candidate,
        order: searchScore + intentBoost,
        reasons: [...boost.reasons, ...(intent && intentBoost > 0 ? [intent.reason] : [])],
        result: {
          searchScore,
          keywordScore,
          semanticScore,
          chunkScore: near?.passageScore ?? 0,
          exactIdentifierMatch,
          searchFieldHints,
        },
      };
    });
  }
}

function setOf<Value>(values: readonly Value[]): (value: Value) => boolean {
  const set = new Set(values);
  return (value) => set.has(value);
}

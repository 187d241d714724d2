import type { SearchQueryPlan } from '../../domain/search-query-plan/search-plan.ts';
import { primaryScore } from '../../domain/unified-search/document-relevance.ts';
import { detailTexts } from '../../domain/unified-search/document-texts.ts';
import { normalize } from '../../domain/unified-search/normalize.ts';
import {
  CONTRARY_ANCHORS,
  coverageAnchors,
  documentAgreement,
  hasContraryCoverage,
} from '../../domain/unified-search/passage-evidence.ts';
import { LEXICAL_COVERAGE_MIN, OCR_FUZZY } from '../../domain/unified-search/retrieval-config.ts';
import { byScore, isAtLeast } from '../../domain/unified-search/retrieval-policy.ts';
import type { SearchableDocument, SearchHit } from '../../domain/unified-search/searchable-document.ts';
import { type Agreement, groups, type TermGroup } from '../../domain/unified-search/term-groups.ts';
import type { DocumentIndex } from './document-index.ts';

/** Why a lane took a document or left it out; for whoever looks into the search itself. */
export interface LaneDecision {
  readonly documentId: string;
  readonly stage: 'lexical_evidence' | 'semantic_candidate';
  readonly decision: 'admitted' | 'candidate' | 'rejected';
  readonly reasons: readonly string[];
  readonly evidence?: Agreement;
  readonly contraryEvidenceOverride?: boolean;
  readonly score?: number;
}

export type OnLaneDecision = ((decision: LaneDecision) => void) | undefined;

/** The documents among which a lane looks. */
export interface LaneCorpus {
  readonly index: DocumentIndex;
  /** Those of the ids that the plan selects. */
  find(ids: Iterable<string>): readonly SearchableDocument[];
  /** What speaks against the document whatever its text says; nothing for one that may belong to the answer. */
  objections(document: SearchableDocument): readonly string[];
  /** Everybody to whom documents belong that the index knows. */
  readonly owners: readonly string[];
}

export interface KeywordAnswer {
  readonly hits: readonly SearchHit[];
  /** Every document that the words proposed. */
  readonly candidates: readonly string[];
}

/**
 * More documents are not read for one search: of the others the index is believed that they hold the words, and what they
 * deny is not noticed.
 */
const MOST_READ = 1000;
/** Where there are more than that, as many as a person looks through are enough, once reading them has borne the index out. */
const ENOUGH_BORNE_OUT = 250;
/** A query that is the owner's name, whole or in part, asks for that person's papers. */
const OWNER_BONUS = 2;

interface Found {
  readonly hit: SearchHit;
  /** Its pages alone have all of the words. */
  readonly isMention: boolean;
  readonly imported: string;
}

/** Of equally good ones first those that are about the words, as a lease is about rent, and the newest of these. */
const byStanding = (a: Found, b: Found): number =>
  b.hit.score - a.hit.score ||
  Number(a.isMention) - Number(b.isMention) ||
  compareTexts(b.imported, a.imported) ||
  byScore(a.hit, b.hit);

const compareTexts = (a: string, b: string): number => (a < b ? -1 : Number(a > b));

/** Finds by words, each document judged by its own texts; the index only proposes whom to read. */
export function findByWords(
  plan: SearchQueryPlan,
  corpus: LaneCorpus,
  onDecision?: OnLaneDecision,
): KeywordAnswer {
  const literal = plan.phrases.length > 0;
  const queryGroups = groups(plan.text, { literal });
  if (queryGroups.length === 0) return { hits: [], candidates: [] };
  const proposed = propose(plan.text, queryGroups, corpus.index);
  const phrases = plan.phrases.map(normalize);
  const bonusOf = ownerBonus(plan.text, corpus);
  const decide = (documentId: string, reasons: readonly string[], more: Partial<LaneDecision> = {}) =>
    onDecision?.({
      documentId,
      stage: 'lexical_evidence',
      decision: more.contraryEvidenceOverride === undefined ? 'rejected' : 'admitted',
      reasons,
      ...more,
    });

  const reading = new Reading(plan, corpus.index, proposed.size);
  const found: Found[] = [];
  for (const document of corpus.find(proposed.keys())) {
    const { id } = document;
    const objections = corpus.objections(document);
    if (objections.length > 0) {
      decide(id, objections);
      continue;
    }
    const possible = proposed.get(id) ?? 0;
    const isRead = reading.isNeeded(id);
    if (isRead && phrases.length > 0 && !holdsPhrases(document, phrases)) {
      decide(id, ['literal_phrase_not_found']);
      continue;
    }
    let isMention = !isRead;
    const onPages = () => {
      isMention = true;
    };
    const evidence = isRead
      ? documentAgreement(queryGroups, textsOf(document, onPages), { literal })
      : { coverage: possible, matched: queryGroups.length, total: queryGroups.length };
    const isCovered = isAtLeast(evidence.coverage, LEXICAL_COVERAGE_MIN);
    const isContrary = isRead && !isCovered && hasContraryCoverage(plan.text, textsOf(document));
    if (!isCovered && !isContrary) {
      decide(id, ['query_coverage_below_threshold'], { evidence });
      continue;
    }
    if (isRead) reading.bearsOut();
    decide(id, ['query_evidence_threshold_passed'], { evidence, contraryEvidenceOverride: isContrary });
    const score = evidence.coverage + bonusOf(document);
    found.push({
      hit: { id, score, agreement: evidence.coverage, evidence: null, source: 'keyword' },
      isMention,
      imported: (isRead && document.dates.imported) || '',
    });
  }
  return { hits: found.sort(byStanding).map(({ hit }) => hit), candidates: [...proposed.keys()] };
}

/** Whose papers are asked for is looked up only when the query names any of the owners. */
function ownerBonus(query: string, { owners, index }: LaneCorpus): (document: SearchableDocument) => number {
  const asked = normalize(query);
  const bonusOf = (owner: string) =>
    primaryScore(query, owner) + (normalize(owner).includes(asked) ? OWNER_BONUS : 0);
  const isAnyNamed = owners.some((owner) => bonusOf(owner) > 0);
  return (document) => (isAnyNamed || index.unknown.has(document.id) ? bonusOf(document.owner) : 0);
}

/** Read only as far as somebody asks. Tells when that comes to the pages. */
function* textsOf(document: SearchableDocument, onPages = () => {}): Generator<string> {
  for (const text of detailTexts(document)) yield normalize(text);
  onPages();
  for (const { text } of document.pages) if (text) yield normalize(text);
}

function holdsPhrases(document: SearchableDocument, phrases: readonly string[]): boolean {
  const texts = [...textsOf(document)];
  return phrases.every((phrase) => texts.some((text) => text.includes(phrase)));
}

/** Tells of one document after another whether it has to be read, or the index is to be believed. */
class Reading {
  readonly #plan: SearchQueryPlan;
  readonly #index: DocumentIndex;
  readonly #isOfMany: boolean;
  #read = 0;
  #borneOut = 0;
  #holders: readonly ReadonlySet<string>[] | undefined;

  constructor(plan: SearchQueryPlan, index: DocumentIndex, candidates: number) {
    this.#plan = plan;
    this.#index = index;
    this.#isOfMany = candidates > MOST_READ;
  }

  isNeeded(id: string): boolean {
    if (this.#index.unknown.has(id)) return true;
    const isEnough = this.#isOfMany && this.#borneOut >= ENOUGH_BORNE_OUT;
    if (!isEnough && ++this.#read <= MOST_READ) return true;
    this.#holders ??= this.#plan.phrases.map((phrase) => new Set(this.#index.containing(phrase)));
    return !this.#holders.every((ids) => ids.has(id));
  }

  /** A document that was read holds what the index told of it. */
  bearsOut(): void {
    this.#borneOut++;
  }
}

/** Who may hold enough of the words, with how much of them the index believes that to be; who is always read comes first. */
function propose(
  query: string,
  queryGroups: readonly TermGroup[],
  index: DocumentIndex,
): Map<string, number> {
  const proposed = possibleCoverage(queryGroups, index, LEXICAL_COVERAGE_MIN);
  const anchors = coverageAnchors(query);
  if (anchors.length > 0)
    for (const [id, coverage] of possibleCoverage(anchors, index, CONTRARY_ANCHORS))
      if (!proposed.has(id)) proposed.set(id, coverage);
  return proposed;
}

/** For each document whose text can cover that much of the groups how much that is at most. */
function possibleCoverage(
  queryGroups: readonly TermGroup[],
  index: DocumentIndex,
  least: number,
): Map<string, number> {
  const coverage = new Map(Array.from(index.unknown, (id) => [id, 0]));
  const add = (id: string, credit: number) =>
    coverage.set(id, (coverage.get(id) ?? 0) + credit / queryGroups.length);
  for (const group of queryGroups) {
    const { byWords, bySpelling } = index.holding(group);
    const exactly = new Set(bySpelling.length > 0 ? byWords : []);
    for (const id of byWords) add(id, 1);
    for (const id of bySpelling) if (!exactly.has(id)) add(id, OCR_FUZZY.credit);
  }
  coverage.forEach((possible, id) => {
    if (!isAtLeast(possible, least) && !index.unknown.has(id)) coverage.delete(id);
  });
  return coverage;
}

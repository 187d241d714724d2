import { distinctNames } from '@korvano/shared/names/same-name.ts';
import { startOfCleanText } from '@korvano/shared/text/text-forms.ts';
import { groupedForms } from '../../domain/keyword-search/number-forms.ts';
import { writtenAmounts } from '../../domain/keyword-search/search-index-payload.ts';
import type {
  QueryContext,
  SearchPredicate,
  SearchQueryPlan,
} from '../../domain/search-query-plan/search-plan.ts';
import { knownTexts } from '../../domain/unified-search/document-texts.ts';
import { documentAgreement, sentenceChooser } from '../../domain/unified-search/passage-evidence.ts';
import type { TermGroup } from '../../domain/unified-search/purpose-evidence.ts';
import { eligible } from '../../domain/unified-search/search-predicates.ts';
import { ownersIn } from '../../domain/unified-search/search-record.ts';
import type {
  Evidence,
  SearchableDocument,
  SearchHit,
} from '../../domain/unified-search/searchable-document.ts';
import { groups } from '../../domain/unified-search/term-groups.ts';
import type { PlanSelection } from '../../store/search/plan-selection.ts';
import type { DocumentCorpus } from './document-corpus.ts';
import { type DocumentIndex, withoutIndex } from './document-index.ts';
import { type ExactAnswer, findExactly, metadataPageOf } from './exact-lookup.ts';

/** The names that the vault's documents hold. */
export type NameCatalogue = Required<Pick<QueryContext, 'owners' | 'providers' | 'roleValues'>>;

export interface RepositorySources<Document extends SearchableDocument = SearchableDocument> {
  /** Without one every document is read for every search. */
  readonly index?: DocumentIndex;
  /** Without one the names are gathered from the documents. */
  readonly names?: NameCatalogue;
  /** Documents that it refuses are left out altogether. */
  readonly accepts?: (document: Document) => boolean;
  /** How many documents were not looked at yet for what their rows do not tell; none unless given. */
  readonly countUnexamined?: () => number;
}

/** A sentence alone may be a single word. */
const SHOWN_LENGTH = 240;

/** What only a look at the document tells; all else stands in its row. */
const FROM_RECORD: ReadonlySet<SearchPredicate['field']> = new Set([
  'owner',
  'subtype',
  'guardian',
  'beneficiary',
  'totalDue',
  'noticeDays',
  'paymentDue',
]);

const NONE: readonly string[] = [];

type DocumentFilter = (document: SearchableDocument) => boolean;

/**
 * The documents that one search runs over, and what each kind of evidence finds among them. It decides evidence only; the
 * engine ranks. The documents never change; the one thing that does is the filter.
 */
export class EvidenceRepository<Document extends SearchableDocument = SearchableDocument> {
  readonly names: NameCatalogue;
  readonly #corpus: DocumentCorpus<Document>;
  readonly #index: DocumentIndex;
  readonly #accepts: DocumentFilter | undefined;
  readonly #countUnexamined: () => number;
  readonly #selections = new Map<string, PlanSelection>();
  #unexamined: number | undefined;
  #filter: DocumentFilter | null = null;

  constructor(corpus: DocumentCorpus<Document>, sources: RepositorySources<Document> = {}) {
    this.#corpus = corpus;
    this.#accepts = sources.accepts as DocumentFilter | undefined;
    this.#countUnexamined = sources.countUnexamined ?? (() => 0);
    this.names = sources.names ?? namesIn([...corpus.known.values()]);
    this.#index = sources.index ?? withoutIndex([...corpus.known.values()]);
  }

  /** The documents that were looked at so far, among them whatever was found. */
  get byId(): ReadonlyMap<string, Document> {
    return this.#corpus.known;
  }

  /** Every document that the search runs over; in a large vault that takes a while. */
  get documents(): readonly Document[] {
    return this.#corpus
      .find(this.#corpus.select('all', []).selected)
      .filter((document) => this.#passes(document));
  }

  /** Whether the request leaves some documents out. */
  get isNarrowed(): boolean {
    return this.#accepts !== undefined;
  }

  /** Narrows whatever is selected from now on; null lets everything through. */
  setDocumentFilter(filter: ((document: Document) => boolean) | null): void {
    this.#filter = filter as DocumentFilter | null;
    this.#selections.clear();
  }

  /** Does the work as if there were no filter. */
  async withoutDocumentFilter<Result>(work: () => Promise<Result>): Promise<Result> {
    const filter = this.#filter as ((document: Document) => boolean) | null;
    this.setDocumentFilter(null);
    try {
      return await work();
    } finally {
      this.setDocumentFilter(filter);
    }
  }

  /** The ids of the documents that fulfil the plan's conditions. */
  select(plan: SearchQueryPlan): readonly string[] {
    return this.#selectionOf(plan).selected;
  }

  /** Of which documents nobody can tell whether they fulfil the conditions, as nothing else rules them out. */
  undecided(plan: SearchQueryPlan): readonly string[] {
    return plan.predicates.length > 0 ? this.#selectionOf(plan).undecided : NONE;
  }

  /** Whether the plan selects every document that is in use, but for those that the request leaves out. */
  selectsEverything({ scope, predicates }: SearchQueryPlan): boolean {
    return scope === 'active' && predicates.length === 0 && this.#filter === null;
  }

  /** Those of the documents that the search runs over. */
  find(ids: Iterable<string>): readonly Document[] {
    return this.#corpus.find(ids).filter((document) => this.#passes(document));
  }

  /** How many of the selected documents are still being read. */
  countPending(plan: SearchQueryPlan): number {
    return this.#find(this.#corpus.pendingIds, plan).length;
  }

  /** Looks at the hits, and at what may be another version of them. */
  readVersionsOf(hits: readonly SearchHit[]): void {
    const ids = hits.map(({ id }) => id);
    this.#corpus.find(ids);
    this.#corpus.readRelated(ids);
  }

  /** Whether a condition asks for what not every document has been looked at for. */
  isUndecidable({ predicates }: SearchQueryPlan): boolean {
    return this.decidable(predicates).length < predicates.length;
  }

  /** The conditions that can be decided for every document. */
  decidable(predicates: readonly SearchPredicate[]): readonly SearchPredicate[] {
    if (!predicates.some(({ field }) => FROM_RECORD.has(field))) return predicates;
    this.#unexamined ??= this.#countUnexamined();
    return this.#unexamined > 0 ? predicates.filter(({ field }) => !FROM_RECORD.has(field)) : predicates;
  }

  /** Null for a text that is only to be searched for by its words. */
  exact(plan: SearchQueryPlan): ExactAnswer | null {
    return findExactly(plan, this.#index, (ids) => this.#find(ids, plan));
  }

  /** The place in the document that shows why it was found, with what follows it; without one, what is known of it. */
  evidenceFor({ id, evidence }: SearchHit, query: string): Evidence | null {
    const document = this.byId.get(id);
    if (!document) return evidence;
    const queryGroups = groups(query).map((group) => ({
      ...group,
      variants: [...group.variants, ...groupedForms(group.term)],
    }));
    // Its kind is known without its text: what is shown has the words themselves.
    const sentence = evidence ?? sentenceChooser(query, queryGroups)({ subtype: '', pages: document.pages });
    if (!sentence || ('score' in sentence && sentence.score === 0))
      return knownEvidence(document, queryGroups);
    const detail = evidence ? null : detailWithAllWords(document, queryGroups, sentence.text);
    if (detail) return { pageId: metadataPageOf(id), text: detail };
    const page = document.pages.find(({ id: pageId }) => pageId === sentence.pageId)?.text ?? '';
    const start = page.indexOf(sentence.text);
    if (start < 0) return { pageId: sentence.pageId, text: sentence.text };
    const shown = start + beginningOfWhatWasFound(sentence.text, queryGroups);
    return { pageId: sentence.pageId, text: startOfCleanText(page.slice(shown), SHOWN_LENGTH) };
  }

  #passes(document: Document): boolean {
    return (this.#accepts?.(document) ?? true) && (this.#filter === null || this.#filter(document));
  }

  #selectionOf({ scope, predicates }: SearchQueryPlan): PlanSelection {
    const conditions = JSON.stringify([scope, predicates]);
    let selection = this.#selections.get(conditions);
    if (!selection) {
      selection = this.#corpus.select(scope, predicates);
      if (this.#accepts || this.#filter) selection = this.#passing(selection);
      this.#selections.set(conditions, selection);
    }
    return selection;
  }

  #passing({ selected, undecided }: PlanSelection): PlanSelection {
    const idsOf = (ids: readonly string[]) => this.find(ids).map(({ id }) => id);
    return { selected: idsOf(selected), undecided: idsOf(undecided) };
  }

  #find(ids: Iterable<string>, plan: SearchQueryPlan): Document[] {
    return this.find(ids).filter((document) => eligible(document, plan));
  }
}

/** What is known of the document beside its text: what has words of the search, or else all of it. */
function knownEvidence(document: SearchableDocument, queryGroups: readonly TermGroup[] = []): Evidence {
  const known = [...new Set(knownTexts(document))];
  const isFound = (text: string) => documentAgreement(queryGroups, [text]).matched > 0;
  const [found, amount] = [known.filter(isFound), amountTexts(document).find(isFound)];
  const shown = found.length > 0 ? found : amount ? [amount] : known;
  return { pageId: metadataPageOf(document.id), text: shown.join(' · ') };
}

/** A detail that has all the words of the search, where the place in the text has only some: a title, or an amount. */
function detailWithAllWords(
  document: SearchableDocument,
  queryGroups: readonly TermGroup[],
  sentence: string,
): string | undefined {
  const hasAll = (text: string) => documentAgreement(queryGroups, [text]).coverage === 1;
  if (hasAll(sentence)) return undefined;
  return [...knownTexts(document), ...amountTexts(document)].find(hasAll);
}

const amountTexts = ({ fields }: SearchableDocument): readonly string[] =>
  writtenAmounts(fields['invoiceTotal']).map((amount) => `Amount: ${amount}`);

/** A sentence may be long, and come to a word of the search only after all that is shown: some words before it, then. */
function beginningOfWhatWasFound(sentence: string, queryGroups: readonly TermGroup[]): number {
  const text = sentence.toLowerCase();
  const places = queryGroups
    .flatMap(({ variants }) => variants.map((word) => text.indexOf(word)))
    .filter((place) => place >= 0);
  const first = Math.min(...places);
  if (places.length === 0 || first < SHOWN_LENGTH / 2) return 0;
  const from = first - SHOWN_LENGTH / 4;
  const blank = text.slice(from, first).indexOf(' ');
  return from + blank + 1;
}

function namesIn(documents: readonly SearchableDocument[]): NameCatalogue {
  const distinct = (names: readonly string[]) => [...new Set(names)].filter(Boolean);
  return {
    owners: distinctNames(documents.flatMap(ownersIn)),
    providers: distinct(documents.map(({ provider }) => provider)),
    roleValues: (field) =>
      distinct(documents.flatMap(({ fields }) => (typeof fields[field] === 'string' ? [fields[field]] : []))),
  };
}

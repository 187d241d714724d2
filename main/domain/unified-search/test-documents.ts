import type { SearchQueryPlan } from '../search-query-plan/search-plan.ts';
import type { SearchableDocument, SearchHit } from './searchable-document.ts';

/** A document that says nothing but what a test gives it; texts become its pages. */
export function testDocument(
  id: string,
  { texts = [], ...known }: Partial<SearchableDocument> & { readonly texts?: readonly string[] } = {},
): SearchableDocument {
  return {
    id,
    filename: `${id}.pdf`,
    owner: '',
    provider: '',
    docType: 'Other',
    subtype: '',
    scope: 'active',
    extractionState: 'ready',
    fields: {},
    facts: [],
    identities: [],
    dates: {},
    pages: texts.map((text, index) => ({ id: `${id}-${index}`, text })),
    ...known,
  };
}

export function testPlan(plan: Partial<SearchQueryPlan> = {}): SearchQueryPlan {
  return {
    version: 1,
    scope: 'active',
    predicates: [],
    text: '',
    phrases: [],
    operation: 'list',
    sort: 'relevance',
    ...plan,
  };
}

export const testHit = (id: string, score = 1, known: Partial<SearchHit> = {}): SearchHit => ({
  id,
  score,
  source: 'keyword',
  evidence: null,
  ...known,
});

export const byId = (documents: readonly SearchableDocument[]): Map<string, SearchableDocument> =>
  new Map(documents.map((document) => [document.id, document]));

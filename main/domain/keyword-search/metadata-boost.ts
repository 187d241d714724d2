import type { SearchFieldHint, SearchTrustLevel } from '@korvano/shared/search/search-results.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';

export interface BoostedDocument {
  readonly originalName: string;
  readonly documentTitle?: string | null;
  readonly providerName: string | null;
  readonly docType: string | null;
  readonly hints: readonly SearchFieldHint[];
  readonly exactIdentifierMatch: boolean;
  readonly trustLevel: SearchTrustLevel;
}

/** A query as it is compared with what a document is called. */
export interface ComparedQuery {
  /** Trimmed and in lower case. */
  readonly text: string;
  /** The same as `comparableAnyScript` writes it. */
  readonly comparable: string;
  readonly importantTerms: readonly string[];
}

export interface Boost {
  readonly value: number;
  /** In words for the person. */
  readonly reasons: readonly string[];
}

const MAX_BOOST = 1.1;
/** What a field adds where the query's words stand in their order, and where some of them do. */
const FIELD_BOOSTS: Readonly<Record<string, readonly [inOrder: number, some: number]>> = {
  title: [0.24, 0.12],
  identifiers: [0.24, 0.12],
  fileName: [0.26, 0.14],
  docType: [0.34, 0.16],
  facts: [0.22, 0.1],
  body: [0.08, 0],
};
const WHOLE_DOC_TYPE = 0.28;
const EXACT_IDENTIFIER: Boost = { value: 0.4, reasons: ['Exact identifier match'] };
const TRUST_BOOSTS: Readonly<Record<SearchTrustLevel, Boost>> = {
  trusted: { value: 0.1, reasons: ['Trusted metadata'] },
  reviewed: { value: 0.04, reasons: ['Reviewed metadata'] },
  extracted: { value: 0, reasons: [] },
};

/** What a document gains when it is, and not only says, what was asked for. */
export function computeMetadataBoost(document: BoostedDocument, query: ComparedQuery): Boost {
  let total = 0;
  const reasons: string[] = [];
  const add = (boost: Boost) => {
    total += boost.value;
    if (boost.reasons.length > 0) reasons.push(...boost.reasons);
  };
  for (const hint of document.hints) add(fieldBoost(hint, query));
  add(computeExactNameBoost(document, query.comparable));
  if (document.exactIdentifierMatch) add(EXACT_IDENTIFIER);
  add(TRUST_BOOSTS[document.trustLevel]);
  add(providerBoost(document, query));
  add(docTypeBoost(document, query));
  return { value: Math.min(MAX_BOOST, total), reasons };
}

/** What the document is called, as its file and as itself, against the whole query. */
export function computeExactNameBoost(
  { originalName, documentTitle }: Pick<BoostedDocument, 'originalName' | 'documentTitle'>,
  query: string,
): Boost {
  const names = [
    { name: comparableAnyScript(originalName.replace(/\.[^.]+$/, '')), kind: 'file name' },
    { name: comparableAnyScript(documentTitle), kind: 'title' },
  ].filter(({ name }) => name);
  if (!query) return NONE;
  const same = names.find(({ name }) => name === query);
  if (same) return { value: 0.9, reasons: [`Exact ${same.kind} match`] };
  const begun =
    query.length >= 4 &&
    names.find(({ name }) => name.startsWith(`${query} `) || query.startsWith(`${name} `));
  if (begun) return partly(0.28, begun.kind);
  for (const { name, kind } of names) {
    if (name.length >= 5 && query.includes(name)) return partly(0.65, kind);
    if (query.length >= 5 && name.includes(query)) return partly(0.08, kind);
  }
  return NONE;
}

const partly = (value: number, kind: string): Boost => ({
  value,
  reasons: [kind === 'title' ? 'Title match' : 'File name match'],
});

const NONE: Boost = { value: 0, reasons: [] };

function fieldBoost(hint: SearchFieldHint, { importantTerms }: ComparedQuery): Boost {
  const [inOrder, some] = FIELD_BOOSTS[hint.key] ?? [0, 0];
  const isWhole = importantTerms.every((term) => hint.matchedTerms.includes(term));
  const partly = hint.key === 'docType' && isWhole ? WHOLE_DOC_TYPE : some;
  const reasons: string[] = [];
  if (hint.key === 'docType') reasons.push('Document type metadata match');
  if (hint.exactPhrase && hint.key !== 'body') reasons.push('Exact metadata phrase match');
  return { value: hint.exactPhrase ? inOrder : partly, reasons };
}

function providerBoost({ providerName }: BoostedDocument, { text }: ComparedQuery): Boost {
  const isNamed = (providerName ?? '').toLowerCase().includes(text);
  return isNamed ? { value: 0.08, reasons: ['Provider match'] } : NONE;
}

function docTypeBoost({ docType }: BoostedDocument, { text, importantTerms }: ComparedQuery): Boost {
  const type = (docType ?? '').toLowerCase();
  const important = importantTerms.join(' ');
  if (!type || !important) return NONE;
  if (type === important) return { value: 0.38, reasons: ['Doc type match'] };
  return type.includes(text) || type.includes(important)
    ? { value: 0.12, reasons: ['Doc type match'] }
    : NONE;
}

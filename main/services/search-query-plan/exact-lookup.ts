import type { SearchQueryPlan } from '../../domain/search-query-plan/search-plan.ts';
import { identityOf, normalize } from '../../domain/unified-search/normalize.ts';
import { compareIds } from '../../domain/unified-search/retrieval-policy.ts';
import type {
  Evidence,
  SearchableDocument,
  SearchHit,
} from '../../domain/unified-search/searchable-document.ts';
import type { DocumentIndex } from './document-index.ts';

/** A text that can only be meant as the name of a file. */
const FILE_NAME = /^\S+\.(?:pdf|png|jpe?g|txt|docx?|xlsx?)$|^\w*_\d+$/;
/** Letters and digits in groups, which can only be meant as a number of a document. */
const IDENTIFIER = /^(?=.*[a-z])(?=.*\d)[a-z0-9]+(?:[-_][a-z0-9]+)+$/;
const LAST_EXTENSION = /\.[^.]+$/;

/**
 * The documents that the plan's text names by their file or by a number, whole; null for a text that is to be searched
 * for by its words. A text in the form of a name or number is never cut into words, also where nothing bears it.
 */
export function findExactly(
  { text, phrases }: SearchQueryPlan,
  index: DocumentIndex,
  find: (ids: Iterable<string>) => readonly SearchableDocument[],
): SearchHit[] | null {
  const asked = normalize(text);
  if (phrases.length > 0 || !asked) return null;
  const named = find(index.named(asked)).filter(({ filename }) => isNameOf(filename, asked));
  if (named.length > 0 || FILE_NAME.test(asked))
    return toHits(named, ({ id, filename }) => ({ pageId: metadataPageOf(id), text: filename }));

  const identity = identityOf(asked);
  const numbered = identity ? find(index.numbered(identity)) : [];
  if (numbered.length === 0 && !IDENTIFIER.test(asked)) return null;
  const standsIn = literalPattern(asked);
  const evidence = new Map(numbered.map(({ id }) => [id, { pageId: metadataPageOf(id), text }]));
  const found = new Map(numbered.map((document) => [document.id, document]));
  for (const document of find(index.containing(asked))) {
    if (found.has(document.id)) continue;
    const page = document.pages.find((candidate) => standsIn.test(normalize(candidate.text)));
    if (!page) continue;
    found.set(document.id, document);
    evidence.set(document.id, { pageId: page.id, text: page.text });
  }
  return toHits([...found.values()], ({ id }) => evidence.get(id) ?? null);
}

/** Stands for everything that is known of a document beside its pages. */
export const metadataPageOf = (documentId: string): string => `${documentId}:metadata`;

function isNameOf(filename: string, asked: string): boolean {
  return normalize(filename) === asked || normalize(filename.replace(LAST_EXTENSION, '')) === asked;
}

/** A number inside a longer one is another number. */
function literalPattern(text: string): RegExp {
  const literal = text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return new RegExp(`(?<![\\p{L}\\p{N}_-])${literal}(?![\\p{L}\\p{N}_-])`, 'u');
}

function toHits(
  documents: readonly SearchableDocument[],
  evidenceOf: (document: SearchableDocument) => Evidence | null,
): SearchHit[] {
  return documents
    .toSorted(compareIds)
    .map((document) => ({ id: document.id, score: 1, source: 'exact', evidence: evidenceOf(document) }));
}

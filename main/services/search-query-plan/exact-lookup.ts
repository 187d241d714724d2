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

export interface ExactAnswer {
  readonly hits: readonly SearchHit[];
  /** Whether the text can only be meant as a name or number, and is never cut into words. */
  readonly isAll: boolean;
}

/**
 * The documents that the plan's text names by their file or by a number, whole; null where nothing bears it and it may be
 * meant as words.
 */
export function findExactly(
  { text, phrases }: SearchQueryPlan,
  index: DocumentIndex,
  find: (ids: Iterable<string>) => readonly SearchableDocument[],
): ExactAnswer | null {
  const asked = normalize(text);
  if (phrases.length > 0 || !asked) return null;
  const named = find(index.named(asked)).filter(({ filename }) => isNameOf(filename, asked));
  const isFileName = FILE_NAME.test(asked);
  if (named.length > 0 || isFileName) {
    const hits = toHits(named, ({ id, filename }) => ({ pageId: metadataPageOf(id), text: filename }));
    return { hits, isAll: isFileName };
  }

  const identity = identityOf(asked);
  // The index also names papers of which it doesn't know the present numbers.
  const numbered = identity
    ? find(index.numbered(identity)).filter(({ identities }) => identities.includes(identity))
    : [];
  const isIdentifier = IDENTIFIER.test(asked);
  if (numbered.length === 0 && !isIdentifier) return null;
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
  return { hits: toHits([...found.values()], ({ id }) => evidence.get(id) ?? null), isAll: isIdentifier };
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

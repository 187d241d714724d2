import { groupBy } from '@korvano/shared/duplicates/group-by.ts';
import {
  type FacetIndex,
  type FacetKind,
  facetIndexOf,
  facetKeyOf,
  isFacetKind,
} from '@korvano/shared/filters/document-facets.ts';
import { namesByPerson } from '@korvano/shared/names/same-name.ts';
import { cleanText } from '@korvano/shared/text/text-forms.ts';
import type { DatabaseHandle } from './db/database-handle.ts';

interface StoredValue {
  /** As it is stored, null too. */
  readonly stored: string | null;
  readonly count: number;
}

interface Person {
  /** As lists show it. */
  readonly name: string;
  readonly stored: readonly string[];
  readonly count: number;
}

/** Where the values of each kind are kept. Each is read from an index, and counts live documents only. */
const KINDS: Readonly<Record<FacetKind, { readonly counts: string; readonly ids: string }>> = {
  person: {
    counts: `SELECT name AS stored, COUNT(*) AS count FROM document_people
      WHERE document_id NOT IN (SELECT id FROM documents WHERE deleted_at > '') GROUP BY name`,
    ids: `SELECT DISTINCT document_id AS id FROM document_people
      WHERE name IN (SELECT value FROM json_each(?))
        AND document_id NOT IN (SELECT id FROM documents WHERE deleted_at > '')`,
  },
  type: columnOf('doc_type'),
  category: columnOf('preview_subtype'),
  provider: columnOf('provider_name'),
  tag: {
    counts: `SELECT label_name AS stored, COUNT(*) AS count FROM document_labels
      WHERE status IN ('accepted', 'active')
        AND document_id NOT IN (SELECT id FROM documents WHERE deleted_at > '') GROUP BY label_name`,
    ids: `SELECT DISTINCT document_id AS id FROM document_labels
      WHERE status IN ('accepted', 'active') AND label_name IN (SELECT value FROM json_each(?))
        AND document_id NOT IN (SELECT id FROM documents WHERE deleted_at > '')`,
  },
};

/** Whose the vault's documents are, what kinds, issuers and tags there are, and which documents belong to each. */
export class DocumentFacetService {
  readonly #db: DatabaseHandle;

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  /** Brings one kind after the other into memory, from which `listFacetGroups` then answers at once. */
  *readAhead(): Generator<string> {
    for (const kind of Object.keys(KINDS)) {
      this.#valuesOf(kind as FacetKind);
      yield kind;
    }
  }

  listFacetGroups(): FacetIndex {
    return facetIndexOf((kind) =>
      kind === 'person'
        ? this.#people().map(({ name, stored, count }) => ({
            value: name,
            // A document that names somebody twice is one.
            count: stored.length > 1 ? this.#idsOf(kind, stored).length : count,
          }))
        : this.#valuesOf(kind).flatMap(({ stored, count }) => {
            const value = shownValue(kind, stored);
            return value ? [{ value, count }] : [];
          }),
    );
  }

  /** The live documents of one group. None for a group or a kind that there is not. */
  listDocumentIdsForFacet(kind: string, key: string): readonly string[] {
    if (!key || !isFacetKind(kind)) return [];
    const wanted = facetKeyOf(kind, key);
    const isMeant = (value: string | null) => {
      const shown = shownValue(kind, value);
      return shown !== '' && facetKeyOf(kind, shown) === wanted;
    };
    const stored =
      kind === 'person'
        ? this.#people().flatMap((person) => (person.stored.some(isMeant) ? person.stored : []))
        : this.#valuesOf(kind).flatMap((value) => (isMeant(value.stored) ? [value.stored] : []));
    return stored.length === 0 ? [] : this.#idsOf(kind, stored);
  }

  #idsOf(kind: FacetKind, stored: readonly (string | null)[]): readonly string[] {
    return this.#db.column<string>(KINDS[kind].ids, JSON.stringify(stored));
  }

  /** Each with every spelling in which papers name them. */
  #people(): readonly Person[] {
    const values = this.#valuesOf('person').flatMap(({ stored, count }) =>
      stored ? [{ stored, count }] : [],
    );
    const shown = namesByPerson(values.map(({ stored }) => stored));
    return [...groupBy(values, ({ stored }) => shown.get(stored) ?? stored)].map(([name, own]) => ({
      name: cleanText(name),
      stored: own.map(({ stored }) => stored),
      count: own.reduce((sum, { count }) => sum + count, 0),
    }));
  }

  /** The commonest first. */
  #valuesOf(kind: FacetKind): StoredValue[] {
    return this.#db.all<StoredValue>(`${KINDS[kind].counts} ORDER BY count DESC`);
  }
}

function columnOf(column: 'doc_type' | 'preview_subtype' | 'provider_name') {
  return {
    counts: `SELECT ${column} AS stored, COUNT(*) AS count FROM documents
      WHERE deleted_at IS NULL GROUP BY ${column}`,
    ids: `SELECT id FROM documents WHERE deleted_at IS NULL AND COALESCE(${column}, '') IN (
      SELECT COALESCE(value, '') FROM json_each(?))`,
  };
}

/** Empty for a document that belongs to no group of the kind. */
const shownValue = (kind: FacetKind, stored: string | null): string =>
  cleanText(stored) || (kind === 'type' ? 'Other' : '');

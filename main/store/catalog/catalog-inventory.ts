/*
 * Reads a vault's folders, collections, documents and filings and sorts what a catalogue cannot
 * take as it stands into problems that block and warnings that do not. Folders, collections and
 * ids are loaded whole and checked in memory, while documents without their folder and faulty
 * filings are found by SQL. The helpers share no state: they return lists of problems, which the
 * exported function joins and returns with the counts. Rows are read in a fixed order, so an
 * unchanged vault gives the same lists again.
 */
import { isId } from '@korvano/shared/sync/catalog/admission.ts';
import { produceDisplayName, storedNameEqualityKey } from '@korvano/shared/sync/catalog/kv-name-v1.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { MAX_FOLDER_DEPTH } from './folders.ts';

export type CatalogProblem = { readonly code: string } & Readonly<Record<string, unknown>>;

export interface CatalogInventory {
  /** What a person has to decide about before the vault can have a catalogue. */
  readonly blocking: readonly CatalogProblem[];
  readonly warnings: readonly CatalogProblem[];
  readonly counts: {
    readonly folders: number;
    readonly collections: number;
    readonly liveDocuments: number;
    readonly trashedDocuments: number;
    /** Known by their tombstones alone. */
    readonly purgedDocuments: number;
    /** Without those of documents in the trash. */
    readonly memberships: number;
  };
}

interface FolderRow {
  readonly id: string;
  readonly parentId: string | null;
  readonly name: string;
}

const COLLECTION_KINDS = ['custom', 'system', 'action'];

/**
 * NULL, not false, where deleted_at is NULL. A plain WHERE drops such rows either way, but a
 * negation has to go through COALESCE. Queries that use it must name the table `document`.
 */
const IS_TRASHED = "document.deleted_at > ''";

/**
 * What of the vault's folders, collections and papers could not be taken into a catalogue as it is. Only reads. Of
 * documents and their filings, which are many, the database itself picks out what is wrong.
 */
export function inventoryCatalogBaseline(
  db: DatabaseHandle,
  equalityKey: (name: string) => string | null = storedNameEqualityKey,
): CatalogInventory {
  const folders = db.all<FolderRow>(
    'SELECT id, parent_folder_id AS parentId, name FROM vault_folders ORDER BY id',
  );
  const collections = db.all<{ id: string; name: string; kind: string }>(
    'SELECT id, name, kind FROM smart_collections ORDER BY id',
  );
  const documentIds = db.column<string>('SELECT id FROM documents ORDER BY id');
  // A document that came back after its deletion has a tombstone but also a row, so it is left out
  // here and not counted or checked twice.
  const purgedIds = db.column<string>(
    `SELECT document_id FROM document_deletions
     WHERE NOT EXISTS (SELECT 1 FROM documents WHERE id = document_id) ORDER BY document_id`,
  );
  const trashedDocuments =
    db.value<number>(`SELECT COUNT(*) FROM documents document WHERE ${IS_TRASHED}`) ?? 0;
  // In SQLite a CROSS JOIN keeps the order written, so the trashed documents are the outer loop
  // and the filings are looked up for each.
  const trashedMemberships =
    db.value<number>(
      `SELECT COUNT(*) FROM documents document CROSS JOIN collection_memberships ON document_id = document.id
       WHERE ${IS_TRASHED}`,
    ) ?? 0;
  const memberships = db.value<number>('SELECT COUNT(*) FROM collection_memberships') ?? 0;
  const names = folderNames(folders, equalityKey);
  // The order matters: idProblems does not remember documents, so a kind listed after them would
  // not be compared with them.
  const ids = idProblems([
    ['folder', folders.map(({ id }) => id)],
    ['collection', collections.map(({ id }) => id)],
    ['document', [...documentIds, ...purgedIds]],
  ]);

  return {
    blocking: [
      ...ids.filter((problem) => !isLeftOut(problem)),
      ...treeProblems(folders),
      ...names.blocking,
      ...collections.flatMap(collectionProblems),
      ...missingFolders(db),
      ...membershipProblems(db),
    ],
    warnings: [
      ...ids.filter(isLeftOut),
      ...names.warnings,
      ...(trashedMemberships > 0
        ? [{ code: 'memberships_of_trashed_documents_not_projected', count: trashedMemberships }]
        : []),
    ],
    counts: {
      folders: folders.length,
      collections: collections.length,
      liveDocuments: documentIds.length - trashedDocuments,
      trashedDocuments,
      purgedDocuments: purgedIds.length,
      memberships: memberships - trashedMemberships,
    },
  };
}

/** A document keeps its id, by which its file is found and opened, and the catalogue does without it. */
const isLeftOut = ({ code, kind }: CatalogProblem) => code === 'invalid_id' && kind === 'document';

/** What nearly every id looks like: there are tens of thousands, and looking closer takes long. */
const PLAIN_ID = /^[\w-]{1,64}$/;

/**
 * Finds ids that are not admitted and ids used by more than one kind. An id of both a folder and a
 * collection gives kinds [folder, collection]; a document with the same id then gives [collection,
 * document], since the last owner is the one kept.
 */
function idProblems(claims: readonly (readonly [kind: string, ids: readonly string[]])[]): CatalogProblem[] {
  const problems: CatalogProblem[] = [];
  const owners = new Map<string, string>();
  for (const [kind, ids] of claims)
    for (const id of ids) {
      if (!PLAIN_ID.test(id) && !isId(String(id))) problems.push({ code: 'invalid_id', kind, id });
      const owner = owners.get(id);
      if (owner && owner !== kind) problems.push({ code: 'cross_kind_id', id, kinds: [owner, kind] });
      // The documents come last: nothing is compared with them any more.
      if (kind !== 'document') owners.set(id, kind);
    }
  return problems;
}

function treeProblems(folders: readonly FolderRow[]): CatalogProblem[] {
  const parents = new Map(folders.map(({ id, parentId }) => [id, parentId]));
  return folders.flatMap(({ id, parentId }) => {
    const problems: CatalogProblem[] = [];
    if (parentId !== null && !parents.has(parentId))
      problems.push({ code: 'missing_parent', id, parent: parentId });
    // Starts with the folder itself, so its size is the depth counted from 1: a folder inside one
    // at the root gives 2.
    const passed = new Set([id]);
    let above = parentId;
    // Ends at the root, at a parent that does not exist or at a folder already passed, so a cycle
    // cannot make it run forever.
    while (above != null && parents.has(above) && !passed.has(above)) {
      passed.add(above);
      above = parents.get(above) ?? null;
    }
    // Folders that merely hang below a cycle are reported too: with X in A, A in B and B in A, the
    // walk from X comes to A again and stops.
    if (above != null && passed.has(above)) problems.push({ code: 'folder_cycle', id });
    if (passed.size > MAX_FOLDER_DEPTH)
      problems.push({ code: 'folder_depth_exceeded', id, depth: passed.size });
    return problems;
  });
}

function folderNames(folders: readonly FolderRow[], equalityKey: (name: string) => string | null) {
  const blocking: CatalogProblem[] = [];
  const warnings: CatalogProblem[] = [];
  const holders = new Map<string, string>();
  for (const { id, parentId, name } of folders) {
    const key = equalityKey(name);
    const produced = produceDisplayName(name);
    if (key === null) {
      const reason = produced.ok ? undefined : produced.reason;
      blocking.push({ code: 'name_not_admissible', kind: 'folder', id, reason });
      continue;
    }
    // The NUL keeps parent and key apart, so that 'a' with 'bc' is not taken for 'ab' with 'c'.
    // Folders at the root share one prefix and count as siblings.
    const place = `${parentId ?? ''}\u0000${key}`;
    const holder = holders.get(place);
    // The first folder in id order keeps the place: three siblings with one key give [1, 2] and
    // [1, 3].
    if (holder) blocking.push({ code: 'sibling_name_collision', ids: [holder, id], parent: parentId });
    else holders.set(place, id);
    if (produced.ok && produced.value !== name)
      warnings.push({ code: 'name_not_in_produced_form', kind: 'folder', id });
  }
  return { blocking, warnings };
}

function collectionProblems({ id, name, kind }: { id: string; name: string; kind: string }) {
  const problems: CatalogProblem[] = [];
  if (!COLLECTION_KINDS.includes(kind)) problems.push({ code: 'unknown_collection_kind', id, kind });
  const produced = produceDisplayName(name);
  // The names of the others are the application's own.
  if (kind === 'custom' && !produced.ok)
    problems.push({ code: 'name_not_admissible', kind: 'collection', id, reason: produced.reason });
  return problems;
}

/**
 * Finds documents outside the trash whose folder has no row. COALESCE turns the NULL of an absent
 * deletion time into false; without it NOT would stay NULL and the live documents would drop out.
 */
function missingFolders(db: DatabaseHandle): CatalogProblem[] {
  return db
    .all<{ id: string; folder: string }>(
      `SELECT document.id, document.folder_id AS folder FROM documents document
       WHERE document.folder_id IS NOT NULL AND NOT COALESCE(${IS_TRASHED}, FALSE)
         AND NOT EXISTS (SELECT 1 FROM vault_folders WHERE id = document.folder_id)
       ORDER BY document.id`,
    )
    .map((row) => ({ code: 'missing_folder', ...row }));
}

function membershipProblems(db: DatabaseHandle): CatalogProblem[] {
  // A source in other capitals, such as 'User', is accepted. The unary plus keeps SQLite from
  // using an index on collection_id for the order.
  const unknown = db.all<{ collection: string; document: string; source: string }>(
    `SELECT collection_id AS collection, document_id AS document, source FROM collection_memberships
     WHERE LOWER(source) NOT IN ('user', 'ai', 'rule') ORDER BY +collection_id, document_id`,
  );
  const orphans = db.all<{ collection: string; document: string }>(
    `SELECT collection_id AS collection, document_id AS document FROM collection_memberships
     WHERE NOT EXISTS (SELECT 1 FROM smart_collections WHERE id = collection_id)
       OR NOT EXISTS (SELECT 1 FROM documents WHERE id = document_id)
     ORDER BY +collection_id, document_id`,
  );
  return [
    ...unknown.map((row) => ({ code: 'unknown_membership_source', ...row })),
    ...orphans.map((row) => ({ code: 'membership_orphan', ...row })),
  ];
}

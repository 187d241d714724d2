import { randomUUID } from 'node:crypto';
import type { CatalogueRepair } from '@korvano/shared/bridge/library.ts';
import { isId } from '@korvano/shared/sync/catalog/admission.ts';
import { produceDisplayName } from '@korvano/shared/sync/catalog/kv-name-v1.ts';
import { AuditRepository } from '../audit-repository.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { keptName, nameKeyOf } from '../kept-name.ts';
import { MAX_FOLDER_DEPTH } from './folders.ts';

interface FolderRow {
  readonly id: string;
  parentId: string | null;
  name: string;
}

interface Change {
  /** What the person is told; nothing where nobody would see a difference. */
  readonly repair?: CatalogueRepair;
  readonly apply: () => void;
}

const LONGEST_FOLDER_NAME = 80;

/** What has to change before the vault can have a catalogue, in the order in which it would. Only reads. */
export function listCatalogueRepairs(db: DatabaseHandle): CatalogueRepair[] {
  return changes(db).flatMap(({ repair }) => repair ?? []);
}

/** Makes these changes. Nothing is removed that a person made: what has no place any more goes to the top. */
export function mendVault(db: DatabaseHandle): void {
  db.transaction(() => {
    for (const { apply } of changes(db)) apply();
  });
}

function changes(db: DatabaseHandle): Change[] {
  // The ids come last: everything before names its rows by those that they had.
  return [...folderChanges(db), ...collectionChanges(db), ...filingChanges(db), ...idChanges(db)];
}

/** Where the ids of folders and collections stand. */
const PLACES_OF_IDS = {
  vault_folders: [
    'vault_folders SET id',
    'vault_folders SET parent_folder_id',
    'documents SET folder_id',
    'documents SET deleted_from_folder_id',
  ],
  smart_collections: ['smart_collections SET id', 'collection_memberships SET collection_id'],
} as const;

/**
 * A folder or collection whose id no device would take, or which something else has too, gets another one. A document keeps
 * its own, by which its file is found and opened.
 */
function idChanges(db: DatabaseHandle): Change[] {
  const isTaken = (id: string, isCollection: boolean) =>
    db.get(
      `SELECT 1 WHERE EXISTS (SELECT 1 FROM documents WHERE id = @id)
         OR EXISTS (SELECT 1 FROM document_deletions WHERE document_id = @id)
         OR @isCollection AND EXISTS (SELECT 1 FROM vault_folders WHERE id = @id)`,
      { id, isCollection: Number(isCollection) },
    ) !== undefined;
  return (['vault_folders', 'smart_collections'] as const).flatMap((table) =>
    db
      .column<string>(`SELECT id FROM ${table}`)
      .filter((id) => !isId(id) || isTaken(id, table === 'smart_collections'))
      .map((id) => ({
        apply: () => {
          const next = randomUUID();
          db.pragma('defer_foreign_keys = ON');
          for (const place of PLACES_OF_IDS[table])
            db.run(`UPDATE ${place} = ? WHERE ${place.split(' ').at(-1)} = ?`, next, id);
        },
      })),
  );
}

function folderChanges(db: DatabaseHandle): Change[] {
  const audit = new AuditRepository(db);
  const folders = db.all<FolderRow>(
    'SELECT id, parent_folder_id AS parentId, name FROM vault_folders ORDER BY created_at, id',
  );
  const byId = new Map(folders.map((folder) => [folder.id, folder]));
  const found: Change[] = [];
  const write = (folder: FolderRow, repair: CatalogueRepair, event: string, details: object) => {
    const { id, parentId, name } = folder;
    found.push({
      repair,
      apply: () => {
        db.run(
          'UPDATE vault_folders SET parent_folder_id = ?, name = ?, updated_at = ? WHERE id = ?',
          parentId,
          name,
          new Date().toISOString(),
          id,
        );
        audit.logAuditEvent(event, id, details);
      },
    });
  };

  for (const folder of folders) {
    const { parentId: fromParentFolderId, name } = folder;
    if (fromParentFolderId === null || hasSoundPlace(folder, byId)) continue;
    folder.parentId = null;
    const details = { fromParentFolderId, toParentFolderId: null };
    write(folder, { kind: 'moved-folder', name }, 'folder_moved', details);
  }
  const taken = new Set<string>();
  const placeOf = ({ parentId }: FolderRow, name: string) => `${parentId}/${nameKeyOf(name)}`;
  const unkept = folders.filter((folder) => {
    const place = placeOf(folder, folder.name);
    if (!isKept(folder.name) || taken.has(place)) return true;
    taken.add(place);
    return false;
  });
  for (const folder of unkept) {
    const { name: from } = folder;
    const isFree = (name: string) => !taken.has(placeOf(folder, name));
    folder.name = freeName(from, 'Folder', LONGEST_FOLDER_NAME, isFree);
    taken.add(placeOf(folder, folder.name));
    const details = { fromName: from, toName: folder.name };
    write(folder, { kind: 'renamed-folder', name: from, to: folder.name }, 'folder_renamed', details);
  }
  return found;
}

/** Whether the way up from the folder ends at the top before it gets too long. */
function hasSoundPlace(folder: FolderRow, byId: ReadonlyMap<string, FolderRow>): boolean {
  let above: FolderRow | undefined = folder;
  for (let level = 1; level <= MAX_FOLDER_DEPTH; level++) {
    if (above.parentId === null) return true;
    above = byId.get(above.parentId);
    if (!above) return false;
  }
  return false;
}

/** It may still have blanks that would not be kept today. */
const isKept = (name: string) => produceDisplayName(name).ok;

/** The name as it is kept, with a number where another one has it. */
function freeName(
  name: string,
  whenNothingIsLeft: string,
  maxLength: number,
  isFree: (name: string) => boolean,
): string {
  const kept = keptName(name, maxLength) || whenNothingIsLeft;
  for (let number = 1; ; number++) {
    const end = number > 1 ? ` ${number}` : '';
    const candidate = keptName(kept, maxLength - end.length) + end;
    if (isFree(candidate)) return candidate;
  }
}

function collectionChanges(db: DatabaseHandle): Change[] {
  const collections = db.all<{ id: string; name: string; kind: string }>(
    'SELECT id, name, kind FROM smart_collections ORDER BY created_at, id',
  );
  const taken = new Set(collections.map(({ name }) => nameKeyOf(name)));
  return collections.flatMap(({ id, name: from, kind }): Change[] => {
    const isBuiltIn = kind === 'system' || kind === 'action';
    if (isBuiltIn || (kind === 'custom' && isKept(from))) return [];
    const to = isKept(from) ? from : freeName(from, 'Collection', 255, (name) => !taken.has(nameKeyOf(name)));
    taken.add(nameKeyOf(to));
    return [
      {
        ...(to !== from && { repair: { kind: 'renamed-collection', name: from, to } }),
        apply: () =>
          void db.run(
            "UPDATE smart_collections SET name = ?, kind = 'custom', updated_at = ? WHERE id = ?",
            to,
            new Date().toISOString(),
            id,
          ),
      },
    ];
  });
}

const LOST_PAPERS = `FROM documents WHERE folder_id IS NOT NULL AND COALESCE(deleted_at, '') = ''
  AND NOT EXISTS (SELECT 1 FROM vault_folders WHERE id = folder_id)`;

function filingChanges(db: DatabaseHandle): Change[] {
  const count = db.value<number>(`SELECT COUNT(*) ${LOST_PAPERS}`) ?? 0;
  return [
    {
      ...(count > 0 && { repair: { kind: 'papers-without-folder', count } }),
      apply: () =>
        void db.run(`UPDATE documents SET folder_id = NULL WHERE id IN (SELECT id ${LOST_PAPERS})`),
    },
    {
      // Of a document or collection that is gone.
      apply: () =>
        void db.run(
          `DELETE FROM collection_memberships
           WHERE NOT EXISTS (SELECT 1 FROM smart_collections WHERE id = collection_id)
             OR NOT EXISTS (SELECT 1 FROM documents WHERE id = document_id)`,
        ),
    },
    {
      // Whoever filed it, it shows as filed, and a rule may not take it out.
      apply: () =>
        void db.run(
          "UPDATE collection_memberships SET source = 'user' WHERE LOWER(source) NOT IN ('user', 'rule', 'ai')",
        ),
    },
  ];
}

import { textOf } from '../text/text-forms.ts';

/** A folder as a database row or as a record. */
export interface FolderRow {
  readonly id: string;
  readonly parentFolderId?: string | null;
  readonly parent_folder_id?: string | null;
}

/**
 * The folder and everything beneath it: what a filter on a folder means. Moves that reach a device out of order may
 * close a ring of folders, which is walked once.
 */
export function expandFolderSubtree(
  rootId: string | null | undefined,
  folders: readonly FolderRow[] | null | undefined,
): Set<string> {
  const root = textOf(rootId).trim();
  if (!root) return new Set();
  const children = new Map<string, string[]>();
  for (const folder of Array.isArray(folders) ? folders : []) {
    const id = textOf(folder?.id).trim();
    const parent = textOf(folder?.parentFolderId ?? folder?.parent_folder_id).trim();
    if (!id || !parent) continue;
    const siblings = children.get(parent);
    if (siblings) siblings.push(id);
    else children.set(parent, [id]);
  }
  const subtree = new Set([root]);
  // A set is walked in the order in which it grows, the ids that are added on the way included.
  for (const id of subtree) for (const child of children.get(id) ?? []) subtree.add(child);
  return subtree;
}

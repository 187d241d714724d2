/** The ids of the folder that is bound to `?` and of everything beneath it; a cycle among folders ends it. */
export const FOLDER_SUBTREE_SQL = `
  WITH RECURSIVE subtree(id) AS (
    SELECT ?
    UNION
    SELECT folder.id FROM vault_folders folder JOIN subtree ON folder.parent_folder_id = subtree.id
  )
  SELECT id FROM subtree`;

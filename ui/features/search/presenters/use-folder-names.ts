import { startTransition, useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { ALL_FOLDERS } from '../../shared/documents/use-document-folder-picker.ts';

/** As they were known last: the results of the next search tell at once where they lie. */
let known: ReadonlyMap<string, string> = new Map();

/** The folders of the vault by their ids. Without them, results don't tell where they lie. */
export function useFolderNames(): ReadonlyMap<string, string> {
  const [names, setNames] = useState(known);
  useEffect(() => {
    let isCurrent = true;
    getBridge()
      .vault.searchFolders('', ALL_FOLDERS)
      .then(
        (folders) => {
          const areKnown =
            folders.length === known.size &&
            folders.every(({ id, pathLabel }) => known.get(id) === pathLabel);
          if (!areKnown) known = new Map(folders.map(({ id, pathLabel }) => [id, pathLabel]));
          if (isCurrent) startTransition(() => setNames(known));
        },
        () => {},
      );
    return () => {
      isCurrent = false;
    };
  }, []);
  return names;
}

import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { ALL_FOLDERS } from '../../shared/documents/use-document-folder-picker.ts';

/** The folders of the vault by their ids. Without them, results don't tell where they lie. */
export function useFolderNames(): ReadonlyMap<string, string> {
  const [names, setNames] = useState<ReadonlyMap<string, string>>(new Map());
  useEffect(() => {
    let isCurrent = true;
    getBridge()
      .vault.searchFolders('', ALL_FOLDERS)
      .then(
        (folders) => {
          if (isCurrent) setNames(new Map(folders.map(({ id, pathLabel }) => [id, pathLabel])));
        },
        () => {},
      );
    return () => {
      isCurrent = false;
    };
  }, []);
  return names;
}

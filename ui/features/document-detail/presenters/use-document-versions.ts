import type { DocumentVersionRow } from '@korvano/shared/bridge/document-files.ts';
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { toUserMessage } from '../../shared/user-message.ts';

/** The earlier files of a document, newest first. */
export function useDocumentVersions(documentId: string) {
  const [versions, setVersions] = useState<readonly DocumentVersionRow[]>([]);
  const [versionsError, setVersionsError] = useState('');
  const loadVersions = useCallback(
    () =>
      getBridge()
        .vault.listDocumentVersions(documentId)
        .then(
          (rows) => {
            setVersions(rows);
            setVersionsError('');
          },
          (failure) => setVersionsError(toUserMessage(failure, 'Could not load the version history.')),
        ),
    [documentId],
  );
  useEffect(() => void loadVersions(), [loadVersions]);
  return { versions, versionsError, loadVersions };
}

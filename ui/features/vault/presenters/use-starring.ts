import type { LibraryDocument } from '@korvano/shared/bridge/library.ts';
import { getBridge } from '../../../api/bridge.ts';
import { documentNameOf } from '../../shared/documents/document-words.ts';
import { runAction } from '../../shared/run-action.ts';

/** Puts documents among those that the home of the vault keeps at hand, and takes them out again. */
export function useStarring({
  setError,
  setStatus,
  reload,
}: {
  setError: (message: string) => void;
  setStatus: (message: string) => void;
  reload: () => Promise<unknown>;
}) {
  return (document: LibraryDocument) =>
    runAction({
      action: async () => {
        await getBridge().vault.setStarred(document.id, !document.starred);
        await reload();
        const name = documentNameOf(document);
        setStatus(document.starred ? `Removed "${name}" from Starred.` : `Added "${name}" to Starred.`);
      },
      fallbackError: 'Could not change the star.',
      setError,
      before: () => setStatus(''),
    });
}

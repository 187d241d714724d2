import {
  type DocumentNameParts,
  splitDocumentName,
  validateDocumentRename,
} from '@korvano/shared/documents/document-names.ts';
import { useCallback, useState } from 'react';
import { toUserMessage } from '../user-message.ts';
import type { DocumentSummary } from './document-summary.ts';

export type RenameOutcome = { readonly ok: true } | { readonly ok: false; readonly error: string };

/** Gives the document the name that was typed. */
export type RenameHandler = (document: DocumentSummary, name: string) => Promise<RenameOutcome>;

interface Renaming {
  readonly target: DocumentSummary;
  readonly handler: RenameHandler;
}

const NO_NAME: DocumentNameParts = { base: '', extension: '' };

/** The state behind a `RenameDocumentDialog`, which is open while there is a target. */
export function useRenameDocument() {
  const [renaming, setRenaming] = useState<Renaming | null>(null);
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState('');
  const target = renaming?.target ?? null;
  const name = target ? splitDocumentName(target.originalName, target.extension) : NO_NAME;

  const open = useCallback((document: DocumentSummary, handler: RenameHandler) => {
    setRenaming({ target: document, handler });
    setError('');
    setBusy(false);
  }, []);

  const close = () => {
    if (busy) return;
    setRenaming(null);
    setError('');
  };

  const submit = async (typed: string) => {
    if (!renaming || busy) return;
    const { handler, target: document } = renaming;
    try {
      validateDocumentRename(typed, document.originalName, document.extension);
    } catch (refusal) {
      setError(toUserMessage(refusal, 'This filename cannot be used.'));
      return;
    }
    setBusy(true);
    setError('');
    try {
      const outcome = await handler(document, typed);
      if (outcome.ok) setRenaming(null);
      else setError(outcome.error);
    } catch (failure) {
      setError(toUserMessage(failure, 'Could not rename this document.'));
    } finally {
      setBusy(false);
    }
  };

  return { target, busy, error, open, close, submit, initialBase: name.base, extension: name.extension };
}

import type { CopiedSecret } from '@korvano/shared/bridge/credentials.ts';
import { useRef } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { tellHowLongCopied } from '../../shared/copied-secret.ts';
import { useNotifier } from '../../shared/toasts.ts';
import type { RunCredentialAction } from './credential-action.ts';

/** Copies what an item holds, for a while. */
export function useCopyField(run: RunCredentialAction) {
  const { showSuccess } = useNotifier();
  const copies = useRef(0);
  const tellSuccess = (copied: CopiedSecret) => showSuccess(`Copied. ${tellHowLongCopied(copied)}`);
  const copyBy = (request: () => Promise<CopiedSecret>) => {
    copies.current += 1;
    return run({
      busy: 'copy-text',
      fallbackError: 'Could not copy this text.',
      action: async () => tellSuccess(await request()),
    });
  };
  return {
    /** One field, unless what is done before fails; its value never comes into the page. */
    copyField: (id: string, field: string, before?: () => Promise<void>) => {
      copies.current += 1;
      const copy = copies.current;
      return run({
        busy: `copy:${id}:${field}`,
        fallbackError: 'Could not copy this field.',
        action: async () => {
          await before?.();
          // The person has copied something else since, which would be replaced.
          if (copy === copies.current) tellSuccess(await getBridge().credentials.copyField(id, field));
        },
      });
    },

    copyText: (text: string) => copyBy(() => getBridge().credentials.copyText(text)),

    /** What is not saved yet stays longer, until it is where it is to go. */
    copyUnsaved: (text: string) => copyBy(() => getBridge().auth.copySecret(text)),
  };
}

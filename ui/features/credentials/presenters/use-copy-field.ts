import { getBridge } from '../../../api/bridge.ts';
import { useNotifier } from '../../shared/toasts.ts';
import type { RunCredentialAction } from './credential-action.ts';

/** Copies what an item holds, for half a minute. */
export function useCopyField(run: RunCredentialAction) {
  const { showSuccess } = useNotifier();
  const tellSuccess = () => showSuccess('Copied. The clipboard forgets it in 30 seconds.');
  return {
    /** One field, unless what is done before fails; its value never comes into the page. */
    copyField: (id: string, field: string, before?: () => Promise<void>) =>
      run({
        busy: `copy:${id}:${field}`,
        fallbackError: 'Could not copy this field.',
        action: async () => {
          await before?.();
          await getBridge().credentials.copyField(id, field);
          tellSuccess();
        },
      }),

    copyText: (text: string) =>
      run({
        busy: 'copy-text',
        fallbackError: 'Could not copy this text.',
        action: async () => {
          await getBridge().credentials.copyText(text);
          tellSuccess();
        },
      }),
  };
}

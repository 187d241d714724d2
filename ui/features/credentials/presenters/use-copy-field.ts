import { getBridge } from '../../../api/bridge.ts';
import { useNotifier } from '../../shared/toasts.ts';
import type { RunCredentialAction } from './credential-action.ts';

/** Copies one field of an item, unless what is done before fails; its value never comes into the page. */
export function useCopyField(run: RunCredentialAction) {
  const { showSuccess } = useNotifier();
  return (id: string, field: string, before?: () => Promise<void>) =>
    run({
      busy: `copy:${id}:${field}`,
      fallbackError: 'Could not copy this field.',
      action: async () => {
        await before?.();
        await getBridge().credentials.copyField(id, field);
        showSuccess('Copied. The clipboard forgets it in 30 seconds.');
      },
    });
}

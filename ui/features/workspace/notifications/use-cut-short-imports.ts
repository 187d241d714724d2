import { IMPORT_CUT_SHORT } from '@korvano/shared/notifications/notification.ts';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { getBridge } from '../../../api/bridge.ts';
import { useToast } from '../../shared/toasts.ts';

/** Tells once, on whichever page the person is, that a lock or the end of a run has kept files out of the vault. */
export function useCutShortImports(): void {
  const navigate = useNavigate();
  const { showToast } = useToast();
  useEffect(() => {
    const { notifications } = getBridge();
    const tell = async () => {
      for (const { id, body } of await notifications.list({ types: [IMPORT_CUT_SHORT], unreadOnly: true })) {
        const run = () => void navigate('/vault?import=1');
        showToast(body, 'warning', { label: 'Import…', run, isOnlyWay: true });
        await notifications.markRead(id);
      }
    };
    const tryToTell = () => void tell().catch(() => {});
    tryToTell();
    // An import may notice the lock only after the vault is open again.
    return notifications.onChanged(({ latest }) => {
      if (latest?.type === IMPORT_CUT_SHORT && !latest.readAt) tryToTell();
    });
  }, [navigate, showToast]);
}

import { DOWNLOAD_CUT_SHORT, IMPORT_CUT_SHORT } from '@korvano/shared/notifications/notification.ts';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { getBridge } from '../../../api/bridge.ts';
import { useToast } from '../../shared/toasts.ts';

const TYPES = [IMPORT_CUT_SHORT, DOWNLOAD_CUT_SHORT];

/** Tells once, on whichever page the person is, what a lock or the end of a run has kept out of the vault, or in it. */
export function useCutShortWork(): void {
  const navigate = useNavigate();
  const { showToast } = useToast();
  useEffect(() => {
    const { notifications } = getBridge();
    const importAgain = { label: 'Import…', run: () => void navigate('/vault?import=1'), isOnlyWay: true };
    const tell = async () => {
      for (const { id, type, body } of await notifications.list({ types: TYPES, unreadOnly: true })) {
        showToast(body, 'warning', type === IMPORT_CUT_SHORT ? importAgain : undefined);
        await notifications.markRead(id);
      }
    };
    const tryToTell = () => void tell().catch(() => {});
    tryToTell();
    // The work may notice the lock only after the vault is open again.
    return notifications.onChanged(({ latest }) => {
      if (latest && TYPES.includes(latest.type) && !latest.readAt) tryToTell();
    });
  }, [navigate, showToast]);
}

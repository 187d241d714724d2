import type { DeepLinkTarget } from '@korvano/shared/bridge/app.ts';
import { useEffect, useRef } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { getBridge } from '../api/bridge.ts';
import type { SessionStatus } from '../features/session/app-data-loader.ts';
import { UNLOCK_ROUTE } from '../features/session/use-route-guard.ts';
import { useLatest } from '../features/shared/use-latest.ts';

const SCREENS: Readonly<Record<DeepLinkTarget['route'], string>> = {
  settings: '/settings',
  unlock: '/vault',
  vault: '/vault',
};

/**
 * Follows links from outside the application. Such a link selects a screen and never does anything. The latest one waits
 * at the door of a locked vault.
 */
export function useDeepLinks({ loading, isSetup, isUnlocked }: SessionStatus): void {
  const navigate = useNavigate();
  const path = useLocation().pathname;
  const waiting = useRef<DeepLinkTarget>(undefined);
  const follow = useLatest(() => {
    const target = waiting.current;
    if (!target || loading || (isSetup && !isUnlocked)) return;
    waiting.current = undefined;
    // Nobody is taken out of the first run, where a password is half typed or a recovery key waits to be saved.
    if (path.startsWith('/setup') && path !== UNLOCK_ROUTE) return;
    const query = target.route === 'settings' && target.section ? `?section=${target.section}` : '';
    void navigate(`${SCREENS[target.route]}${query}`);
  });
  useEffect(
    () =>
      getBridge().app.onDeepLink((target) => {
        waiting.current = target;
        follow.current();
      }),
    [follow],
  );
  useEffect(() => {
    if (!loading && isUnlocked) follow.current();
  }, [follow, loading, isUnlocked]);
}

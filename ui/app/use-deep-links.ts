import type { DeepLinkTarget } from '@korvano/shared/bridge/app.ts';
import { useEffect } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { getBridge } from '../api/bridge.ts';
import { useLatest } from '../features/shared/use-latest.ts';

/** A locked vault shows its door at each of them. */
const SCREENS: Readonly<Record<DeepLinkTarget['route'], string>> = {
  settings: '/settings',
  unlock: '/vault',
  vault: '/vault',
};

/** Follows links from outside the application. Such a link selects a screen and never does anything. */
export function useDeepLinks(): void {
  const navigate = useNavigate();
  const path = useLatest(useLocation().pathname);
  useEffect(
    () =>
      getBridge().app.onDeepLink(({ route, section }) => {
        // Nobody is taken out of the first run, where a password is half typed or a recovery key waits to be saved.
        if (path.current.startsWith('/setup')) return;
        const query = route === 'settings' && section ? `?section=${section}` : '';
        void navigate(`${SCREENS[route]}${query}`);
      }),
    [navigate, path],
  );
}

import type { DeepLinkTarget } from '@korvano/shared/bridge/app.ts';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { getBridge } from '../api/bridge.ts';

const SCREENS: Readonly<Record<DeepLinkTarget['route'], string>> = {
  settings: '/settings',
  unlock: '/setup/secure-access',
  vault: '/vault',
};

/** Follows links from outside the application. Such a link selects a screen and never does anything. */
export function useDeepLinks(): void {
  const navigate = useNavigate();
  useEffect(
    () =>
      getBridge().app.onDeepLink(({ route, section }) => {
        const query = route === 'settings' && section ? `?section=${section}` : '';
        void navigate(`${SCREENS[route]}${query}`);
      }),
    [navigate],
  );
}

import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { getBridge } from '../api/bridge.ts';
import type { DeepLink } from '../api/korvano.ts';

const SCREENS: Readonly<Record<DeepLink['route'], string>> = {
  settings: '/settings',
  unlock: '/setup/secure-access',
  vault: '/vault',
};

/** The screen behind a link from outside the application. Such a link selects a screen and never does anything. */
export function routeOfDeepLink({ route, section }: DeepLink): string {
  const screen = Object.hasOwn(SCREENS, route) ? SCREENS[route] : '/';
  return route === 'settings' && section ? `${screen}?section=${encodeURIComponent(section)}` : screen;
}

/** Follows links from outside and clicked notifications to their screens. */
export function useOutsideNavigation(): void {
  const navigate = useNavigate();
  useEffect(() => {
    const bridge = getBridge();
    const subscriptions = [
      bridge.app.onDeepLink((link) => void navigate(routeOfDeepLink(link))),
      bridge.notifications.onRoute(({ route }) => void navigate(route)),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [navigate]);
}

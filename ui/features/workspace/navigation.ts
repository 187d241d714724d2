import type { NavigationEntry } from '../../components/side-navigation.tsx';

/** The places of the open vault, in the order of the sidebar. */
export const NAVIGATION: readonly (NavigationEntry & { readonly icon: string })[] = [
  { to: '/vault', label: 'Documents', icon: 'description' },
  { to: '/vault/trash', label: 'Trash', icon: 'delete' },
  { to: '/settings', label: 'Settings', icon: 'settings' },
];

/** The entry that a route belongs to: the one with the longest path that it begins with. */
export function activeNavPathOf(path: string): string {
  const candidates = NAVIGATION.filter(({ to }) => path === to || path.startsWith(`${to}/`));
  return candidates.reduce((longest, { to }) => (to.length > longest.length ? to : longest), '');
}

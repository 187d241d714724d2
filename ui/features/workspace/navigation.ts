import type { NavigationEntry } from '../../components/side-navigation.tsx';
import { TOOLS_ROUTE } from '../shared/documents/document-tools.ts';

/** The Processing screen; notifications lead to it as well. */
export const PROCESSING_ROUTE = '/vault/scan';

/** What a person decides about the order of their documents; other screens link to its sections. */
export const ORGANIZE_ROUTE = '/vault/organize';

/** What ends and when; notifications lead to it as well. */
export const ALERTS_ROUTE = '/alerts';

/** The renewal of one document, which begins there. */
export const renewalRoute = (documentId: string): string =>
  `${ALERTS_ROUTE}/renew/${encodeURIComponent(documentId)}`;

/** The places of the open vault, in the order of the sidebar. */
export const NAVIGATION: readonly (NavigationEntry & { readonly icon: string })[] = [
  { to: '/vault', label: 'Documents', icon: 'description' },
  { to: ORGANIZE_ROUTE, label: 'Organize', icon: 'folder_managed' },
  { to: ALERTS_ROUTE, label: 'Alerts', icon: 'event_upcoming' },
  { to: PROCESSING_ROUTE, label: 'Processing', icon: 'document_scanner' },
  { to: TOOLS_ROUTE, label: 'Tools', icon: 'construction' },
  { to: '/vault/trash', label: 'Trash', icon: 'delete' },
  { to: '/settings', label: 'Settings', icon: 'settings' },
];

/** The entry that a route belongs to: the one with the longest path that it begins with. */
export function activeNavPathOf(path: string): string {
  const candidates = NAVIGATION.filter(({ to }) => path === to || path.startsWith(`${to}/`));
  return candidates.reduce((longest, { to }) => (to.length > longest.length ? to : longest), '');
}

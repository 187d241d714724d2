import type { SyncRoute } from '../server/sync-route.ts';
import { catalogueRoutes } from './catalogue-routes.ts';
import { documentFeedRoutes, type FeedParts } from './document-feed-routes.ts';
import { type DocumentRouteParts, documentRoutes } from './document-routes.ts';
import { type FolderRouteParts, folderRoutes } from './folder-routes.ts';
import { type OrganizationRouteParts, organizationRoutes } from './organization-routes.ts';
import { type ReminderRouteParts, reminderRoutes } from './reminder-routes.ts';

export type PhoneRouteParts = FeedParts &
  DocumentRouteParts &
  FolderRouteParts &
  OrganizationRouteParts &
  ReminderRouteParts;

/** What phones may ask of an open vault once they are connected, and what they may change. */
export function phoneRoutes(parts: PhoneRouteParts): SyncRoute[] {
  return [
    ...documentFeedRoutes(parts),
    ...catalogueRoutes(parts),
    ...documentRoutes(parts),
    ...folderRoutes(parts),
    ...reminderRoutes(parts),
    ...organizationRoutes(parts),
  ];
}

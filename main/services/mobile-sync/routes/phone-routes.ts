import type { SyncRoute } from '../server/sync-route.ts';
import { catalogueRoutes } from './catalogue-routes.ts';
import { type CredentialRouteParts, credentialRoutes } from './credential-routes.ts';
import { documentFeedRoutes, type FeedParts } from './document-feed-routes.ts';
import { type DocumentRouteParts, documentRoutes } from './document-routes.ts';
import { type FolderRouteParts, folderRoutes } from './folder-routes.ts';
import { type MetadataRouteParts, metadataRoutes } from './metadata-routes.ts';
import { type OrganizationRouteParts, organizationRoutes } from './organization-routes.ts';
import { type ReminderRouteParts, reminderRoutes } from './reminder-routes.ts';
import { type SearchRouteParts, searchRoutes } from './search-routes.ts';
import { type UploadRouteParts, uploadRoutes } from './upload-routes.ts';

export type PhoneRouteParts = FeedParts &
  DocumentRouteParts &
  FolderRouteParts &
  OrganizationRouteParts &
  ReminderRouteParts &
  CredentialRouteParts &
  MetadataRouteParts &
  SearchRouteParts &
  UploadRouteParts;

/** What phones may ask of an open vault once they are connected, and what they may change. */
export function phoneRoutes(parts: PhoneRouteParts): SyncRoute[] {
  return [
    ...documentFeedRoutes(parts),
    ...catalogueRoutes(parts),
    ...documentRoutes(parts),
    ...folderRoutes(parts),
    ...reminderRoutes(parts),
    ...organizationRoutes(parts),
    ...metadataRoutes(parts),
    ...uploadRoutes(parts),
    ...credentialRoutes(parts),
    ...searchRoutes(parts),
  ];
}

import { tellWhatIsDue } from '../../notifications/tell-what-is-due.ts';
import { completeReliability } from '../../services/maintenance/catch-up/complete-reliability.ts';
import { findLastDays } from '../../services/maintenance/catch-up/find-last-days.ts';
import { findUnreadPages } from '../../services/maintenance/catch-up/find-unread-pages.ts';
import { judgeReviews } from '../../services/maintenance/catch-up/judge-reviews.ts';
import { renewIdentifierKeys } from '../../services/maintenance/catch-up/renew-identifier-keys.ts';
import { renewPreviews } from '../../services/maintenance/catch-up/renew-previews.ts';
import { compareWaitingDocuments } from '../../services/organization/compare-waiting-documents.ts';
import type { Services } from '../build-steps.ts';

type CatchUpServices = Pick<
  Services,
  | 'documentRelationshipService'
  | 'documentStoreService'
  | 'metadataExtractionService'
  | 'metadataPreviewService'
  | 'notificationService'
  | 'mainWindow'
  | 'reminderNotifier'
  | 'reminderService'
>;

let last: Promise<void> = Promise.resolve();

/**
 * Makes up for what an earlier build did not store of its documents, one kind after the other: each rests on the one before
 * it. A lock ends it, and the next unlock goes on, once the run that the lock ends has come to its end.
 */
export function catchUp(services: CatchUpServices): Promise<void> {
  last = last.catch(() => {}).then(() => makeUp(services));
  return last;
}

async function makeUp(services: CatchUpServices): Promise<void> {
  await completeReliability(services);
  await renewPreviews(services);
  const unread = await findUnreadPages(services);
  const judged = await judgeReviews(services);
  const dated = await findLastDays(services);
  if (dated > 0) await tellWhatIsDue(services);
  if (unread + judged + dated > 0)
    services.mainWindow.send('mobile-sync:data-changed', { kind: 'documents' });
  await renewIdentifierKeys(services);
  await compareWaitingDocuments(services);
}

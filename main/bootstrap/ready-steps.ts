import { serveBrowsers } from '../services/browser-bridge/serve-browsers.ts';
import { keepProcessesWaiting } from '../workers/limited-process.ts';
import type { Services } from './build-steps.ts';
import { alignLoginItem } from './ready/align-login-item.ts';
import { announceDocuments } from './ready/announce-documents.ts';
import { announceLocks } from './ready/announce-locks.ts';
import { endWithPage } from './ready/end-with-page.ts';
import { followEditState } from './ready/follow-edit-state.ts';
import { followPhones } from './ready/follow-phones.ts';
import { forgetAfterLock } from './ready/forget-after-lock.ts';
import { keepSearchWarm } from './ready/keep-search-warm.ts';
import { keepUpToDate } from './ready/keep-up-to-date.ts';
import { lockByItself } from './ready/lock-by-itself.ts';
import { mergeDatabaseLog } from './ready/merge-database-log.ts';
import { mergeWords } from './ready/merge-words.ts';
import { pictureFirstScreen } from './ready/picture-first-screen.ts';
import { readAhead } from './ready/read-ahead.ts';
import { releaseMemory } from './ready/release-memory.ts';
import { remindInTime } from './ready/remind-in-time.ts';
import { reportUsage } from './ready/report-usage.ts';
import { showNotifications } from './ready/show-notifications.ts';
import { useNewSearchModel } from './ready/use-new-search-model.ts';
import { repairWhatIsMet } from './vault/check-database.ts';

/**
 * What starts once the channels are bound and the window exists, in order. A step returns at once and leaves its work
 * to run on; a failure that concerns only its own feature stays inside it.
 */
export const READY_STEPS: readonly ((services: Services) => void)[] = [
  readAhead,
  reportUsage,
  repairWhatIsMet,
  keepUpToDate,
  followEditState,
  endWithPage,
  alignLoginItem,
  serveBrowsers,
  announceLocks,
  announceDocuments,
  followPhones,
  showNotifications,
  remindInTime,
  lockByItself,
  forgetAfterLock,
  mergeDatabaseLog,
  mergeWords,
  keepSearchWarm,
  useNewSearchModel,
  releaseMemory,
  pictureFirstScreen,
  keepProcessesWaiting,
];

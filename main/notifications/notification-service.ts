import type { SystemNotifications } from '@korvano/platform/notifications.ts';
import type {
  Notification,
  NotificationListOptions,
  NotificationSummary,
} from '@korvano/shared/notifications/notification.ts';
import { isDiskRefusal } from '../domain/disk-refusal.ts';
import type { AuthService } from '../services/auth/auth-service.ts';
import type { SettingsService } from '../services/settings/settings-service.ts';
import type { DocumentStoreService } from '../store/document-store-service.ts';
import type { NewNotification } from '../store/notification-repository.ts';
import { desktopWording } from './desktop-wording.ts';
import {
  documentReadyNotice,
  documentsReadyNotice,
  type ExpiringItem,
  expiriesNotice,
  expiryNotice,
  FAILURES_NOTICE_KEY,
  type FailedDocument,
  failureNoticeKey,
  foundDatesNotice,
  IMPORT_QUEUED,
  indexRepairNotice,
  type NoticeDocument,
  processingFailureNotice,
  processingFailuresNotice,
  readyNoticeKey,
  reviewNoticeKey,
  searchModelMissingNotice,
} from './notices.ts';
import {
  isTypeEnabled,
  type NotificationSettings,
  readNotificationSettings,
} from './notification-settings.ts';

export interface NotificationServices {
  readonly documentStoreService: Pick<
    DocumentStoreService,
    | 'db'
    | 'createNotification'
    | 'listNotifications'
    | 'getNotificationByDedupeKey'
    | 'getNotificationSummary'
    | 'markNotificationRead'
    | 'markAllNotificationsRead'
    | 'dismissNotification'
    | 'takeBackNotification'
    | 'dismissNotifications'
    | 'rewordNotification'
    | 'updateNotificationDelivery'
    | 'getPendingProcessingJobCount'
  >;
  readonly settingsService: Pick<SettingsService, 'getAll'>;
  readonly authService: Pick<AuthService, 'isUnlocked'>;
}

/** How notifications reach the person, once there is a window. */
export interface DesktopBridge {
  readonly notifications: SystemNotifications;
  readonly iconPath?: string;
  /** The person clicked the notification on the desktop. */
  readonly onActivate: (notification: Notification) => void;
  readonly onChanged: (summary: NotificationSummary) => void;
}

export interface NoticeOptions {
  /** False for what the person has to learn whatever they switched off. */
  readonly respectSettings?: boolean;
  /** False keeps it inside the application. */
  readonly desktop?: boolean;
}

/** `created` is false when there was one of the same dedupe key, and for a type that is switched off. */
export type RaisedNotice =
  | { readonly created: boolean; readonly notification: Notification }
  | { readonly created: false; readonly skipped: true; readonly reason: 'disabled' };

const SEVERITIES: readonly string[] = ['info', 'success', 'warning', 'danger', 'critical'];

/** A desktop that has said nothing by then says nothing any more. */
const SHOW_TIMEOUT_MS = 120_000;

/**
 * Raises every notification: an entry of the notification centre and, when it is new, a notification of the desktop.
 * Trouble with the desktop never fails a notice; trouble with the vault does.
 */
export class NotificationService {
  readonly #services: NotificationServices;
  #desktop: DesktopBridge | undefined;
  /** What is to be shown together, while it is being raised. */
  #gathered: Notification[] | undefined;
  /** Whether a change is to be told once all of that is raised. */
  #isChanged = false;

  constructor(services: NotificationServices) {
    this.#services = services;
  }

  /** Until then notifications are only stored, and no change is told. */
  setDesktopBridge(bridge: DesktopBridge): void {
    this.#desktop = bridge;
  }

  notify(notice: NewNotification, options: NoticeOptions = {}): RaisedNotice {
    const type = notice.type?.trim() || 'system';
    if (options.respectSettings !== false && !this.isTypeEnabled(type))
      return { created: false, skipped: true, reason: 'disabled' };
    const store = this.#services.documentStoreService;
    const raised = store.createNotification({ ...notice, type, severity: severityOf(notice) });
    if (raised.created) {
      if (this.#gathered && options.desktop !== false) this.#gathered.push(raised.notification);
      else this.#noteStatus([raised.notification], this.deliverDesktop(raised.notification, options));
    }
    this.emitChanged();
    return raised;
  }

  /** What is raised meanwhile comes to the desktop as one notification, and whatever changes is told once. */
  showTogether(raise: () => void): void {
    const gathered: Notification[] = [];
    this.#gathered = gathered;
    this.#isChanged = false;
    try {
      raise();
    } finally {
      this.#gathered = undefined;
      if (this.#isChanged) this.emitChanged();
      if (gathered.length > 0) this.#noteStatus(gathered, this.#deliver(gathered));
    }
  }

  notifyExpiryReminder(item: ExpiringItem, window: { readonly key: string }): RaisedNotice {
    return this.notify(expiryNotice(item, window.key));
  }

  /** One notice of several items: of the same window, or found on earlier papers. */
  notifyExpiryReminders(
    items: readonly ExpiringItem[],
    window: { readonly key: string },
    isFound = false,
  ): RaisedNotice {
    return this.notify((isFound ? foundDatesNotice : expiriesNotice)(items, window.key));
  }

  notifyProcessingFailure(document: NoticeDocument | null, sentence: string): RaisedNotice {
    return this.notify(processingFailureNotice(document, sentence));
  }

  notifyProcessingFailures(failures: readonly FailedDocument[]): RaisedNotice {
    this.takeBack(FAILURES_NOTICE_KEY);
    return this.notify(processingFailuresNotice(failures));
  }

  notifyDocumentReady(document: NoticeDocument | null, needsReview = false): RaisedNotice {
    return this.notify(documentReadyNotice(document, needsReview));
  }

  notifyDocumentsReady(read: { readonly total: number; readonly toReview: number }): RaisedNotice {
    return this.notify(documentsReadyNotice(read));
  }

  notifyIndexRepairNeeded(document: NoticeDocument | null, reason: string): RaisedNotice {
    return this.notify(indexRepairNotice(document, reason));
  }

  notifySearchModelMissing(): RaisedNotice {
    return this.notify(searchModelMissingNotice());
  }

  /** Newest first. */
  listNotifications(options?: NotificationListOptions): Notification[] {
    return this.#services.documentStoreService.listNotifications(options);
  }

  getSummary(): NotificationSummary {
    return this.#services.documentStoreService.getNotificationSummary();
  }

  /** Who has seen the document knows that it is ready. */
  noteDocumentOpened(documentId: string): void {
    const store = this.#services.documentStoreService;
    const ready = store.getNotificationByDedupeKey(readyNoticeKey(documentId));
    if (ready && !ready.readAt) store.db.note(() => this.markRead(ready.id));
  }

  /** Null for an id without a notification. */
  markRead(id: string): Notification | null {
    return this.#changed(this.#services.documentStoreService.markNotificationRead(id));
  }

  markAllRead(): { readonly updated: number } {
    return this.#changed(this.#services.documentStoreService.markAllNotificationsRead());
  }

  /** A dismissed notification counts as read, and its dedupe key stays taken. */
  dismiss(id: string): Notification | null {
    return this.#changed(this.#services.documentStoreService.dismissNotification(id));
  }

  /** The same for many, which is told once. */
  dismissAll(ids: readonly string[]): void {
    if (ids.length > 0) this.#changed(this.#services.documentStoreService.dismissNotifications(ids));
  }

  /** A notice that is in the notification centre already; it is not shown on the desktop again. */
  reword({ id, title, body }: Notification, notice: NewNotification): void {
    const words = { title: notice.title ?? title, body: notice.body ?? body };
    if (words.title === title && words.body === body) return;
    this.#changed(this.#services.documentStoreService.rewordNotification(id, words));
  }

  /** A person has confirmed the document's details, so that no notice asks for them any more. */
  settleReview(documentId: string): void {
    const asked = this.#services.documentStoreService.getNotificationByDedupeKey(reviewNoticeKey(documentId));
    if (asked && !asked.dismissedAt) this.dismiss(asked.id);
  }

  /** The document has been read: no notice says any more that it could not be, until it fails anew. */
  settleFailure(documentId: string): void {
    this.takeBack(failureNoticeKey(documentId));
    const together = this.#services.documentStoreService.getNotificationByDedupeKey(FAILURES_NOTICE_KEY);
    if ((together?.payload['together'] as string[] | undefined)?.includes(documentId))
      this.takeBack(FAILURES_NOTICE_KEY);
  }

  /** What it told is over, and may be told again. */
  takeBack(dedupeKey: string): void {
    const store = this.#services.documentStoreService;
    const told = store.getNotificationByDedupeKey(dedupeKey);
    if (told) this.#changed(store.takeBackNotification(told.id));
  }

  /** Takes back what was told of documents that wait to be read, once none does. */
  settleImports(): void {
    const store = this.#services.documentStoreService;
    if (store.getPendingProcessingJobCount() > 0) return;
    this.dismissAll(store.listNotifications({ types: [IMPORT_QUEUED], limit: 200 }).map(({ id }) => id));
  }

  /** The defaults when they cannot be read. */
  getSettings(): NotificationSettings {
    try {
      return readNotificationSettings(this.#services.settingsService.getAll().notifications);
    } catch {
      return readNotificationSettings({});
    }
  }

  isTypeEnabled(type: string): boolean {
    return isTypeEnabled(type, this.getSettings());
  }

  /** Shows the notification on the desktop and gives how far that got; what follows is written down as it happens. */
  deliverDesktop(notification: Notification, { desktop = true }: NoticeOptions = {}): string {
    return desktop ? this.#deliver([notification]) : 'in_app_only';
  }

  emitChanged(): void {
    // To count them takes milliseconds where there are tens of thousands.
    if (this.#gathered) this.#isChanged = true;
    else this.#desktop?.onChanged(this.getSummary());
  }

  #deliver(notifications: readonly Notification[]): string {
    const { desktopNotifications, privacyMode } = this.getSettings();
    if (!desktopNotifications) return 'desktop_disabled';
    if (!this.#desktop) return 'desktop_unavailable';
    try {
      if (!this.#desktop.notifications.isSupported()) return 'desktop_unsupported';
      this.#show(this.#desktop, notifications, privacyMode || !this.#services.authService.isUnlocked());
      return 'queued';
    } catch (error) {
      return `desktop_error:${(error as Error)?.message || 'unknown'}`;
    }
  }

  #show(desktop: DesktopBridge, notifications: readonly Notification[], isPrivate: boolean): void {
    const [notification] = notifications;
    if (!notification) return;
    const { id } = notification;
    const isOne = notifications.length === 1;
    const tell = (status: string): void => {
      clearTimeout(timer);
      this.#noteDelivery(notifications, status);
    };
    const timer = setTimeout(() => tell('queued_no_show_event'), SHOW_TIMEOUT_MS);
    timer.unref();
    desktop.notifications.show({
      id,
      ...desktopWording(notifications, isPrivate),
      ...(desktop.iconPath && { iconPath: desktop.iconPath }),
      onShow: () => tell(isPrivate ? 'shown_private' : 'shown'),
      onFail: (reason) => tell(`desktop_failed:${reason.trim() || 'native notification failed'}`),
      onClick: () => {
        if (isOne) this.markRead(id);
        desktop.onActivate(isOne ? notification : { ...notification, route: null });
      },
    });
  }

  /** The notification itself stands already, so nobody is to be told of a failure. */
  #noteDelivery(notifications: readonly Notification[], status: string): void {
    try {
      this.#changed(this.#noteStatus(notifications, status));
    } catch (error) {
      console.warn('[notifications] a delivery could not be noted:', (error as Error)?.message);
    }
  }

  #noteStatus(notifications: readonly Notification[], status: string): void {
    const store = this.#services.documentStoreService;
    try {
      store.db.transactionInPassing(() => {
        for (const { id } of notifications) store.updateNotificationDelivery(id, status);
      });
    } catch (error) {
      if (!isDiskRefusal(error)) throw error;
    }
  }

  #changed<Result>(result: Result): Result {
    this.emitChanged();
    return result;
  }
}

function severityOf({ severity = '' }: NewNotification): string {
  const normalized = severity.trim().toLowerCase();
  return SEVERITIES.includes(normalized) ? normalized : 'info';
}

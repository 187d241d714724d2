export interface SystemNotification {
  id: string;
  title: string;
  body: string;
  iconPath?: string;
  silent?: boolean;
  onClick: () => void;
  /** The desktop shows it. */
  onShow?: () => void;
  /** It cannot be shown. Never called once it has been. */
  onFail?: (reason: string) => void;
}

export interface SystemNotifications {
  isSupported(): boolean;
  show(notification: SystemNotification): void;
}

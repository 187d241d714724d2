export interface SystemNotification {
  id: string;
  title: string;
  body: string;
  iconPath?: string;
  silent?: boolean;
  onClick: () => void;
}

export interface SystemNotifications {
  isSupported(): boolean;
  show(notification: SystemNotification): void;
}

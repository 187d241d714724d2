export interface LoginItemSettings {
  openAtLogin: boolean;
  /** macOS 13 and later: how the service registration stands. */
  status?: string;
  wasOpenedAtLogin: boolean;
  wasOpenedAsHidden: boolean;
}

export interface LoginItemRequest {
  openAtLogin: boolean;
  openAsHidden?: boolean;
  arguments?: readonly string[];
  serviceType?: string;
}

/** Starting the application when the person logs in. */
export interface LoginItems {
  isSupported(): boolean;
  /** Throws when the platform doesn't know the service type. */
  get(serviceType?: string): LoginItemSettings;
  set(request: LoginItemRequest): void;
}

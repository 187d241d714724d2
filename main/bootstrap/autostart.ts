import type { Application } from '@korvano/platform/application.ts';
import type { LoginItemSettings, LoginItems } from '@korvano/platform/login-item.ts';

export const HIDDEN_FLAG = '--hidden';
/** The name under which macOS 13 and later register the application itself. */
const MAIN_APP_SERVICE = 'mainAppService';

export type AutostartMechanism = 'sm-app-service' | 'launch-agent' | 'registry-run';

export interface ApprovalState {
  readonly status?: string;
  readonly requiresApproval?: boolean;
}

/** Starting the application, without a window, when the person logs in. */
export interface Autostart {
  readonly HIDDEN_FLAG: string;
  isSupported(): boolean;
  /** Throws when the system refuses. */
  enable(): { enabled: true; via: AutostartMechanism } & ApprovalState;
  /** Throws when the system refuses. */
  disable(): { enabled: false; via?: AutostartMechanism };
  isEnabled(): boolean;
  /** True also when the system reopens the person's applications at login. */
  wasLaunchedHidden(): boolean;
  /** Whether the person must still allow the login item in the system's settings; empty where that is unknown. */
  approvalState(): ApprovalState;
}

export function createAutostart({
  application,
  loginItems,
}: {
  application: Pick<Application, 'platform' | 'launchArguments'>;
  loginItems: LoginItems;
}): Autostart {
  // Found by trying, never from the system's version.
  const hasServiceRegistration = (): boolean =>
    application.platform === 'darwin' && attempt(() => loginItems.get(MAIN_APP_SERVICE)) !== undefined;
  const settings = (): LoginItemSettings =>
    loginItems.get(hasServiceRegistration() ? MAIN_APP_SERVICE : undefined);

  const approvalState = (): ApprovalState => {
    const status = hasServiceRegistration() ? attempt(settings)?.status : undefined;
    return status === undefined ? {} : { status, requiresApproval: status === 'requires-approval' };
  };

  return Object.freeze({
    HIDDEN_FLAG,
    isSupported: () => loginItems.isSupported(),
    enable() {
      if (hasServiceRegistration()) {
        loginItems.set({ openAtLogin: true, serviceType: MAIN_APP_SERVICE });
        return { enabled: true, via: 'sm-app-service', ...approvalState() } as const;
      }
      loginItems.set({ openAtLogin: true, openAsHidden: true, arguments: [HIDDEN_FLAG] });
      return {
        enabled: true,
        via: application.platform === 'darwin' ? 'launch-agent' : 'registry-run',
      } as const;
    },
    disable() {
      if (hasServiceRegistration()) {
        loginItems.set({ openAtLogin: false, serviceType: MAIN_APP_SERVICE });
        return { enabled: false, via: 'sm-app-service' } as const;
      }
      loginItems.set({ openAtLogin: false, openAsHidden: false });
      return { enabled: false } as const;
    },
    isEnabled() {
      const found = attempt(settings);
      return Boolean(found?.openAtLogin) || ['enabled', 'requires-approval'].includes(found?.status ?? '');
    },
    wasLaunchedHidden() {
      if (application.launchArguments.includes(HIDDEN_FLAG)) return true;
      const found = attempt(settings);
      return Boolean(found?.wasOpenedAtLogin || found?.wasOpenedAsHidden);
    },
    approvalState,
  });
}

function attempt<Value>(read: () => Value): Value | undefined {
  try {
    return read();
  } catch {
    return undefined;
  }
}

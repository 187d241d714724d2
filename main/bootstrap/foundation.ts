import type { Shell } from '@korvano/platform/shell.ts';
import type { ApplicationWindow } from '@korvano/platform/window.ts';
import type { LaunchMode } from '../config/e2e-mode.ts';
import type { DiagnosticLogService } from '../services/diagnostic-log/diagnostic-log-service.ts';
import type { CrashReportingService } from '../services/telemetry/crash-reporting-service.ts';

/** What exists before any service is built: the computer's abilities, the log and the kind of launch. */
export interface Foundation extends Shell {
  readonly diagnosticLog: DiagnosticLogService;
  readonly crashReporting: CrashReportingService;
  readonly launchMode: LaunchMode;
  /** Opened while the services' code is still loaded; the main window takes it over. */
  readonly firstWindow: ApplicationWindow | undefined;
}

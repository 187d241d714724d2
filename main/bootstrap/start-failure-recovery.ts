import { inspect } from 'node:util';
import type { Application } from '@korvano/platform/application.ts';
import type { Dialogs } from '@korvano/platform/dialogs.ts';
import type { Opener } from '@korvano/platform/opener.ts';
import type { DiagnosticLogService } from '../services/diagnostic-log/diagnostic-log-service.ts';

interface RecoveryOptions {
  application: Pick<Application, 'quit'>;
  dialogs: Pick<Dialogs, 'showMessage'>;
  opener: Pick<Opener, 'showInFolder'>;
  diagnosticLog: Pick<DiagnosticLogService, 'getLogsDir'>;
  /** What building the services threw. */
  error: unknown;
}

const OPEN_LOGS = 'Open Diagnostic Logs';
const QUIT = 'Quit';
const BUTTONS = [OPEN_LOGS, QUIT];

/**
 * Stands in for the window when the services could not be built, with native dialogs alone. Resolves once the person
 * has chosen to quit.
 */
export async function showServiceInitFailureRecovery(options: RecoveryOptions): Promise<void> {
  const { application, dialogs, opener, diagnosticLog, error } = options;
  for (;;) {
    const answer = await dialogs.showMessage({
      type: 'error',
      title: "Korvano couldn't start normally",
      message: 'Korvano ran into a problem loading your local vault and could not start normally.',
      detail: `${describe(error)}\n\nYou can review the diagnostic logs, or quit and try again later.`,
      buttons: BUTTONS,
      defaultButton: BUTTONS.indexOf(OPEN_LOGS),
      cancelButton: BUTTONS.indexOf(QUIT),
    });
    if (BUTTONS[answer] !== OPEN_LOGS) return application.quit();
    await opener.showInFolder(diagnosticLog.getLogsDir()).catch((failure: unknown) => {
      console.error('[recovery] could not show the logs:', failure);
    });
  }
}

function describe(error: unknown): string {
  if (error instanceof Error) return error.message;
  if (error === undefined || error === null) return 'Unknown error';
  return typeof error === 'string' ? error : inspect(error);
}

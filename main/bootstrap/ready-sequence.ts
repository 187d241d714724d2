import { createAppPaths } from '../config/app-paths.ts';
import { noteChanges } from '../ipc/note-changes.ts';
import { REGISTRARS } from '../ipc/registrars.ts';
import { reportUses } from '../ipc/report-uses.ts';
import { recoverInterruptedRestore } from '../services/backup/interrupted-restore.ts';
import { applyReceivedVault } from '../services/vault-adoption/apply-received-vault.ts';
import type { Services } from './build-steps.ts';
import { stackOf } from './crash-handlers.ts';
import { createServices } from './create-services.ts';
import { type DeepLinkRouter, deepLinkFromArgv } from './deep-links.ts';
import type { Foundation } from './foundation.ts';
import { READY_STEPS } from './ready-steps.ts';
import { showServiceInitFailureRecovery } from './start-failure-recovery.ts';

/**
 * Builds the services, binds every channel and opens the window. Once the services are built it never yields to the
 * event loop, so the page's first request finds every channel; nothing here may be imported late or awaited.
 *
 * `onBuilt` gets the services at once. When they cannot be built, the recovery dialogs take the window's place.
 */
export async function runReadySequence(
  foundation: Foundation,
  deepLinks: DeepLinkRouter,
  onBuilt: (services: Services) => void,
): Promise<void> {
  const { application, diagnosticLog } = foundation;
  try {
    const appPaths = createAppPaths(application);
    recoverInterruptedRestore(appPaths.dataRoot);
    await applyReceivedVault(appPaths, foundation.secureStorage);
  } catch (error) {
    // Building the services meets the same trouble, and tells of it.
    console.error('[main] a received vault waits for the next start:', (error as Error).message);
  }
  let services: Services;
  try {
    services = createServices(foundation);
  } catch (error) {
    console.error('[main] createServices failed:', error);
    diagnosticLog.error(`createServices failed: ${stackOf(error)}`);
    return showServiceInitFailureRecovery({ ...foundation, error });
  }
  onBuilt(services);

  const channels = noteChanges(
    reportUses(services.channels, services.analyticsService),
    services.backupService,
  );
  for (const [name, registrar] of Object.entries(REGISTRARS)) registrar.register(name, channels, services);
  const { mainWindow, applicationMenu, windows } = services;
  mainWindow.ensure();
  applicationMenu.install();
  for (const step of READY_STEPS) step(services);

  deepLinks.open(mainWindow);
  deepLinks.route(deepLinkFromArgv(application.launchArguments));
  application.on('activate', () => {
    if (windows.all().length === 0) mainWindow.ensure();
    mainWindow.reveal();
  });
}

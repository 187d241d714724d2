import { existsSync, readFileSync } from 'node:fs';
import { membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { FIRST_SCREEN_MS } from '../../background/after-first-screen.ts';
import { setMainActionFailedReporter } from '../../ipc/with-ipc-error-boundary.ts';
import { replaceFile } from '../../services/replace-file.ts';
import { nameOf } from '../../services/telemetry/describe-error.ts';
import { installId } from '../../services/telemetry/telemetry-id.ts';
import type { Services } from '../build-steps.ts';

/** Has what the application notices reach the maker, where the person agreed to it. */
export function reportUsage(services: Services): void {
  const { analyticsService, cooperativeProcessingGate, crashReporting, systemStateService } = services;
  setMainActionFailedReporter(({ error_name }) =>
    analyticsService.track('main_action_failed', { error_name: nameOf(error_name) }),
  );
  systemStateService.setTelemetrySink((record) =>
    analyticsService.track('system_pressure_state_changed', record),
  );
  cooperativeProcessingGate.setTelemetrySink((record) =>
    analyticsService.track('system_pressure_processing_wait', { ...record }),
  );
  setTimeout(() => {
    crashReporting.start(() => services.hasTelemetryConsent('crashReportingEnabled'));
    analyticsService.track('app_launched');
    recordSeenVersion(services);
    installId(services.appPaths);
  }, FIRST_SCREEN_MS).unref();
}

/** Each change of the version is told at most once. */
function recordSeenVersion({ application, appPaths, analyticsService }: Services): void {
  const file = appPaths.appVersionSeenFile;
  const { version } = application;
  try {
    const seen = existsSync(file) && textOf(membersOf(JSON.parse(readFileSync(file, 'utf8')))['version']);
    if (seen === version) return;
    if (seen) analyticsService.track('app_updated', { from_version: seen, to_version: version });
    replaceFile(file, JSON.stringify({ version }));
  } catch {
    // The next start tries again.
  }
}

import type { AppPaths } from '../../config/app-paths.ts';
import { readTelemetryConfig } from '../../config/telemetry-config.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';
import { AnalyticsService } from '../../services/telemetry/analytics-service.ts';
import { FeedbackService } from '../../services/telemetry/feedback-service.ts';
import { telemetryConsent } from '../../services/telemetry/telemetry-consent.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { Foundation } from '../foundation.ts';

/** What the maker may learn. Nothing is sent here yet. */
export function buildTelemetry({
  application,
  appPaths,
  documentStoreService,
  settingsService,
}: Pick<Foundation, 'application'> & {
  appPaths: AppPaths;
  documentStoreService: DocumentStoreService;
  settingsService: SettingsService;
}) {
  const { analyticsKey, analyticsHost } = readTelemetryConfig();
  const hasTelemetryConsent = telemetryConsent({
    documentStoreService,
    settingsService,
    consentFile: appPaths.telemetryConsentFile,
  });
  const analyticsService = new AnalyticsService({
    application,
    apiKey: analyticsKey,
    host: analyticsHost,
    isConsented: () => hasTelemetryConsent('analyticsEnabled'),
    anonymousIdFile: appPaths.analyticsIdFile,
    accountIdFile: appPaths.telemetryAccountFile,
  });
  return {
    hasTelemetryConsent,
    analyticsService,
    feedbackService: new FeedbackService({ analyticsService }),
  };
}

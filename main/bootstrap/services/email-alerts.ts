import type { AppPaths } from '../../config/app-paths.ts';
import { isDeveloperBuild } from '../../config/dev-build.ts';
import { createAlertServiceClient } from '../../services/email-alerts/alert-service-client.ts';
import { resolveEmailAlertsApiBaseUrl } from '../../services/email-alerts/email-alerts-config.ts';
import { EmailAlertsService } from '../../services/email-alerts/email-alerts-service.ts';
import { EmailAlertsStore } from '../../services/email-alerts/email-alerts-store.ts';
import type { Foundation } from '../foundation.ts';

export function buildEmailAlerts({
  appPaths,
  secureStorage,
}: Pick<Foundation, 'secureStorage'> & { appPaths: AppPaths }) {
  const address = resolveEmailAlertsApiBaseUrl(isDeveloperBuild(), process.env);
  return {
    emailAlertsService: new EmailAlertsService({
      store: new EmailAlertsStore(appPaths.emailAlertsFile, secureStorage),
      post: address ? createAlertServiceClient(address) : null,
    }),
  };
}

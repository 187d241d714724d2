import { MAKER_WEBSITE_HOST } from '@korvano/shared/maker.ts';

const DEFAULT_EMAIL_ALERTS_API = `https://${MAKER_WEBSITE_HOST}/api`;

/** Where the alert service is. Only a developer's build may be told another place. */
export function resolveEmailAlertsApiBaseUrl(isDeveloperBuild: boolean, env: NodeJS.ProcessEnv): string {
  const named = isDeveloperBuild ? env['KORVANO_EMAIL_ALERTS_API']?.trim() : undefined;
  return (named || DEFAULT_EMAIL_ALERTS_API).replace(/\/$/, '');
}

import { EMAIL_ALERTS_API } from '@korvano/shared/maker.ts';

/** Where the alert service answers; null in a build without one. Only a developer's build may be told another place. */
export function resolveEmailAlertsApiBaseUrl(
  isDeveloperBuild: boolean,
  env: NodeJS.ProcessEnv,
): string | null {
  const named = isDeveloperBuild ? env['KORVANO_EMAIL_ALERTS_API']?.trim() : undefined;
  return (named || EMAIL_ALERTS_API).replace(/\/$/, '') || null;
}

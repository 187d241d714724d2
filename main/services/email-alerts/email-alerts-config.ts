/**
 * Where the alert service answers: an HTTPS address that ends in "/api". A build without it offers no alerts by e-mail,
 * for nobody's address may go to a place that somebody else could own.
 */
const DEFAULT_EMAIL_ALERTS_API: string | null = null;

/** Only a developer's build may be told another place. */
export function resolveEmailAlertsApiBaseUrl(
  isDeveloperBuild: boolean,
  env: NodeJS.ProcessEnv,
): string | null {
  const named = isDeveloperBuild ? env['KORVANO_EMAIL_ALERTS_API']?.trim() : undefined;
  return (named || DEFAULT_EMAIL_ALERTS_API)?.replace(/\/$/, '') ?? null;
}

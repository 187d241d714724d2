import { ANALYTICS_HOST, ANALYTICS_KEY, CRASH_REPORT_ADDRESS } from '@korvano/shared/maker.ts';
import { isUnattended } from './automation-signals.ts';
import { isDeveloperBuild } from './dev-build.ts';

export interface TelemetryConfig {
  /** Null sends no crash reports at all. */
  readonly crashReportAddress: string | null;
  /** Null sends no usage event and no feedback at all. */
  readonly analyticsKey: string | null;
  readonly analyticsHost: string;
}

const LOOPBACK_HOSTS = ['127.0.0.1', 'localhost', '[::1]'];

/**
 * Where telemetry may go. A recorder on this computer takes everything; other runs without a person send nothing. The
 * environment names other places in developer builds only.
 */
export function readTelemetryConfig(
  env: NodeJS.ProcessEnv = process.env,
  developerBuild: boolean = isDeveloperBuild(),
): TelemetryConfig {
  const recorder = recorderOf(env['KORVANO_TELEMETRY_MOCK']);
  if (recorder)
    return {
      crashReportAddress: `${recorder.protocol}//recorder@${recorder.host}/1`,
      analyticsKey: 'recorder',
      analyticsHost: `${recorder.origin}/analytics`,
    };
  const read = (name: string, released: string): string => ((developerBuild && env[name]) || released).trim();
  const unattended = isUnattended(env);
  return {
    crashReportAddress: unattended
      ? null
      : read('KORVANO_CRASH_REPORT_ADDRESS', CRASH_REPORT_ADDRESS) || null,
    analyticsKey: unattended ? null : read('KORVANO_ANALYTICS_KEY', ANALYTICS_KEY) || null,
    analyticsHost: read('KORVANO_ANALYTICS_HOST', ANALYTICS_HOST) || ANALYTICS_HOST,
  };
}

function recorderOf(address: string | undefined): URL | undefined {
  if (!address || !URL.canParse(address.trim())) return undefined;
  const url = new URL(address.trim());
  return /^https?:$/.test(url.protocol) && LOOPBACK_HOSTS.includes(url.hostname) ? url : undefined;
}

import type { MetricCapabilities, SystemMetricSnapshot } from './metric-snapshot.ts';

/** Measures the computer. A figure that cannot be read is null or `unknown` in the sample; it never fails one. */
export interface SystemMetricsProvider {
  sample(): Promise<SystemMetricSnapshot>;
  getCapabilities(): MetricCapabilities;
  dispose(): Promise<void>;
}

export function assertMetricsProvider(provider: SystemMetricsProvider): SystemMetricsProvider {
  const operations = ['sample', 'getCapabilities', 'dispose'] as const;
  if (operations.every((name) => typeof provider?.[name] === 'function')) return provider;
  throw new TypeError('SystemMetricsProvider must implement sample, getCapabilities and dispose');
}

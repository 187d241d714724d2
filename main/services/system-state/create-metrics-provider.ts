/*
 * Picks the source of system metrics for a platform. A portable provider is built first from the
 * same options; macOS, Windows and Linux get a provider that receives it, and other platforms get
 * the portable one itself. Native pressure is handed over as callbacks, so it is read when a
 * provider asks and not at creation.
 */
import { LinuxSystemMetricsProvider } from './linux-metrics-provider.ts';
import { MacOsSystemMetricsProvider } from './macos-metrics-provider.ts';
import type { SystemMetricsProvider } from './metrics-provider.ts';
import type { NativePressure } from './native-pressure.ts';
import { type PortableMetricsOptions, PortableSystemMetricsProvider } from './portable-metrics-provider.ts';
import type { SystemMemoryReader } from './shell-memory.ts';
import { readPressureLevel } from './vm-stat.ts';
import { WindowsSystemMetricsProvider } from './windows-metrics-provider.ts';

export interface SystemMetricsOptions extends PortableMetricsOptions {
  readonly readSystemMemoryInfo?: SystemMemoryReader;
  readonly readThermalState?: () => string;
  readonly nativePressure?: NativePressure;
}

/** The provider that knows this platform; elsewhere the one that reads what every system offers. */
export function createSystemMetricsProvider(options: SystemMetricsOptions = {}): SystemMetricsProvider {
  const portableProvider = new PortableSystemMetricsProvider(options);
  const { nativePressure } = options;
  // A given `platform` wins over the running one.
  switch (options.platform ?? process.platform) {
    case 'darwin':
      return new MacOsSystemMetricsProvider({
        ...options,
        portableProvider,
        readNativeMemoryPressure: async () => {
          const level = nativePressure?.getCurrentLevel() ?? 'unknown';
          // `readPressureLevel` is asked only when there is no native source or it answers
          // 'unknown'.
          return level === 'unknown' ? readPressureLevel() : level;
        },
      });
    case 'win32':
      return new WindowsSystemMetricsProvider({
        ...options,
        portableProvider,
        readWindowsSystemSnapshot: () => nativePressure?.getWindowsSnapshot() ?? null,
      });
    case 'linux':
      // The other options reach Linux only through the portable provider.
      return new LinuxSystemMetricsProvider({ portableProvider });
    default:
      return portableProvider;
  }
}

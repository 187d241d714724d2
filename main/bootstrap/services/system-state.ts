import { join } from 'node:path';
import { ModelRuntimeArbiter } from '../../services/local-models/model-runtime-arbiter.ts';
import { createSystemMetricsProvider } from '../../services/system-state/create-metrics-provider.ts';
import {
  E2eSystemMetricsProvider,
  resolveE2eSystemPressureState,
} from '../../services/system-state/forced-metrics-provider.ts';
import type { SystemMetricsProvider } from '../../services/system-state/metrics-provider.ts';
import { createNativePressure, loadSystemPressure } from '../../services/system-state/native-pressure.ts';
import { createOwnProcessReader } from '../../services/system-state/own-processes.ts';
import { OwnedProcessRegistry } from '../../services/system-state/owned-process-registry.ts';
import { createOwnedCpuReader, createOwnedMemoryReader } from '../../services/system-state/owned-readers.ts';
import { SystemPressurePolicy } from '../../services/system-state/pressure-policy.ts';
import { createProcessTreeReader } from '../../services/system-state/process-tree.ts';
import { SystemStateService } from '../../services/system-state/system-state-service.ts';
import type { Foundation } from '../foundation.ts';

/** A forced state is published at its first sample. */
const FORCED_THRESHOLDS = { pressuredSamplesToEnter: 1, criticalSamplesToEnter: 1 };

/** Builds what measures the computer. Sampling starts once the processing queue can say what the application does. */
export function buildSystemState(foundation: Pick<Foundation, 'application' | 'powerMonitor'>) {
  const ownedProcessRegistry = new OwnedProcessRegistry();
  const forcedState = resolveE2eSystemPressureState();
  const isReading = () => systemStateService.isReading();
  const systemStateService: SystemStateService = new SystemStateService({
    provider: forcedState
      ? new E2eSystemMetricsProvider(forcedState)
      : createPlatformProvider(foundation, ownedProcessRegistry, isReading),
    policy: new SystemPressurePolicy(),
    thresholds: forcedState ? FORCED_THRESHOLDS : undefined,
  });
  return { ownedProcessRegistry, systemStateService, modelRuntimeArbiter: new ModelRuntimeArbiter() };
}

function createPlatformProvider(
  { application, powerMonitor }: Pick<Foundation, 'application' | 'powerMonitor'>,
  registry: OwnedProcessRegistry,
  isReading: () => boolean,
): SystemMetricsProvider {
  const { platform, installFolder } = application;
  const readTree = platform === 'linux' ? createProcessTreeReader() : undefined;
  return createSystemMetricsProvider({
    platform,
    nativePressure: createNativePressure(
      loadSystemPressure(join(installFolder, 'native', 'system-pressure')),
      platform,
    ),
    readThermalState: () => powerMonitor.thermalState,
    ...(readTree && { readAppResidentBytes: () => readTree().residentBytes }),
    readOwnedResidentBytes: createOwnedMemoryReader({ registry, platform, isReading }),
    readOwnedCpuRatio: createOwnedCpuReader({
      registry,
      platform,
      isReading,
      readShellProcesses: readTree ? () => [readTree()] : createOwnProcessReader(application, isReading),
    }),
  });
}

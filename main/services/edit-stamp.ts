import type { DocumentStoreService } from '../store/document-store-service.ts';

/** What tells devices which of two writes came later. Without a clock a write stands by its tier alone. */
export function nextEditStamp(store: Pick<DocumentStoreService, 'deviceClock'>): {
  readonly sequence: number;
  readonly deviceId: string;
} {
  try {
    const stamp = store.deviceClock?.tick();
    return { sequence: stamp?.sequence ?? 0, deviceId: stamp?.deviceId || 'desktop' };
  } catch {
    return { sequence: 0, deviceId: 'desktop' };
  }
}

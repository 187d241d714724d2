/** What the rest of the application is told while phones speak to this computer. */
export type SyncChange = { readonly kind: 'documents' | 'credentials' | 'devices' } | PairingProgress;

export interface PairingProgress {
  readonly kind: 'pairing-progress';
  readonly pairingId: string;
  readonly stage: 'connected' | 'approved' | 'syncing' | 'receiving' | 'received';
  /** What the phone calls itself. */
  readonly deviceName?: string;
  readonly percent?: number;
  /** Whether the received vault takes the place of one. */
  readonly replaced?: boolean;
}

/** Tells one listener, which never changes or fails the answer to a phone. */
export class SyncNews {
  #listener: ((change: SyncChange) => void) | null = null;

  setListener(listener: ((change: SyncChange) => void) | null): void {
    this.#listener = listener;
  }

  tell(change: SyncChange): void {
    try {
      this.#listener?.(change);
    } catch (error) {
      console.error('[mobile-sync] data-changed listener failed:', (error as Error).message);
    }
  }

  progress(pairingId: string, stage: PairingProgress['stage'], detail: Partial<PairingProgress> = {}): void {
    this.tell({ ...detail, kind: 'pairing-progress', pairingId, stage });
  }
}

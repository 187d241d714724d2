import type { Subscribe } from './subscribe.ts';

/** Something changed behind the page's back. */
export type DataChange =
  | {
      /** The vault's documents, which of them are read and wait for it, its passwords, the list of phones, or that of backups. */
      /** `mending`: a damaged database is being repaired, and nothing answers until `documents` follows. */
      readonly kind: 'mending' | 'documents' | 'processing' | 'credentials' | 'devices' | 'backups';
    }
  | PairingProgress;

/** How far a phone has come that is being paired. It moves on by itself, but for the person's Allow. */
export interface PairingProgress {
  readonly kind: 'pairing-progress';
  readonly pairingId: string;
  /** `approved` is told beside the others, of which each follows the one before. */
  readonly stage: 'connected' | 'approved' | 'syncing' | 'receiving' | 'received';
  /** What the phone calls itself. */
  readonly deviceName?: string;
  /** Of the phone's vault that has been received. */
  readonly percent?: number;
  /** Whether the received vault takes the place of one. */
  readonly replaced?: boolean;
}

export interface MobileSyncApi {
  /** The server for phones. Fails while the vault is locked; one that runs goes on. */
  readonly start: () => Promise<{ readonly ok: true; readonly ip: string | null; readonly port: number }>;
  readonly stop: () => Promise<{ readonly ok: true }>;
  readonly getStatus: () => Promise<{
    readonly running: boolean;
    /** Another computer decides about folders and collections, so phones don't follow those of this one. */
    readonly catalogueElsewhere: boolean;
  }>;
  /** Data changed behind the page's back: a document was read, or a phone sent something. */
  readonly onDataChanged: Subscribe<DataChange>;
}

/** One phone. Times are ISO texts, null for what has not happened. */
export interface PairedDevice {
  readonly id: string;
  readonly name: string;
  /** What the phone says of itself. */
  readonly device_name: string | null;
  readonly device_platform: string | null;
  readonly paired_at: string;
  readonly activated_at: string | null;
  /** Its latest request of any kind. */
  readonly last_seen_at: string | null;
  readonly last_handshake_at: string | null;
  readonly last_handshake_protocol: number | null;
  readonly last_handshake_outcome: string | null;
  readonly last_doc_sync_at: string | null;
  readonly last_vault_sync_at: string | null;
  /** It can't sync before the computer's keyring is open, and goes on by itself then. */
  readonly waits_for_keyring: boolean;
  /**
   * Another device has used this phone's code: `refused`, and the phone goes on, or `undecided`, and neither of the two gets
   * anything before the person has removed the pairing.
   */
  readonly second_device: 'refused' | 'undecided' | null;
}

export interface CatalogueStatus {
  /** False when it could not be done. */
  readonly installed: boolean;
  /** Also false while a large vault is still being taken in. */
  readonly active: boolean;
  /** The phones that are too old to follow it. */
  readonly blockedPhones: readonly {
    readonly id: string;
    readonly name: string;
    readonly platform: string | null;
    readonly lastHandshakeAt: string | null;
    readonly lastHandshakeProtocol: number | null;
  }[];
}

/** For a computer without a vault, whose person has one on a phone. */
export interface SetupApi {
  /** The text of the code that the phone scans. Fails once there is a vault. */
  readonly startPhoneTransfer: () => Promise<{ readonly ok: true; readonly qr: string }>;
  readonly stopPhoneTransfer: () => Promise<{ readonly ok: true }>;
  /** Starts the application anew, with the vault that has been received. */
  readonly restartToOpenVault: () => Promise<{ readonly ok: true }>;
}

/** Making a code, allowing a phone and ending a pairing each ask for a proof of presence first. */
export interface PairingApi {
  /** The text of the code that a phone scans. It holds a secret: show it, and keep it nowhere. */
  readonly generateQr: () => Promise<{ readonly ok: true; readonly qr: string }>;
  readonly listDevices: () => Promise<{ readonly ok: true; readonly devices: readonly PairedDevice[] }>;
  /** The phone erases its copy of the vault. */
  readonly revokeDevice: (deviceId: string) => Promise<{ readonly ok: true }>;
  /** The phone keeps its copy and has to be paired again. */
  readonly removeDevice: (deviceId: string) => Promise<{ readonly ok: true }>;
  readonly approve: (pairingId: string) => Promise<{ readonly ok: true }>;
  /** From now on phones follow the folders and collections of this computer. */
  readonly replaceCatalogueAuthority: () => Promise<{
    readonly ok: true;
    readonly status: CatalogueStatus;
  }>;
  readonly deny: (pairingId: string) => Promise<{ readonly ok: true; readonly removed: boolean }>;
}

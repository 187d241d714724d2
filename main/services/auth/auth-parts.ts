import type { AuthRecordFile } from './auth-record-file.ts';
import type { BiometricSlots } from './biometric-slots.ts';
import type { ProofThrottle } from './proof-throttle.ts';
import type { VaultSession } from './vault-session.ts';

/** What the operations of the authentication service work on. */
export interface AuthParts {
  readonly records: AuthRecordFile;
  /** Those of the vaults that are kept beside this one. */
  readonly keptRecords: () => readonly AuthRecordFile[];
  readonly session: VaultSession;
  readonly throttle: ProofThrottle;
  readonly biometrics: BiometricSlots;
  /** This installation's id, in the stamp of every change it makes to the record. */
  readonly deviceId: string;
  readonly platform: NodeJS.Platform;
}

/** Does work once nobody else is opening the vault or changing its record. */
export type InTurn = <Result>(work: () => Result | Promise<Result>) => Promise<Result>;

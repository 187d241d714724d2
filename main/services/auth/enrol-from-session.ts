import type { HardwareKeyService } from '../biometrics/hardware-key-service.ts';
import type { VaultSession } from './vault-session.ts';

/** Puts a key of the open session into a slot, and takes it back when the session ended while the sheet was open. */
export async function enrolFromSession(
  session: VaultSession,
  slot: HardwareKeyService,
  key: Uint8Array,
  reason: string,
): Promise<void> {
  const requireSameSession = session.watch();
  await slot.enroll(key, reason);
  try {
    requireSameSession();
  } catch (error) {
    await slot.clear();
    throw error;
  }
}

import { PAIRING_TTL_MS } from '@korvano/shared/auth/secret-limits.ts';
import { getBridge } from '../../api/bridge.ts';

export interface ShownCode {
  readonly pairingId: string;
  /** What the phone scans. It holds the pairing's secret. */
  readonly text: string;
  readonly expiresAt: number;
}

/** Starts what phones talk to, and makes a code for one of them. Before there is a vault, the phone is to bring its own. */
export async function loadPairingCode(bringsVault: boolean): Promise<ShownCode> {
  const { mobileSync, pairing, setup } = getBridge();
  if (!bringsVault) await mobileSync.start();
  const { qr } = await (bringsVault ? setup.startPhoneTransfer() : pairing.generateQr());
  return {
    pairingId: (JSON.parse(qr) as { id: string }).id,
    text: qr,
    expiresAt: Date.now() + PAIRING_TTL_MS,
  };
}

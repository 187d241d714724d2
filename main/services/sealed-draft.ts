import type { SealedDraft } from '../store/document-store/credential-draft-rows.ts';
import { decryptBuffer, encryptBuffer } from './crypto-utils.ts';

export const sealDraft = (draft: object, vaultKey: Uint8Array): SealedDraft =>
  encryptBuffer(new TextEncoder().encode(JSON.stringify(draft)), vaultKey);

/** Null when it belongs to another vault. */
export function openDraft<Draft>({ encrypted, iv, tag }: SealedDraft, vaultKey: Uint8Array): Draft | null {
  try {
    return JSON.parse(new TextDecoder().decode(decryptBuffer(encrypted, vaultKey, iv, tag)));
  } catch {
    return null;
  }
}

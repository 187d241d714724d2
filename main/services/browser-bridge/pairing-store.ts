import { mkdirSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { ExtensionPairing } from '@korvano/shared/bridge/autofill.ts';
import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import { replaceFile } from '../replace-file.ts';

/**
 * The browser extensions that the person has approved, each by the fingerprint of its key. There is no secret in it: a
 * file that is lost or damaged costs a new approval.
 */
export interface BridgePairingStore {
  isPaired(fingerprint: string): boolean;
  /** The first one approved first. */
  list(): ExtensionPairing[];
  add(fingerprint: string, label?: string): { added: boolean };
  /** Gone afterwards, whether or not it was there. */
  remove(fingerprint: string): { removed: true };
}

export function createBridgePairingStore({ filePath }: { filePath: string }): BridgePairingStore {
  const list = (): ExtensionPairing[] => {
    try {
      const { peers } = membersOf(JSON.parse(readFileSync(filePath, 'utf8')));
      return Array.isArray(peers)
        ? peers.filter(isRecord).map((peer) => peer as unknown as ExtensionPairing)
        : [];
    } catch {
      return [];
    }
  };
  const write = (peers: readonly ExtensionPairing[]): void => {
    mkdirSync(dirname(filePath), { recursive: true, mode: 0o700 });
    replaceFile(filePath, JSON.stringify({ version: 1, peers }, null, 2));
  };
  const isPaired = (fingerprint: string) => list().some((peer) => peer.fingerprint === fingerprint);
  return {
    isPaired,
    list,
    add(fingerprint, label = '') {
      if (isPaired(fingerprint)) return { added: false };
      write([...list(), { fingerprint, label, pairedAt: new Date().toISOString() }]);
      return { added: true };
    },
    remove(fingerprint) {
      write(list().filter((peer) => peer.fingerprint !== fingerprint));
      return { removed: true };
    },
  };
}

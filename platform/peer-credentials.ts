import { createRequire } from 'node:module';
import { join } from 'node:path';

/** Which user runs the program at the other end of a local connection. */
export interface PeerCredentials {
  /** False where the native module is missing: then every answer is -1. */
  isAvailable(): boolean;
  /** The effective user id, or -1 when the system does not tell it. Never throws. */
  peerUid(descriptor: number): number;
}

/** Below the folder in which the application is installed. */
const PEER_CREDENTIALS_MODULE = 'dist/main/native/peercred.node';

/** Never throws: without the module nobody is known. */
export function loadPeerCredentials(installFolder: string): PeerCredentials {
  const load = createRequire(import.meta.url);
  const module = attempt(() => load(join(installFolder, PEER_CREDENTIALS_MODULE))) as
    | { readonly peerUid?: (descriptor: number) => number }
    | undefined;
  const peerUid = module?.peerUid;
  return {
    isAvailable: () => typeof peerUid === 'function',
    peerUid: (descriptor) =>
      (Number.isInteger(descriptor) && descriptor >= 0 ? attempt(() => peerUid?.(descriptor)) : undefined) ??
      -1,
  };
}

function attempt<Value>(read: () => Value): Value | undefined {
  try {
    return read();
  } catch {
    return undefined;
  }
}

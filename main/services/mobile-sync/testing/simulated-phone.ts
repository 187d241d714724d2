/*
 * Acts as a paired phone towards the sync server on this machine, over real HTTP. `play` settles
 * on a pairing and its secret, taken from the database or remembered from an earlier call, and
 * `send` seals the body, signs the request and reads the answer. A call without a pairing id has
 * to come first, because only that one stores a secret for later calls to use.
 */
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { deriveTransportKey } from '@korvano/vault-core/pairing/pairing-secret.ts';
import { buildAuthHeader } from '@korvano/vault-core/pairing/request-signature.ts';
import { openTransport, sealTransport } from '@korvano/vault-core/pairing/sealed-body.ts';
import type { DatabaseHandle } from '../../../store/db/database-handle.ts';
import { PairingRepository } from '../../../store/pairings/pairing-repository.ts';

export interface SimulatedAnswer {
  readonly pairingId: string;
  readonly status: number;
  readonly json: unknown;
}

interface SimulatedRequest {
  readonly method: 'GET' | 'POST';
  readonly target: string;
  readonly body?: object;
}

const REQUESTS: Readonly<Record<string, (name: string) => SimulatedRequest>> = {
  hello: (name) => ({
    method: 'POST',
    target: '/device/hello',
    body: { name, platform: 'android', installId: 'e2e-simulated-phone' },
  }),
  approval: () => ({ method: 'GET', target: '/device/approval' }),
  delta: () => ({ method: 'GET', target: '/delta?since=' }),
};

/**
 * A phone for tests of the running application, which scans whatever code is shown. It keeps its code when the computer has
 * let go of the pairing.
 */
export class SimulatedPhone {
  readonly #secrets = new Map<string, Uint8Array>();

  async play(
    { request = 'hello', name = 'E2E Phone', pairingId = '' },
    { database, port }: { readonly database: DatabaseHandle; readonly port: number | undefined },
  ): Promise<SimulatedAnswer> {
    // An empty id means scanning the waiting code; a given id skips the database, so a pairing
    // revoked since then can still be played.
    const id = pairingId || this.#scan(database);
    const secret = this.#secrets.get(id);
    if (!secret) throw new Error('This test has not played that pairing.');
    // A plain lookup would also find inherited names such as `toString`, so only own keys count.
    const describe = Object.hasOwn(REQUESTS, request) ? REQUESTS[request] : undefined;
    if (!describe) throw new Error(`Unknown phone request: ${request}`);
    return { pairingId: id, ...(await send(port, id, secret, describe(name))) };
  }

  #scan(database: DatabaseHandle): string {
    // Takes the last row in the repository's order that is neither activated nor revoked. The age
    // of the code is not looked at.
    const waiting = new PairingRepository(database)
      .all()
      .findLast(({ activated_at, revoked_at }) => activated_at === null && revoked_at === null);
    if (!waiting) throw new Error('No pairing code is waiting.');
    this.#secrets.set(waiting.id, waiting.pairing_secret);
    return waiting.id;
  }
}

async function send(
  port: number | undefined,
  id: string,
  secret: Uint8Array,
  { body, method, target }: SimulatedRequest,
): Promise<{ status: number; json: unknown }> {
  const key = deriveTransportKey(secret, nodeAdapter);
  const sealed = body && sealTransport(nodeAdapter.utf8ToBytes(JSON.stringify(body)), key, nodeAdapter);
  // The signature covers the sealed bytes, not the JSON, and the same `target` that is fetched
  // below. A GET signs a null body.
  const authorization = buildAuthHeader(
    secret,
    id,
    { method, url: target, body: sealed ?? null },
    nodeAdapter,
    {
      now: Date.now(),
    },
  );
  const response = await fetch(`http://127.0.0.1:${port}${target}`, {
    method,
    headers: { authorization, 'content-type': 'application/octet-stream' },
    ...(sealed && { body: Buffer.from(sealed) }),
  });
  const bytes = new Uint8Array(await response.arrayBuffer());
  return { status: response.status, json: readAnswer(bytes, key) };
}

/**
 * Tries the bytes as a sealed answer first, then as plain JSON, since refusals may come unsealed.
 * The readers are functions so that a failed opening throws inside the `try` and leads on to the
 * next. Gives null when neither parses, for instance for an empty body.
 */
function readAnswer(bytes: Uint8Array, key: Uint8Array): unknown {
  for (const read of [() => openTransport(bytes, key, nodeAdapter), () => bytes])
    try {
      return JSON.parse(nodeAdapter.bytesToUtf8(read()));
    } catch {
      // A plain answer, or none that says anything.
    }
  return null;
}

import { ADOPTION_PROTOCOL_VERSION, ROUTES } from '@korvano/shared/adoption/adoption-protocol.ts';
import type { PendingPairingStore } from '../../vault-adoption/pending-pairing-store.ts';
import {
  AdoptionRefusedError,
  type VaultAdoptionService,
} from '../../vault-adoption/vault-adoption-service.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import { CHUNK_BODY, type SyncRoute } from '../server/sync-route.ts';
import type { SyncDatabase } from '../sync-database.ts';
import { BadRequestError, DatabaseUnavailableError, UnreadableBodyError } from '../sync-errors.ts';
import type { SyncNews } from '../sync-news.ts';

export interface AdoptionRouteParts {
  readonly adoption: VaultAdoptionService;
  readonly pendingPairings: PendingPairingStore;
  readonly database: SyncDatabase;
  readonly news: SyncNews;
  readonly authFingerprint: () => string | null;
  readonly isSetupHost: () => boolean;
}

const PAIRING_NOT_KEPT =
  'Your computer cannot store this pairing securely, so it did not take the vault. Export a backup file on this phone and restore it on the computer instead.';

/** A phone's whole vault comes to this computer, and waits here for the next start. */
export function adoptionRoutes(parts: AdoptionRouteParts): SyncRoute[] {
  const { adoption, news } = parts;
  const route = (method: 'GET' | 'POST', path: string, handle: SyncRoute['handle']): SyncRoute => ({
    method,
    path,
    beforeHandshake: true,
    withStalePassword: true,
    onSetupHost: true,
    handle: refusingInWords(handle),
  });
  const receiving = (pairingId: string, { received, totalBytes }: { received: number; totalBytes: number }) =>
    news.progress(pairingId, 'receiving', { percent: Math.floor((received * 100) / totalBytes) });
  return [
    route('GET', ROUTES.STATUS, ({ answer }) => answer.sealed(statusOf(parts))),
    route('POST', ROUTES.BEGIN, (request) => {
      refuseWithoutKeychain(parts);
      const begun = adoption.beginTransfer(request.json(), request.pairingId);
      receiving(request.pairingId, { received: 0, totalBytes: 1 });
      request.answer.sealed({ ok: true, ...begun });
    }),
    {
      ...route('POST', ROUTES.CHUNK, async (request) => {
        const written = await adoption.writeChunk(await request.largeJson(), request.pairingId);
        receiving(request.pairingId, written);
        request.answer.sealed({ ok: true, ...written });
      }),
      bodyLimit: CHUNK_BODY,
    },
    route('POST', ROUTES.COMMIT, (request) => commit(request, parts)),
    route('POST', ROUTES.ABORT, (request) =>
      request.answer.sealed(adoption.abortTransfer(request.json()['transferId'], request.pairingId)),
    ),
  ];
}

async function commit(request: PhoneRequest, parts: AdoptionRouteParts): Promise<void> {
  const { adoption, isSetupHost, news } = parts;
  const { pairingId } = request;
  refuseWithoutKeychain(parts);
  const { answer, isFirst } = await adoption.commitTransfer(request.json()['transferId'], pairingId, () =>
    keepPairings(parts, pairingId),
  );
  if (isFirst) {
    news.tell({ kind: 'devices' });
    news.progress(pairingId, 'received', { replaced: !isSetupHost() });
  }
  request.answer.sealed(answer);
}

/**
 * Writes down which pairings go over into the received vault: of the phone that sent it, and of those that were cut off.
 * Fails when the phone itself was cut off meanwhile.
 */
export function keepPairings(
  {
    database,
    isSetupHost,
    pendingPairings,
  }: Pick<AdoptionRouteParts, 'database' | 'isSetupHost' | 'pendingPairings'>,
  senderId: string,
): void {
  const rows = database.ask(({ pairings }) => pairings.all());
  const sender = rows.find(({ id }) => id === senderId);
  if (!sender || sender.revoked_at !== null || sender.ended_at !== null)
    throw new BadRequestError('This phone is no longer paired with the computer.');
  try {
    pendingPairings.save(
      rows.filter((row) => row === sender || row.revoked_at !== null).map((row) => ({ ...row })),
    );
  } catch (error) {
    // Here the phone can scan a new code after the restart; on a computer without a vault there is no other way in.
    console.warn("[mobile-sync] could not keep the pushing phone's pairing:", (error as Error).message);
    if (isSetupHost()) throw new AdoptionRefusedError('pairing_not_kept', PAIRING_NOT_KEPT);
  }
}

function refuseWithoutKeychain({ isSetupHost, pendingPairings }: AdoptionRouteParts): void {
  if (isSetupHost() && !pendingPairings.canSave())
    throw new AdoptionRefusedError('pairing_not_kept', PAIRING_NOT_KEPT);
}

function statusOf(parts: AdoptionRouteParts): object {
  const { adoption, authFingerprint, isSetupHost } = parts;
  const waiting = adoption.readPendingAdoption();
  const hasVault = adoption.hasVault && !isSetupHost();
  const fingerprint = hasVault ? authFingerprint() : null;
  return {
    ok: true,
    protocol: ADOPTION_PROTOCOL_VERSION,
    hasVault,
    ...(hasVault ? countVault(parts) : { documents: 0, items: 0, countsKnown: true }),
    ...(fingerprint ? { authFingerprint: fingerprint } : {}),
    pendingAdoption: waiting && { receivedAt: waiting.receivedAt, deviceName: waiting.deviceName },
  };
}

/** What can't be counted is never told as nothing: the phone might overwrite it without asking. */
function countVault({ database }: AdoptionRouteParts): object {
  try {
    return { ...database.ask(({ pairings }) => pairings.countVault()), countsKnown: true };
  } catch {
    return { documents: null, items: null, countsKnown: false };
  }
}

/**
 * A refusal is an answer that the phone shows. Anything else that is wrong with a request is a bad request, but for what goes
 * well when the phone sends it again.
 */
function refusingInWords(handle: SyncRoute['handle']): SyncRoute['handle'] {
  return async (request) => {
    try {
      await handle(request);
    } catch (error) {
      if (error instanceof DatabaseUnavailableError || error instanceof UnreadableBodyError) throw error;
      if (!(error instanceof AdoptionRefusedError)) throw new BadRequestError((error as Error).message);
      request.answer.sealed({ ok: false, code: error.code, message: error.message });
    }
  };
}

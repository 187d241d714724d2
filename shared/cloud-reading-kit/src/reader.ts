import type { ExtractionResult } from './answer.ts';
import type { CallOptions, CloudClient, ReadInput } from './client.ts';
import type { Consent } from './consent.ts';
import { hasCode } from './errors.ts';

export interface DocumentReadInput extends Omit<ReadInput, 'consentReceiptId'> {
  /** By which the host can cancel the request. It stays on the device. */
  readonly documentId?: string;
}

export interface Reader {
  /** Reads the document under the person's agreement, which is renewed once when the service has lost it. */
  read(input: DocumentReadInput, options?: CallOptions): Promise<ExtractionResult>;
  /** Tells the service to drop the document's request, if one is on its way. Never fails. */
  cancelDocument(documentId: string): Promise<void>;
}

export function createReader({
  client,
  consent,
}: {
  readonly client: CloudClient;
  readonly consent: Consent;
}): Reader {
  const inFlight = new Map<string, Pick<ReadInput, 'requestId' | 'idempotencyKey'>>();

  async function readWithConsent(
    input: Omit<ReadInput, 'consentReceiptId'>,
    options?: CallOptions,
  ): Promise<ExtractionResult> {
    const receipt = await consent.current();
    if (!receipt) return consent.stop('missing');
    const send = (consentReceiptId: string) => client.read({ ...input, consentReceiptId }, options);
    // Asked first: with the upload, pages would have left the device under a notice that nobody has read.
    const { noticeVersion } = await client.capabilities(options);
    if (noticeVersion !== receipt.noticeVersion) return consent.stop('notice_changed', receipt);
    try {
      return await send(receipt.id);
    } catch (error) {
      if (!hasCode(error, 'CONSENT_REQUIRED')) throw error;
    }
    const renewed = await consent.renew(receipt, input.locale, options);
    return send(renewed.id).catch((error: unknown) => {
      if (hasCode(error, 'CONSENT_REQUIRED')) return consent.stop('not_renewed', renewed);
      throw error;
    });
  }

  return {
    async read({ documentId, ...input }, options) {
      const { requestId, idempotencyKey } = input;
      const key = documentId ?? requestId;
      inFlight.set(key, { requestId, idempotencyKey });
      try {
        const result = await readWithConsent(input, options);
        void consent.flushWithdrawals();
        return result;
      } finally {
        // A later request for the document may have taken its place.
        if (inFlight.get(key)?.requestId === requestId) inFlight.delete(key);
      }
    },

    async cancelDocument(documentId) {
      const request = inFlight.get(documentId);
      if (request) await client.cancel(request.requestId, request.idempotencyKey).catch(() => {});
    },
  };
}

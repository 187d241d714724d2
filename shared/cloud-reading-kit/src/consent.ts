import type { CallOptions, CloudClient, ConsentReceipt } from './client.ts';
import { CloudReadingError, hasCode } from './errors.ts';

/** A receipt with the vault that was open when it was given. It counts only while that vault is open. */
export interface StoredReceipt extends ConsentReceipt {
  readonly vaultId: string | null;
}

/**
 * Where the host keeps receipts. None is simply deleted: it waits on a list until the service has confirmed that the
 * agreement is withdrawn.
 */
export interface Receipts {
  /** The current one. */
  read(): Promise<StoredReceipt | null | undefined>;
  /** Makes it the current one. */
  save(receipt: ConsentReceipt, vaultId: string | null): Promise<unknown>;
  /**
   * Puts the new receipt in the place of the current one when that still is `oldId`, and on the list otherwise, in one
   * step. True when it became the current one.
   */
  replace(oldId: string, receipt: ConsentReceipt, vaultId: string | null): Promise<boolean>;
  /** Moves the current one onto the list. */
  retire(): Promise<unknown>;
  /** The ids on the list. */
  pending(): Promise<readonly string[]>;
  /** Takes ids off the list. */
  forget(ids: readonly string[]): Promise<unknown>;
}

/** Why cloud reading stopped although nobody turned it off. */
export type ConsentLostReason = 'notice_changed' | 'not_renewed' | 'missing';

export interface ConsentOptions {
  readonly client: CloudClient;
  readonly receipts: Receipts;
  /** Of the notice that the app carries. */
  readonly noticeVersion: string;
  /** The open vault. */
  readonly vaultId?: () => string | null | undefined;
  /** Tells the person; the operation that found out fails only afterwards. */
  readonly onConsentLost?: (reason: ConsentLostReason) => unknown;
}

export interface TurnOnOptions extends CallOptions {
  /** Of the service's own notice, when the person was shown that one. */
  readonly displayedNoticeVersion?: string;
}

/** The person's agreement, without which no page leaves the device. */
export interface Consent {
  /** The receipt under which documents are read now. */
  current(): Promise<StoredReceipt | undefined>;
  /**
   * Stops cloud reading and always fails, with `CONSENT_REQUIRED`. A newer agreement than the one that was `used` stays:
   * then it fails with `ABORTED`.
   */
  stop(reason: ConsentLostReason, used?: ConsentReceipt): Promise<never>;
  /** Withdraws at the service what is still on the list. Never fails: the next contact tries again. */
  flushWithdrawals(): Promise<void>;
  /** Turns cloud reading on. `required` is the version of the notice that the service asks for. */
  consent(required: string, locale: string, options?: TurnOnOptions): Promise<ConsentReceipt>;
  /** Turns cloud reading off, with or without a connection. */
  withdrawConsent(): Promise<void>;
  /** Turns cloud reading off and erases what the service keeps of this install. */
  deleteCloudData(options?: CallOptions): Promise<void>;
  /** Records once more an agreement that the service has lost. */
  renew(used: StoredReceipt, locale?: string, options?: CallOptions): Promise<StoredReceipt>;
}

const STORE_OPERATIONS = ['read', 'save', 'replace', 'retire', 'pending', 'forget'] as const;

export function createConsent(options: ConsentOptions): Consent {
  const { client, receipts, noticeVersion, onConsentLost } = options;
  const missing = STORE_OPERATIONS.filter((name) => typeof receipts?.[name] !== 'function');
  if (missing.length > 0) throw new Error(`cloud-reading-kit: receipts needs ${missing.join(', ')}.`);
  if (typeof noticeVersion !== 'string' || !noticeVersion)
    throw new Error('cloud-reading-kit: noticeVersion must name the bundled fallback notice.');

  const openVault = () => options.vaultId?.() ?? null;
  let flushing: Promise<void> | undefined;
  /** Counts how often the person turned cloud reading on or off: only their last word is carried out. */
  let decisions = 0;
  let lastChange: Promise<unknown> = Promise.resolve();

  /** Changes of the current receipt by the person's own wish follow one another. */
  function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
    const result = lastChange.then(change);
    lastChange = result.catch(() => {});
    return result;
  }

  function turnOff(): Promise<unknown> {
    decisions++;
    return inTurn(() => receipts.retire());
  }

  async function current(): Promise<StoredReceipt | undefined> {
    const receipt = await receipts.read();
    return receipt && (receipt.vaultId ?? null) === openVault() ? receipt : undefined;
  }

  async function stop(reason: ConsentLostReason, used?: ConsentReceipt): Promise<never> {
    if (used && (await current())?.id !== used.id) throw changedMeanwhile();
    await receipts.retire();
    await onConsentLost?.(reason);
    throw new CloudReadingError('CONSENT_REQUIRED', 'Review and accept the cloud-processing notice first.');
  }

  function flushWithdrawals(): Promise<void> {
    flushing ??= withdrawPending()
      .catch(() => {})
      .finally(() => {
        flushing = undefined;
      });
    return flushing;
  }

  async function withdrawPending(): Promise<void> {
    const withdrawn: string[] = [];
    try {
      for (const id of await receipts.pending()) {
        await client.withdrawConsent(id).catch((error: unknown) => {
          // What the service does not know any more is withdrawn, and must not hold up the others.
          if (!hasCode(error, 'NOT_FOUND')) throw error;
        });
        withdrawn.push(id);
      }
    } finally {
      if (withdrawn.length > 0) await receipts.forget(withdrawn);
    }
  }

  return {
    current,
    stop,
    flushWithdrawals,

    async consent(required, locale, { displayedNoticeVersion = noticeVersion, ...callOptions } = {}) {
      if (required !== displayedNoticeVersion)
        throw new CloudReadingError(
          'NOTICE_CHANGED',
          'Update the app to turn on cloud reading: its notice has changed.',
        );
      const vaultId = openVault();
      const retired = turnOff();
      const decision = decisions;
      await retired;
      const receipt = await client.acceptConsent(required, locale, callOptions);
      await inTurn(() =>
        decision === decisions
          ? receipts.save(receipt, vaultId)
          : // It is not the current one, and so goes straight onto the list.
            receipts.replace(receipt.id, receipt, vaultId),
      );
      await flushWithdrawals();
      if (decision === decisions) return receipt;
      throw new CloudReadingError('ABORTED', 'Cloud reading was turned off or on again meanwhile.');
    },

    async withdrawConsent() {
      await turnOff();
      await flushWithdrawals();
    },

    async deleteCloudData(callOptions) {
      await turnOff();
      const ids = await receipts.pending();
      await client.deleteAccountData(callOptions);
      await receipts.forget(ids);
    },

    async renew(used, locale = 'en', callOptions) {
      if ((await current())?.id !== used.id) throw changedMeanwhile();
      const capabilities = await client.capabilities(callOptions);
      if (capabilities.noticeVersion !== used.noticeVersion) return stop('notice_changed', used);
      // Never cut off: the service might keep an agreement that this device knows nothing of.
      const receipt = await client.acceptConsent(used.noticeVersion, locale).catch((error: unknown) => {
        if (hasCode(error, 'CONSENT_REQUIRED', 'INVALID_REQUEST')) return stop('not_renewed', used);
        throw error;
      });
      if (!(await receipts.replace(used.id, receipt, used.vaultId))) {
        await flushWithdrawals();
        throw changedMeanwhile();
      }
      if ((await current())?.id !== receipt.id) throw changedMeanwhile();
      return { ...receipt, vaultId: used.vaultId };
    },
  };
}

function changedMeanwhile(): CloudReadingError {
  return new CloudReadingError(
    'ABORTED',
    'Cloud reading was turned off or on again while this document was read.',
    true,
  );
}

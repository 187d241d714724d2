import { incomingWins } from '@korvano/shared/sync/logical-clock.ts';
import type { Phone } from './phone.ts';

interface Login {
  readonly id: string;
  readonly encrypted_payload: string;
  readonly device_seq: number;
  readonly origin_device_id: string | null;
}

interface DeltaAnswer {
  readonly cursor: string;
  readonly rows: readonly Login[];
  readonly deletedIds: readonly string[];
  readonly hasMore: boolean;
}

/** A phone's own copy of the logins. Of two versions it keeps the one that was stamped last, also beside a deleted one. */
export class FollowedLogins {
  readonly #known = new Map<string, Login>();
  readonly #deleted = new Set<string>();
  #cursor = '';

  /** What each login holds that isn't deleted. */
  get contents(): Record<string, string> {
    return Object.fromEntries(
      [...this.#known.values()]
        .filter(({ id }) => !this.#deleted.has(id))
        .map((login) => [login.id, Buffer.from(login.encrypted_payload, 'base64').toString()]),
    );
  }

  /** Gives how many came. */
  async pull(phone: Phone): Promise<number> {
    let count = 0;
    let hasMore = true;
    while (hasMore) {
      const path = `/vault-items/delta?since=${encodeURIComponent(this.#cursor)}`;
      const answer = (await phone.call('GET', path)).json as unknown as DeltaAnswer;
      for (const id of answer.deletedIds) this.#deleted.add(id);
      for (const row of answer.rows) this.#take(row);
      this.#cursor = answer.cursor;
      hasMore = answer.hasMore;
      count += answer.rows.length;
    }
    return count;
  }

  #take(row: Login): void {
    if (!incomingWins(row, this.#known.get(row.id)).wins) return;
    this.#known.set(row.id, row);
    this.#deleted.delete(row.id);
  }
}

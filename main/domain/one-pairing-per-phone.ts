interface Pairing {
  readonly install_id: string | null;
  readonly activated_at: string | null;
  readonly revoked_at: string | null;
  readonly ended_at: string | null;
  /** 1 when the phone has shown a key of its own. */
  readonly has_identity_key: number;
}

/**
 * Each code that was shown left a pairing of its own; a person sees phones. Of the pairings of one phone, newest
 * first, the best stays. One that still has to tell its phone to erase its copy always stays, and beside it only
 * one that works. What has a key always stays too: another phone may only have taken its name.
 */
export function collapseByInstall<Row extends Pairing>(rows: readonly Row[]): Row[] {
  const toErase = new Set(rows.filter((row) => row.revoked_at !== null).map((row) => row.install_id));
  const kept = new Map<string | null, Row>();
  for (const row of rows) {
    if (isOnItsOwn(row)) continue;
    if (toErase.has(row.install_id) && rankOf(row) !== 0) continue;
    const best = kept.get(row.install_id);
    if (!best || rankOf(row) < rankOf(best)) kept.set(row.install_id, row);
  }
  return rows.filter((row) => isOnItsOwn(row) || kept.get(row.install_id) === row);
}

const isOnItsOwn = ({ install_id, revoked_at, has_identity_key }: Pairing): boolean =>
  install_id === null || revoked_at !== null || has_identity_key === 1;

function rankOf({ activated_at, ended_at }: Pairing): number {
  if (activated_at === null) return 2;
  return ended_at === null ? 0 : 1;
}

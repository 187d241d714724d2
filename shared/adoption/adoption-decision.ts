/**
 * Which vault survives when a phone and a computer are linked and each may hold one. Both devices read this one rule, so
 * that the answer never depends on where the person began. Vaults are never merged: the one that goes survives as a backup.
 */
export const DIRECTION = Object.freeze({
  /** The phone's vault replaces the computer's. */
  PUSH: 'push',
  /** The computer's vault replaces the phone's. */
  PULL: 'pull',
  /** Both are empty: nothing moves. */
  LINK_ONLY: 'link_only',
} as const);

export const REASON = Object.freeze({
  ONLY_PHONE_HAS_A_VAULT: 'only_phone_has_a_vault',
  ONLY_DESKTOP_HAS_A_VAULT: 'only_desktop_has_a_vault',
  BOTH_HAVE_VAULTS: 'both_have_vaults',
  NEITHER_HAS_A_VAULT: 'neither_has_a_vault',
} as const);

type ValueOf<Names> = Names[keyof Names];
export type Device = 'phone' | 'desktop';

/** What a device says of itself. Counts leave out what lies in the trash; null when they can't be read. */
export interface SideReport {
  readonly hasVault?: unknown;
  readonly documents?: unknown;
  readonly items?: unknown;
  readonly countsKnown?: unknown;
}

export interface Side {
  readonly hasVault: boolean;
  readonly documents: number;
  readonly items: number;
  readonly countsKnown: boolean;
  readonly hasContent: boolean;
}

export interface AdoptionDecision {
  /** Only a proposal while the person still has to choose. */
  readonly direction: ValueOf<typeof DIRECTION>;
  readonly requiresChoice: boolean;
  /** Whose vault is overwritten. */
  readonly loser: Device | null;
  /** That vault goes into a backup file before anything else happens. */
  readonly requiresExportFirst: boolean;
  readonly reason: ValueOf<typeof REASON>;
  readonly phone: Side;
  readonly desktop: Side;
}

/** A vault that can't be counted is never taken for an empty one: that could cost every document in it. */
export function describeSide(report: SideReport | null | undefined): Side {
  const hasVault = Boolean(report?.hasVault);
  const documents = toCount(report?.documents);
  const items = toCount(report?.items);
  const countsKnown = !hasVault || (report?.countsKnown !== false && documents !== null && items !== null);
  const total = (documents ?? 0) + (items ?? 0);
  return {
    hasVault,
    documents: documents ?? 0,
    items: items ?? 0,
    countsKnown,
    hasContent: hasVault && (!countsKnown || total > 0),
  };
}

export function decideAdoption(reports: {
  readonly phone?: SideReport | null;
  readonly desktop?: SideReport | null;
}): AdoptionDecision {
  const phone = describeSide(reports.phone);
  const desktop = describeSide(reports.desktop);
  const settled = { requiresChoice: false, requiresExportFirst: false, phone, desktop };
  if (phone.hasContent && desktop.hasContent)
    return {
      ...settled,
      direction: DIRECTION.PUSH,
      requiresChoice: true,
      requiresExportFirst: true,
      loser: null,
      reason: REASON.BOTH_HAVE_VAULTS,
    };
  if (phone.hasContent)
    return { ...settled, direction: DIRECTION.PUSH, loser: 'desktop', reason: REASON.ONLY_PHONE_HAS_A_VAULT };
  if (desktop.hasContent)
    return { ...settled, direction: DIRECTION.PULL, loser: 'phone', reason: REASON.ONLY_DESKTOP_HAS_A_VAULT };
  return { ...settled, direction: DIRECTION.LINK_ONLY, loser: null, reason: REASON.NEITHER_HAS_A_VAULT };
}

/** Records which vault the person keeps. Where nothing was to be chosen, the decision stays. */
export function applyChoice(decision: AdoptionDecision, keep: Device): AdoptionDecision {
  if (keep !== 'phone' && keep !== 'desktop')
    throw new Error(`Choose which vault to keep: "phone" or "desktop" (got "${String(keep)}").`);
  if (!decision.requiresChoice) return decision;
  return {
    ...decision,
    direction: keep === 'phone' ? DIRECTION.PUSH : DIRECTION.PULL,
    requiresChoice: false,
    loser: keep === 'phone' ? 'desktop' : 'phone',
    requiresExportFirst: true,
  };
}

/** The same words for the same vault on both devices. */
export function describeContent(report: SideReport): string {
  const { countsKnown, documents, hasVault, items } = describeSide(report);
  if (!hasVault) return 'no vault';
  if (!countsKnown) return 'a vault whose contents could not be counted';
  const parts = [counted(documents, 'document'), counted(items, 'vault item')].filter((part) => part !== '');
  return parts.join(' and ') || 'an empty vault';
}

function counted(count: number, noun: string): string {
  if (count === 0) return '';
  return count === 1 ? `1 ${noun}` : `${count} ${noun}s`;
}

/** Null for whatever is no count: never zero. */
function toCount(value: unknown): number | null {
  if (typeof value !== 'number' && (typeof value !== 'string' || !value.trim())) return null;
  const count = Number(value);
  return Number.isFinite(count) && count >= 0 ? Math.floor(count) : null;
}

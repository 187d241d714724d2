import type { LibraryFamily } from '@korvano/shared/organization/library-families.ts';

export interface DocumentFamily {
  readonly id: LibraryFamily;
  /** The name for many of them. */
  readonly title: string;
  readonly icon: string;
  readonly accentVar: string;
}

/** How documents are grouped on the shelf, in this order. */
const FAMILIES: readonly DocumentFamily[] = [
  { id: 'Identity', title: 'Identity papers', icon: 'badge', accentVar: '--kv-hue-blue' },
  { id: 'Insurance', title: 'Insurance', icon: 'policy', accentVar: '--kv-hue-teal' },
  { id: 'Tax', title: 'Taxes', icon: 'receipt_long', accentVar: '--kv-hue-amber' },
  { id: 'Banking', title: 'Banking', icon: 'account_balance', accentVar: '--kv-hue-green' },
  { id: 'Property', title: 'Home and property', icon: 'home_work', accentVar: '--kv-hue-orange' },
  { id: 'Medical', title: 'Health', icon: 'medical_services', accentVar: '--kv-hue-red' },
  { id: 'Legal', title: 'Contracts and legal papers', icon: 'contract', accentVar: '--kv-hue-purple' },
  { id: 'Employment', title: 'Work', icon: 'work', accentVar: '--kv-hue-olive' },
  { id: 'Education', title: 'Education', icon: 'school', accentVar: '--kv-hue-pink' },
  { id: 'utilities', title: 'Utilities & bills', icon: 'bolt', accentVar: '--kv-hue-amber' },
  { id: 'receipts', title: 'Receipts & invoices', icon: 'receipt', accentVar: '--kv-hue-green' },
  { id: 'vehicle', title: 'Vehicle', icon: 'directions_car', accentVar: '--kv-hue-blue' },
  { id: 'investments', title: 'Investments', icon: 'trending_up', accentVar: '--kv-hue-teal' },
  { id: 'loans', title: 'Loans & credit', icon: 'credit_card', accentVar: '--kv-hue-purple' },
  { id: 'travel', title: 'Travel', icon: 'flight', accentVar: '--kv-hue-orange' },
  { id: 'Other', title: 'Other documents', icon: 'description', accentVar: '--kv-hue-slate' },
];

export interface FamilyGroup {
  readonly family: DocumentFamily;
  readonly count: number;
}

/** The families that there are documents of. */
export function familiesOf(counts: Readonly<Partial<Record<LibraryFamily, number>>>): readonly FamilyGroup[] {
  return FAMILIES.map((family) => ({ family, count: counts[family.id] ?? 0 })).filter(
    ({ count }) => count > 0,
  );
}

/** Spreads the groups over columns, each into the one that is shortest so far. */
export function spreadOverColumns(
  groups: readonly FamilyGroup[],
  columnCount: number,
  heightOf: (group: FamilyGroup) => number,
): readonly (readonly FamilyGroup[])[] {
  const columns = Array.from({ length: Math.max(columnCount, 1) }, () => ({
    height: 0,
    groups: [] as FamilyGroup[],
  }));
  for (const group of groups) {
    const shortest = columns.reduce((one, other) => (other.height < one.height ? other : one));
    shortest.groups.push(group);
    shortest.height += heightOf(group);
  }
  return columns.map((column) => column.groups);
}

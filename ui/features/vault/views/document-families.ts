import type { DocType } from '@korvano/shared/metadata/document-types.ts';

export interface DocumentFamily {
  readonly id: DocType;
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
  { id: 'Other', title: 'Other documents', icon: 'description', accentVar: '--kv-hue-slate' },
];
const OTHER = FAMILIES.at(-1) as DocumentFamily;

export interface FamilyGroup<Document> {
  readonly family: DocumentFamily;
  readonly documents: readonly Document[];
}

/** The documents by family, each in the given order. Families without documents are left out. */
export function groupByFamily<Document extends { readonly docType: string | null }>(
  documents: readonly Document[],
): readonly FamilyGroup<Document>[] {
  const groups = new Map<DocumentFamily, Document[]>(FAMILIES.map((family) => [family, []]));
  for (const document of documents) {
    const family = FAMILIES.find(({ id }) => id === document.docType) ?? OTHER;
    groups.get(family)?.push(document);
  }
  return [...groups]
    .filter(([, members]) => members.length > 0)
    .map(([family, members]) => ({ family, documents: members }));
}

/** Spreads the groups over columns, each into the one that is shortest so far. */
export function spreadOverColumns<Document>(
  groups: readonly FamilyGroup<Document>[],
  columnCount: number,
  heightOf: (group: FamilyGroup<Document>) => number,
): readonly (readonly FamilyGroup<Document>[])[] {
  const columns = Array.from({ length: Math.max(columnCount, 1) }, () => ({
    height: 0,
    groups: [] as FamilyGroup<Document>[],
  }));
  for (const group of groups) {
    const shortest = columns.reduce((one, other) => (other.height < one.height ? other : one));
    shortest.groups.push(group);
    shortest.height += heightOf(group);
  }
  return columns.map((column) => column.groups);
}

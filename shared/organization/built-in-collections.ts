/** A collection that every vault has. Documents are compared with the description's words. */
export interface CollectionDefinition {
  readonly id: string;
  /** Of a category's collection, the category itself. */
  readonly slug: string;
  readonly name: string;
  readonly kind: 'system' | 'action';
  readonly description: string;
}

type Words = readonly (readonly [slug: string, name: string, description: string])[];

const CATEGORIES: Words = [
  ['identity', 'Identity', 'Passports, identity cards, and KYC documents.'],
  ['insurance', 'Insurance', 'Insurance policies and claims.'],
  ['tax', 'Tax', 'Tax returns, forms, and filings.'],
  ['property', 'Property', 'Property ownership, rent, and mortgage records.'],
  [
    'vehicle',
    'Vehicle',
    'Vehicle registration certificates, fitness and emission tests, road tax receipts, service records, and vehicle purchase invoices.',
  ],
  [
    'investments',
    'Investments',
    'Mutual fund and demat statements, investment and portfolio statements, savings bonds, NPS and PPF records.',
  ],
  [
    'loans',
    'Loans & credit',
    'Loan statements, mortgage agreements, credit card statements, credit reports, and debt settlement letters.',
  ],
  [
    'utilities',
    'Utilities & bills',
    'Electricity, water and gas bills, telecom and broadband bills, and other recurring household utility statements.',
  ],
  [
    'receipts',
    'Receipts & invoices',
    'Purchase receipts, invoices, payment records, and donation receipts that do not belong to a more specific collection.',
  ],
  ['medical', 'Medical', 'Medical records, prescriptions, and reports.'],
  ['travel', 'Travel', 'Visas, tickets, and travel-related documents.'],
  ['finance', 'Finance', 'Bank statements, invoices, and payment records.'],
  ['legal', 'Legal', 'Contracts, legal filings, and notarized forms.'],
  ['education', 'Education', 'School records, transcripts, and certificates.'],
  ['employment', 'Employment', 'Offer letters, payroll, and workplace records.'],
  ['other', 'Other', 'Documents that do not map to a primary category yet.'],
];

const VIEWS: Words = [
  [
    'needs-review',
    'Collection Suggestions',
    'Classification suggestions waiting for you to accept or reject.',
  ],
  ['metadata-review', 'Document Details to Review', 'Extracted details that still need a person to review.'],
  ['unclassified', 'Unclassified', 'Low confidence or pending classification documents.'],
  ['expiring-30', 'Expiring in 30 Days', 'Overdue items and renewals due in the next 30 days.'],
  ['expiring-90', 'Expiring in 90 Days', 'Upcoming renewals due in the next 90 days.'],
  ['missing-expiry', 'Missing Expiry', 'Documents missing an expiry date.'],
  ['recently-added', 'Recently Added', 'Documents imported recently.'],
  ['duplicates', 'Duplicates', 'Potential exact or near duplicate documents.'],
];

/** One for each category, and one for what fits none. */
export const SYSTEM_COLLECTIONS = define('system', CATEGORIES);
/** What asks for something to be done, and what was added lately. */
export const ACTION_COLLECTIONS = define('action', VIEWS);

/** The kinds of collections that are proposed for documents. */
export const SUGGESTABLE_KINDS: readonly string[] = ['custom', 'system'];
/** Where documents lie that have no place. */
export const NEVER_SUGGESTED_SLUGS: readonly string[] = ['other', 'unclassified'];

/** Why a collection is proposed, as it is stored; each device words it itself. */
export const REASON_BY_BASIS = {
  members: 'similar_to_filed_documents',
  description: 'matches_collection_description',
  document_family: 'same_kind_of_document_filed_here',
  document_type: 'looks_like_this_document_type',
} as const;

function define(kind: CollectionDefinition['kind'], words: Words): readonly CollectionDefinition[] {
  return words.map(([slug, name, description]) => ({
    id: `org-${kind}-${slug}`,
    slug,
    name,
    kind,
    description,
  }));
}

import type { CollectionView } from '@korvano/shared/bridge/collections.ts';
import { countOf } from '../../shared/formats.ts';

const ICONS: Readonly<Record<string, string>> = {
  identity: 'badge',
  insurance: 'policy',
  tax: 'request_quote',
  property: 'home',
  vehicle: 'directions_car',
  investments: 'trending_up',
  loans: 'credit_card',
  utilities: 'bolt',
  receipts: 'receipt_long',
  medical: 'medical_services',
  travel: 'flight',
  finance: 'account_balance',
  legal: 'gavel',
  education: 'school',
  employment: 'work',
  other: 'description',
  'needs-review': 'rule',
  'metadata-review': 'fact_check',
  unclassified: 'help',
  'expiring-30': 'event_busy',
  'expiring-90': 'event_upcoming',
  'missing-expiry': 'calendar_today',
  'recently-added': 'schedule',
  duplicates: 'difference',
};

/** In place of what is stored for phones, where that needs a specialist. */
const PLAIN_DESCRIPTIONS: Readonly<Record<string, string>> = {
  identity: 'Passports, identity cards and other proof of who you are.',
  unclassified: 'Documents whose kind Korvano is not sure of.',
};

const OWN_ICON = 'bookmark';

export const isOwnCollection = ({ kind }: Pick<CollectionView, 'kind'>): boolean => kind === 'custom';

/** A name that a person gave may be that of a category. */
export function collectionIcon(collection: CollectionView): string {
  return (!isOwnCollection(collection) && ICONS[collection.slug]) || OWN_ICON;
}

export function collectionSubtitle(collection: CollectionView): string {
  const plain = isOwnCollection(collection) ? undefined : PLAIN_DESCRIPTIONS[collection.slug];
  return plain || collection.description || (isOwnCollection(collection) ? 'One of your own' : '');
}

export const collectionBadge = (collection: CollectionView): string =>
  isOwnCollection(collection) ? 'Custom' : 'Built in';

/** "12 documents" */
export const documentCountOf = ({ documentCount }: CollectionView): string =>
  countOf(documentCount, 'document');

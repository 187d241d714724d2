/*
 * Gathers what is known of a document into one snapshot, which the dialog shows and the exports
 * write out. Each section is a list of cards built from the detail, the preview or both, and
 * sections without cards are dropped before the entity rows are made from the rest. Fields with a
 * place of their own are kept out of the last section, so that they are not told twice. Nothing is
 * fetched or stored here.
 */
import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { MetadataPreview } from '@korvano/shared/metadata/records/metadata-preview.ts';
import { toneOf } from '../../../components/tones.ts';
import { documentTypeLabel } from '../../shared/documents/document-words.ts';
import { formatAmount, formatDate } from '../../shared/formats.ts';
import {
  buildDateCards,
  buildFinancialCards,
  buildPartyAndIdentifierCards,
  type OverviewCard,
} from '../overview/overview-cards.ts';
import type { ReviewBadge } from '../overview/readiness.ts';
import { dueLabelOf, readFieldValue, readPrimaryIdentifier } from '../review/field-values.ts';
import { buildShownPairs, saysSomething } from '../review/metadata-pairs.ts';
import {
  buildSnapshotEntityRows,
  buildSnapshotMetricCards,
  LIVE_BADGE,
  type SmartSnapshot,
} from './smart-snapshot.ts';

/**
 * The title, the review badge and the attention cards are worked out by the caller and taken over
 * as they are, but for the badge's tone, which goes through `toneOf`.
 */
export interface SnapshotInput {
  readonly detail: DocumentDetail;
  readonly preview: MetadataPreview;
  readonly title: string;
  readonly reviewBadge: ReviewBadge;
  readonly attentionCards: readonly OverviewCard[];
}

export function buildSmartSnapshot({
  detail,
  preview,
  title,
  reviewBadge,
  attentionCards,
}: SnapshotInput): SmartSnapshot {
  // The order here is the order in which the sections reach the entity rows.
  const sections = [
    { title: 'Document', rows: documentCards(detail) },
    { title: 'People & Identifiers', rows: partyCards(detail, preview) },
    { title: 'Dates', rows: dateCards(detail) },
    { title: 'Amounts', rows: amountCards(detail, preview) },
    { title: 'More Details', rows: otherCards(detail) },
  ].filter(({ rows }) => rows.length > 0);
  // The live badge has to come first: the dialog sets the first badge apart from the others, and
  // the picture draws only that one.
  return {
    title,
    subtitle: preview.summary,
    badges: [
      { label: LIVE_BADGE, tone: 'info' },
      { label: reviewBadge.label, tone: toneOf(reviewBadge.tone) },
    ],
    sections,
    actionRows: attentionCards,
    entityRows: buildSnapshotEntityRows(sections),
    metricCards: buildSnapshotMetricCards(detail),
  };
}

/**
 * A card without a value is left out, so a document with no subtype gets only its type card.
 */
function documentCards(detail: DocumentDetail): readonly OverviewCard[] {
  const subtype = readFieldValue(detail, 'documentSubtype');
  const cards = [
    { id: 'type', label: 'Document Type', value: documentTypeLabel(detail) },
    { id: 'subtype', label: 'Document Subtype', value: subtype },
  ];
  return cards.filter(({ value }) => value).map((card) => ({ ...card, icon: 'description', meta: '' }));
}

function partyCards(detail: DocumentDetail, preview: MetadataPreview): readonly OverviewCard[] {
  const { label, value } = readPrimaryIdentifier(detail);
  // The party decision may be missing or hold something other than a list; both count as no
  // parties.
  const parties = preview.partyDecision?.items;
  return buildPartyAndIdentifierCards(
    {
      provider: readFieldValue(detail, 'providerName'),
      owner: readFieldValue(detail, 'ownerName'),
      author: readFieldValue(detail, 'authorName'),
      identifierLabel: label,
      identifierValue: value,
      primaryIdentifier: preview.identifiers[0],
      previewIdentifiers: preview.additionalIdentifiers,
      partyItems: Array.isArray(parties) ? parties : [],
      trustedMetadata: detail.trustedMetadata,
    },
    new Set(),
  );
}

function dateCards(detail: DocumentDetail): readonly OverviewCard[] {
  // Empty dates drop out before the join, so a statement with only an end date shows that date
  // alone, without a dash.
  const period = [detail.statementStartDate, detail.statementEndDate].map(formatDate).filter(Boolean);
  return buildDateCards(
    {
      issueDate: formatDate(detail.issueDate),
      paymentDueDate: formatDate(detail.paymentDueDate),
      dueLabel: dueLabelOf(detail),
      expiryDate: formatDate(detail.expiryDate),
      renewalDate: formatDate(detail.renewalDate),
      generatedDate: formatDate(detail.generatedDate),
      statementPeriod: period.join(' – '),
      trustedMetadata: detail.trustedMetadata,
    },
    new Set(),
  );
}

/**
 * The amount and its currency are formatted together into one value, which is why both fields
 * count as shown for the last section.
 */
const amountCards = (detail: DocumentDetail, preview: MetadataPreview): readonly OverviewCard[] =>
  buildFinancialCards(
    {
      amountValue: formatAmount(detail.amount, detail.currency),
      preview,
      trustedMetadata: detail.trustedMetadata,
    },
    new Set(),
  );

/** The fields that the other sections speak of. */
const SHOWN_FIELDS: ReadonlySet<string> = new Set([
  'documentTitle',
  'docType',
  'documentSubtype',
  'providerName',
  'ownerName',
  'authorName',
  'primaryIdentifier',
  'issueDate',
  'paymentDueDate',
  'expiryDate',
  'renewalDate',
  'generatedDate',
  'statementStartDate',
  'statementEndDate',
  'amount',
  'currency',
]);

/**
 * Takes the pairs that no other section covers. A pair without a field key is looked up as an
 * empty string, which is not in the set, so it stays. A date that cannot be formatted falls back
 * to its raw value instead of vanishing.
 */
const otherCards = (detail: DocumentDetail): readonly OverviewCard[] =>
  buildShownPairs(detail)
    .filter((pair) => saysSomething(pair) && !SHOWN_FIELDS.has(pair.fieldKey ?? ''))
    .map(({ id, key, value, type }) => ({
      id,
      label: key,
      value: (type === 'date' && formatDate(value)) || value,
      icon: type === 'date' ? 'event' : 'notes',
      meta: '',
    }));

import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { Finding } from '@korvano/shared/metadata/notes.ts';
import type { MetadataPreview } from '@korvano/shared/metadata/records/metadata-preview.ts';
import { comparableAnyScript, textOf } from '@korvano/shared/text/text-forms.ts';
import { plainNumberLabel } from '../review/field-values.ts';
import type { ReviewBadge } from './readiness.ts';

/** One short statement about a document. */
export interface OverviewCard {
  readonly id: string;
  readonly label: string;
  readonly value: string;
  readonly icon: string;
  readonly tone?: 'secure' | 'neutral' | 'warning';
  readonly meta: string;
  /** Where the value was read. */
  readonly evidence?: string;
}

type TrustedMetadata = DocumentDetail['trustedMetadata'];

export interface SummaryCardsInput {
  readonly reviewBadge: ReviewBadge;
  readonly trustedMetadata: TrustedMetadata;
  readonly trustedFieldCount: number;
  /** What the person has to do about it, while they have confirmed nothing; empty when the page has said so already. */
  readonly reviewNote: string;
  readonly displayType: string;
  readonly provider: string;
  readonly paymentDueDate: string;
  readonly isPaid: boolean;
  /** Empty when that is the day to pay, as the renewal is. */
  readonly expiryDate: string;
  readonly isExpired: boolean;
  readonly renewalDate: string;
}

export function buildOverviewSummaryCards(input: SummaryCardsInput): readonly OverviewCard[] {
  const { reviewBadge, trustedFieldCount, displayType, provider, paymentDueDate, expiryDate, renewalDate } =
    input;
  const isSecure = reviewBadge.tone === 'secure';
  const isReviewed = input.trustedMetadata?.active === true;
  const cards: readonly (OverviewCard | false)[] = [
    (isReviewed || input.reviewNote !== '') && {
      id: 'review_status',
      label: 'Review Status',
      value: reviewBadge.label,
      icon: isSecure ? 'verified' : 'rule',
      tone: isSecure ? 'secure' : 'neutral',
      meta: isReviewed ? describeReviewedFields(trustedFieldCount) : input.reviewNote,
    },
    displayType !== 'Unclassified' && {
      id: 'document_type',
      label: 'Document Type',
      value: displayType,
      icon: 'description',
      meta: provider || 'Provider not detected',
    },
    paymentDueDate !== '' && {
      id: 'payment_due',
      label: input.isPaid ? 'Payment' : 'Payment due',
      value: input.isPaid ? 'Paid' : paymentDueDate,
      icon: input.isPaid ? 'event_available' : 'event',
      tone: 'neutral',
      meta: input.isPaid ? `Due ${paymentDueDate}` : '',
    },
    expiryDate !== '' && {
      id: 'expiry',
      label: input.isExpired ? 'Expired' : 'Expiry',
      value: expiryDate,
      icon: 'event',
      tone: 'neutral',
      meta: renewalDate && `Renewal ${renewalDate}`,
    },
  ];
  return cards.filter((card) => card !== false);
}

/** A review may also only remove values, or add details of the person's own. */
function describeReviewedFields(count: number): string {
  if (count === 0) return 'Confirmed by you';
  return `${count} reviewed ${count === 1 ? 'field' : 'fields'}`;
}

/** What was already said in one of the lists that are shown together. */
export type ShownValues = Set<string>;

export interface PartyCardsInput {
  readonly provider: string;
  readonly owner: string;
  readonly author: string;
  readonly identifierLabel: string;
  readonly identifierValue: string;
  readonly primaryIdentifier: Finding | null | undefined;
  readonly previewIdentifiers: readonly Finding[];
  readonly partyItems: readonly Finding[];
  readonly trustedMetadata: TrustedMetadata;
}

export function buildPartyAndIdentifierCards(
  input: PartyCardsInput,
  shown: ShownValues,
): readonly OverviewCard[] {
  const { owner, trustedMetadata } = input;
  const parties = input.partyItems.filter(
    (party) => !namesOwnerAgain(party.role ?? '', nameOf(party), owner),
  );
  const reviewed = (field: string) => reviewedNote(trustedMetadata, field);
  return keepNew(shown, [
    {
      id: 'provider',
      label: 'Issuer / Provider',
      value: input.provider,
      icon: 'business',
      meta: reviewed('providerName'),
    },
    { id: 'owner', label: 'Document Owner', value: owner, icon: 'person', meta: reviewed('ownerName') },
    {
      id: 'author',
      label: 'Author / Preparer',
      value: input.author,
      icon: 'edit_document',
      meta: reviewed('authorName'),
    },
    {
      id: 'identifier',
      label: input.identifierLabel,
      value: input.identifierValue,
      icon: 'fingerprint',
      meta: reviewed('primaryIdentifierValue'),
      evidence: input.primaryIdentifier?.evidence ?? '',
    },
    ...input.previewIdentifiers.map((item, index) => ({
      id: item.id || `identifier_${index + 1}`,
      label: item.label || item.key || `Identifier ${index + 1}`,
      value: valueOf(item),
      icon: 'fingerprint',
      meta: '',
      evidence: item.evidence ?? '',
    })),
    ...parties.map((party, index) => ({
      id: party.id || `party_${index + 1}`,
      label: party.label || wordsOf(party.role) || 'Party',
      value: nameOf(party),
      icon: 'group',
      meta: wordsOf(party.role),
      evidence: party.evidence ?? '',
    })),
  ]);
}

export interface DateCardsInput {
  readonly issueDate: string;
  readonly paymentDueDate: string;
  readonly dueLabel: string;
  readonly expiryDate: string;
  readonly renewalDate: string;
  readonly generatedDate: string;
  readonly statementPeriod: string;
  readonly trustedMetadata: TrustedMetadata;
}

export function buildDateCards(dates: DateCardsInput, shown: ShownValues): readonly OverviewCard[] {
  const { trustedMetadata } = dates;
  const card = (id: keyof DateCardsInput, label: string, icon: string, fields: readonly string[] = [id]) => ({
    id,
    label,
    value: dates[id] as string,
    icon,
    meta: fields.map((field) => reviewedNote(trustedMetadata, field)).find(Boolean) ?? '',
  });
  return keepNew(shown, [
    card('issueDate', 'Issue Date', 'event_available'),
    card('paymentDueDate', dates.dueLabel, 'event_busy'),
    card('expiryDate', 'Expiry Date', 'event_busy'),
    card('renewalDate', 'Renewal Date', 'autorenew'),
    card('generatedDate', 'Generated Date', 'calendar_month'),
    card('statementPeriod', 'Statement Period', 'date_range', ['statementStartDate', 'statementEndDate']),
  ]);
}

export interface FinancialCardsInput {
  readonly amountValue: string;
  readonly preview: Pick<MetadataPreview, 'financials'> | null;
  readonly trustedMetadata: TrustedMetadata;
}

export function buildFinancialCards(
  { amountValue, preview, trustedMetadata }: FinancialCardsInput,
  shown: ShownValues,
): readonly OverviewCard[] {
  return keepNew(shown, [
    {
      id: 'amount',
      label: 'Amount',
      value: amountValue,
      icon: 'payments',
      meta: reviewedNote(trustedMetadata, 'amount'),
    },
    ...(preview?.financials ?? []).map((item, index) => ({
      id: item.id || `financial_${index + 1}`,
      label: item.label || `Financial ${index + 1}`,
      value: valueOf(item),
      icon: 'payments',
      meta: '',
      evidence: item.evidence ?? '',
    })),
  ]);
}

const MAX_ACTIONS = 3;
const MAX_MISSING = 4;

/** What the person may want to do about the document, then what it lacks. */
export function buildAttentionCards(
  preview: Partial<Pick<MetadataPreview, 'actionItems' | 'missingFields'>> | null,
): readonly OverviewCard[] {
  const actions = (preview?.actionItems ?? []).slice(0, MAX_ACTIONS).map((item): OverviewCard => {
    const isCritical = item.tone === 'critical';
    return {
      id: item.id || `${item.label}-${item.detail}`,
      label: item.label || 'Action',
      value: item.detail || 'Review document',
      icon: isCritical ? 'priority_high' : 'task_alt',
      tone: isCritical ? 'warning' : 'neutral',
      meta: item.ctaLabel ?? '',
    };
  });
  const missing = (preview?.missingFields ?? []).slice(0, MAX_MISSING).map(
    (field): OverviewCard => ({
      id: field.id || `${field.label}-${field.reason}`,
      label: plainNumberLabel(field.label) || 'Missing detail',
      value: field.reason || field.howToFix || 'Needs review',
      icon: 'help',
      tone: 'warning',
      meta: field.whyItMatters || '',
    }),
  );
  return [...actions, ...missing];
}

const OWNER_ROLES = /owner|holder|subject|insured|account|patient|member|employee|taxpayer|applicant/i;

/** Cards that say something which no card beside them says already. */
function keepNew(shown: ShownValues, cards: readonly OverviewCard[]): readonly OverviewCard[] {
  return cards.filter(({ label, value }) => {
    const key = comparableAnyScript(value);
    const isNew = label.trim() !== '' && key !== '' && !shown.has(key);
    if (isNew) shown.add(key);
    return isNew;
  });
}

const nameOf = (party: Finding): string => party.name || textOf(party.value);
const wordsOf = (code: unknown): string => textOf(code).replaceAll('_', ' ').trim();

const valueOf = ({ rawValue, normalizedValue, value }: Finding): string =>
  rawValue || normalizedValue || textOf(value);

/** Whether a person in that role is the document's owner under another word, such as "Account Holder". */
export const namesOwnerAgain = (role: string, name: string, owner: string): boolean =>
  OWNER_ROLES.test(role) &&
  comparableAnyScript(owner) !== '' &&
  comparableAnyScript(name) === comparableAnyScript(owner);

const reviewedNote = (trusted: TrustedMetadata, field: string): string =>
  trusted && Object.hasOwn(trusted.fieldsWithValues, field) ? 'Reviewed' : '';

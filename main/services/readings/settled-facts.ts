import { CUSTOM_FIELD_PREFIX } from '@korvano/shared/metadata/canonical-fact-key.ts';
import { isSecondaryPartyRole } from '@korvano/shared/metadata/field-resolution/party-roles.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { valueInCore } from '../../domain/resolved-metadata.ts';
import type { FactInput } from '../../store/document-store/fact-rows.ts';
import { isRefusedNumber, isSameAmount, isSameText, type Settlement } from './settled-decisions.ts';

const BY_REVIEW = 'manual_review';
const TRUSTED = 'trusted_metadata_v1';

type Row = readonly [factKey: string, label: string, field: MetadataFieldKey, category: string, type: string];

/** The facts that repeat what a person says of a field. */
const ROWS: readonly Row[] = [
  ['document_type', 'Document Type', 'docType', 'classification', 'text'],
  ['document_title', 'Document Title', 'documentTitle', 'classification', 'text'],
  ['document_subtype', 'Document Subtype', 'documentSubtype', 'classification', 'text'],
  ['provider_name', 'Issuer / Provider', 'providerName', 'organization', 'organization'],
  ['owner_name', 'Owner / Subject', 'ownerName', 'person', 'person'],
  ['primary_identifier', '', 'primaryIdentifierValue', 'identifier', 'identifier'],
  ['primary_location', 'Location', 'primaryLocation', 'property', 'location'],
  ['issue_date', 'Issue Date', 'issueDate', 'date', 'date'],
  ['expiry_date', 'Expiry Date', 'expiryDate', 'date', 'date'],
  ['renewal_date', 'Renewal Date', 'renewalDate', 'date', 'date'],
  ['generated_date', 'Generated Date', 'generatedDate', 'date', 'date'],
  ['event_date', 'Event Date', 'eventDate', 'date', 'date'],
  ['registration_date', 'Registration Date', 'registrationDate', 'date', 'date'],
  ['statement_start_date', 'Statement Start Date', 'statementStartDate', 'date', 'date'],
  ['statement_end_date', 'Statement End Date', 'statementEndDate', 'date', 'date'],
  ['amount', 'Amount', 'amount', 'financial', 'amount'],
  ['currency', 'Currency', 'currency', 'financial', 'currency'],
];

/**
 * The facts of a document with the person's values, as its core has them, in the place of those that they corrected or
 * cleared. Some readers keep a second fact of a value: that one goes too, and every other fact stays.
 */
export function settleFacts(
  facts: readonly FactInput[],
  settlement: Settlement,
  core: MetadataCore,
): readonly FactInput[] {
  const settled = ROWS.filter(([, , field]) => settlement.isSettled(field));
  const settledKeys = new Set(settled.map(([factKey]) => factKey));
  /** What the field held before, if it holds something else now. */
  const changed = (field: MetadataFieldKey) => {
    const former = settlement.isSettled(field) ? settlement.former(field) : null;
    return isSameText(former, valueInCore(core, field)) ? null : former;
  };
  const owner = changed('ownerName');
  const formerOf: Readonly<Record<string, unknown>> = {
    organization: changed('providerName'),
    identifier: changed('primaryIdentifierValue'),
    property: changed('primaryLocation'),
  };
  const isSuperseded = ({ factKey, category, value, source }: FactInput) =>
    settledKeys.has(factKey ?? '') ||
    // The reading was told the person's number, and lists it under a key of its own.
    (source === TRUSTED && category === 'identifier' && settledKeys.has('primary_identifier')) ||
    (isOwnerFact(factKey ?? '') && isSameText(value, owner)) ||
    (category === 'identifier' && isRefusedNumber(core, value)) ||
    isSameText(value, formerOf[category ?? '']);
  return [
    ...withAmount(
      facts.filter((fact) => !isSuperseded(fact)),
      settlement,
      core,
    ),
    ...settled.flatMap((row) => factOf(row, core)),
  ];
}

/** Whether a reading has found it, and no person said it. */
export const isReadFact = ({ factKey, source }: FactInput): boolean =>
  source !== BY_REVIEW && !factKey?.startsWith(CUSTOM_FIELD_PREFIX);

function factOf([factKey, label, field, category, valueType]: Row, core: MetadataCore): FactInput[] {
  const isFileName = field === 'documentTitle' && core.documentTitleSource === 'filename_fallback';
  const value = isFileName ? '' : valueInCore(core, field);
  if (!value) return [];
  return [
    {
      factKey,
      label: label || valueInCore(core, 'primaryIdentifierLabel'),
      value,
      category,
      valueType,
      confidence: 1,
      source: BY_REVIEW,
      status: 'accepted',
    },
  ];
}

/** A bill's total and a lease's rent are its amount by another name: they are what the person says that this is. */
function withAmount(
  facts: readonly FactInput[],
  { isSettled, former }: Settlement,
  core: MetadataCore,
): readonly FactInput[] {
  const [before, amount] = [former('amount'), valueInCore(core, 'amount')];
  const currency = valueInCore(core, 'currency');
  const isCorrected = isSettled('amount') && !isSameAmount(before, amount);
  const isInOtherCurrency = isSettled('currency') && !isSameText(former('currency'), currency);
  if (!isCorrected && !isInOtherCurrency) return facts;
  const isAmount = ({ category, normalizedValue }: FactInput) =>
    category === 'financial' && isSameAmount(normalizedValue, before);
  if (!amount) return facts.filter((fact) => !isAmount(fact));
  const value = [amount, currency].filter(Boolean).join(' ');
  return facts.map((fact) =>
    isAmount(fact) ? { ...fact, value, normalizedValue: amount, evidenceQuote: null } : fact,
  );
}

/** The owner is also known by what they are to the issuer: the policyholder, the patient. */
function isOwnerFact(factKey: string): boolean {
  const role = /^party_(.+)$/.exec(factKey)?.[1];
  return factKey === 'person_name' || (role !== undefined && !isSecondaryPartyRole(role));
}

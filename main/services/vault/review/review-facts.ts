import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { isByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import type { FactInput } from '../../../store/document-store/fact-rows.ts';
import { BY_REVIEW, valueText } from './review.ts';
import type { ReviewedTitle } from './reviewed-title.ts';

type Row = readonly [factKey: string, label: string, field: string, category: string, valueType: string];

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

/** The facts that a review owns: of the values that a person confirmed or cleared. */
export function reviewFactKeys(core: JsonRecord): ReadonlySet<string> {
  return new Set(ROWS.filter(([, , field]) => isByPerson(core, field)).map(([factKey]) => factKey));
}

/** One fact for each value that a person confirmed. A title only when it is the document's own. */
export function buildReviewFacts(core: JsonRecord, { isTrusted }: ReviewedTitle): FactInput[] {
  return ROWS.flatMap(([factKey, label, field, category, valueType]) => {
    const value = field === 'documentTitle' && !isTrusted ? '' : valueText(core[field]);
    if (!value || !isByPerson(core, field)) return [];
    return {
      factKey,
      label: label || valueText(core['primaryIdentifierLabel']),
      value,
      category,
      valueType,
      confidence: 1,
      source: BY_REVIEW,
      status: 'accepted',
    };
  });
}

import type { JsonRecord } from '@korvano/shared/json/records.ts';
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

/** The facts that a review owns: whatever is stored under these keys is replaced. */
export const REVIEW_FACT_KEYS: ReadonlySet<string> = new Set(ROWS.map(([factKey]) => factKey));

/** One fact for each reviewed value that says something. A title only when it is the document's own. */
export function buildReviewFacts(core: JsonRecord, { isTrusted }: ReviewedTitle): FactInput[] {
  return ROWS.flatMap(([factKey, label, field, category, valueType]) => {
    const value = field === 'documentTitle' && !isTrusted ? '' : valueText(core[field]);
    if (!value) return [];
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

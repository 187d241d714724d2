import { providerCandidatesRepresentSameEntity } from '../field-resolution/provider-sameness.ts';
import { resolveExtractionDocumentProfile } from '../heuristic-extraction/extraction-profile.ts';
import { createIdentifierDecisionFromSignals } from '../heuristic-extraction/numbers/identifier-decision.ts';
import { findEvidenceRef } from '../heuristic-extraction/text/evidence-refs.ts';
import type { EntityFact } from '../records/extraction-result.ts';
import type { ProviderCandidate } from '../records/field-candidate.ts';
import type { DateDecision } from '../records/field-decision.ts';
import type { HeuristicExtraction } from '../records/heuristic-extraction.ts';
import type { Invoice } from './invoice.ts';
import type { InvoiceValue } from './invoice-lines.ts';

const SOURCE = 'invoice_form';
const CONFIDENCE = 0.9;
const NUMBER_KEY = 'invoice_number';

/** The reading with what the form of an invoice tells, where the rules for all papers left it open. */
export function withInvoice(
  reading: HeuristicExtraction,
  text: string,
  invoice: Invoice,
): HeuristicExtraction {
  const { seller, place, day, number } = invoice;
  const { providerName } = reading;
  const isSeller =
    seller !== null &&
    (providerName === null || providerCandidatesRepresentSameEntity({ value: providerName }, seller));
  const completed = {
    ...reading,
    ...(reading.documentSubtype === null && {
      documentSubtype: 'Invoice',
      documentSubtypeCandidates: [
        { value: 'Invoice', source: SOURCE, confidence: CONFIDENCE, score: 9, reason: SOURCE },
      ],
    }),
    ...(isSeller && { providerName: seller.value, providerCandidates: [toIssuer(seller, text)] }),
    ...(reading.issueDate === null &&
      day && { issueDate: day.value, dateDecision: withDay(reading.dateDecision, day) }),
    ...(number && withNumber(reading, number, text)),
    entityFacts: [...(reading.entityFacts ?? []), ...(place ? [toPlace(place, text)] : [])],
  };
  return { ...completed, documentProfile: resolveExtractionDocumentProfile(text, completed) };
}

/** An invoice goes by its own number; those of an account or a customer stand on many. */
function withNumber(
  { identifierDecision }: HeuristicExtraction,
  { value, evidence }: InvoiceValue,
  text: string,
): Partial<HeuristicExtraction> {
  const items = identifierDecision.items ?? [];
  const isKnown = items.some(
    (item) => item.key === NUMBER_KEY && item.value === value && item.status === 'accepted',
  );
  if (isKnown) return {};
  const own = {
    id: `${NUMBER_KEY}_1`,
    key: NUMBER_KEY,
    label: 'Invoice Number',
    value,
    rawValue: value,
    confidence: CONFIDENCE,
    score: 12,
    evidence,
    evidenceRef: findEvidenceRef(text, evidence),
    source: SOURCE,
    reason: SOURCE,
    isPrimaryDocumentId: true,
  };
  const others = items.filter((item) => item.value !== value && item.key !== NUMBER_KEY);
  const decision = createIdentifierDecisionFromSignals(
    { items: [own, ...others] },
    { strategy: 'heuristic' },
  );
  return { identifierDecision: decision, primaryIdentifier: decision.items?.[0] ?? null };
}

function withDay(decision: DateDecision, { value, evidence }: InvoiceValue): DateDecision {
  const issueDate = {
    status: 'accepted',
    confidence: CONFIDENCE,
    reason: 'day_of_invoice',
    source: SOURCE,
    ambiguous: false,
    value,
    evidence,
  } as const;
  return { ...decision, fields: { ...decision.fields, issueDate } };
}

function toIssuer({ value, evidence }: InvoiceValue, text: string): ProviderCandidate {
  return {
    value,
    source: SOURCE,
    reason: 'seller_of_invoice',
    confidence: CONFIDENCE,
    score: 10,
    providerRole: 'explicit_issuer',
    documentRole: 'issuer',
    evidence,
    evidenceRef: findEvidenceRef(text, evidence),
    status: 'accepted',
  };
}

function toPlace({ value, evidence }: InvoiceValue, text: string): EntityFact {
  return {
    id: 'invoice_place',
    factKey: 'address',
    role: 'address',
    label: 'Address',
    entityType: 'location',
    value,
    normalizedValue: value,
    category: 'location',
    valueType: 'location',
    confidence: CONFIDENCE,
    evidence,
    evidenceRef: findEvidenceRef(text, evidence),
    source: SOURCE,
    status: 'accepted',
    reason: 'address_of_seller',
  };
}

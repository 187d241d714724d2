import { DATE_ROLES } from '../date-metadata/date-roles.ts';
import { createOwnerDecisionFromSignals } from '../field-resolution/owner-resolution.ts';
import { createPartyDecisionFromSignals } from '../field-resolution/party-decision.ts';
import { createDateDecisionFromSignals } from '../heuristic-extraction/dates/date-decision.ts';
import { resolveExtractionDocumentProfile } from '../heuristic-extraction/extraction-profile.ts';
import { createFinancialDecisionFromSignal } from '../heuristic-extraction/numbers/financial-decision.ts';
import { findEvidenceRef } from '../heuristic-extraction/text/evidence-refs.ts';
import type { DocTypeDecision } from '../records/classification-records.ts';
import type { EntityFact, ExtractedDates } from '../records/extraction-result.ts';
import type { ProviderCandidate } from '../records/field-candidate.ts';
import type { DateDecision } from '../records/field-decision.ts';
import type { HeuristicExtraction } from '../records/heuristic-extraction.ts';
import type { ReceiptDay } from './receipt-day.ts';
import type { HeadValue } from './receipt-head.ts';
import type { TillReceipt } from './till-receipt.ts';

const SOURCE = 'till_receipt';
const CONFIDENCE = 0.92;
const docType = 'Other';
const documentSubtype = 'Receipt';
const NO_DATES = Object.fromEntries(DATE_ROLES.map((role) => [role, null])) as unknown as ExtractedDates;

/** The reading with what a till's receipt proves in place of what the rules for other papers made of it. */
export function withTillReceipt(
  reading: HeuristicExtraction,
  text: string,
  { seller, place, day, total, currency }: TillReceipt,
): HeuristicExtraction {
  const amount = total?.amount ?? null;
  const receipt = {
    ...reading,
    docType,
    docTypeDecision: decideType(reading.docTypeDecision),
    documentSubtype,
    documentSubtypeCandidates: [
      { value: documentSubtype, source: SOURCE, confidence: CONFIDENCE, score: 9, reason: SOURCE },
    ],
    providerName: seller?.value ?? null,
    providerCandidates: seller ? [toIssuer(seller, text)] : [],
    ...NO_DATES,
    issueDate: day?.value ?? null,
    dateDecision: decideDate(day),
    amount,
    currency: total && currency,
    financialDecision: createFinancialDecisionFromSignal(
      { confidence: CONFIDENCE, evidence: total?.evidence ?? null },
      { amount, currency, strategy: SOURCE },
    ),
    // A receipt belongs to whoever keeps it, and doesn't say who that is.
    ownerName: null,
    ownerDecision: createOwnerDecisionFromSignals([], { strategy: SOURCE }),
    partyDecision: createPartyDecisionFromSignals([], { strategy: SOURCE }),
    authorName: null,
    entityFacts: place ? [toPlace(place, text)] : [],
  } satisfies HeuristicExtraction;
  return { ...receipt, documentProfile: resolveExtractionDocumentProfile(text, receipt) };
}

function decideType(decision: DocTypeDecision): DocTypeDecision {
  return {
    ...decision,
    type: docType,
    profileId: 'invoice_receipt',
    confidence: CONFIDENCE,
    source: SOURCE,
    reason: 'signs_of_a_till',
    contains: [],
    alternatives: [],
    contested: false,
    candidateCount: 1,
  };
}

function decideDate(day: ReceiptDay | null): DateDecision {
  const nothing = createDateDecisionFromSignals(null, { strategy: SOURCE });
  if (!day) return nothing;
  const issueDate = {
    status: 'accepted',
    confidence: CONFIDENCE,
    reason: 'day_of_sale',
    source: SOURCE,
    ambiguous: false,
    ...day,
  } as const;
  return { ...nothing, fields: { ...nothing.fields, issueDate } };
}

function toIssuer({ value, evidence }: HeadValue, text: string): ProviderCandidate {
  return {
    value,
    source: SOURCE,
    reason: 'seller_in_head',
    confidence: CONFIDENCE,
    score: 10,
    providerRole: 'explicit_issuer',
    documentRole: 'issuer',
    evidence,
    evidenceRef: findEvidenceRef(text, evidence),
    status: 'accepted',
  };
}

function toPlace({ value, evidence }: HeadValue, text: string): EntityFact {
  return {
    id: 'receipt_place',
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
    reason: 'address_in_head',
  };
}

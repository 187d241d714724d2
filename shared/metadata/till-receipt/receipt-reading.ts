/*
 * Turns the result of the general rules into that of a receipt, by overwriting fields of a copy.
 * The parts read from the receipt each supply a value and, where found, its proof; a part that is
 * null leaves null or an empty list, never the earlier guess. The document profile comes last,
 * since it is resolved from the overwritten fields.
 */
import { DATE_ROLES } from '../date-metadata/date-roles.ts';
import { createOwnerDecision } from '../field-resolution/name-resolution.ts';
import { createPartyDecisionFromSignals } from '../field-resolution/party-decision.ts';
import { addressOfForm, type FormProof, issuerOfForm, subtypeOfForm, withIssueDay } from '../form-values.ts';
import { createDateDecisionFromSignals } from '../heuristic-extraction/dates/date-decision.ts';
import { resolveExtractionDocumentProfile } from '../heuristic-extraction/extraction-profile.ts';
import { createFinancialDecisionFromSignal } from '../heuristic-extraction/numbers/financial-decision.ts';
import type { DocTypeDecision } from '../records/classification-records.ts';
import type { ExtractedDates } from '../records/extraction-result.ts';
import type { HeuristicExtraction } from '../records/heuristic-extraction.ts';
import type { TillReceipt } from './till-receipt.ts';

const SOURCE = 'till_receipt';
const CONFIDENCE = 0.92;
/**
 * Source and confidence are the same for each proof, so only the reason tells them apart.
 */
const provenBy = (reason: string): FormProof => ({ source: SOURCE, reason, confidence: CONFIDENCE });
const docType = 'Other';
const documentSubtype = 'Receipt';
/**
 * Object.fromEntries loses the names of the keys, so the cast hides from the type checker a date
 * field that DATE_ROLES lacks.
 */
const NO_DATES = Object.fromEntries(DATE_ROLES.map((role) => [role, null])) as unknown as ExtractedDates;

/** The reading with what a till's receipt proves in place of what the rules for other papers made of it. */
export function withTillReceipt(
  reading: HeuristicExtraction,
  text: string,
  { seller, place, day, total, currency }: TillReceipt,
): HeuristicExtraction {
  // With `??` a total of 0 stays 0, and only a missing total gives null. The currency below
  // depends on the total too: "MYR" without a total becomes null.
  const amount = total?.amount ?? null;
  const noDates = createDateDecisionFromSignals(null, { strategy: SOURCE });
  // Order matters here: `reading` is spread first so that later fields replace its own, and
  // NO_DATES stands before `issueDate` so that its nulls can't erase the day of the sale.
  const receipt = {
    ...reading,
    docType,
    docTypeDecision: decideType(reading.docTypeDecision),
    documentSubtype,
    documentSubtypeCandidates: [subtypeOfForm(documentSubtype, SOURCE, CONFIDENCE)],
    providerName: seller?.value ?? null,
    providerCandidates: seller ? [issuerOfForm(seller, provenBy('seller_in_head'), text)] : [],
    ...NO_DATES,
    issueDate: day?.value ?? null,
    dateDecision: day ? withIssueDay(noDates, day, provenBy('day_of_sale')) : noDates,
    amount,
    currency: total && currency,
    financialDecision: createFinancialDecisionFromSignal(
      { confidence: CONFIDENCE, evidence: total?.evidence ?? null },
      { amount, currency, strategy: SOURCE },
    ),
    // A receipt belongs to whoever keeps it, and doesn't say who that is.
    ownerName: null,
    ownerDecision: createOwnerDecision([], SOURCE),
    partyDecision: createPartyDecisionFromSignals([], { strategy: SOURCE }),
    authorName: null,
    entityFacts: place ? [addressOfForm('receipt_place', place, provenBy('address_in_head'), text)] : [],
  } satisfies HeuristicExtraction;
  return { ...receipt, documentProfile: resolveExtractionDocumentProfile(text, receipt) };
}

/**
 * Fields not named here keep their earlier values; the rivals are emptied and the count set to 1,
 * so that the decision reads as uncontested.
 */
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

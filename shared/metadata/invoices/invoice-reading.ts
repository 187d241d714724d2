import { findEvidenceRef } from '../evidence-refs.ts';
import { comparableIdentifier } from '../field-resolution/identifier-resolution.ts';
import { settleName } from '../field-resolution/name-resolution.ts';
import {
  addressOfForm,
  type FormProof,
  type FormValue,
  issuerOfForm,
  subtypeOfForm,
  withIssueDay,
} from '../form-values.ts';
import { resolveExtractionDocumentProfile } from '../heuristic-extraction/extraction-profile.ts';
import { createIdentifierDecisionFromSignals } from '../heuristic-extraction/numbers/identifier-decision.ts';
import type { HeuristicExtraction } from '../records/heuristic-extraction.ts';
import type { Invoice } from './invoice.ts';

const SOURCE = 'invoice_form';
const CONFIDENCE = 0.9;
const NUMBER_KEY = 'invoice_number';
const provenBy = (reason: string): FormProof => ({ source: SOURCE, reason, confidence: CONFIDENCE });

/** The reading with what the form of an invoice tells, where the rules for all papers left it open. */
export function withInvoice(
  reading: HeuristicExtraction,
  text: string,
  invoice: Invoice,
): HeuristicExtraction {
  const { seller, place, day, number } = invoice;
  const isSellerOpen = settleName(reading.providerCandidates).status !== 'accepted';
  const completed = {
    ...reading,
    ...(reading.documentSubtype === null && {
      documentSubtype: 'Invoice',
      documentSubtypeCandidates: [subtypeOfForm('Invoice', SOURCE, CONFIDENCE)],
    }),
    ...(seller &&
      isSellerOpen && {
        providerName: seller.value,
        providerCandidates: [issuerOfForm(seller, provenBy('seller_of_invoice'), text)],
      }),
    ...(reading.issueDate === null &&
      day && {
        issueDate: day.value,
        dateDecision: withIssueDay(reading.dateDecision, day, provenBy('day_of_invoice')),
      }),
    ...(number && withNumber(reading, number, text)),
    entityFacts: [
      ...(reading.entityFacts ?? []),
      ...(place ? [addressOfForm('invoice_place', place, provenBy('address_of_seller'), text)] : []),
    ],
  };
  return { ...completed, documentProfile: resolveExtractionDocumentProfile(text, completed) };
}

/**
 * An invoice goes by its own number; those of an account or a customer stand on many. Where that number begins and ends is
 * told by the reader of all numbers: the form sees it only up to a blank.
 */
function withNumber(
  { identifierDecision }: HeuristicExtraction,
  { value: seen, evidence }: FormValue,
  text: string,
): Partial<HeuristicExtraction> {
  const items = identifierDecision.items ?? [];
  const known = items.find((item) => item.key === NUMBER_KEY && isPartOf(seen, item.value));
  if (known?.status === 'accepted' && known.isPrimaryDocumentId) return {};
  const value = known?.value ?? seen;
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

function isPartOf(value: string, whole: string): boolean {
  return comparableIdentifier(whole).includes(comparableIdentifier(value));
}

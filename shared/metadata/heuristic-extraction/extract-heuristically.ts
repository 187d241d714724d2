import type { CalendarDay } from '../../time/calendar-days.ts';
import { DATE_ROLES } from '../date-metadata/date-roles.ts';
import type { DateSignals } from '../date-metadata/date-signals.ts';
import {
  type CatalogueHeadingMatch,
  findCatalogueHeadingDocument,
} from '../document-type/document-subtype.ts';
import {
  DEFAULT_TYPE,
  type DocTypeCandidate,
  decideDocumentType,
} from '../document-type/document-type-decision.ts';
import type { DocType } from '../document-type/document-types.ts';
import { dollarCurrencyOf, extractCurrencyFallback, rupeesOf } from '../financial-metadata/currencies.ts';
import { extractFinancialSignal } from '../financial-metadata/financial-signal.ts';
import { extractFinancialSignalFromLabelValues } from '../financial-metadata/label-value-amounts.ts';
import { trustPlainCaption } from '../financial-metadata/plain-captions.ts';
import type { IdentityPaper } from '../identity-papers/identity-paper.ts';
import { readIdentityPaper } from '../identity-papers/read-identity-paper.ts';
import { readInvoice } from '../invoices/invoice.ts';
import { withInvoice } from '../invoices/invoice-reading.ts';
import type { DocTypeDecision, DocumentProfile } from '../records/classification-records.ts';
import type { FinancialDecision } from '../records/field-decision.ts';
import type { HeuristicExtraction } from '../records/heuristic-extraction.ts';
import type { LabelValueSignal } from '../records/label-value-signal.ts';
import { readSearchedFacts } from '../searched-facts.ts';
import { withTillReceipt } from '../till-receipt/receipt-reading.ts';
import { readTillReceipt } from '../till-receipt/till-receipt.ts';
import { type HeuristicReaderSources, readDocumentPairs } from './captions/document-pairs.ts';
import { findLabelValue } from './captions/label-value-signals.ts';
import { createDateDecisionFromSignals } from './dates/date-decision.ts';
import {
  applyLayoutDateFallback,
  applyPaymentDueDate,
  applyPeriodOfValidity,
  applyPropertyDateFallback,
  extractDateSignals,
  findPaymentDueDate,
  withoutMentionedExpiry,
} from './dates/date-signals.ts';
import { resolveExtractionDocumentProfile } from './extraction-profile.ts';
import { detectAuthor } from './issuer/author.ts';
import { type DocumentProvider, readDocumentProvider } from './issuer/document-provider.ts';
import { readDocumentIdentifiers } from './numbers/document-identifiers.ts';
import { createFinancialDecisionFromSignal } from './numbers/financial-decision.ts';
import { withIdentityPaperDates } from './numbers/identity-paper-signals.ts';
import { extractGender } from './owner/gender.ts';
import { readDocumentPeople } from './parties/document-people.ts';
import { pickPersonLikeName } from './parties/party-names.ts';
import { readRelationshipNames } from './parties/relationship-names.ts';
import { summarizeLabelValueSignals, summarizeLayoutDiagnostics } from './signal-summaries.ts';
import { withoutBookedRows } from './text/booked-rows.ts';
import { type DocumentTextOptions, type DocumentTexts, prepareDocumentTexts } from './text/document-texts.ts';
import { findEvidenceRef } from './text/evidence-refs.ts';
import { resolveDocumentTitle } from './title/document-title.ts';
import { classifyDocType, collectDocTypeCandidates } from './type/doc-type-candidates.ts';
import { type DocumentSubtype, readDocumentSubtype, readHeadings } from './type/document-subtype-reading.ts';
import {
  docTypeForSpecificDocumentProfile,
  docTypeForSpecificDocumentSubtype,
} from './type/implied-doc-type.ts';

export interface HeuristicOptions extends DocumentTextOptions {
  readonly today: CalendarDay;
  readonly readerSources?: HeuristicReaderSources | null;
}

const strategy = 'heuristic';
const IDENTITY_PAPER: DocTypeCandidate = {
  type: 'Identity',
  profileId: 'identity_document',
  signal: 'identity_paper_form',
  matchedTerms: [],
};
const NO_SUBTYPE: DocumentSubtype = { value: null, isCaptioned: false, isMentioned: false };
const MENTIONS: ReadonlySet<string> = new Set([
  'identity_keyword',
  'travel_document',
  'bank_statement',
  'banking_keyword',
  'medical_bill',
  'medical_context',
  'insurance_policy',
  'tax_filing',
]);
/** The paper itself says so. */
const OWN_WORDS: ReadonlySet<string> = new Set(['catalogue_heading', 'course_certificate']);
/** Whoever is paid for something writes these. */
const OF_EVERY_TYPE = /^(?:(?:tax )?invoice|receipt|payment record)$/i;
const MANY_TYPES = 4;
const HEADED = /^(?:headed|metered)_/;
const LEAST_PROVIDER_CONFIDENCE = 0.75;
const AMOUNT_SCAN = { minScore: 6, maxLines: 900, maxScanLines: 6000, fullTextScan: true };
const NAMED_DOLLARS = /\bUSD\b|\bUS ?\$/;
const SEVERAL_SUMS = /[$€£]\s?\d[\d.,]*\s+[$€£]\s?\d/;
const AUTHOR_CAPTIONS = ['author', 'prepared by', 'preparer'];

/**
 * Reads a document without a model: what it is, and every field that its text proves, each with the decision that says
 * how sure it is. A document without text gives the same record with nothing found.
 */
export function extractHeuristically(text: unknown, options: HeuristicOptions): HeuristicExtraction {
  const { today, readerSources, metadataFocus = null } = options;
  const texts = prepareDocumentTexts(text, options);
  const paper = readIdentityPaper(texts, { currentYear: today.year });
  const pairs = readDocumentPairs(texts, readerSources);
  const signals = pairs.merged;

  const docTypeDecision = paper
    ? decideDocumentType([IDENTITY_PAPER])
    : classifyDocType(texts.classification);
  const classifiedType = docTypeDecision.type;
  const heading = findCatalogueHeadingDocument(texts.metadata);
  const provider = readDocumentProvider(texts, signals);
  const providerName = provider.name;
  const due = findPaymentDueDate(texts.metadata);
  const printedDates = readDates(texts, signals, classifiedType, paper, today);
  const dates = applyPaymentDueDate(printedDates, due, classifiedType);
  const dateDecision = createDateDecisionFromSignals(dates, { strategy, text: texts.metadata });
  const financialDecision = readAmount(texts, signals);
  const identifierDecision = readDocumentIdentifiers(texts, pairs, classifiedType, paper);

  // A list of papers to bring speaks of many kinds and is none of them.
  const isNote =
    docTypeDecision.contested &&
    heading === null &&
    !OWN_WORDS.has(docTypeDecision.evidence?.signals[0] ?? '') &&
    providerName === null &&
    financialDecision.amount === null &&
    !identifierDecision.items?.length &&
    DATE_ROLES.every((role) => dates[role] === null);
  const isUntyped = isNote || isOfManyTypes(docTypeDecision, heading);
  const subtype = isUntyped
    ? NO_SUBTYPE
    : paper
      ? { value: paper.subtype, isCaptioned: true, isMentioned: false }
      : readDocumentSubtype(texts, signals, classifiedType, heading);
  const documentSubtype = subtype.value;
  const title = resolveDocumentTitle({
    ...texts,
    labelValueSignals: signals,
    providerName,
    documentSubtype: subtype.isMentioned ? null : documentSubtype,
  });
  const authorName = pickPersonLikeName(
    findLabelValue(signals, AUTHOR_CAPTIONS),
    detectAuthor(texts.metadata),
  );

  // The profile is resolved with the type as it was classified, and may then speak for a better one.
  const resolvedProfile = resolveExtractionDocumentProfile(texts.metadata, {
    docType: isUntyped ? DEFAULT_TYPE : classifiedType,
    documentSubtype,
    documentTitle: title.value,
    providerName,
    identifierDecision,
    financialDecision,
  });
  const documentProfile = profileOfHeading(docTypeDecision, resolvedProfile);
  const docType = isUntyped
    ? DEFAULT_TYPE
    : promoteDocType(
        docTypeDecision,
        subtype.isMentioned ? null : documentSubtype,
        documentProfile,
        heading,
        collectDocTypeCandidates(readHeadings(texts)),
      );
  const people = readDocumentPeople(texts, pairs, paper, {
    docType,
    profileId: documentProfile.id,
    providerName,
    authorName,
  });

  const fields = {
    docType,
    documentSubtype,
    providerName,
    documentTitle: title.value,
    ownerName: people.ownerName,
    primaryIdentifier: identifierDecision.items?.[0] ?? null,
    issueDate: dateDecision.fields.issueDate.value ?? null,
    expiryDate: dates.expiryDate,
    amount: financialDecision.amount,
    currency: financialDecision.amount === null ? null : financialDecision.currency,
  };
  const confidence = overallConfidence(fields);
  const reading: HeuristicExtraction = {
    ...fields,
    docTypeDecision,
    documentSubtypeCandidates: subtypeCandidates(subtype, confidence),
    providerCandidates: providerCandidates(provider, texts.metadata, confidence),
    renewalDate: dates.renewalDate,
    dateOfBirth: dates.dateOfBirth,
    generatedDate: dates.generatedDate,
    eventDate: dates.eventDate,
    registrationDate: dates.registrationDate,
    statementStartDate: dates.statementStartDate,
    statementEndDate: dates.statementEndDate,
    dateDecision,
    gender: extractGender(texts.metadata, signals, classifiedType),
    ...readRelationshipNames(signals, people.ownerName),
    documentTitleSource: title.source,
    documentTitleConfidence: title.confidence,
    documentTitleCandidates: title.candidates.map((candidate) => ({
      confidence: title.confidence,
      ...candidate,
    })),
    labelValueSignals: summarizeLabelValueSignals(signals),
    layoutDiagnostics: pairs.isLayoutRead ? summarizeLayoutDiagnostics(pairs.layout, signals) : null,
    ownerDecision: people.ownerDecision,
    partyDecision: people.partyDecision,
    authorName,
    metadataFocus,
    financialDecision,
    identifierDecision,
    documentProfile,
    entityFacts: readSearchedFacts(texts.metadata, {
      due,
      // Which column of a table is to be paid, its row does not tell.
      amount: SEVERAL_SUMS.test(financialDecision.evidence ?? '') ? null : financialDecision.amount,
    }),
    confidence,
  };
  const receipt = paper ? null : readTillReceipt(texts.metadata, today);
  if (receipt) return withTillReceipt(reading, texts.metadata, receipt);
  const mayBeInvoice = !paper && (documentSubtype === null || /^(?:tax )?invoice$/i.test(documentSubtype));
  const invoice = mayBeInvoice ? readInvoice(texts.metadata, today, documentSubtype !== null) : null;
  return invoice ? withInvoice(reading, texts.metadata, invoice) : reading;
}

/** Each stage fills what the one before it left open; only a date of an identity paper's own form replaces one. */
function readDates(
  { metadata }: DocumentTexts,
  signals: readonly LabelValueSignal[],
  docType: DocType,
  paper: IdentityPaper | null,
  today: CalendarDay,
): DateSignals {
  const printed = applyPropertyDateFallback(extractDateSignals(metadata, today), metadata, docType);
  const captioned = applyLayoutDateFallback(printed, signals, metadata);
  const own = applyPeriodOfValidity(withoutMentionedExpiry(captioned, metadata, docType), docType);
  return withIdentityPaperDates(own, paper);
}

/** The amount that a line states, or else a captioned value: OCR may put caption and amount on different lines. */
function readAmount({ metadata }: DocumentTexts, signals: readonly LabelValueSignal[]): FinancialDecision {
  const ofLines = extractFinancialSignal(withoutBookedRows(metadata), AMOUNT_SCAN);
  const ofPairs = ofLines.amount === null ? extractFinancialSignalFromLabelValues(signals) : null;
  const candidates = [...(ofPairs?.candidates ?? []), ...ofLines.candidates];
  const signal = trustPlainCaption({ ...(ofPairs?.amount ? ofPairs : ofLines), candidates });
  const printed =
    signal.amount === null
      ? null
      : (signal.currency ?? extractCurrencyFallback(metadata) ?? rupeesOf(metadata));
  const dollars = dollarCurrencyOf(metadata);
  // What is printed beside the figure says more than the country that the paper names.
  const inDollars = (currency: string | null, evidence: string | null = signal.evidence) =>
    currency === 'USD' && !NAMED_DOLLARS.test(evidence ?? '') ? dollars : currency;
  const items = signal.items.map((item) => ({ ...item, currency: inDollars(item.currency, item.evidence) }));
  return createFinancialDecisionFromSignal(
    { ...signal, items, currency: inDollars(signal.currency) },
    { amount: signal.amount, currency: inDollars(printed), strategy },
  );
}

/** The type that the subtype or the profile implies, for a document that nothing typed. */
function promoteDocType(
  decision: DocTypeDecision,
  documentSubtype: string | null,
  profile: DocumentProfile,
  heading: CatalogueHeadingMatch | null,
  headed: readonly DocTypeCandidate[],
): DocType {
  const { type, candidateCount, reason, alternatives } = decision;
  const isOpen = type === 'Other' && candidateCount === 0 && heading?.docType !== 'Other';
  const implied =
    docTypeForSpecificDocumentSubtype(documentSubtype) ?? docTypeForSpecificDocumentProfile(profile);
  // Of several types with evidence, the one whose document heads the page.
  const named = heading && (docTypeForSpecificDocumentSubtype(heading.label) ?? heading.docType);
  const isSettled =
    reason === 'contested_no_adjudicator' && alternatives.some((alternative) => alternative.type === named);
  const settled = (isOpen && implied) || (isSettled && named) || typeBeyondKeywords(decision);
  if (settled) return settled;
  const isTold = documentSubtype !== null && !OF_EVERY_TYPE.test(documentSubtype);
  return isTold || !restsOnMention(decision) ? type : typeByHeadings(decision, headed);
}

/** Whether words of so many types stand together that only the paper's own heading could tell, and it has none. */
function isOfManyTypes(
  { alternatives, evidence }: DocTypeDecision,
  heading: CatalogueHeadingMatch | null,
): boolean {
  return alternatives.length >= MANY_TYPES && !heading && !HEADED.test(evidence?.signals[0] ?? '');
}

/** What a page calls itself also says which of the profiles is its own. */
function profileOfHeading(
  { evidence, profileId }: DocTypeDecision,
  profile: DocumentProfile,
): DocumentProfile {
  const isHeaded = HEADED.test(evidence?.signals[0] ?? '');
  const own = isHeaded && profile.candidates.find(({ id }) => id === profileId);
  return own
    ? { ...profile, id: own.id, label: own.label, confidence: own.confidence, ambiguous: false }
    : profile;
}

/**
 * Whether all that speaks for the type are words that stand on papers of every type, as "passport" and "account", or signs
 * beside which others speak for another type.
 */
function restsOnMention({ evidence, contested }: DocTypeDecision): boolean {
  const signals = evidence?.signals ?? [];
  if (signals.length === 0 || signals.some((signal) => OWN_WORDS.has(signal) || HEADED.test(signal)))
    return false;
  return contested || signals.every((signal) => MENTIONS.has(signal));
}

/** Of the types that the text speaks of, the one that the paper's headings speak of too. */
function typeByHeadings(
  { type, evidence, alternatives }: DocTypeDecision,
  headed: readonly DocTypeCandidate[],
): DocType {
  const named = headed.filter(({ signal }) => !isKeyword(signal));
  const isOwn = (candidate: DocTypeCandidate) => candidate.type === type;
  // A single sign needs headings that speak of nothing else.
  const isHeaded =
    evidence?.signals.length === 1
      ? named.length > 0 && headed.every(isOwn)
      : (named.length > 0 ? named : headed).some(isOwn);
  if (isHeaded) return type;
  const sure = new Set(
    named.filter(({ signal }) => !MENTIONS.has(signal)).map((candidate) => candidate.type),
  );
  return alternatives.find((alternative) => sure.has(alternative.type))?.type ?? DEFAULT_TYPE;
}

function isKeyword(signal: string): boolean {
  return signal.endsWith('_keyword');
}

/** A type that single words speak for gives way to one that the document's form shows. */
function typeBeyondKeywords({ reason, evidence, alternatives }: DocTypeDecision): DocType | undefined {
  if (reason !== 'contested_no_adjudicator' || !evidence?.signals.every(isKeyword)) return undefined;
  return alternatives.find(({ signals }) => !signals.every(isKeyword))?.type;
}

/** By how many of the main fields are filled. */
function overallConfidence(
  fields: Readonly<Record<string, unknown>> & { readonly docType: DocType },
): number {
  const filled = Object.values(fields).filter((value) => value !== null && value !== 'Other').length;
  return Math.min(82, 35 + 12 * filled) / 100;
}

function subtypeCandidates({ value, isCaptioned, isMentioned }: DocumentSubtype, confidence: number) {
  if (!value) return [];
  return [
    {
      value,
      source: isCaptioned ? 'label_value_subtype' : 'subtype_signal',
      confidence,
      score: isCaptioned ? 9 : 7,
      reason: isCaptioned ? 'label_value_subtype' : 'deterministic_subtype',
      ...(isMentioned && { status: 'needs_review' as const }),
    },
  ];
}

/** Every issuer, and behind them the chosen provider under one name, whoever supplied it. */
function providerCandidates({ name, issuers }: DocumentProvider, text: string, confidence: number) {
  if (!name) return issuers;
  const chosen = {
    value: name,
    source: 'deterministic_provider',
    // How much else was found says nothing against a name in the letterhead.
    confidence: Math.max(confidence, LEAST_PROVIDER_CONFIDENCE),
    score: 8,
    reason: 'heuristic_provider',
    evidence: name,
    evidenceRef: findEvidenceRef(text, name),
  };
  return [...issuers, chosen];
}

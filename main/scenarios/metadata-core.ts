/*
 * Derives from a finished scenario document the two records that a reading would have left: the
 * metadata core, with a note of quality for each field, and the reliability, with a verdict for
 * each group of values. Both write absent values as null or undefined and leave it to
 * `withoutBlanks` to drop them at the end. Confidences the document does not give are replaced by
 * fixed defaults.
 */
import { isRecord, type JsonRecord } from '@korvano/shared/json/records.ts';
import type { ExtractionReliability, Finding, MetadataCore } from '@korvano/shared/metadata/notes.ts';
import { isoTimestampFromNow } from './relative-dates.ts';
import type { ScenarioDocument } from './scenario-document.ts';

/** What a reading of the document would have made of it. */
export function buildMetadataCore(document: ScenarioDocument): MetadataCore {
  // The default turns a missing amount into null, so one test below covers both; an amount of 0 is
  // kept and noted.
  const { metadata: read, amount = null } = document;
  const { primaryIdentifier: identifier, primaryLocation: location } = read;
  const title = read.documentTitle ?? document.title;
  // Held once because the decision and the field quality have to show the same number.
  const locationConfidence = read.locationConfidence ?? 0.86;
  const financialConfidence = read.financialConfidence ?? 0.82;
  // Entries written as `value && …` yield the absent value itself when there is none, which is
  // then dropped. A document without a location thus has neither a `locationDecision` nor a
  // quality entry for it.
  return withoutBlanks({
    version: 'e2e-v1',
    generatedAt: isoTimestampFromNow(0),
    source: 'e2e_seed',
    documentTitle: title,
    documentTitleSource: 'e2e_seed',
    documentTitleConfidence: read.titleConfidence ?? 0.96,
    documentSubtype: read.documentSubtype,
    docType: document.docType,
    providerName: document.providerName,
    ownerName: read.ownerName,
    authorName: read.authorName,
    primaryIdentifier: identifier,
    primaryLocation: location,
    locationDecision: location && {
      status: 'accepted',
      confidence: locationConfidence,
      selected: { label: 'Primary Location', value: location, confidence: locationConfidence },
      source: 'e2e_seed',
    },
    issueDate: document.issueDate,
    expiryDate: document.expiryDate,
    renewalDate: document.renewalDate,
    statementStartDate: document.statementPeriodStart,
    statementEndDate: document.statementPeriodEnd,
    confidence: read.compositeConfidence ?? document.extractionConfidence,
    fieldQuality: {
      documentTitle: quality('Document Title', title, read.titleConfidence ?? 0.96),
      providerName: quality(
        'Provider / Issuer',
        document.providerName ?? null,
        read.providerConfidence ?? 0.97,
      ),
      ownerName: read.ownerName && quality('Owner / Subject', read.ownerName, read.ownerConfidence ?? 0.9),
      primaryLocation: location && quality('Primary Location', location, locationConfidence),
      primaryIdentifier:
        identifier && quality(identifier.label, identifier.value, identifier.confidence, 'needs_review'),
      issueDate:
        document.issueDate && quality('Issue Date', document.issueDate, read.issueDateConfidence ?? 0.88),
      expiryDate:
        document.expiryDate && quality('Expiry Date', document.expiryDate, read.expiryDateConfidence ?? 0.96),
      amount: amount === null ? null : quality('Amount', String(amount), financialConfidence),
      currency: document.currency && quality('Currency', document.currency, financialConfidence),
    },
  });
}

/** How far the values are to be trusted, as the readers note it beside them. */
export function buildReliability(document: ScenarioDocument): ExtractionReliability {
  const { metadata: read, extractionConfidence, amount = null, currency, reviewRequired } = document;
  const { primaryIdentifier: identifier, primaryLocation: location } = read;
  const locationConfidence = read.locationConfidence ?? 0.86;
  // A missing date gives null and its entry disappears, while the `dates` group around it stays
  // even with no field left.
  const date = (value: string | null | undefined, confidence: number) =>
    value ? { status: 'accepted', value, confidence } : null;
  // Two limits decide here, and both include the number itself. An extraction of 0.9 is 'high' and
  // 0.89 'medium', which is also the band for all lower values. An identifier at 0.8 is accepted,
  // while the lease's 0.79 needs a review. The policy status follows the review flag alone,
  // whatever the confidences say.
  return withoutBlanks({
    version: 'e2e-v1',
    generatedAt: new Date().toISOString(),
    source: 'e2e_seed',
    policy: {
      status: reviewRequired ? 'needs_review' : 'accepted',
      compositeConfidence: extractionConfidence,
      confidenceBand: extractionConfidence >= 0.9 ? 'high' : 'medium',
      reason: 'e2e_seeded_document',
    },
    owner: read.ownerName && {
      status: 'accepted',
      value: read.ownerName,
      confidence: read.ownerConfidence ?? 0.9,
    },
    location: location && {
      status: 'accepted',
      confidence: locationConfidence,
      selected: { label: 'Primary Location', value: location, confidence: locationConfidence },
    },
    identifiers: identifier && {
      status: identifier.confidence >= 0.8 ? 'accepted' : 'needs_review',
      items: [identifier],
    },
    dates: {
      status: 'accepted',
      fields: {
        issueDate: date(document.issueDate, read.issueDateConfidence ?? 0.88),
        expiryDate: date(document.expiryDate, read.expiryDateConfidence ?? 0.9),
        renewalDate: date(document.renewalDate, 0.86),
      },
    },
    financial:
      amount === null
        ? null
        : { status: 'accepted', amount, currency, confidence: read.financialConfidence ?? 0.82 },
  });
}

/** The record without its empty members, at every depth of it; lists stay as they are. */
export function withoutBlanks(record: JsonRecord): JsonRecord {
  // Only null and undefined count as blank: 0, false and empty strings stay. From { a: null, b: {
  // c: undefined, d: 0 } } remains { b: { d: 0 } }.
  const members = Object.entries(record).filter(([, value]) => value !== null && value !== undefined);
  // Builds new records on the way down, so the one passed in is not changed. A nested record that
  // loses all its members stays as an empty one.
  return Object.fromEntries(
    members.map(([name, value]) => [name, isRecord(value) ? withoutBlanks(value) : value]),
  );
}

/**
 * The status doubles as the reason. Only the primary identifier passes one of its own,
 * 'needs_review', whatever its confidence; the other fields take the default.
 */
function quality(label: string, value: string | null, confidence: number, status = 'accepted'): Finding {
  return { label, value, confidence, source: 'e2e_seed', status, reason: status };
}

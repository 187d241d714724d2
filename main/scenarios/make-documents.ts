/*
 * Turns document plans into scenario documents in two steps: first the document without facts,
 * with day offsets made into dates, then its facts, which are read from that document. Protected
 * documents take the same path and have their locked state laid over the result.
 */
import type { CommonFact, DocumentPlan } from './document-plans.ts';
import { blockedPipeline, PASSWORD_NEEDED } from './pipeline-states.ts';
import { isoDateFromNow, isoTimestampFromNow } from './relative-dates.ts';
import { fact, type ScenarioDocument, type ScenarioFact } from './scenario-document.ts';

/**
 * The stage at which the fact makers below see a document: all but its facts.
 */
type Planned = Omit<ScenarioDocument, 'facts'>;

/**
 * Typed as a record over `CommonFact`, so a new name there does not compile until it has a maker
 * here. A missing value becomes an empty string; the fact is not left out.
 */
const COMMON_FACTS: Readonly<Record<CommonFact, (document: Planned, identifierKey: string) => ScenarioFact>> =
  {
    title: ({ title, metadata }) =>
      fact('document_title', 'Document Title', title, 'classification', metadata.titleConfidence ?? 0.96),
    owner: ({ metadata }) =>
      fact(
        'owner_name',
        'Owner / Subject',
        metadata.ownerName ?? '',
        'person',
        metadata.ownerConfidence ?? 0.9,
      ),
    // None of the plans sets a provider confidence, so 0.97 applies to all of them.
    provider: ({ providerName, metadata }) =>
      fact(
        'provider_name',
        'Provider / Issuer',
        providerName ?? '',
        'organization',
        metadata.providerConfidence ?? 0.97,
      ),
    location: ({ metadata }) =>
      fact(
        'primary_location',
        'Primary Location',
        metadata.primaryLocation ?? '',
        'location',
        metadata.locationConfidence ?? 0.86,
      ),
    expiry: ({ expiryDate, metadata }) =>
      fact(
        'expiry_date',
        'Expiry Date',
        expiryDate ?? '',
        'date',
        metadata.expiryDateConfidence ?? 0.96,
        'date',
      ),
    renewal: ({ renewalDate }) =>
      fact('renewal_date', 'Renewal Date', renewalDate ?? '', 'date', 0.86, 'date'),
    // The only maker that uses the key, as an identifier may be a policy number in one plan and a
    // tax year in another.
    identifier: ({ metadata }, factKey) => {
      const { label = '', value = '', confidence = 0 } = metadata.primaryIdentifier ?? {};
      return fact(factKey, label, value, 'identifier', confidence);
    },
  };

export function makeDocuments(plans: readonly DocumentPlan[]): ScenarioDocument[] {
  return plans.map(makeDocument);
}

/** A document that rests until somebody gives its password. */
export function makeProtectedDocuments(plans: readonly DocumentPlan[]): ScenarioDocument[] {
  // The members below come after the spread and so replace what the plan gave, even through
  // `more`.
  return makeDocuments(plans).map((document) => ({
    ...document,
    status: 'password_required',
    reviewRequired: true,
    extractionSource: 'password_required',
    rawText: '',
    notes: [PASSWORD_NEEDED],
    passwordState: {
      version: 'v1',
      reason: 'document_password_required',
      lastAttemptAt: isoTimestampFromNow(-1),
      incorrectAttempts: 0,
      canRetry: true,
      lastErrorCode: 'document_password_required',
    },
    pipelineStatus: blockedPipeline(isoTimestampFromNow(-1)),
  }));
}

function makeDocument(plan: DocumentPlan): ScenarioDocument {
  const { issued, expires, renews, reviewedDaysAgo, amount, text, title } = plan;
  // Tests for undefined and not for a falsy value, because 0 means today.
  const dateOf = (days: number | undefined) => (days === undefined ? null : isoDateFromNow(days));
  const document: Planned = {
    id: plan.id,
    originalName: plan.file,
    extension: '.pdf',
    title,
    docType: plan.docType,
    providerName: plan.providerName,
    issueDate: dateOf(issued),
    expiryDate: dateOf(expires),
    renewalDate: dateOf(renews),
    statementPeriodStart: plan.period?.[0] ?? null,
    statementPeriodEnd: plan.period?.[1] ?? null,
    amount: amount ?? null,
    currency: amount === undefined ? null : 'USD',
    textSource: plan.readBy ?? 'qwen_vision_ocr',
    ocrConfidence: plan.ocrConfidence,
    extractionConfidence: plan.extractionConfidence,
    reviewedAt: reviewedDaysAgo === undefined ? null : isoTimestampFromNow(-reviewedDaysAgo),
    ...(plan.needsReview && { status: 'needs_review', reviewRequired: true }),
    rawText: [title, ...text].join('\n'),
    metadata: text.length > 0 ? { documentTitle: title, ...plan.metadata } : {},
  };
  // Has to follow the document, since the makers read its finished dates and metadata.
  const facts = plan.facts.map((one) =>
    typeof one === 'string' ? COMMON_FACTS[one](document, plan.identifierKey ?? 'primary_identifier') : one,
  );
  // `more` comes last so that it can replace any member.
  return { ...document, facts, ...plan.more };
}

import type { SuggestedQuestion } from '@korvano/shared/bridge/document-detail.ts';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { endsWithPayment } from '@korvano/shared/metadata/date-metadata/payment-due-date.ts';
import type { StoredFact } from '@korvano/shared/metadata/records/stored-fact.ts';
import { confidenceOf, numberOf } from '@korvano/shared/text/number-forms.ts';
import { textIn } from './detail-texts.ts';
import type { NormalizedMetadataCore } from './normalized-core.ts';
import {
  isDateFieldReliable,
  isFinancialReliable,
  MIN_SUGGESTION_CONFIDENCE,
  selectTopIdentifier,
} from './reliability.ts';

const MAX_QUESTIONS = 6;

export interface QuestionSources {
  readonly document: DocumentRecord;
  readonly core: NormalizedMetadataCore;
  readonly facts: readonly StoredFact[];
  readonly policy: JsonRecord | null;
  readonly financial: JsonRecord | null;
  readonly dates: JsonRecord | null;
  readonly identifiers: JsonRecord | null;
  readonly owner: JsonRecord | null;
}

/** Questions that the document can surely answer, the most useful first. */
export function buildSuggestedQuestions(sources: QuestionSources): SuggestedQuestion[] {
  const asked = new Set<string>();
  return candidatesOf(sources)
    .filter(({ question, confidence }) => {
      const isNew = !asked.has(question.toLowerCase());
      if (confidence < MIN_SUGGESTION_CONFIDENCE || !isNew) return false;
      asked.add(question.toLowerCase());
      return true;
    })
    .slice(0, MAX_QUESTIONS);
}

function candidatesOf(sources: QuestionSources): SuggestedQuestion[] {
  const { document, core, facts, policy, financial, owner } = sources;
  const base = confidenceOf(numberOf(policy?.['compositeConfidence']) ?? document.extractionConfidence ?? 0);
  const byCore = Math.max(base, core.confidence);
  const candidates: SuggestedQuestion[] = [];
  const offer = (isOffered: unknown, candidate: SuggestedQuestion) => {
    if (isOffered) candidates.push(candidate);
  };

  offer(core['providerName'], {
    id: 'provider',
    label: 'Who is the provider?',
    question: `Who is the provider or issuer for this ${document.docType?.toLowerCase() || 'document'}?`,
    confidence: byCore,
    reason: 'provider_detected',
  });
  offer(core['documentTitle'] && isOwnTitle(core, facts), {
    id: 'title',
    label: 'What is the document title?',
    question: 'What is the title of this document?',
    confidence: byCore,
    reason: 'title_detected',
  });
  offer(core['authorName'], {
    id: 'author',
    label: 'Who authored this document?',
    question: 'Who is listed as the author or preparer of this document?',
    confidence: byCore,
    reason: 'author_detected',
  });
  offer(core['ownerName'] && !owner?.['reviewRequired'], {
    id: 'owner',
    label: 'Who is this document about?',
    question: 'Who is the owner, person, or entity this document is about?',
    confidence: Math.max(byCore, confidenceOf(owner?.['confidence'])),
    reason: 'owner_detected',
  });
  candidates.push(...dateQuestions(sources, base));
  offer(document.amount !== null && isFinancialReliable(financial, base), {
    id: 'amount',
    label: 'What is the amount?',
    question: 'What is the primary amount or premium listed in this document?',
    confidence: Math.max(base, confidenceOf(financial?.['confidence'] ?? base)),
    reason: 'amount_reliable',
  });
  return [...candidates, ...identifierQuestion(sources)];
}

/** The document says its title itself: it was not made of the file's name or of the document's kind. */
function isOwnTitle(core: JsonRecord, facts: readonly StoredFact[]): boolean {
  const isMade = ['filename_fallback', 'schema_display_fallback'].includes(
    textIn(core['documentTitleSource']),
  );
  return (
    !isMade ||
    facts.some(
      ({ factKey, label }) =>
        factKey.trim().toLowerCase() === 'document_title' || label.trim().toLowerCase() === 'document title',
    )
  );
}

const DATE_QUESTIONS = [
  ['issue', 'issueDate', 'What is the issue or effective date on this document?'],
  ['expiry', 'expiryDate', 'What is the expiry or valid till date on this document?'],
  ['renewal', 'renewalDate', 'When is the next renewal date for this document?'],
] as const;

const PAYMENT_QUESTION = { id: 'due_date', label: 'When is it due?', question: 'When is this due?' };

function dateQuestions({ document, dates, facts }: QuestionSources, base: number): SuggestedQuestion[] {
  return DATE_QUESTIONS.flatMap(([kind, field, question]) => {
    if (!document[field] || !isDateFieldReliable(dates, field, base)) return [];
    const decided = membersOf(membersOf(dates?.['fields'])[field])['confidence'];
    return {
      id: `${kind}_date`,
      label: `What is the ${kind} date?`,
      question,
      confidence: Math.max(base, confidenceOf(decided ?? base)),
      reason: `${kind}_date_reliable`,
      ...(field === 'expiryDate' && endsWithPayment(facts, document.expiryDate) && PAYMENT_QUESTION),
    };
  });
}

function identifierQuestion({ identifiers }: QuestionSources): SuggestedQuestion[] {
  const identifier = selectTopIdentifier(identifiers);
  if (!identifier) return [];
  const label = textIn(identifier['label']) || 'key identifier';
  return [
    {
      id: 'identifier',
      label: `What is the ${label}?`,
      question: `What is the ${label} in this document?`,
      confidence: identifier.confidence,
      reason: 'identifier_reliable',
    },
  ];
}

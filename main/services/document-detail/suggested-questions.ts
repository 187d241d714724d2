import type { SuggestedQuestion } from '@korvano/shared/bridge/document-detail.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { StoredFact } from '@korvano/shared/metadata/records/stored-fact.ts';
import { confidenceOf } from '@korvano/shared/text/number-forms.ts';
import { findAskedFields } from '../questions/record-answer.ts';
import type { AskedPaper } from '../questions/told-field.ts';
import { textIn } from './detail-texts.ts';
import {
  isDateFieldReliable,
  isFinancialReliable,
  MIN_SUGGESTION_CONFIDENCE,
  selectTopIdentifier,
} from './reliability.ts';

const MAX_QUESTIONS = 6;

/** Questions that the document answers by what is known of it, the most useful first. */
export function buildSuggestedQuestions(paper: AskedPaper): SuggestedQuestion[] {
  const offered: SuggestedQuestion[] = [];
  for (const candidate of candidatesOf(paper)) {
    if (offered.length === MAX_QUESTIONS) break;
    const isNew = offered.every(
      ({ question }) => question.toLowerCase() !== candidate.question.toLowerCase(),
    );
    const isSure = candidate.confidence >= MIN_SUGGESTION_CONFIDENCE;
    if (isNew && isSure && findAskedFields(candidate.question, paper).length > 0) offered.push(candidate);
  }
  return offered;
}

function candidatesOf(paper: AskedPaper): SuggestedQuestion[] {
  const { document, core, facts } = paper;
  const { policy, financial, owner } = paper.decisions;
  const base = confidenceOf(policy?.compositeConfidence ?? document.extractionConfidence ?? 0);
  const byCore = Math.max(base, core.confidence);
  const candidates: SuggestedQuestion[] = [];
  const offer = (isOffered: unknown, candidate: SuggestedQuestion) => {
    if (isOffered) candidates.push(candidate);
  };

  offer(core.providerName, {
    id: 'provider',
    label: 'Who is the provider?',
    question: `Who is the provider or issuer for this ${kindOf(paper)}?`,
    confidence: byCore,
    reason: 'provider_detected',
  });
  offer(core.documentTitle && isOwnTitle(core, facts), {
    id: 'title',
    label: 'What is the document title?',
    question: 'What is the title of this document?',
    confidence: byCore,
    reason: 'title_detected',
  });
  offer(core.authorName, {
    id: 'author',
    label: 'Who authored this document?',
    question: 'Who is listed as the author or preparer of this document?',
    confidence: byCore,
    reason: 'author_detected',
  });
  offer(core.ownerName && !owner?.reviewRequired, {
    id: 'owner',
    label: 'Who is this document about?',
    question: 'Who is the owner, person, or entity this document is about?',
    confidence: Math.max(byCore, confidenceOf(owner?.confidence)),
    reason: 'owner_detected',
  });
  candidates.push(...dateQuestions(paper, base));
  offer(document.amount !== null && isFinancialReliable(financial, base), {
    id: 'amount',
    label: 'What is the amount?',
    question: 'What is the primary amount or premium listed in this document?',
    confidence: Math.max(base, confidenceOf(financial?.confidence ?? base)),
    reason: 'amount_reliable',
  });
  return [...candidates, ...identifierQuestion(paper)];
}

/** A paper of the type "Other" is of no kind that has a name. */
const kindOf = ({ known }: AskedPaper): string => {
  const kind = known.values.docType?.toLowerCase();
  return !kind || kind === 'other' ? 'document' : kind;
};

/** The document says its title itself: it was not made of the file's name or of the document's kind. */
function isOwnTitle(core: MetadataCore, facts: readonly StoredFact[]): boolean {
  const isMade = ['filename_fallback', 'schema_display_fallback'].includes(textIn(core.documentTitleSource));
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
  ['due', 'paymentDueDate', 'When is this due?'],
] as const;

function dateQuestions({ decisions, known }: AskedPaper, base: number): SuggestedQuestion[] {
  const { dates } = decisions;
  return DATE_QUESTIONS.flatMap(([kind, field, question]) => {
    if (!known.values[field] || !isDateFieldReliable(dates, field, base)) return [];
    const decided = dates?.fields?.[field]?.confidence;
    return {
      id: `${kind}_date`,
      label: kind === 'due' ? 'When is it due?' : `What is the ${kind} date?`,
      question,
      confidence: Math.max(base, confidenceOf(decided ?? base)),
      reason: `${kind}_date_reliable`,
    };
  });
}

function identifierQuestion({ decisions }: AskedPaper): SuggestedQuestion[] {
  const identifier = selectTopIdentifier(decisions.identifiers);
  if (!identifier) return [];
  const label = textIn(identifier.label) || 'key identifier';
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

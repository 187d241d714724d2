/*
 * Asks a model to settle a contested document type while giving its answer little power. The
 * reading is first checked for whether a question is needed, then the model is offered the rules'
 * type and its alternatives with the terms that matched, and an answer outside that list is
 * discarded. A valid answer confirms the type that the rules took, replaces the default type, or
 * leaves the reading as it was.
 */
import { findDocumentsByTerm } from '@korvano/shared/document-schema/document-catalogue.ts';
import {
  adjudicatedConfidence,
  DEFAULT_TYPE,
} from '@korvano/shared/metadata/document-type/document-type-decision.ts';
import type { DocType } from '@korvano/shared/metadata/document-type/document-types.ts';
import { resolveExtractionDocumentProfile } from '@korvano/shared/metadata/heuristic-extraction/extraction-profile.ts';
import type {
  DocTypeDecision,
  DocTypeEvidence,
} from '@korvano/shared/metadata/records/classification-records.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { startOfCleanText, textOf } from '@korvano/shared/text/text-forms.ts';
import { parseObjectWithin } from '../model/parse-answer.ts';
import { requiredObjectSchema } from '../model/schema-fragments.ts';
import type { AskModel } from './entity-questions.ts';

export interface AdjudicatedType {
  readonly type: DocType;
  /** As the model reports it. */
  readonly confidence: unknown;
}

const LONGEST_TEXT = 1200;
const MAX_TERMS = 8;
const MAX_TOKENS = 64;
const TIMEOUT_MS = 25_000;

/**
 * Lets the model choose among the types that the text speaks for, where the rules hesitate. A paper that they left without a
 * type gets the one that they would have taken first when the model names it too: what the model alone prefers is a guess.
 */
export async function withAdjudicatedType(
  ask: AskModel,
  text: string,
  reading: HeuristicExtraction,
): Promise<HeuristicExtraction> {
  const { docType, docTypeDecision: decision, documentSubtype } = reading;
  // A subtype that the catalogue finds settles the matter: the model isn't asked then, even if the
  // decision is contested.
  const isKnownDocument = documentSubtype?.trim() && findDocumentsByTerm(documentSubtype).length > 0;
  if (!decision.contested || isKnownDocument) return reading;
  const answer = await adjudicateDocType(ask, decision, text);
  if (!answer) return reading;
  const confidence = adjudicatedConfidence(answer.confidence);
  // Agreement changes only the source, reason and confidence of the decision; type and profile
  // stay.
  if (answer.type === docType) {
    const reason = 'adjudicator_agreed_with_cascade';
    const docTypeDecision = { ...decision, source: 'adjudicated_confirmed', reason, confidence };
    return { ...reading, docTypeDecision };
  }
  // The first type in the rules' order that isn't the default. If the default was taken and the
  // alternatives are A and B, the answer A is accepted, while B leaves the reading unchanged. A
  // type other than the default is never replaced.
  const preferred = [decision, ...decision.alternatives].find(({ type }) => type !== DEFAULT_TYPE)?.type;
  if (docType !== DEFAULT_TYPE || answer.type !== preferred) return reading;
  const { type } = answer;
  const docTypeDecision = { ...decision, type, source: 'adjudicated', confidence };
  const typed = { ...reading, docType: type, docTypeDecision };
  // Resolved from the reading that already has the new type; from the old one, the profile would
  // be worked out with the default type.
  return { ...typed, documentProfile: resolveExtractionDocumentProfile(text, typed) };
}

/** One of the types that have evidence, or null. Never fails. */
export async function adjudicateDocType(
  ask: AskModel,
  decision: DocTypeDecision,
  text: string,
): Promise<AdjudicatedType | null> {
  // The Set matters when the chosen type is also among the alternatives: the schema then lists it
  // once.
  const types = [...new Set([decision, ...decision.alternatives].map(({ type }) => type))];
  const responseSchema = requiredObjectSchema({ docType: { enum: types }, confidence: { type: 'number' } });
  const prompt = buildDocTypeAdjudicationPrompt(decision, text);
  const documentText = startOfCleanText(text, LONGEST_TEXT);
  const question = { prompt, documentText, responseSchema, maxTokens: MAX_TOKENS, timeoutMs: TIMEOUT_MS };
  const answer = await ask(question).then(parseObjectWithin, () => null);
  // The match is exact apart from surrounding blanks, and the value returned comes from the list,
  // so the model can't bring in a type of its own. A failed call or an answer without a listed
  // type ends as null.
  const type = types.find((known) => known === textOf(answer?.['docType']).trim());
  return type ? { type, confidence: answer?.['confidence'] } : null;
}

export function buildDocTypeAdjudicationPrompt(decision: DocTypeDecision, text: string): string {
  const { type: chosen, evidence, alternatives } = decision;
  // The map keeps the order of insertion, so the chosen type is listed first, and its own terms
  // stay if an alternative repeats it.
  const termsOf = new Map<DocType, DocTypeEvidence['matchedTerms']>();
  for (const { type, matchedTerms } of [
    { type: chosen, matchedTerms: evidence?.matchedTerms ?? [] },
    ...alternatives,
  ])
    if (!termsOf.has(type)) termsOf.set(type, matchedTerms);
  // One character beyond the limit shows whether anything is cut off: 1201 characters are
  // shortened to 1200 with an ellipsis, exactly 1200 stay whole.
  const start = startOfCleanText(text, LONGEST_TEXT + 1);
  return [
    'Choose the document type.',
    '',
    'Document text:',
    start.length > LONGEST_TEXT ? `${start.slice(0, LONGEST_TEXT)}…` : start,
    '',
    'Candidate types and the evidence found for each:',
    ...[...termsOf].map(
      ([type, terms]) =>
        `  ${type} — ${terms.slice(0, MAX_TERMS).join(', ') || '(matched a structural rule only)'}`,
    ),
    '',
    'Documents often bundle attachments — identity photocopies, tax challans,',
    'payment proofs — that are NOT the purpose of the document. Choose the type',
    "that matches the document's PRIMARY purpose.",
    '',
    `Answer with exactly one of: ${[...termsOf.keys()].join(', ')}.`,
    'Return only JSON: {"docType": "<type>", "confidence": 0.0}',
  ].join('\n');
}

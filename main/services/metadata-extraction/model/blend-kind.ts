import {
  DOCUMENT_PROFILE_IDS,
  type DocumentProfileId,
} from '@korvano/shared/metadata/document-profile/document-profile-types.ts';
import type { DocumentProfile } from '@korvano/shared/metadata/records/classification-records.ts';
import type { HeuristicExtraction } from '@korvano/shared/metadata/records/heuristic-extraction.ts';
import { namesPaper } from '@korvano/shared/names/name-kind.ts';
import type { ModelAnswer } from './model-answer.ts';
import { PROFILE_EXTRACTION_GUIDANCE } from './profile-guidance.ts';
import { evidenceOf, isPrinted, UNSUPPORTED } from './proposals.ts';

/** From here on the rules' profile is left as it is, unless it had the model's among its candidates. */
const SETTLED_CONFIDENCE = 0.72;
const LEAST_OF_CANDIDATE = 0.45;
const HINT_CONFIDENCE = 0.72;
const MOST_ALTERNATES = 3;

/** What the model takes the document for. A type counts only when the paper's own words speak for it too. */
export function blendKind(
  text: string,
  reading: HeuristicExtraction,
  answer: ModelAnswer,
): HeuristicExtraction {
  const { documentSubtype, documentTitle } = answer;
  const docType = reading.docTypeDecision.alternatives.find(({ type }) => type === answer.docType)?.type;
  const proposalOf = (value: string) => ({ ...UNSUPPORTED, value, score: 0, ...evidenceOf(text, value) });
  return {
    ...reading,
    documentProfile: applyLlmProfileHint(reading.documentProfile, answer.documentProfileId),
    ...(reading.docType === 'Other' &&
      docType && {
        docType,
        docTypeDecision: { ...reading.docTypeDecision, type: docType, source: 'llm_override' },
      }),
    ...(documentSubtype &&
      isPrinted(text, documentSubtype) && {
        documentSubtypeCandidates: [...reading.documentSubtypeCandidates, proposalOf(documentSubtype)],
      }),
    ...(documentTitle &&
      // Any heading may be taken for a title, and nobody is asked about one.
      namesPaper(documentTitle) &&
      isPrinted(text, documentTitle) && {
        documentTitleCandidates: [...reading.documentTitleCandidates, proposalOf(documentTitle)],
      }),
  };
}

/** The profile with what the model says of it, which replaces only one that the rules were unsure of. */
export function applyLlmProfileHint(current: DocumentProfile, hint: string | undefined): DocumentProfile {
  const id: DocumentProfileId | undefined = DOCUMENT_PROFILE_IDS.find((known) => known === hint);
  if (!id) return current;
  if (id === current.id) return { ...current, llmProfileHint: id };
  const mayReplace =
    current.ambiguous ||
    current.confidence < SETTLED_CONFIDENCE ||
    current.id === 'generic_document' ||
    current.candidates.some((one) => one.id === id && one.confidence >= LEAST_OF_CANDIDATE);
  if (!mayReplace) return { ...current, llmProfileHint: id, llmProfileHintAccepted: false };
  const { label } = PROFILE_EXTRACTION_GUIDANCE[id];
  const alternates = current.candidates.filter((one) => one.id !== id).slice(0, MOST_ALTERNATES);
  const chosen = {
    id,
    label,
    confidence: HINT_CONFIDENCE,
    score: null,
    reasons: ['Local AI profile hint'],
  };
  return {
    id,
    label,
    confidence: HINT_CONFIDENCE,
    reason: `Local AI profile hint accepted; previous profile was ${current.label ?? current.id}.`,
    candidates: [chosen, ...alternates],
    ambiguous: current.ambiguous,
    alternateProfiles: alternates,
    llmProfileHint: id,
    llmProfileHintAccepted: true,
  };
}

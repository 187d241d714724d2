import { judgeType } from '@korvano/shared/metadata/judged-type/judge-type.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import { decideOnIssues } from '../guardrails/consistency-decision.ts';

/** Where the rules' evidence and a model's answer agree. */
const SETTLED_BY_MODEL = /^adjudicated/;

/**
 * Whether the words of a paper may tell its type: its kind is not certain, neither a person nor a model has told the type,
 * and nobody will be asked about it. What else a paper without a type could be is no such question.
 */
export const isTypeOpen = ({
  docType,
  docTypeDecision,
  documentSubtype,
  fieldQuality,
  consistencyDecision,
  confirmedFields,
}: MetadataExtractionResult): boolean =>
  (!documentSubtype || fieldQuality['documentSubtype']?.status === 'needs_review') &&
  !confirmedFields?.includes('docType') &&
  !SETTLED_BY_MODEL.test(docTypeDecision?.source ?? '') &&
  (docType === 'Other' || !consistencyDecision.issues.some(({ field }) => field === 'docType'));

/**
 * An extraction that is finished otherwise, with the type that the paper's words speak for, as papers of known types have
 * taught it. Nothing else changes with it, and nobody is asked to look for its sake.
 */
export function withJudgedType(text: string, extraction: MetadataExtractionResult): MetadataExtractionResult {
  const docType = isTypeOpen(extraction) ? judgeType(text) : null;
  if (docType === null || docType === extraction.docType) return extraction;
  const { docType: typeByRules, facts, fieldQuality, consistencyDecision } = extraction;
  const verdict = fieldQuality['docType'];
  const status = docType === 'Other' ? 'needs_review' : 'accepted';
  return {
    ...extraction,
    docType,
    typeByRules,
    facts: facts.map((fact) =>
      fact.factKey === 'document_type' ? { ...fact, value: docType, normalizedValue: docType } : fact,
    ),
    consistencyDecision: decideOnIssues(
      consistencyDecision.issues.filter(({ field }) => field !== 'docType'),
    ),
    ...(verdict && {
      fieldQuality: {
        ...fieldQuality,
        docType: { ...verdict, value: docType, status, reason: 'learnt_words' },
      },
    }),
  };
}

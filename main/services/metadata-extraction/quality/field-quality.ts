import { findEvidenceRef } from '@korvano/shared/metadata/evidence-refs.ts';
import type { FieldQuality, FieldQualityEntry } from '@korvano/shared/metadata/records/field-quality.ts';
import { scoreOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { createSchemaExpectation, type SchemaSettings } from '../document-schema.ts';
import type { FactMembers, ResolvedExtraction } from '../extraction-stages.ts';
import { type FieldReading, readFields } from './field-readings.ts';

type Status = FieldQualityEntry['status'];

/** What the model says of a field that it did not find. */
interface MissingFieldAssessment {
  readonly field?: string;
  readonly state?: string;
  readonly reason?: string | null;
  readonly evidence?: string | null;
  readonly source?: string;
}

const DEFAULT_CONFIDENCE: Readonly<Record<Status, number>> = {
  accepted: 0.9,
  estimated: 0.68,
  needs_review: 0.45,
  missing: 0,
  not_applicable: 0.8,
};
/** However sure its source was, a doubtful value is not presented as a sure one. */
const HIGHEST_CONFIDENCE: Partial<Record<Status, number>> = { estimated: 0.74, needs_review: 0.79 };
const DEFAULT_REASON: Partial<Record<Status, string>> = {
  missing: 'not_detected',
  estimated: 'missing_direct_evidence',
};

/**
 * How far each scored field can be relied on. A value always counts for more than what the model or the catalogue says
 * of the field: they only tell why an empty one is empty.
 */
export function buildFieldQuality(
  text: string,
  extraction: ResolvedExtraction & FactMembers,
  settings: SchemaSettings,
): FieldQuality {
  const expectationOf = createSchemaExpectation(text, extraction, settings);
  const assessments = new Map(
    ((extraction.llmMissingFieldAssessments ?? []) as readonly MissingFieldAssessment[]).map((assessment) => [
      textOf(assessment.field).trim(),
      assessment,
    ]),
  );
  const judge = (reading: FieldReading): FieldQualityEntry => {
    const value = typeof reading.value === 'number' ? reading.value : textOf(reading.value).trim() || null;
    if (value !== null) return judgeValue(text, { ...reading, value }, extraction.source);
    const assessment = assessments.get(reading.key);
    const isRuledOut = !assessment?.state && expectationOf(reading.key) === 'notApplicable';
    return describeGap(reading, assessment, isRuledOut, extraction.source);
  };
  return Object.fromEntries(readFields(extraction).map((reading) => [reading.key, judge(reading)]));
}

function judgeValue(
  text: string,
  reading: FieldReading & { readonly value: string | number },
  extractionSource: string,
): FieldQualityEntry {
  const { key, label, value, inVainBy } = reading;
  const evidenceRef = reading.evidenceRef ?? (reading.findEvidence ?? findEvidenceRef)(text, value);
  const isGrounded = evidenceRef !== null || reading.needsNoEvidence === true;
  const status = reading.reviewRequired ? 'needs_review' : isGrounded ? 'accepted' : 'estimated';
  const stated = reading.confidence === undefined ? null : scoreOf(reading.confidence);
  return {
    key,
    label,
    value,
    status,
    confidence: rounded(Math.min(stated ?? DEFAULT_CONFIDENCE[status], HIGHEST_CONFIDENCE[status] ?? 1)),
    source: reading.source || extractionSource || 'metadata',
    reason: reading.reason || DEFAULT_REASON[status] || 'extracted',
    evidence: reading.evidence || evidenceRef?.quote || null,
    evidenceRef,
    ...(inVainBy && { inVainBy }),
    candidates: reading.candidates ?? [],
  };
}

function describeGap(
  reading: FieldReading,
  assessment: MissingFieldAssessment | undefined,
  isRuledOut: boolean,
  extractionSource: string,
): FieldQualityEntry {
  const state = textOf(assessment?.state).trim();
  const isNotApplicable = isRuledOut || state === 'not_applicable';
  const status = isNotApplicable ? 'not_applicable' : state === 'unreadable' ? 'needs_review' : 'missing';
  const evidenceRef = reading.evidenceRef ?? null;
  return {
    key: reading.key,
    label: reading.label,
    value: null,
    status,
    confidence: DEFAULT_CONFIDENCE[status],
    source: (assessment ? assessment.source : reading.source) || extractionSource || 'metadata',
    reason:
      (assessment ? assessment.reason || state : reading.reason) || DEFAULT_REASON[status] || 'extracted',
    evidence: reading.evidence || evidenceRef?.quote || assessment?.evidence || null,
    evidenceRef,
    candidates: reading.candidates ?? [],
  };
}

const rounded = (value: number): number => Math.min(1, Math.max(0, Math.round(value * 100) / 100));

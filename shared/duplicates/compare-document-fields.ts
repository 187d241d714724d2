import {
  classifyField,
  isInstanceField,
  isIssuerIdentifier,
  normalizeFieldKey,
} from './document-field-classes.ts';
import type { DocumentFieldMap } from './document-fields.ts';
import { compareExtractedField, type FieldEvidence } from './duplicate-field-comparison.ts';
import { type FieldValues, isIdentifyingValue, issuersConflict, valuesAgree } from './identifying-values.ts';
import { isLikelyMisread, isNearMissValue } from './token-similarity.ts';

/** The fields that both documents hold, by what they say of the two; each list in the left document's order. */
export interface FieldComparison {
  readonly documentMatches: readonly string[];
  readonly documentConflicts: readonly string[];
  /** Also fields that nothing is known of: they support a match and never contradict one. */
  readonly subjectMatches: readonly string[];
  readonly subjectConflicts: readonly string[];
  readonly groupMatches: readonly string[];
  readonly groupConflicts: readonly string[];
  readonly mutableDiffs: readonly string[];
  /** Values that tell one issue of a recurring document from the next, and agree. */
  readonly instanceMatches: readonly string[];
  readonly unknownDiffs: readonly string[];
  /** They corroborate and never decide. */
  readonly formatMatches: readonly string[];
  /** Differences that a misreading may have made. */
  readonly doubtfulDiffs: readonly string[];
  readonly comparedCount: number;
}

export type FieldEvidences = Readonly<Record<string, FieldEvidence>>;

type Finding = Exclude<keyof FieldComparison, 'comparedCount'>;

interface FieldPair {
  readonly key: string;
  readonly left: FieldValues;
  readonly right: FieldValues;
  readonly evidence: FieldEvidence | undefined;
}

export function compareDocumentFields(
  left: DocumentFieldMap,
  right: DocumentFieldMap,
  evidence: FieldEvidences = {},
): FieldComparison {
  const findings: Record<Finding, string[]> = {
    documentMatches: [],
    documentConflicts: [],
    subjectMatches: [],
    subjectConflicts: [],
    groupMatches: [],
    groupConflicts: [],
    mutableDiffs: [],
    instanceMatches: [],
    unknownDiffs: [],
    formatMatches: [],
    doubtfulDiffs: [],
  };
  let comparedCount = 0;
  for (const [key, leftValues] of left) {
    const rightValues = right.get(key);
    if (!rightValues) continue;
    comparedCount += 1;
    const finding = findingOf({ key, left: leftValues, right: rightValues, evidence: evidence[key] });
    if (finding) findings[finding].push(key);
  }
  return { ...findings, comparedCount };
}

function findingOf(pair: FieldPair): Finding | null {
  const { key, left, right } = pair;
  const fieldClass = classifyField(key);
  if (fieldClass === 'superseded') return null;
  if (fieldClass === 'format') return issuersConflict(left, right) ? null : 'formatMatches';
  if (fieldClass === 'mutable') return mutableFinding(pair);
  if (!isIdentifyingValue(left) || !isIdentifyingValue(right)) return null;
  const isSame = valuesAgree(left, right) === true;
  if (fieldClass === 'document') return isSame ? 'documentMatches' : 'documentConflicts';
  if (fieldClass === 'group') return isSame ? 'groupMatches' : 'groupConflicts';
  if (fieldClass === 'subject') return subjectFinding(pair, isSame);
  return isSame || somePair(left, right, isNearMissValue) ? 'subjectMatches' : 'unknownDiffs';
}

function subjectFinding({ key, left, right }: FieldPair, isSame: boolean): Finding | null {
  if (isSame) return isIssuerIdentifier(key) ? 'formatMatches' : 'subjectMatches';
  if (isHeadlinePointer(key)) return null;
  const isDoubtful = somePair(
    left,
    right,
    (one, other) => isNearMissValue(one, other) || isLikelyMisread(one, other),
  );
  return isDoubtful ? 'doubtfulDiffs' : 'subjectConflicts';
}

function mutableFinding({ key, left, right, evidence }: FieldPair): Finding | null {
  switch (compareExtractedField(key, left, right, evidence)) {
    case 'uncertain':
      return 'doubtfulDiffs';
    case 'different':
      return 'mutableDiffs';
    case 'equivalent':
      return isInstanceField(key) && isIdentifyingValue(left) && isIdentifyingValue(right)
        ? 'instanceMatches'
        : null;
    default:
      return null;
  }
}

/** The identifier that reading put first: which one that is may differ between two readings of one document. */
function isHeadlinePointer(key: string): boolean {
  return normalizeFieldKey(key).replaceAll('_', '') === 'primaryidentifier';
}

function somePair(
  left: FieldValues,
  right: FieldValues,
  test: (one: string, other: string) => boolean,
): boolean {
  return left.some((one) => right.some((other) => test(one, other)));
}

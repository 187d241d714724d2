import type { FieldQuality } from '@korvano/shared/metadata/records/field-quality.ts';
import { confidenceOf } from '@korvano/shared/text/number-forms.ts';
import type { PartialExtraction } from '../extraction-stages.ts';

/** How much each field says about the whole. */
const CLASSIFICATION_WEIGHTS: Readonly<Record<string, number>> = {
  docType: 1,
  documentSubtype: 1,
  documentTitle: 0.35,
};
const SUBSTANTIVE_WEIGHTS: Readonly<Record<string, number>> = {
  providerName: 1.25,
  ownerName: 1.5,
  primaryIdentifier: 1.75,
  issueDate: 1.25,
  expiryDate: 1.25,
  dateOfBirth: 1,
  primaryLocation: 1.25,
  amount: 1,
  currency: 0.75,
};

const HIGHEST = 0.98;
const WITHOUT_FIELDS = 0.74;
const WITHOUT_SUBSTANCE = 0.79;
const WITH_ONE_VALUE = 0.89;
const WITH_DOUBTFUL_VALUES = 0.84;
const REDUCED_READING = 0.74;

/** The confidence in a whole extraction, from 0 to 0.98: that of its fields, and less when little was found. */
export function calibrateExtractionConfidence(quality: FieldQuality, extraction: PartialExtraction): number {
  let weightedSum = 0;
  let totalWeight = 0;
  let substance = 0;
  let isDoubtful = false;
  for (const { key, value, status, confidence } of Object.values(quality)) {
    const weight = CLASSIFICATION_WEIGHTS[key] ?? SUBSTANTIVE_WEIGHTS[key];
    const isFilled = value !== null && value !== '' && status !== 'missing' && status !== 'not_applicable';
    if (!weight || !isFilled) continue;
    weightedSum += confidenceOf(confidence) * weight;
    totalWeight += weight;
    if (key in SUBSTANTIVE_WEIGHTS) substance += 1;
    if (status !== 'accepted') isDoubtful = true;
  }
  if (totalWeight === 0) return Math.min(WITHOUT_FIELDS, confidenceOf(extraction.confidence));
  const calibrated = Math.min(
    HIGHEST,
    weightedSum / totalWeight,
    [WITHOUT_SUBSTANCE, WITH_ONE_VALUE][substance] ?? HIGHEST,
    isDoubtful ? WITH_DOUBTFUL_VALUES : HIGHEST,
    extraction.fallbackMode === 'key_value_only' ? REDUCED_READING : HIGHEST,
  );
  return Math.round(calibrated * 100) / 100;
}

/** A first guess at the confidence of an answer, by how many of the main fields it fills. */
export function inferConfidenceFromFields(answer: Readonly<Record<string, unknown>>): number {
  const filled = [
    answer['docType'] && answer['docType'] !== 'Other',
    answer['documentTitle'],
    answer['providerName'],
    answer['ownerName'],
    answer['primaryIdentifierValue'],
    answer['issueDate'],
    answer['expiryDate'],
    answer['amount'] !== null && answer['amount'] !== undefined,
    answer['currency'],
  ].filter(Boolean).length;
  return Math.min(95, 45 + 9 * filled) / 100;
}

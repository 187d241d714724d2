import { cutText } from '../../text/cut-text.ts';
import { numberOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { DocumentFact } from '../records/document-fact.ts';
import { PERSONAL_ATTRIBUTE_VALUE_PATTERN } from '../titles/title-vocabulary.ts';
import { cleanEvidence } from './fact-evidence.ts';

const MAX_KEY_LENGTH = 80;
const MAX_FACT_VALUE_LENGTH = 220;
const USUAL_CONFIDENCE = 0.72;
const NO_VALUE = '-';

/** A fact as a producer offers it; whatever it leaves out gets its usual value. */
export interface FactCandidate {
  readonly key?: unknown;
  readonly label: unknown;
  readonly value: unknown;
  readonly normalizedValue?: unknown;
  readonly valueType?: unknown;
  readonly category?: unknown;
  readonly confidence?: unknown;
  readonly evidence?: unknown;
  readonly pageNumber?: unknown;
  readonly source?: unknown;
  readonly status?: unknown;
}

/** Admits facts in the order in which they are offered: the first to state a value under a key wins. */
export class FactList {
  readonly #rows: DocumentFact[] = [];
  readonly #admitted = new Set<string>();

  get rows(): readonly DocumentFact[] {
    return this.#rows;
  }

  add(candidate: FactCandidate): void {
    const label = cleanText(candidate.label);
    const value = cleanFactValue(candidate.value);
    // A word such as "Female" is what a field holds, never its name.
    if (!label || !value || value === NO_VALUE || PERSONAL_ATTRIBUTE_VALUE_PATTERN.test(label)) return;
    const factKey = normalizeKey(candidate.key) || normalizeKey(label);
    const normalizedValue = normalizeFactValue(candidate.normalizedValue) || normalizeFactValue(value);
    const signature = `${factKey}:${normalizedValue}`;
    if (!factKey || !normalizedValue || this.#admitted.has(signature)) return;
    this.#admitted.add(signature);
    const pageNumber = numberOf(candidate.pageNumber);
    this.#rows.push({
      factKey,
      label,
      value,
      normalizedValue,
      valueType: cleanText(candidate.valueType) || 'text',
      category: cleanText(candidate.category) || 'general',
      confidence: clampConfidence(candidate.confidence),
      evidenceQuote: cleanEvidence(candidate.evidence),
      ...(pageNumber === null ? {} : { pageNumber }),
      source: cleanText(candidate.source) || 'extraction',
      status: cleanText(candidate.status) || 'extracted',
    });
  }
}

/** A number from 0 to 1; what is no number gives the fallback. */
export function clampConfidence(value: unknown, fallback = USUAL_CONFIDENCE): number {
  const known = numberOf(value);
  return known === null ? fallback : Math.min(1, Math.max(0, known));
}

function normalizeKey(value: unknown): string {
  return cleanText(value)
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '')
    .slice(0, MAX_KEY_LENGTH);
}

/** Without the bars and bullets that a table leaves behind its cells. */
function cleanFactValue(value: unknown): string {
  const text = cleanText(value).replace(/(?<![|• ])[|• ]+$/, '');
  return cutText(text, MAX_FACT_VALUE_LENGTH).trim();
}

const normalizeFactValue = (value: unknown): string =>
  cutText(cleanText(value).toLowerCase(), MAX_FACT_VALUE_LENGTH);

import { normalizeIdentifierForDisplay } from '@korvano/shared/metadata/identifier-metadata/identifier-display.ts';
import { extractIdentifierSignals } from '@korvano/shared/metadata/identifier-metadata/identifier-signals.ts';
import type { DocumentNumber, ExtractionReliability } from '@korvano/shared/metadata/notes.ts';
import type { PreviewIdentifier } from '@korvano/shared/metadata/records/metadata-preview.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { evidenceOf, firstText } from './display-rules.ts';
import type { PreviewedDocument } from './preview-options.ts';

/** Its first pages, where a document's own numbers stand. */
const READ_CHARACTERS = 16_000;
/** Numbers that the reading of the document did not take: the person compares them with the paper. */
const MOST_CONFIDENCE_OF_UNDECIDED = 0.6;

/** The document's identifiers, the primary one first; read from its text when none was decided. */
export function resolveIdentifiers(
  document: PreviewedDocument,
  identifierDecision: ExtractionReliability['identifiers'],
  maxIdentifiers: number,
): PreviewIdentifier[] {
  const decided = (identifierDecision?.items ?? [])
    .filter(({ value }) => firstText(value))
    .map((item, index) => toCandidate(item, index, 'identifier_decision'));
  const shown = dedupeIdentifierDisplayItems(decided, maxIdentifiers);
  // What a reading has refused is no number of the document, however it is captioned.
  if (shown.length > 0 || identifierDecision) return shown;
  const { items } = extractIdentifierSignals({
    rawText: textOf(document.rawText).slice(0, READ_CHARACTERS),
    docType: textOf(document.docType),
    maxIdentifiers,
  });
  const read = items.map((item, index) => {
    const candidate = toCandidate(item, index, 'ocr_text');
    return { ...candidate, confidence: Math.min(candidate.confidence ?? 0, MOST_CONFIDENCE_OF_UNDECIDED) };
  });
  return dedupeIdentifierDisplayItems(read, maxIdentifiers);
}

/** Each number once, as it is best supported, where it first appeared. */
export function dedupeIdentifierDisplayItems(
  candidates: readonly PreviewIdentifier[],
  limit = Number.POSITIVE_INFINITY,
): PreviewIdentifier[] {
  const kept = new Map<string, PreviewIdentifier>();
  for (const candidate of candidates) {
    const isRefused = /^(?:needs_review|rejected)$/.test(candidate.status);
    if (!firstText(candidate.value) || isRefused) continue;
    const item = normalizeForDisplay(candidate);
    const group = groupOf(item);
    const known = kept.get(group);
    if (group && (!known || displayScore(item) > displayScore(known))) kept.set(group, item);
  }
  return [...kept.values()].slice(0, limit);
}

export function normalizeForDisplay(identifier: DocumentNumber): PreviewIdentifier {
  return normalizeIdentifierForDisplay(identifier) as PreviewIdentifier;
}

function toCandidate(item: DocumentNumber, index: number, source: string): PreviewIdentifier {
  const label = firstText(item.label) || 'Identifier';
  return {
    id: firstText(item.id) || `${label.toLowerCase().replace(/\s+/g, '_')}_${index + 1}`,
    key: firstText(item.key),
    label,
    value: firstText(item.value),
    rawValue: item.rawValue ?? null,
    canonicalValue: item.canonicalValue ?? null,
    source: firstText(item.source) || source,
    confidence: item.confidence ?? null,
    evidence: evidenceOf(item),
    status: firstText(item.status) || 'accepted',
    rank: item.rank ?? null,
    score: item.score ?? null,
    resolverScore: item.resolverScore ?? null,
    occurrenceCount: item.occurrenceCount ?? 0,
    contextStrength: item.contextStrength ?? null,
    crossReaderConfirmed: Boolean(item.crossReaderConfirmed),
    isPrimaryDocumentId: Boolean(item.isPrimaryDocumentId),
    reason: item.reason ?? null,
  };
}

/** The number, however it is printed. */
function groupOf({ rawValue, value }: PreviewIdentifier): string {
  return firstText(rawValue, value)
    .replace(/[^a-z0-9]/gi, '')
    .toLowerCase();
}

function displayScore(item: PreviewIdentifier): number {
  const occurrences = item.occurrenceCount ?? 0;
  const score =
    (item.status === 'accepted' ? 2 : 0) +
    (item.isPrimaryDocumentId ? 0.8 : 0) +
    (item.rank === 1 ? 0.5 : 0) +
    (item.crossReaderConfirmed ? 0.6 : 0) +
    (occurrences > 1 ? Math.min(0.4, 0.15 * (occurrences - 1)) : 0) +
    (item.resolverScore ?? 0) +
    Math.min(12, item.score ?? 0) / 20 +
    (item.confidence ?? 0);
  return Math.round(score * 10_000) / 10_000;
}

import { cutText } from '../../text/cut-text.ts';
import { lowerCaseInPlace } from '../../text/lower-case-in-place.ts';
import { cleanText, textOf } from '../../text/text-forms.ts';
import type { Finding } from '../notes.ts';

const MAX_EVIDENCE_LENGTH = 260;
/** Long enough to tell where a value stands when the text spaces the rest of it differently. */
const TELLING_START = 12;

export interface ReferencedEvidence {
  readonly evidence: string;
  /** The line of the reader text on which it starts. */
  readonly pageNumber: number | undefined;
}

export const cleanEvidence = (value: unknown): string => cutText(cleanText(value), MAX_EVIDENCE_LENGTH);

export function parseEvidenceRef(reference: Finding['evidenceRef']): ReferencedEvidence {
  const { quote, chunkId } = reference ?? {};
  const line = /line:(\d+)/i.exec(cleanText(chunkId))?.[1];
  return { evidence: cleanEvidence(quote), pageNumber: line === undefined ? undefined : Number(line) };
}

/** The line of the text on which the value stands first, in any letter case; empty when it stands nowhere. */
export function resolveEvidenceLine(rawText: string, value: unknown): string {
  const sought = cleanText(value);
  if (!sought) return '';
  const index = findText(rawText, sought);
  const start =
    index >= 0 || sought.length <= TELLING_START ? index : findText(rawText, sought.slice(0, TELLING_START));
  if (start < 0) return '';
  const lineEnd = rawText.indexOf('\n', start);
  const lineStart = rawText.lastIndexOf('\n', start) + 1;
  return cleanEvidence(rawText.slice(lineStart, lineEnd < 0 ? undefined : lineEnd));
}

/** The first evidence that says something, else the line of the text on which the value stands. */
export function evidenceFor(value: unknown, rawText: string, item: Finding | null | undefined): string {
  const { evidence, evidenceRef } = item ?? {};
  return textOf(evidence) || parseEvidenceRef(evidenceRef).evidence || resolveEvidenceLine(rawText, value);
}

function findText(text: string, sought: string): number {
  return lowerCaseInPlace(text).indexOf(lowerCaseInPlace(sought));
}

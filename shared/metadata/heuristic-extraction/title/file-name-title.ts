import { cleanText, textOf } from '../../../text/text-forms.ts';
import type { TitleCandidate } from '../../records/field-candidate.ts';

/** A document's title, and what it was chosen from. */
export interface TitleResolution {
  readonly value: string | null;
  readonly source: string;
  readonly confidence: number;
  readonly reason: string;
  readonly candidates: readonly RankedTitle[];
  /** The title that gave way to the file name. */
  readonly replacedTitle?: string | null;
  readonly replacedTitleSource?: string | null;
  readonly replacedTitleConfidence?: number;
}

/** A title candidate whose confidence may still be that of its resolution. */
export type RankedTitle = Omit<TitleCandidate, 'confidence'> & { readonly confidence?: number };

/** A printed title must be surer than this, or it gives way to the file name. */
const MIN_DOCUMENT_TITLE_CONFIDENCE = 0.92;
export const LONGEST_TITLE = 140;

const FILE_NAME_CONFIDENCE = 0.38;

/** The title that a file name gives; without a value when it gives none. */
export function createFilenameTitleResolution(
  originalName: unknown,
  reason = 'filename_fallback',
): TitleResolution {
  const value = deriveTitleFromFileName(originalName);
  return {
    value,
    source: value ? 'filename_fallback' : 'missing',
    confidence: value ? FILE_NAME_CONFIDENCE : 0,
    reason,
    candidates: [],
  };
}

/** The resolution itself, or the file name's title when the title is not sure enough and the file has a name. */
export function preferFilenameToLowConfidenceTitle(
  resolution: TitleResolution,
  originalName: unknown,
): TitleResolution {
  const fromFileName = createFilenameTitleResolution(originalName, 'low_confidence_title_filename_fallback');
  if (!fromFileName.value || resolution.confidence > MIN_DOCUMENT_TITLE_CONFIDENCE) return resolution;
  const { value, source, confidence, reason, candidates } = resolution;
  const replaced: RankedTitle = {
    value: (value ?? '').slice(0, LONGEST_TITLE),
    source: source || 'low_confidence_title',
    score: Math.round(confidence * 10),
    lineIndex: null,
    reason: reason || 'low_confidence_title',
  };
  return {
    ...fromFileName,
    candidates: [replaced, ...candidates].filter((candidate) => candidate.value),
    replacedTitle: value,
    replacedTitleSource: source,
    replacedTitleConfidence: confidence,
  };
}

/** The file's name without its extension, and with blanks for its underscores and hyphens. */
export function deriveTitleFromFileName(originalName: unknown): string | null {
  const name = textOf(originalName)
    .trim()
    .replace(/\.[a-z0-9]{1,8}$/i, '');
  return cleanText(name.replace(/[_-]+/g, ' ')).slice(0, LONGEST_TITLE) || null;
}

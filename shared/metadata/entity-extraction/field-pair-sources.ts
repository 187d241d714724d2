import { cleanText } from '../../text/text-forms.ts';

/** A producer of field pairs, and how far its pairs can be relied on. */
export interface FieldPairSource {
  readonly id: string;
  /** Of an entity made from one of its pairs. */
  readonly confidence: number;
  /** Whether its text is the document file's own, not a reading of pixels. */
  readonly verbatim: boolean;
  /** Whether an independent reading of the page must confirm a pair. */
  readonly requiresGrounding: boolean;
  readonly description: string;
}

/** The one producer that can return a pair which is not printed on the page. */
export const DEFAULT_FIELD_PAIR_SOURCE: FieldPairSource = {
  id: 'vision_schema',
  confidence: 0.86,
  verbatim: false,
  requiresGrounding: true,
  description: 'Schema-constrained vision pass over the page image.',
};

export const FIELD_PAIR_SOURCES: readonly FieldPairSource[] = Object.freeze([
  DEFAULT_FIELD_PAIR_SOURCE,
  {
    id: 'pdf_text_layer',
    confidence: 0.94,
    verbatim: true,
    requiresGrounding: false,
    description: 'Geometric pairing over exact PDF text-layer coordinates.',
  },
  {
    id: 'ocr_layout',
    confidence: 0.88,
    verbatim: false,
    requiresGrounding: true,
    description: "Geometric pairing over an OCR engine's reported line boxes.",
  },
  {
    id: 'docx_table',
    confidence: 0.92,
    verbatim: true,
    requiresGrounding: false,
    description: 'Two-column rows from tables declared in the source document.',
  },
  {
    id: 'text_convention',
    confidence: 0.7,
    verbatim: true,
    requiresGrounding: false,
    description: 'The Key: Value line convention in plain text.',
  },
]);

/** The producer that a pair's tag names; one without a known tag is taken for invented until grounded. */
export function resolveFieldPairSource(id: unknown): FieldPairSource {
  return findSource(id) ?? DEFAULT_FIELD_PAIR_SOURCE;
}

export function isKnownFieldPairSource(id: unknown): boolean {
  return findSource(id) !== undefined;
}

export function confidenceForFieldPairSource(id: unknown): number {
  return resolveFieldPairSource(id).confidence;
}

function findSource(id: unknown): FieldPairSource | undefined {
  const tag = cleanText(id);
  return FIELD_PAIR_SOURCES.find((source) => source.id === tag);
}

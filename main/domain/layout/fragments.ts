import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import type { LayoutFragment } from '@korvano/shared/metadata/records/normalized-layout.ts';
import { scoreOf } from '@korvano/shared/text/number-forms.ts';
import { cleanText, textOf } from '@korvano/shared/text/text-forms.ts';
import { type BoxOrigin, normalizeBox } from './geometry.ts';

const TEXT_LAYER_CONFIDENCE = 0.92;

/** The number of a page as its reader gave it; the fallback when that is no page number. */
export function normalizePageNumber(value: unknown, fallback = 1): number {
  const number = scoreOf(value) ?? 0;
  return number > 0 ? Math.floor(number) : fallback;
}

/** macOS measures boxes from the page's bottom left corner, everybody else from the top left one. */
export function pageProviderOrigin(provider: string, source: string): BoxOrigin {
  return `${provider} ${source}`.toLowerCase().includes('macos_vision') ? 'bottom-left' : 'top-left';
}

/** The positioned pieces of a page that the platform's OCR read. */
export function normalizeOcrFragments(
  page: unknown,
  options: { readonly provider?: string | null; readonly source?: string | null } = {},
): LayoutFragment[] {
  const record = membersOf(page);
  const provider = options.provider || textOf(record['provider']);
  const source = options.source || textOf(record['source']) || 'ocr';
  const origin = pageProviderOrigin(provider, source);
  const confidence = scoreOf(record['confidence']) ?? 0;
  return collectFragments(record, 'fragments', {
    source,
    provider,
    idPrefix: source,
    confidence,
    text: (fragment) => fragment['text'],
    box: (fragment) => normalizeBox(fragment['boundingBox'] ?? fragment['bbox'], origin),
  });
}

/** The positioned runs of a page's own text. */
export function normalizePdfTextItems(page: unknown): LayoutFragment[] {
  return collectFragments(membersOf(page), 'items', {
    source: 'pdfjs_text_layer',
    provider: 'pdfjs',
    idPrefix: 'pdfjs',
    confidence: TEXT_LAYER_CONFIDENCE,
    text: (item) => item['text'] || item['str'],
    box: (item) => normalizeBox(item['bbox'] ?? item['boundingBox']),
  });
}

interface FragmentForm {
  readonly source: string;
  readonly provider: string;
  readonly idPrefix: string;
  /** Of a piece that carries none of its own. */
  readonly confidence: number;
  readonly text: (entry: JsonRecord) => unknown;
  readonly box: (entry: JsonRecord) => LayoutFragment['bbox'] | null;
}

function collectFragments(page: JsonRecord, key: string, form: FragmentForm): LayoutFragment[] {
  const entries = page[key];
  if (!Array.isArray(entries)) return [];
  const pageName = textOf(page['pageNumber']) || '1';
  return entries.flatMap((value, originalIndex): LayoutFragment[] => {
    const entry = membersOf(value);
    const text = cleanText(form.text(entry));
    const bbox = form.box(entry);
    if (text === '' || !bbox) return [];
    return [
      {
        id: `${form.idPrefix}_${pageName}_${originalIndex + 1}`,
        text,
        bbox,
        confidence: scoreOf(entry['confidence']) ?? form.confidence,
        source: form.source,
        provider: form.provider,
        originalIndex,
      },
    ];
  });
}

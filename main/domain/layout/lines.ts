import type {
  LayoutBox,
  LayoutFragment,
  LayoutLine,
  LayoutWord,
} from '@korvano/shared/metadata/records/normalized-layout.ts';
import { scoreOf } from '@korvano/shared/text/number-forms.ts';
import { cleanText } from '@korvano/shared/text/text-forms.ts';
import { roundTo } from '../ocr/round-to.ts';
import { centreOf, overlapRatio, rightOf, unionOf, zoneForBox } from './geometry.ts';
import { groupByCentre } from './group-by-centre.ts';

/** A line before the page gives it its words and its place. */
export type DraftLine = Omit<LayoutLine, 'words' | 'pageNumber' | 'readingOrder'>;

/** A line that was grouped from positioned fragments. */
export type CoordinateLine = DraftLine & { readonly bbox: LayoutBox };

/** So much of the smaller box must be shared for two equal texts to be one line read twice. */
const SAME_PLACE = 0.72;
/** An estimated word never takes less of its line's width. */
const MIN_WORD_SHARE = 0.04;

/** The lines that positioned fragments form, from top to bottom. */
export function groupFragmentsIntoLines(fragments: readonly LayoutFragment[]): CoordinateLine[] {
  const fromTop = fragments.toSorted(
    (a, b) => centreOf(a.bbox) - centreOf(b.bbox) || a.bbox.x - b.bbox.x || a.originalIndex - b.originalIndex,
  );
  return groupByCentre(fromTop, ({ bbox }) => Math.max(0.012, 0.75 * bbox.height))
    .map(({ items }, index) => createLine(`line_${index + 1}`, items))
    .filter((line) => line.text !== '')
    .sort((a, b) => a.bbox.y - b.bbox.y || a.bbox.x - b.bbox.x);
}

function createLine(id: string, fragments: readonly LayoutFragment[]): CoordinateLine {
  const fromLeft = fragments.toSorted((a, b) => a.bbox.x - b.bbox.x || a.originalIndex - b.originalIndex);
  const [first, ...others] = fromLeft as [LayoutFragment, ...LayoutFragment[]];
  const bbox = unionOf(first.bbox, ...others.map((fragment) => fragment.bbox));
  const confidences = fromLeft.map(({ confidence }) => confidence).filter((value) => value >= 0);
  return {
    id,
    text: cleanText(fromLeft.map((fragment) => fragment.text).join(' ')),
    bbox,
    zone: zoneForBox(bbox),
    confidence:
      confidences.length === 0
        ? null
        : roundTo(confidences.reduce((sum, value) => sum + value, 0) / confidences.length, 4),
    source: first.source || 'layout',
    provider: first.provider || null,
    fragments: fromLeft.map(({ originalIndex: _place, ...fragment }) => ({
      id: fragment.id,
      text: fragment.text,
      bbox: fragment.bbox,
      zone: zoneForBox(fragment.bbox),
      confidence: fragment.confidence,
      source: fragment.source,
      provider: fragment.provider,
    })),
  };
}

/** The lines without those that repeat an earlier one's text in its place. */
export function dedupeLines<Line extends Pick<LayoutLine, 'text' | 'bbox'>>(lines: readonly Line[]): Line[] {
  const placesByText = new Map<string, LayoutBox[]>();
  return lines.filter(({ text, bbox }) => {
    if (!bbox) return true;
    const key = cleanText(text).toLowerCase();
    const places = placesByText.get(key) ?? [];
    if (places.some((place) => overlapRatio(place, bbox) > SAME_PLACE)) return false;
    placesByText.set(key, [...places, bbox]);
    return true;
  });
}

/** The words of a line: its fragments, or words estimated from its box where it has none of its own. */
export function normalizeLineWords(line: DraftLine, pageNumber: number): LayoutWord[] {
  // Text of the vision model no longer matches the fragments of the line it was placed on.
  const isVisionText = line.source.includes('qwen_vision_ocr_aligned');
  if (isVisionText || line.fragments.length === 0) return estimateWordsForLine(line, pageNumber);
  return line.fragments.map((fragment, index) => ({
    id: fragment.id,
    pageNumber,
    text: fragment.text,
    bbox: fragment.bbox,
    zone: fragment.zone,
    confidence: fragment.confidence,
    source: fragment.source || line.source,
    provider: fragment.provider || line.provider,
    readingOrder: index + 1,
    layoutLineId: line.id,
  }));
}

/** The line's words, each with a share of the line's box that fits its length. */
export function estimateWordsForLine(line: DraftLine, pageNumber: number): LayoutWord[] {
  const { bbox } = line;
  const words = cleanText(line.text).split(' ').filter(Boolean);
  if (!bbox || words.length === 0) return [];
  const total = Math.max(1, words.reduce((sum, word) => sum + word.length, 0) + words.length - 1);
  const right = rightOf(bbox);
  let cursor = bbox.x;
  return words
    .map((text, index): LayoutWord => {
      const isLast = index === words.length - 1;
      const share = Math.max(MIN_WORD_SHARE, (text.length + (isLast ? 0 : 0.5)) / total);
      const width = Math.min(bbox.width, bbox.width * share);
      const box = {
        x: roundTo(cursor, 6),
        y: bbox.y,
        width: roundTo(Math.min(width, Math.max(0, right - cursor)), 6),
        height: bbox.height,
      };
      cursor = Math.min(right, cursor + width);
      return {
        id: `${line.id}_word_${index + 1}`,
        pageNumber,
        text,
        bbox: box,
        zone: zoneForBox(box),
        confidence: line.confidence === null ? null : scoreOf(line.confidence),
        source: line.source || 'line_estimate',
        provider: line.provider,
        readingOrder: index + 1,
        layoutLineId: line.id,
      };
    })
    .filter((word) => word.bbox.width > 0);
}

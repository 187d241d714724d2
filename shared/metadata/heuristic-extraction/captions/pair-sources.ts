/** Ways of pairing in which caption and value shared one row of the page. */
export const ROW_GROUNDED_PAIR_SOURCES: ReadonlySet<string> = new Set([
  'layout_geometry_same_row',
  'layout_word_right_value',
  'layout_table_row_pair',
  'normalized_table_row_pair',
  'normalized_geometry_same_row',
]);

const OCR_PAIR_SOURCE = 'ocr_field_pair_candidate';

/** Whether the page's layout gave the pair. */
export function isLayoutPairSource(source: string): boolean {
  return /^layout_/i.test(source);
}

export function isOcrPairSource(source: string): boolean {
  return source.toLowerCase() === OCR_PAIR_SOURCE;
}

/** Whether the pair was seen on the page, and not made from neighbours in flattened text. */
export function isGroundedPairSource(source: string): boolean {
  return isLayoutPairSource(source) || isOcrPairSource(source);
}

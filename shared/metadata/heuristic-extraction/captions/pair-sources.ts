const OCR_PAIR_SOURCE = 'ocr_field_pair_candidate';

/** Whether the page's layout gave the pair. */
export function isLayoutPairSource(source: string): boolean {
  return /^layout_/i.test(source);
}

export function isOcrPairSource(source: string): boolean {
  return source.toLowerCase() === OCR_PAIR_SOURCE;
}

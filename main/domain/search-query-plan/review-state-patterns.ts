/** Wordings for a document that still waits for its review. */
export const REQUIRED_REVIEW_PHRASE_SOURCE = [
  'unreviewed',
  String.raw`need(?:s|ing)?\s+(?:a\s+|my\s+|to\s+be\s+)?review(?:ed|ing)?`,
  String.raw`pending\s+review`,
  String.raw`awaiting\s+(?:my\s+)?review`,
  String.raw`awaiting\s+verification`,
  String.raw`waiting\s+(?:(?:for\s+)?(?:my\s+)?)review`,
  String.raw`(?:still\s+)?to\s+(?:be\s+)?review(?:ed)?`,
  String.raw`not\s+(?:yet\s+)?(?:been\s+)?(?:yet\s+)?reviewed(?:\s+yet)?`,
  String.raw`(?:have|has)n['’]t\s+(?:been\s+)?reviewed(?:\s+yet)?`,
  String.raw`nobody\s+has\s+reviewed(?:\s+yet)?`,
].join('|');

/**
 * The optional lead-in only widens the span: "has been reviewed" is quoted whole, while a bare
 * "reviewed" still counts.
 */
export const CONFIRMED_REVIEW_PHRASE_SOURCE = String.raw`(?:(?:already|(?:have|has)\s+been|been|I\s+have)\s+)?reviewed`;

/**
 * The group makes both word boundaries hold for each alternative; without the g flag, repeated
 * tests keep no position.
 */
export const REQUIRED_REVIEW_PATTERN = new RegExp(String.raw`\b(?:${REQUIRED_REVIEW_PHRASE_SOURCE})\b`, 'iu');

/**
 * Tells that either state is worded, not which one.
 */
export const REVIEW_STATE_PATTERN = new RegExp(
  String.raw`\b(?:${REQUIRED_REVIEW_PHRASE_SOURCE}|${CONFIRMED_REVIEW_PHRASE_SOURCE})\b`,
  'iu',
);

import { CUSTOM_FIELD_PREFIX } from '@korvano/shared/metadata/canonical-fact-key.ts';

/** The words of our captions for what every paper has: its title, its issuer, whose it is, where, and for which time. */
const OF_EVERY_PAPER = [
  'document|title|type|subtype|source|file|issuer|provider|owner|subject|holder|name|person|people|party|parties',
  'addressee|location|identifier|primary|issue|statement|start|end|date',
].join('|');
const TELLS_NOTHING = new RegExp(
  String.raw`^(?:[\W_]*(?<![a-z])(?:${OF_EVERY_PAPER})(?![a-z]))+[\W_]*$`,
  'i',
);

/**
 * The caption of something that was read in a paper, as far as it tells the paper from others. "Premium" does, and a search
 * for it finds who has one. "Document Owner" is our own wording, which would find every paper.
 */
export function tellingCaption(caption: string, factKey = ''): string {
  // A person chose those of their own details.
  if (factKey.startsWith(CUSTOM_FIELD_PREFIX)) return caption;
  return TELLS_NOTHING.test(caption) ? '' : caption.replace(/^primary\s+/i, '');
}

/** What people ask of any paper. */
const ASKED_OF_ANY_PAPER = /^(?:type|issuer|provider|owner|holder|location|issue|date)s?$/;

/**
 * The words of a search that a paper has to hold. "Location Pune" asks for Pune, though a paper from there need not have the
 * word "location"; that word alone asks for papers that speak of one.
 */
export function tellingWords(words: readonly string[]): readonly string[] {
  const telling = words.filter((word) => !ASKED_OF_ANY_PAPER.test(word));
  return telling.length > 0 ? telling : words;
}

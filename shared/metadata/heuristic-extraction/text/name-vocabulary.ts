import { wholeText, wholeWords } from '../../../text/word-patterns.ts';

/** The words that forms are built from. None of them is part of a name. */
const STRUCTURAL_WORDS = [
  'details?|names?|reference|ref|ids?|nos?|numbers?|information|info|particulars|address|dates?|types?|status',
  'signature|photo|photograph|code|remarks|description|category|gender|age|mobile|phone|email|contact',
  'verification|verified|declaration|summary|section|part|field|value|data|records?|entry|entries|list|and|of',
  'the|or',
].join('|');

export const STRUCTURAL_TOKEN_PATTERN = wholeText(STRUCTURAL_WORDS);

/**
 * Words that stand in capitals on many papers and in nobody's name. A line with one of them is a heading, a caption, a
 * product or a trade, wherever it stands.
 */
export const NO_NAME_PATTERN = wholeWords(
  'additional|appointment|reminder|miscellaneous|general|copy|branch|employed|full[- ]time|part[- ]time|drivers?|vehicles?',
  'immigrant|visa|billing|shipping|delivery|ship|bill|sold|remit|total|subtotal|description|quantity|items?|products?|price',
  'terms|conditions|payment|paid|cash|credit|debit|discount|unit|hours|rate|tax|invoice|order|customer|service|support',
  'airlines?|airways|technolog(?:y|ies)|electronics|electric(?:al)?|software|hardware|systems|motors|energy|wireless|telecom',
  'stores?|market|restaurant|cafe|hotel|pharmacy|supplies|trading|wholesale|retail|manufacturing|headquarters|association',
  'community|village|delivered|by hand|deposit|confidential|registered (?:post|mail)|recorded|certified mail|courier',
);

/** Whether the value is nothing but words that forms are built from, as in "Reference ID". */
export function isOnlyStructure(value: string): boolean {
  return value
    .split(/[\s./-]+/)
    .filter(Boolean)
    .every((word) => STRUCTURAL_TOKEN_PATTERN.test(word));
}

/** One word of a name: capitalised, or a particle in lower case. */
export const NAME_TOKEN_PATTERN =
  /^(?:[A-Z][A-Za-zÀ-ɏ'’-]*\.?|van|von|der|den|del?|della|da|di|dos|das|bin|binti|ibn|al|el|le|la|du|(?:st|jr|sr)\.?|ii|iii|iv)$/;

const RELATION =
  '(?:father|mother|spouse|husband|wife|guardian|parent|next of kin|nominee|dependent|dependant)';

/** A caption that ends by asking for a relative's name, as in "Father's / Husband's Name:". */
export const RELATIONSHIP_NAME_LABEL_PATTERN = new RegExp(
  String.raw`\b${RELATION}(?:['’]?s)?[^a-z0-9]*name\s*[:-]?\s*$`,
  'i',
);

/** The same with or without "name", as the end of the text in front of a value. */
export const RELATIONSHIP_VALUE_PREFIX_PATTERN = new RegExp(
  String.raw`\b${RELATION}(?:['’]?s)?(?:[^a-z0-9]*name)?\s*[:-]?\s*$`,
  'i',
);

/** A caption that asks for half a name, for that of a thing, a place or a body, or of somebody who served the subject. */
export const OTHER_NAME_LABEL_PATTERN = new RegExp(
  String.raw`\b(?:${[
    'vaccine|drug|medicine|product|brand|item|scheme|plan|policy|course|test|company|firm|organi[sz]ation|hospital',
    'clinic|bank|branch|institute|college|school|university|file|document|folder|device|model|city|state|country',
    'district|first|middle|last|given|family|maiden|user|agent|advis[eo]r|broker|doctor|physician|consultant|manager|officer|witness|contact|signatory',
  ].join('|')})(?:['’]s)?\s+name\s*[:-]?\s*$`,
  'i',
);

/** A whole line that introduces a relative, such as "S/O:" or "S/D/W of". */
export const RELATION_MARKER_LINE_PATTERN =
  /^\s*(?:[sdw](?:\/[sdw])*\/?\s?(?:o|of)|(?:son|daughter|wife|husband|care) of|c\s?\/\s?o)\s*[:-]?\s*$/i;

/** The text ends in the first half of a caption for two relatives, as in "Father's / Husband's Name". */
export const COMBINED_RELATION_LABEL_PREFIX = /\b(?:father|mother)(?:['’]?s)?\s*(?:\/|\bor\b)\s*$/i;

/** Where a page was printed, and no party to it. */
export const PARTY_PROVENANCE_VALUE_PATTERN = wholeWords(
  String.raw`(?:printed|downloaded|generated|exported)\s+from|(?:member|online|self\s+service)\s+portal`,
  String.raw`(?:print|printed|download|downloaded)\s+on`,
);

/** A word of letters as names have it, whatever its case; two letters long at least. */
export const NAME_WORD = "[A-Za-z][A-Za-zÀ-ɏ.'’-]+";

/** Whether the text is so many words of letters, and nothing else. */
export function isWordsOfLetters(text: string, least: number, most: number): boolean {
  const words = text.split(/\s+/);
  return (
    words.length >= least &&
    words.length <= most &&
    words.every((word) => /^[A-Za-z][A-Za-zÀ-ɏ.'’-]*$/.test(word))
  );
}

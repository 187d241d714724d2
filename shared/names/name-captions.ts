import { wholeWords } from '../text/word-patterns.ts';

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

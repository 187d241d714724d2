import { wholeWords } from '../../../text/word-patterns.ts';

const TITLE_WORDS = [
  'prescription|statement|certificate|notice|notification|receipt|invoice|letter|policy|report|record|summary',
  'confirmation|schedule|disclosure|passbook|agreement|contract|deed|slip|declaration|estimate',
];

/** Words that no person's name holds: a line with one is a heading. */
export const DOCUMENT_TITLE_WORD_PATTERN = wholeWords(...TITLE_WORDS);

/** The same with the shorter words for papers, which tell a title from a letterhead. */
export const DOCUMENT_NOUN_PATTERN = wholeWords(
  ...TITLE_WORDS,
  'card|bill|form|award|order|licen[cs]e|passport',
);

/** What office forms call themselves. */
export const OFFICE_FORM_TITLE_PATTERN = wholeWords(
  'cover sheet|facsimile|telefax|form|report|request|requisition|specification|authorization|budget|study',
  'proposal|quality improvement|suggestion|solution',
);

/** Words of places and offices, which stand where an addressee's name might. */
export const ADDRESS_PLACE_WORD_PATTERN = wholeWords(
  'plaza|street|st|road|rd|avenue|ave|lane|drive|dr|boulevard|blvd|way|court|ct|center|centre|park|towers?|heights',
  'building|complex|mall|square|apartments?|society|nagar|colony|sector|market|campus|hall|floor|suite|office',
  'officer|station|terminal|vitamin',
);

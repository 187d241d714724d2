import { wholeWords } from '../text/word-patterns.ts';
import { FORM_WORDS, PAPER_WORDS, SHORT_PAPER_WORDS } from './vocabulary.ts';

/** Words that no person's name holds: a line with one is a heading. */
export const DOCUMENT_TITLE_WORD_PATTERN = wholeWords(...PAPER_WORDS);

/** The same with the shorter words for papers, which tell a title from a letterhead. */
export const DOCUMENT_NOUN_PATTERN = wholeWords(...PAPER_WORDS, ...SHORT_PAPER_WORDS);

/** What office forms call themselves. */
export const OFFICE_FORM_TITLE_PATTERN = wholeWords(...FORM_WORDS);

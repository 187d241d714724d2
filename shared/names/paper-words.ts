import { wholeText, wholeWords } from '../text/word-patterns.ts';
import { PAPER_WORDS, SHORT_PAPER_WORDS } from './vocabulary.ts';

/** Words that no person's name holds: a line with one is a heading. */
export const DOCUMENT_TITLE_WORD_PATTERN = wholeWords(...PAPER_WORDS);

/** The same with the shorter words for papers, which tell a title from a letterhead. */
export const DOCUMENT_NOUN_PATTERN = wholeWords(...PAPER_WORDS, ...SHORT_PAPER_WORDS);

const PAGE_WORD = wholeText(
  String.raw`(?:page|seite|sheet|copy|original|duplicate|overleaf|continued)(?:[\W_]+(?:\d+|one|two|of|no|number|copy))*[\W_]*`,
);

/** Whether the text only tells which page or copy it stands on. */
export const isPageWord = (text: string): boolean => PAGE_WORD.test(text.trim());

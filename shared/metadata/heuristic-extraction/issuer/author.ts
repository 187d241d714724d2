import { holdsBodyWord } from '../../../names/name-kind.ts';
import { DOCUMENT_TITLE_WORD_PATTERN } from '../../../names/paper-words.ts';
import { cleanText } from '../../../text/text-forms.ts';

const LONGEST_AUTHOR = 90;
const NAME = "[A-Za-z .,'’-]{2,80}";

const CAPTION = new RegExp(
  String.raw`\b(?:author|(?:prepared|issued|created) by)\s*[:-]\s*([A-Za-z]${NAME})`,
  'i',
);
/** Only who wrote, for "booked by" names the customer and "pay by" a way of paying. */
const BY_PHRASE = new RegExp(
  String.raw`(?:^|\b(?:${[
    '[Ww]ritten|[Pp]repared|[Dd]rafted|[Cc]ompiled|[Cc]reated|[Aa]uthored|[Ii]ssued|[Rr]eviewed',
    '[Aa]pproved|[Cc]ertified|[Rr]eported',
  ].join('|')})\s)by\s+([A-Z]${NAME})\b`,
  'm',
);

/** Who prepared or created the document, as a caption or a "by" says; null when none does. Whoever signs may be a customer. */
export function detectAuthor(text: string): string | null {
  const names = [CAPTION, BY_PHRASE].map((pattern) => cleanText(pattern.exec(text)?.[1]));
  return (
    names
      .find((name) => name && !holdsBodyWord(name) && !DOCUMENT_TITLE_WORD_PATTERN.test(name))
      ?.slice(0, LONGEST_AUTHOR) ?? null
  );
}

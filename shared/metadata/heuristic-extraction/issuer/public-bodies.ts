import { isTitleCaseLine } from '../../../names/name-shape.ts';
import { DOCUMENT_NOUN_PATTERN } from '../../../names/paper-words.ts';
import { cleanText } from '../../../text/text-forms.ts';
import { wholeWords } from '../../../text/word-patterns.ts';

/** The public bodies that a letterhead names from the government down. */
export interface PublicLetterhead {
  /** The lowest, whose document it is. */
  readonly issuer: string;
  /** The government, and the ministries and departments in between. */
  readonly above: readonly string[];
}

const MAX_LINES = 6;
const MAX_WORDS = 9;

const GOVERNMENT =
  /^(?:(?:the )?(?:government|govt\.?|state|commonwealth|kingdom|union)\s+of\b|(?:[a-z']+ ){0,3}republic of\b|united states of america$|[a-z]+ government$)/i;
const MINISTRY = /^(?:(?:u\.?s\.? )?department|ministry) of\b/i;
const PUBLIC_BODY = wholeWords(
  'ministry|department|bureau|agency|authority|commission|administration|directorate|office|registry|services?',
  'secretariat|council|board|police|treasury|registrar',
);

/** Null unless a government or a ministry opens the letterhead and a body of its own stands below. */
export function readPublicLetterhead(lines: readonly string[]): PublicLetterhead | null {
  const named: string[] = [];
  let issuer: string | null = null;
  for (const [index, line] of lines.slice(0, MAX_LINES).entries()) {
    const cells = line
      .split(/\s{2,}/)
      .map(cleanText)
      .filter(isName);
    const governments = cells.filter((cell) => GOVERNMENT.test(cell) || (index === 0 && MINISTRY.test(cell)));
    const bodies = cells.filter((cell) => !governments.includes(cell) && PUBLIC_BODY.test(cell));
    if (index === 0 ? governments.length === 0 : governments.length + bodies.length === 0) break;
    named.push(...governments, ...bodies);
    issuer = bodies.at(-1) ?? issuer;
  }
  if (!issuer) return null;
  return { issuer, above: named.filter((name) => name !== issuer) };
}

function isName(cell: string): boolean {
  return (
    cell.split(' ').length <= MAX_WORDS &&
    !/[\d:]/.test(cell) &&
    isTitleCaseLine(cell) &&
    !DOCUMENT_NOUN_PATTERN.test(cell)
  );
}

import { isTitleCaseLine } from '../../../names/name-shape.ts';
import { DOCUMENT_NOUN_PATTERN } from '../../../names/paper-words.ts';
import { columnsOf } from '../../../text/columns.ts';
import { wholeWords } from '../../../text/word-patterns.ts';
import type { DocType } from '../../document-type/document-types.ts';

const MAX_LINES = 6;
const MAX_WORDS = 9;

const GOVERNMENT =
  /^(?:(?:the )?(?:government|govt\.?|state|commonwealth|kingdom|union)\s+of\b|(?:[a-z']+ ){0,3}republic of\b|united states of america$|[a-z]+ government$)/i;
const MINISTRY = /^(?:(?:u\.?s\.? )?department|ministry) of\b/i;
const PUBLIC_BODY = wholeWords(
  'ministry|department|bureau|agency|authority|commission|administration|directorate|office|registry|services?',
  'secretariat|council|board|police|treasury|registrar',
);
const REGISTRY =
  /^(?:sub[ -]?registrar|(?:marriage|civil|birth|death|land) registration) offic(?:e|er)\b[^\d:]*$/i;

/**
 * The lowest public body in a letterhead, whose document it is. Only where a government or a ministry opens it, or on a
 * paper that proves who somebody is.
 */
export function readPublicLetterhead(lines: readonly string[], docType: DocType): string | null {
  let issuer: string | null = null;
  // Many countries print their own script above.
  const head = lines.filter((line) => /[A-Za-z]{3}/.test(line)).slice(0, MAX_LINES);
  for (const [index, line] of head.entries()) {
    const cells = columnsOf(line).filter(isName);
    const governments = cells.filter((cell) => GOVERNMENT.test(cell) || (index === 0 && MINISTRY.test(cell)));
    const bodies = cells.filter((cell) => !governments.includes(cell) && PUBLIC_BODY.test(cell));
    const isOpening = index > 0 || docType === 'Identity' || governments.length > 0;
    if (!isOpening || governments.length + bodies.length === 0) break;
    issuer = bodies.at(-1) ?? issuer;
  }
  return issuer;
}

function isName(cell: string): boolean {
  return (
    cell.split(' ').length <= MAX_WORDS &&
    !/[\d:]/.test(cell) &&
    isTitleCaseLine(cell) &&
    !DOCUMENT_NOUN_PATTERN.test(cell)
  );
}

/** The registry that signs a deed or a certificate, whose head names the government alone. */
export function readRegistry(lines: readonly string[]): string | null {
  return lines.find((line) => REGISTRY.test(line)) ?? null;
}

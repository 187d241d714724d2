import { cleanText, trimCharacters } from '../text/text-forms.ts';
import { wholeText, wholeWords } from '../text/word-patterns.ts';
import { FRAGMENTS } from './vocabulary.ts';

const SHORTEST_NAME = 3;
const LONGEST_NAME = 110;
const GREATEST_SHARE_OF_DIGITS = 0.35;
/** Whatever was captured beyond this is no part of a name. */
const LONGEST_CAPTURE = 400;

/** Where a value ends, because the next field begins. */
const VALUE_END = new RegExp(
  [
    // "(self)", "(34 Y / M)", "(Canine)"
    String.raw`\s\((?!m\)|p\))[^)]*(?:\)|$)`,
    String.raw`\b(?:${[
      'policy|certificate|account|member|customer|employee|patient|application|registration|reference|invoice|claim',
      'permit',
    ].join('|')})\s?(?:no|number|id)\b`,
    String.raw`\b(?:${[
      'lender|recipient|tin|resident of|residing at|[rc]/o|rental property|premises|monthly rent|security deposit',
      'lease term|term|license fee|exclusion|waiver|wavier|loading reason|special condition|relationship|gender',
      'date of birth|premium|period of insurance|address|amount|dob|age|sex',
    ].join('|')})\b`,
    String.raw`\s[·•]\s`,
    // The next caption of the row, which a figure follows.
    String.raw`\b(?:pay|issue|bill|due|birth|joining|start|invoice|report)\s(?:date|period|no|number)\b(?=\W{0,3}\d)`,
  ].join('|'),
  'i',
);
const LEADING_CAPTION =
  /^(?:name\s?[:-]?\s|(?:policy ?holder|insured|holder|applicant|patient|employee|student|customer|member|owner)(?: name)?\s)/i;
const ADDRESS_TAIL = /^([^,\d]{3,60}),[^,]{0,30}?\d/;
/** The same name in two columns. */
export const PRINTED_TWICE = /^(\S+ .+) \1$/i;
const ONLY_A_CAPTION = wholeText('person|name|insured|policyholder|member|patient|applicant');

const PLACEHOLDER = wholeText(
  '[–—-]+|na|n/a|null|none|not applicable|name|relationship|with|the guidelines|policyholder name|insured person',
  'member name',
  '(?:(?:first|last|middle|given|sur|family|name|initials?|mi)[ ,/]*)+',
);
const FUNCTION_WORD_OPENING =
  /^(?:you and|your|nom d[eu]|nome d[aeio]|nombre del?)\b|^(?:an?|and|as|at|by|for|from|in|of|on|or|the|to|with|without)(?:\s\w+)?$/i;
const FRAGMENT = wholeWords(...FRAGMENTS);
const DECLARATION =
  /^(?:i|we|you|he|she|they|this|that)\s(?:have|has|am|are|is|confirm|declare|acknowledge|certify|agree)\b/i;
const CAPTION_END = /\b(?:date|amount|total|balance|number|nos?|id|code|period|address|site|phone|email)$/i;
const TELEPHONE = /^\+?\d[\d\s-]{7,}$/;
export const TRAILING_AMOUNT = /\band\s(?:usd|inr|eur|jpy|gbp|aud|cad)\b.*$/i;

/** "Member wise split": a piece of a sentence or of a table. */
export function isFragment(text: string): boolean {
  return FRAGMENT.test(text);
}

/** "We have read the terms". */
export function isDeclaration(text: string): boolean {
  return DECLARATION.test(text);
}

/** The captured text as far as it is the name, or null when it is only a caption. */
export function boundName(captured: unknown): string | null {
  let value = cleanText(captured).slice(0, LONGEST_CAPTURE);
  for (let rest = value; ; value = rest) {
    rest = value.replace(LEADING_CAPTION, '');
    if (rest === value) break;
  }
  const end = VALUE_END.exec(value)?.index;
  if (end) value = value.slice(0, end).trim();
  value = (ADDRESS_TAIL.exec(value)?.[1] ?? value).trim();
  return !value || ONLY_A_CAPTION.test(value) ? null : value;
}

/** The value without stray marks, or null when it cannot be a name. */
export function cleanName(captured: unknown): string | null {
  const value = trimCharacters(cleanText(captured), ' :;|,.-(')
    .replace(/^to\s/i, '')
    .replace(TRAILING_AMOUNT, '')
    .trim()
    .replace(PRINTED_TWICE, '$1');
  if (value.length < SHORTEST_NAME || value.length > LONGEST_NAME) return null;
  const isRefused =
    PLACEHOLDER.test(value) ||
    /^[^\p{L}\p{N}]|["“”]/u.test(value) ||
    FUNCTION_WORD_OPENING.test(value) ||
    isFragment(value) ||
    isDeclaration(value) ||
    CAPTION_END.test(value) ||
    value.replace(/\D/g, '').length / value.length > GREATEST_SHARE_OF_DIGITS ||
    value.includes('@') ||
    TELEPHONE.test(value);
  return isRefused ? null : value;
}

import { PARENTS, SPOUSES } from '@korvano/shared/names/relatives.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import { wholeWords } from '@korvano/shared/text/word-patterns.ts';

/** How papers say that something plays such a part, where they don't use the part's own name. */
const WORDS_OF_ROLES: Readonly<Record<string, RegExp>> = {
  spouse: wholeWords(SPOUSES, 'married'),
  parent_or_guardian: wholeWords(PARENTS, 's o|d o|son of|daughter of'),
  guardian: /\bguardian\b/,
  property_location: /\b(?:property|premises)\b/,
  issuing_place: /\b(?:place of issue|issued (?:at|in))\b/,
  event_place: /\b(?:venue|place of (?:birth|marriage|death))\b/,
};
/** Nothing on a paper says these. */
const NEVER_NAMED: ReadonlySet<string> = new Set(['referenced_location', 'other', 'unknown']);
/** "Policy No." names a policy number. */
const KIND_OF_NUMBER = / (?:number|id)$/;

/** Whether the paper says right beside a value what part it plays. A value alone may play any. */
export function isRoleNamed(role: string, evidence: string): boolean {
  if (NEVER_NAMED.has(role)) return false;
  const words = comparableAnyScript(role).replace(KIND_OF_NUMBER, '');
  return (WORDS_OF_ROLES[role] ?? new RegExp(String.raw`\b${words}s?\b`)).test(comparableAnyScript(evidence));
}

import { isRecord, type JsonRecord } from '@korvano/shared/json/records.ts';

/** A string, what holds or parts values, a comma between two of them, or a quotation mark without its end. */
const TOKENS = /"(?:[^"\\]|\\.)*"|["{}[\]:]|,(?=\s*["{[])/g;
const STRING_OR_GROUPED_NUMBER = /"(?:[^"\\]|\\.)*"|(?<=\d),(?=\d{3}(?!\d))/g;

/**
 * The object that a text holds, whatever stands around it. Of one that was cut off what was finished by then counts; null
 * when nothing was.
 */
export function parseObjectWithin(text: string): JsonRecord | null {
  const start = text.indexOf('{');
  if (start < 0) return null;
  return parse(text.slice(start, text.lastIndexOf('}') + 1)) ?? parse(finishedPartOf(text.slice(start)));
}

function parse(text: string): JsonRecord | null {
  for (const form of [text, text.replace(STRING_OR_GROUPED_NUMBER, (part) => (part === ',' ? '' : part))])
    try {
      const answer: unknown = JSON.parse(form);
      return isRecord(answer) ? answer : null;
    } catch {
      // Some models group the digits of a number.
    }
  return null;
}

/** Up to the last finished value, closed. A number is finished when another member follows: nobody knows the rest of a cut one. */
function finishedPartOf(text: string): string {
  const open: string[] = [];
  let finished = '';
  let isValue = false;
  for (const { 0: token, index } of text.matchAll(TOKENS)) {
    if (token === '"') break;
    if (token === '{' || token === '[') open.push(token === '{' ? '}' : ']');
    else if (token === '}' || token === ']') open.pop();
    const isFinished = token === ',' || token === '}' || token === ']' || (token !== ':' && isValue);
    if (isFinished && token !== '{' && token !== '[') {
      const end = token === ',' ? index : index + token.length;
      finished = text.slice(0, end) + open.toReversed().join('');
    }
    if (open.length === 0) break;
    isValue = token === ':';
  }
  return finished;
}

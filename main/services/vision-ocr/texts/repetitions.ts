import { cleanBlockText } from '@korvano/shared/text/block-text.ts';
import { compressionRatio, isLowInformationText } from '../../document-parsing/text-information.ts';
import { INSTRUCTIONS } from '../prompts.ts';

// A model that gets stuck begins well and then repeats a line, a word or a few characters without end. These repairs keep
// the beginning, and leave a good text as it is.

/** Prefixes are judged from this size on, in bytes, and read as language from this ratio on. */
const PREFIX_SAMPLE = 64;
const LANGUAGE_RATIO = 0.5;
const SEARCH_WIDTH = 8;
const LONGEST_PERIOD = 8;
const SHORTEST_TAIL = 12;
const FEWEST_PERIODS = 4;
/** Of a text that is the instructions handed back. */
const ECHO_SHARE = 0.8;

const normalizeLine = (line: string) => line.replace(/^\/+/, '').replace(/\s+/g, ' ').trim().toLowerCase();
const linesOf = (text: string) => text.split('\n').map(normalizeLine).filter(Boolean);

const INSTRUCTION_LINES: ReadonlySet<string> = new Set(INSTRUCTIONS.flatMap(linesOf));
const LONGEST_FIRST = [...INSTRUCTION_LINES].sort((a, b) => b.length - a.length);

/** The text with no line, and no word within a line, more often than `limit` times in a row. */
export function collapseRepeatedLines(value: string, limit: number): string {
  let last = '';
  let run = 0;
  const kept = value.split('\n').filter((line) => {
    const key = line.trim();
    run = key !== '' && key === last ? run + 1 : 1;
    last = key;
    return key === '' || run <= limit;
  });
  return cleanBlockText(kept.map((line) => collapseWords(line, limit)).join('\n'));
}

function collapseWords(line: string, limit: number): string {
  let last = '';
  let run = 0;
  return line
    .split(/(\s+)/)
    .filter((piece) => {
      if (piece.trim() === '') return true;
      run = piece === last ? run + 1 : 1;
      last = piece;
      return run <= limit;
    })
    .join('')
    .trimEnd();
}

/** The longest beginning that still reads as language, of a text that says too little for its length. */
export function trimDegenerateTail(value: string): string {
  if (!isLowInformationText(value)) return value;
  const isClean = (length: number) =>
    (compressionRatio(value.slice(0, length), PREFIX_SAMPLE) ?? 1) >= LANGUAGE_RATIO;
  let low = 0;
  let high = value.length;
  while (high - low > SEARCH_WIDTH) {
    const middle = Math.floor((low + high) / 2);
    if (isClean(middle)) low = middle;
    else high = middle;
  }
  return trimShortPeriodicTail(value.slice(0, low)).trim();
}

export function trimShortPeriodicTail(value: string): string {
  let longest = 0;
  for (let period = 1; period <= LONGEST_PERIOD; period++) {
    let repeated = 0;
    for (let at = value.length - period - 1; at >= 0 && value[at] === value[at + period]; at--) repeated++;
    const tail = repeated > 0 ? repeated + period : 0;
    if (tail >= FEWEST_PERIODS * period) longest = Math.max(longest, tail);
  }
  return longest >= SHORTEST_TAIL ? value.slice(0, -longest) : value;
}

/** Whether the text is our own instructions, line by line or in the one line in which some programs get them. */
export function isPromptEcho(value: string): boolean {
  const lines = linesOf(value);
  const [first = ''] = lines;
  if (lines.length < 2) return isEchoInOneLine(first);
  return lines.filter((line) => INSTRUCTION_LINES.has(line)).length / lines.length >= ECHO_SHARE;
}

/** One sentence may be a document's own. */
function isEchoInOneLine(text: string): boolean {
  let rest = text;
  let found = 0;
  for (const line of LONGEST_FIRST) {
    if (!rest.includes(line)) continue;
    rest = rest.replace(line, '');
    found++;
  }
  return found > 1 && rest.replace(/\s+/g, '').length <= (1 - ECHO_SHARE) * text.length;
}

/** A page's text as it may leave: nothing when only the instructions came back. */
export function finalizePageText(value: string, maxRepeatRun: number): string {
  const text = trimDegenerateTail(collapseRepeatedLines(value, maxRepeatRun));
  return isPromptEcho(text) ? '' : text;
}

import { isRecord } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { cleanText, type ModelAnswer, stripRuntimeNoise, stripThinkingArtifacts } from './clean-answer.ts';
import { longestDegenerateRun, scoreOcrTextQuality } from './text-quality.ts';

const REASONING = /The user wants me|Transcription Strategy|Analyze the Document|Analyze the image/i;
const THINKING = /<\/?think>/i;
const TEXT_FIELD = /"text"\s*:\s*"/;

/** Whether an answer shows that it is no transcription: the model reasons, repeats itself or sums up. */
export function shouldRetryStructuredOcr(answer: string, cleanedText: string, maxRepeatRun: number): boolean {
  const quality = scoreOcrTextQuality(cleanedText || stripThinkingArtifacts(answer), maxRepeatRun);
  return (
    REASONING.test(answer) ||
    (THINKING.test(answer) && !quality.usable) ||
    longestDegenerateRun(answer) >= maxRepeatRun ||
    quality.hasDegenerateRun ||
    quality.escapedControlFlood ||
    quality.summaryLike
  );
}

/** The transcription in an answer that should be JSON, also when that is cut off; empty when there is none. */
export function parseStructuredOcrOutput({ text, hasLog }: ModelAnswer): string {
  const candidate = cleanText(hasLog ? stripRuntimeNoise(text) : text);
  const start = candidate.indexOf('{');
  const end = candidate.lastIndexOf('}');
  if (start === -1) return extractTruncatedJsonText(candidate);
  if (end < start) return extractTruncatedJsonText(candidate.slice(start));
  try {
    const answer: unknown = JSON.parse(candidate.slice(start, end + 1));
    return cleanText(isRecord(answer) ? textOf(answer['text'] || '') : '');
  } catch {
    return extractTruncatedJsonText(candidate);
  }
}

/** What stands in the first `text` field, up to where the JSON breaks off. */
export function extractTruncatedJsonText(value: string): string {
  const opener = TEXT_FIELD.exec(value);
  if (!opener) return '';
  const start = opener.index + opener[0].length;
  let end = start;
  while (end < value.length && value[end] !== '"') end += value[end] === '\\' ? 2 : 1;
  const content = value.slice(start, end).replace(/(?<!\\)\\+$/, '');
  try {
    return cleanText(JSON.parse(`"${content}"`));
  } catch {
    return cleanText(
      content
        .replaceAll('\\n', '\n')
        .replaceAll('\\r', '\r')
        .replaceAll('\\t', '\t')
        .replaceAll('\\"', '"')
        .replaceAll('\\\\', '\\'),
    );
  }
}

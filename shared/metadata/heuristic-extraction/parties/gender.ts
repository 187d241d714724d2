import type { DocType } from '../../document-type/document-types.ts';
import { splitLines } from '../../metadata-lines.ts';
import type { LabelValueSignal } from '../../records/label-value-signal.ts';
import { captionOf } from '../captions/label-value-signals.ts';

export type Gender = 'Female' | 'Male' | 'Transgender';

const GENDERS: Readonly<Record<string, Gender>> = {
  female: 'Female',
  male: 'Male',
  transgender: 'Transgender',
  महिला: 'Female',
  पुरुष: 'Male',
  ट्रांसजेंडर: 'Transgender',
};
/** These count only behind a caption. */
const GENDER_LETTERS: Readonly<Record<string, Gender>> = {
  f: 'Female',
  m: 'Male',
  x: 'Transgender',
  t: 'Transgender',
};

const ENGLISH_WORD = /\b(?:female|male|transgender)\b/;
const HINDI_WORD = /महिला|पुरुष|ट्रांसजेंडर/;
const CAPTION = '(?:gender|sex|लिंग)';
const CAPTIONED_LINE = new RegExp(String.raw`^${CAPTION}(?:\s*/\s*${CAPTION})?\s*[:-]\s*(\S.*)$`, 'i');
const UNCAPTIONED_LINE =
  /^(?:(?:(?:महिला|पुरुष|ट्रांसजेंडर)(?:\s*[/|])?\s*)?(?:female|male|transgender)|महिला|पुरुष|ट्रांसजेंडर)$/i;

/** The gender that an identity document states, behind a caption or on a line of its own. */
export function extractGender(
  text: string,
  labelValueSignals: readonly LabelValueSignal[],
  docType: DocType,
): Gender | null {
  if (docType !== 'Identity') return null;
  for (const signal of labelValueSignals) {
    const gender = /^(?:gender|sex)$/.test(captionOf(signal)) && readCaptionedGender(signal.value);
    if (gender) return gender;
  }
  for (const line of splitLines(text)) {
    const gender = readLine(line.trim());
    if (gender) return gender;
  }
  return null;
}

function readLine(line: string): Gender | null {
  const value = CAPTIONED_LINE.exec(line)?.[1];
  return (value && readCaptionedGender(value)) || (UNCAPTIONED_LINE.test(line) ? readGenderWord(line) : null);
}

function readCaptionedGender(value: string): Gender | null {
  const letter = value.replace(/\.$/, '').trim().toLowerCase();
  return (
    readGenderWord(value) ?? (Object.hasOwn(GENDER_LETTERS, letter) ? GENDER_LETTERS[letter] : null) ?? null
  );
}

function readGenderWord(value: string): Gender | null {
  const text = value.toLowerCase();
  const word = ENGLISH_WORD.exec(text)?.[0] ?? HINDI_WORD.exec(text)?.[0] ?? '';
  return GENDERS[word] ?? null;
}

import type { PageSigns } from '../judged-values/page-signs.ts';
import { nameOfNumber, type NumberCaption } from '../judged-values/name-of-number.ts';
import type { PrintedNumber } from '../judged-values/printed-numbers.ts';
import { SELF_VALIDATING_IDENTIFIER_FORMATS } from './self-validating-formats.ts';

const UNNAMED = { key: 'reference_number', label: 'Reference Number' } as const;
/** Behind another value begins another caption. */
const OWN_CAPTION = /(?:^|[\d,;|]\S*\s)([^\d,;|]*)$/;

/** What a number is called: by its caption, and where that names no kind of number, by its form. */
export function nameNumber({ places, value }: PrintedNumber, page: PageSigns): NumberCaption {
  for (const place of places)
    for (const caption of page.captionsOf(place)) {
      const known = nameOfNumber(OWN_CAPTION.exec(caption)?.[1] ?? caption) ?? nameOfNumber(caption);
      if (known) return known;
    }
  const formats = Object.entries(SELF_VALIDATING_IDENTIFIER_FORMATS);
  const proven = formats.find(([, { canonical, isValid }]) => isValid(canonical(value)));
  return proven ? { key: proven[0] as keyof typeof SELF_VALIDATING_IDENTIFIER_FORMATS, label: proven[1].label } : UNNAMED;
}

import { isTitleCaseLine } from '../../../names/name-shape.ts';

/** Forms of the tax office that an employer or a payer fills in and hands out. */
const INFORMATION_RETURN = /\bwage and tax statement\b|\bform\s+(?:1099|1098)-/i;
const TAX_OFFICE = /\b(?:internal revenue service|irs|department of the treasury)\b/i;
const FILER_BOX = /^\W*(?:\w )?(?:payer|filer|employer|lender)['’`]?s? (?:name|nama),? /i;
const FILER_REACH = 3;

/** Whether the text is a form of the tax office that somebody else filled in, so that the office didn't issue it. */
export function isFilledInFormOf(office: string, text: string): boolean {
  return INFORMATION_RETURN.test(text) && TAX_OFFICE.test(office);
}

/** Who filled in such a form: the name below "PAYER'S name, street address, ...". */
export function readFilerOfForm(lines: readonly string[]): string | null {
  const caption = lines.findIndex((line) => FILER_BOX.test(line));
  if (caption < 0) return null;
  const cells = lines
    .slice(caption + 1, caption + 1 + FILER_REACH)
    .map((line) => line.trim().split(/\s{2,}/, 1)[0] ?? '');
  return cells.find((cell) => /^\p{Lu}[\p{L}.,&'’ -]{3,}$/u.test(cell) && isTitleCaseLine(cell)) ?? null;
}

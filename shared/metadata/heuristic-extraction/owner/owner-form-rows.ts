import { isFullName } from '../../../names/name-kind.ts';
import { cleanText } from '../../../text/text-forms.ts';
import { firstLinesOf } from '../text/metadata-lines.ts';
import type { OwnerCapture } from './owner-signal.ts';

type Rows = readonly (readonly string[])[];

const MAX_LINES = 180;
const SURNAME_FIRST_REACH = 8;
const SCORE = 9;

/** "Your first name and middle initial | Last name | Your social security number" */
const FIRST_NAME_CAPTION =
  /^(?:\S{1,3} )?(?:(?:your|employee['’]?s?|applicant['’]?s?) )?first name(?: and (?:middle )?initial)?$/i;
const LAST_NAME_CAPTION = /^last name$/i;
const NAME_ON_RETURN = /\bname \(as shown on your income tax return\)/i;
/** Below the name that it asks for. */
const NAME_CAPTION_BELOW = /^last name,? +first name\b/i;
/** "PATIENT'S NAME (Last Name, First Name, Middle Initial)" */
const SURNAME_FIRST_CAPTION = /\bname ?\(last(?: name)?, ?first/i;
const SURNAME_FIRST =
  /^(\p{Lu}[\p{L}'’-]+), ?(\p{Lu}[\p{L}'’-]+(?: \p{Lu}\.?(?=\s|$))?)(?=$|[^\p{L}]*$| [^\p{L}])/u;
/** The heading of a section whose "Name" is that of the paper's own person. */
const SECTION =
  /^(?:(?:the )?(?:policy ?holder|named insured|insured|patient|applicant|claimant|tenant|customer|employee|student|taxpayer|member|reporting (?:party|person)|driver|account holder))(?: (?:information|details|data|particulars))?$/i;
const NAME_ROW = /^(?:full )?name ?: *(.+)$/i;

/** Forms that part a caption from its name: in columns, below the name, or in a section's heading. */
export function* readFormRows(text: string): Iterable<OwnerCapture> {
  const lines = firstLinesOf(text, MAX_LINES);
  const rows = lines.map((line) => line.split(/\s{2,}|\t/).map(cleanText));
  for (const lineIndex of rows.keys()) {
    const found =
      readNameParts(rows, lineIndex) ??
      readNameAbove(rows, lineIndex) ??
      readSurnameFirst(rows, lineIndex) ??
      readSection(rows, lineIndex);
    if (!found) continue;
    const { value, role = 'holder', label = 'Document Holder' } = found;
    const evidence = `${rows[lineIndex]?.[0]} ${value}`;
    yield { value, label, role, score: SCORE, source: 'owner_form_row', evidence, lineIndex };
  }
}

type Found = Pick<OwnerCapture, 'value'> & Partial<Pick<OwnerCapture, 'role' | 'label'>>;

function readNameParts(rows: Rows, lineIndex: number): Found | null {
  const [first = '', last = ''] = rows[lineIndex] ?? [];
  if (NAME_ON_RETURN.test(first)) {
    const value = rows[lineIndex + 1]?.[0] ?? '';
    return isFullName(value) ? { value } : null;
  }
  if (!FIRST_NAME_CAPTION.test(first) || !LAST_NAME_CAPTION.test(last)) return null;
  const [given = '', surname = ''] = rows[lineIndex + 1] ?? [];
  return [given, `${given} ${surname}`].filter(isFullName).map((value) => ({ value }))[0] ?? null;
}

function readNameAbove(rows: Rows, lineIndex: number): Found | null {
  if (!NAME_CAPTION_BELOW.test((rows[lineIndex] ?? []).join(' '))) return null;
  const value = (rows[lineIndex - 1] ?? []).join(' ');
  return isFullName(value) ? { value } : null;
}

/** "Doe, John" below a caption that asks for the surname first. */
function readSurnameFirst(rows: Rows, lineIndex: number): Found | null {
  const isAsked = (row: readonly string[] = []) => SURNAME_FIRST_CAPTION.test(row.join(' '));
  // Whom a form asks for first is its subject, as the patient is before the insured.
  if (!isAsked(rows[lineIndex]) || rows.slice(0, lineIndex).some(isAsked)) return null;
  for (const [cell = ''] of rows.slice(lineIndex + 1, lineIndex + 1 + SURNAME_FIRST_REACH)) {
    if (isAsked([cell])) return null;
    const [, surname, given] = SURNAME_FIRST.exec(cell) ?? [];
    if (surname && given) return { value: `${given} ${surname}`, role: 'patient', label: 'Patient / Member' };
  }
  return null;
}

function readSection(rows: Rows, lineIndex: number): Found | null {
  const [heading = '', ...others] = rows[lineIndex] ?? [];
  if (others.length > 0 || !SECTION.test(heading)) return null;
  const value = NAME_ROW.exec((rows[lineIndex + 1] ?? []).slice(0, 2).join(' '))?.[1] ?? '';
  return isFullName(value) ? { value } : null;
}

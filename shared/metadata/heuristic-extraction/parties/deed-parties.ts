import { TITLE } from '../../../names/titles.ts';
import { cleanText } from '../../../text/text-forms.ts';
import { cleanPartyName } from './party-names.ts';

/** The people that one clause of a deed names, with the clause. */
interface DeedParty {
  readonly label: string;
  readonly role: string;
  readonly score: number;
  readonly names: readonly string[];
  readonly evidence: string;
}

const MAX_NAMES = 4;
const EVIDENCE_LENGTH = 260;

const BLOCK = '(.{3,520}?)[ .]*';
const CLAUSES = [
  {
    label: 'Transferor',
    role: 'seller',
    score: 9,
    pattern: new RegExp(
      String.raw`\bbetween ${BLOCK}of the first part ?,? hereinafter called the transferor\b`,
      'gi',
    ),
  },
  {
    label: 'Transferee',
    role: 'buyer',
    score: 10,
    pattern: new RegExp(
      String.raw`\bhereinafter called the transferor\.? and ${BLOCK}of the second part hereinafter called the transferee\b`,
      'gi',
    ),
  },
];

const TITLED_NAME = String.raw`\b${TITLE} ?([a-z][a-z .'’-]{2,80}?)`;
const ADDRESS = /\b(?:both )?r\/?o\b.*$/i;
const NEXT_PERSON = new RegExp(String.raw` and (?=${TITLE})`, 'i');
const NAME_WITH_TAX_NUMBER = new RegExp(String.raw`${TITLED_NAME} ?\( ?pan no\b`, 'i');
const NAME_WITH_TITLE = new RegExp(
  String.raw`${TITLED_NAME}(?= ?\(| (?:[sdw]/o|both|r/?o)\b| and ${TITLE}|$)`,
  'gi',
);
const TAX_NUMBER = /\(pan no[^)]*\)/gi;

/** The parties that a deed's clauses introduce. The text has single blanks and no line breaks. */
export function readDeedParties(text: string): DeedParty[] {
  return CLAUSES.flatMap(({ label, role, score, pattern }) =>
    Array.from(text.matchAll(pattern), ([clause, block]) => ({
      label,
      role,
      score,
      names: extractNamesFromDeedPartyBlock(block),
      evidence: clause.slice(0, EVIDENCE_LENGTH),
    })),
  );
}

/** The people in one party's part of a clause, without their addresses and tax numbers. */
function extractNamesFromDeedPartyBlock(value: unknown): string[] {
  const block = cleanText(value).replace(ADDRESS, '').trim();
  const readings = [
    () => block.split(NEXT_PERSON).map((person) => NAME_WITH_TAX_NUMBER.exec(person)?.[1]),
    () => Array.from(block.matchAll(NAME_WITH_TITLE), (match) => match[1]),
    () => [block.replace(TAX_NUMBER, '')],
  ];
  for (const read of readings) {
    const names = read()
      .map((name) => cleanText(cleanPartyName(name)))
      .filter(Boolean);
    if (names.length > 0) return [...new Set(names)].slice(0, MAX_NAMES);
  }
  return [];
}

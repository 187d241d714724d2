import { TITLE } from '../../names/titles.ts';
import { cleanText } from '../../text/text-forms.ts';

/** Somebody whom a text introduces as a relative, as in "S/O Mr Ravi Rao,". */
export interface RelationshipPerson {
  /** As printed. */
  readonly value: string;
  readonly label: 'Parent / Guardian' | 'Spouse';
  readonly role: 'parent_or_guardian' | 'spouse';
  readonly evidence: string;
  readonly confidence: number;
}

/** The name ends at the first word, mark or wide gap that can follow it, and in no blank. */
const NAME = String.raw`([a-zÀ-ɏ](?:[a-zÀ-ɏ.'’-]|[ \t](?![ \t])){2,80}?)(?<!\s)`;
const RELATIVE = new RegExp(
  String.raw`\b([sdwc])/o[ \t]+(?:${TITLE}[ \t]+)?${NAME}(?=[ \t]*(?:,|$)|[ \t]{2}|[ \t]+(?:and|residing|date|age)\b)`,
  'gim',
);
const SECOND_PARENT = new RegExp(
  String.raw`^\s*,?\s*and\s+(?:${TITLE}\s+)?${NAME}(?=\s*,|\s+(?:residing|date|age)\b)`,
  'i',
);
const SECOND_PARENT_REACH = 100;

const CONFIDENCE = 0.92;
const SECOND_PARENT_CONFIDENCE = 0.88;
const PARENT = { label: 'Parent / Guardian', role: 'parent_or_guardian' } as const;
const SPOUSE = { label: 'Spouse', role: 'spouse' } as const;

/** The relatives of a text in the order in which they are named. */
export function extractRelationshipPeople(text: string | null | undefined): RelationshipPerson[] {
  const searched = text ?? '';
  return [...searched.matchAll(RELATIVE)].flatMap(({ index, 0: evidence, 1: marker, 2: name = '' }) => {
    const relation = marker?.toLowerCase() === 'w' ? SPOUSE : PARENT;
    const end = index + evidence.length;
    const second = SECOND_PARENT.exec(searched.slice(end, end + SECOND_PARENT_REACH));
    return [
      { value: name, ...relation, evidence, confidence: CONFIDENCE },
      ...(second
        ? [
            {
              value: cleanText(second[1]),
              ...PARENT,
              evidence: second[0].trim(),
              confidence: SECOND_PARENT_CONFIDENCE,
            },
          ]
        : []),
    ];
  });
}

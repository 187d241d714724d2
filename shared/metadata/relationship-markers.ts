import { PARENTS, SPOUSES } from '../names/relatives.ts';
import { PROFESSIONAL_TITLES, TITLES } from '../names/vocabulary.ts';
import { comparableText } from '../text/text-forms.ts';

/*
 * Parts of expressions over comparable text, in which "S/O" reads "s o" and "Father's Name" reads
 * "father s name".
 */

export const HONORIFIC = group(
  ...TITLES,
  ...PROFESSIONAL_TITLES,
  'md|mohd',
  'm s', // M/S
);

/** What introduces a relation inside a sentence. It is no caption. */
export const RELATIONSHIP_CONNECTOR = group('[sdwc] o|(?:son|daughter|wife|care) of');

/** What a document prints as the caption of a relation's name. */
const RELATIONSHIP_CAPTION = group(`(?:${PARENTS}|${SPOUSES})(?: s)? name`);

export const RELATIONSHIP_MARKER = group(RELATIONSHIP_CONNECTOR, RELATIONSHIP_CAPTION);

const ONLY_A_CONNECTOR = new RegExp(`^${RELATIONSHIP_CONNECTOR}$`);

/**
 * Whether the evidence introduces the name as somebody's relation, as in "S/O Late Shri Ram Lal". The name
 * may be the first words of the one introduced.
 */
export function isRelationshipIntroducedName(
  candidate: string | null | undefined,
  evidence: string | null | undefined,
): boolean {
  const name = comparableText(candidate);
  const text = comparableText(evidence);
  if (!name || !text.includes(name)) return false;
  return new RegExp(`\\b${RELATIONSHIP_MARKER} (?:${HONORIFIC} )*${name}\\b`).test(text);
}

/** Whether a caption is nothing but a connector, such as "S/O". */
export function isRelationshipConnector(caption: string | null | undefined): boolean {
  return ONLY_A_CONNECTOR.test(comparableText(caption));
}

function group(...alternatives: readonly string[]): string {
  return `(?:${alternatives.join('|')})`;
}

import { cleanText, trimCharacters } from '../../text/text-forms.ts';

/** The one form of a printed identifier value. Two readings are the same number when their compact values are. */
export interface CanonicalIdentifierForm {
  readonly rawValue: string;
  /** Without the caption, the neighbouring field's label and the gaps that were printed for reading. */
  readonly canonicalValue: string;
  /** ASCII letters and digits only, in the case in which they were read. */
  readonly compactValue: string;
  readonly displayValue: string;
  /** The caption that stood before the value, else the one the caller gave. */
  readonly extractedLabel: string;
  readonly repairOperations: readonly IdentifierRepair[];
}

export type IdentifierRepair =
  'removed_label' | 'removed_trailing_field_label' | 'joined_spaced_digits' | 'joined_spaced_groups';

/** A caption word and what separates it from its value. "ID" at the start of a longer code is no caption. */
const CAPTION_END = /(?:\bno\.|\b(?:no|number|id)(?![a-z0-9])|#)\s*(?:[:.-]\s*)?(?=[a-z0-9])/gi;
const SHORTEST_CAPTIONED_VALUE = 5;

/** The label of the next field, where a value ran into it. */
const TRAILING_FIELD_LABEL = new RegExp(
  ` (?:${[
    'valid from|valid till|valid until|issue date|issued date|issue to|issued to|issuance date|effective date',
    'expiry date|renewal date|period of insurance|period of validity|insured name|policyholder name|customer id',
    'customer name|previous policy|account holder|document holder|premium|amount|sum insured',
    String.raw`contact no\.?|contact number|phone|mobile`,
  ].join('|')}) ?:? ?$`,
  'i',
);

const LONGEST_SPACED_GROUPS = 24;

/** Brings a printed identifier value into its canonical form. `label` is the caption the caller already knows. */
export function canonicalizeIdentifier(
  value: unknown,
  options: { readonly label?: string | null } = {},
): CanonicalIdentifierForm {
  const repairOperations: IdentifierRepair[] = [];
  const rawValue = cleanText(value);

  const valueStart = findCaptionedValue(rawValue);
  const label = valueStart ? trimTrailingMarks(rawValue.slice(0, valueStart)) : cleanText(options.label);
  if (valueStart) repairOperations.push('removed_label');

  const captioned = rawValue.slice(valueStart);
  const alone = captioned.replace(TRAILING_FIELD_LABEL, '').trim();
  if (alone !== captioned.trim()) repairOperations.push('removed_trailing_field_label');

  const join = spacingOf(alone);
  if (join) repairOperations.push(join);

  const canonicalValue = trimCharacters(join ? alone.replaceAll(' ', '') : alone, ' :;,.#-');
  return {
    rawValue,
    canonicalValue,
    compactValue: canonicalValue.replace(/[^a-z0-9]/gi, ''),
    displayValue: canonicalValue,
    extractedLabel: label,
    repairOperations,
  };
}

/** Where the value behind the first caption begins, or 0. Nothing but the value may follow the caption. */
function findCaptionedValue(text: string): number {
  const valueCharactersFrom = startOfValueCharacters(text);
  for (const caption of text.matchAll(CAPTION_END)) {
    const start = caption.index + caption[0].length;
    if (start >= valueCharactersFrom) return text.length - start >= SHORTEST_CAPTIONED_VALUE ? start : 0;
  }
  return 0;
}

/** From where on the text holds only characters of a value. */
function startOfValueCharacters(text: string): number {
  let start = text.length;
  while (start > 0 && /[a-z0-9 /-]/i.test(text.charAt(start - 1))) start--;
  return start;
}

/** How the value's digits or groups were printed apart, if they were. */
function spacingOf(value: string): IdentifierRepair | null {
  if (/^\d[\d ]{4,}\d$/.test(value) && value.includes(' ')) return 'joined_spaced_digits';
  const spacedGroups =
    value.length <= LONGEST_SPACED_GROUPS &&
    /^[A-Z0-9]{2,}(?: [A-Z0-9]+){1,3}$/.test(value) &&
    /\d/.test(value) &&
    /[A-Z]/.test(value);
  return spacedGroups ? 'joined_spaced_groups' : null;
}

function trimTrailingMarks(caption: string): string {
  let end = caption.length;
  while (end > 0 && ' :.-'.includes(caption.charAt(end - 1))) end--;
  return caption.slice(0, end);
}

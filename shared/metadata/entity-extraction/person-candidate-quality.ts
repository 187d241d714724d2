import { isFragment } from '../../names/captured-name.ts';
import { holdsBodyWord } from '../../names/name-kind.ts';
import { namesOnlyRoles } from '../../names/role-words.ts';
import { TITLE } from '../../names/titles.ts';
import { cleanText, comparableText } from '../../text/text-forms.ts';
import { wholeWords } from '../../text/word-patterns.ts';

/** Why a text is no person's name. Stored and compared elsewhere, so the codes keep their meaning. */
export type PersonRejection =
  | 'person_value_empty'
  | 'person_shape_invalid'
  | 'person_value_is_sentence_fragment'
  | 'person_value_contains_domain_terms'
  | 'person_value_contains_metadata_label'
  | 'person_value_looks_like_organization'
  | 'person_value_is_label_or_fragment';

export type PersonInspection =
  | { readonly valid: false; readonly reason: PersonRejection; readonly quality: 0 }
  | {
      readonly valid: true;
      readonly reason: null;
      /** 0.35 to 1, by the shape of the name and the context it was printed in. */
      readonly quality: number;
      /** The shape and the words beside it both say that this is a name. */
      readonly structurallyValidated: boolean;
    };

export interface PersonContext {
  /** The line or snippet that the value was read from. */
  readonly evidence?: string | null;
  /** A second reader of the page saw the same value. */
  readonly crossReaderConfirmed?: boolean;
}

const MAX_WORDS = 6;
const MAX_LENGTH = 80;
const SHORT_EVIDENCE_LENGTH = 280;

const DOMAIN_TERMS = wholeWords(
  'exclusions?|waivers?|wavier|loading|reason|condition|coverage|benefits?|premium|policy|inception|renewal',
  'optional|covered|treatment|claim|hospital|plan|health|relationship|gender|status|add[ -]?on',
);
const METADATA_LABELS = wholeWords(
  '(?:policy|certificate|account|member|customer|employee|patient|application|registration|reference|invoice|claim) ?(?:no|number|id)',
  'special condition|date of birth|amount|address',
);
const LABEL_OR_FRAGMENT =
  /^(?:either|however|person|insured|policyholder|member|patient|applicant|employee|student)(?: [a-z0-9]+){0,2}$/;

/** In the order in which the tests run: the first that holds gives the reason. */
const REJECTIONS: readonly (readonly [PersonRejection, (value: string) => boolean])[] = [
  ['person_value_empty', (value) => value === ''],
  ['person_shape_invalid', hasNoNameShape],
  ['person_value_is_sentence_fragment', isFragment],
  ['person_value_contains_domain_terms', (value) => DOMAIN_TERMS.test(value)],
  ['person_value_contains_metadata_label', (value) => METADATA_LABELS.test(value)],
  ['person_value_looks_like_organization', looksLikeOrganizationName],
  ['person_value_is_label_or_fragment', (value) => LABEL_OR_FRAGMENT.test(comparableText(value))],
  ['person_value_is_label_or_fragment', namesOnlyRoles],
];

const NAME_WORD = /^[a-z][a-z.'-]*$/i;
const HONORIFIC = new RegExp(String.raw`(?<![\p{L}\d])${TITLE}\s`, 'iu');
const HOLDER_LABEL = wholeWords(
  '(?:policyholder|insured|holder|applicant|patient|employee|student|customer|member|owner)(?: ?name)?',
);
const IDENTITY_RELATIONSHIP = wholeWords('[csdw]/o|dob|date of birth');

/** Whether the text can be a person's name, and how well the context it was printed in supports that. */
export function inspectPersonCandidate(value: unknown, context: PersonContext = {}): PersonInspection {
  const name = cleanText(value);
  const rejection = REJECTIONS.find(([, holds]) => holds(name));
  if (rejection) return { valid: false, reason: rejection[0], quality: 0 };

  const evidence = cleanText(context.evidence);
  const words = name.split(' ');
  const isNameLike = words.length >= 2 && words.length <= 4 && words.every((word) => NAME_WORD.test(word));
  const signals = [HONORIFIC, HOLDER_LABEL, IDENTITY_RELATIONSHIP].filter((signal) => signal.test(evidence));
  const isShortEvidence = evidence !== '' && evidence.length <= SHORT_EVIDENCE_LENGTH;
  const percent =
    35 +
    (isNameLike ? 25 : 0) +
    15 * signals.length +
    (isShortEvidence ? 10 : 0) +
    (context.crossReaderConfirmed === true ? 10 : 0);
  return {
    valid: true,
    reason: null,
    quality: Math.min(100, percent) / 100,
    structurallyValidated: isNameLike && signals.length > 0 && isShortEvidence,
  };
}

/** Whether the text holds a word that only the names of organisations hold. */
export function looksLikeOrganizationName(value: unknown): boolean {
  return holdsBodyWord(cleanText(value));
}

/** No name repeats a letter three times, as the code of a bank does, unless it counts: "III". */
function hasNoNameShape(value: string): boolean {
  return (
    /[0-9@]|https?:|([a-hj-z])\1\1/i.test(value) ||
    value.length > MAX_LENGTH ||
    value.split(' ').length > MAX_WORDS
  );
}

import { cleanText, comparableText, trimCharacters } from '../../../text/text-forms.ts';
import { wholeText, wholeWords } from '../../../text/word-patterns.ts';
import {
  inspectPersonCandidate,
  type PersonRejection,
} from '../../entity-extraction/person-candidate-quality.ts';
import { isRelationshipIntroducedName } from '../../relationship-markers.ts';
import { DOCUMENT_TITLE_WORD_PATTERN } from '../text/document-words.ts';
import { PROVIDER_LIKE_OWNER_PATTERN } from '../text/organisation-vocabulary.ts';

export interface OwnerContext {
  readonly providerName?: string | null;
  readonly authorName?: string | null;
  /** The role that the capturing rule gave. */
  readonly role?: string;
  /** The text around the value. */
  readonly evidence?: string | null;
  readonly crossReaderConfirmed?: boolean;
}

/** Why a value cannot be the document's owner. */
export type OwnerRejection =
  | PersonRejection
  | 'empty_owner_candidate'
  | 'owner_matches_provider'
  | 'owner_candidate_is_document_boilerplate'
  | 'owner_candidate_is_document_title'
  | 'owner_candidate_contains_multiple_people'
  | 'owner_matches_author'
  | 'owner_is_relationship_named_person'
  | 'owner_label_is_issuer_context'
  | 'owner_looks_like_issuer';

const SHORTEST_NAME = 3;
const LONGEST_NAME = 110;
const GREATEST_SHARE_OF_DIGITS = 0.35;
/** Whatever was captured beyond this is no part of a name. */
const LONGEST_CAPTURE = 400;

/** What registration and application forms say about themselves. */
export const OWNER_BOILERPLATE_PATTERN =
  /\b(?:an application for|registration of|has been presented|has been registered|wherein it has been declared|certificate of registration|under the\b.*(?:rules?|act)\b)/i;

/** Where a value ends, because the next field begins. */
const VALUE_END = new RegExp(
  [
    String.raw`\s\([^)]*\d[^)]*\)`,
    String.raw`\s\((?:self|spouse|son|daughter|child|wife|husband|depend[ae]nt)\)`,
    String.raw`\b(?:${[
      'policy|certificate|account|member|customer|employee|patient|application|registration|reference|invoice|claim',
      'permit',
    ].join('|')})\s?(?:no|number|id)\b`,
    String.raw`\b(?:${[
      'lender|recipient|tin|resident of|residing at|[rc]/o|rental property|premises|monthly rent|security deposit',
      'lease term|term|license fee|exclusion|waiver|wavier|loading reason|special condition|relationship|gender',
      'date of birth|premium|period of insurance|address|amount|dob|age|sex',
    ].join('|')})\b`,
    String.raw`\s[·•]\s`,
    // The next caption of the row, which a figure follows.
    String.raw`\b(?:pay|issue|bill|due|birth|joining|start|invoice|report)\s(?:date|period|no|number)\b(?=\W{0,3}\d)`,
  ].join('|'),
  'i',
);
const LEADING_CAPTION =
  /^(?:name\s?[:-]?\s|(?:policy ?holder|insured|holder|applicant|patient|employee|student|customer|member|owner)(?: name)?\s)/i;
const ADDRESS_TAIL = /^([^,\d]{3,60}),[^,]{0,30}?\d/;
/** The same name in two columns. */
const PRINTED_TWICE = /^(\S+ .+) \1$/i;
const ONLY_A_CAPTION = wholeText('person|name|insured|policyholder|member|patient|applicant');

const PLACEHOLDER = wholeText(
  '[–—-]+|na|n/a|null|none|not applicable|name|relationship|with|the guidelines|policyholder name|insured person',
  'member name',
  '(?:(?:first|last|middle|given|sur|family|name|initials?|mi)[ ,/]*)+',
);
const FUNCTION_WORD_OPENING =
  /^(?:you and|your|nom d[eu]|nome d[aeio]|nombre del?)\b|^(?:an?|and|as|at|by|for|from|in|of|on|or|the|to|with|without)(?:\s\w+)?$/i;
const TABLE_PHRASE = /for the period|member wise|premium break up|issued to/i;
const DECLARATION =
  /^(?:i|we|you|he|she|they|this|that)\s(?:have|has|am|are|is|confirm|declare|acknowledge|certify|agree)\b/i;
const CAPTION_END = /\b(?:date|amount|total|balance|number|nos?|id|code|period|address|site|phone|email)$/i;
const TELEPHONE = /^\+?\d[\d\s-]{7,}$/;
export const TRAILING_AMOUNT = /\band\s(?:usd|inr|eur|jpy|gbp|aud|cad)\b.*$/i;

const ISSUER_WORDS = wholeWords(
  'provider|issuer|issued by|issuing authority|prepared by|signed by|author|office|department',
);

/** The captured text as far as it is the owner's value, or null when it is only a caption. */
export function boundOwnerCandidateValue(captured: unknown): string | null {
  let value = cleanText(captured).slice(0, LONGEST_CAPTURE);
  for (let rest = value; ; value = rest) {
    rest = value.replace(LEADING_CAPTION, '');
    if (rest === value) break;
  }
  const end = VALUE_END.exec(value)?.index;
  if (end) value = value.slice(0, end).trim();
  value = (ADDRESS_TAIL.exec(value)?.[1] ?? value).trim();
  return !value || ONLY_A_CAPTION.test(value) ? null : value;
}

/** The value without stray marks, or null when it cannot be a name. */
export function cleanOwnerCandidate(captured: unknown): string | null {
  const value = trimCharacters(cleanText(captured), ' :;|,.-')
    .replace(/^to\s/i, '')
    .replace(TRAILING_AMOUNT, '')
    .trim()
    .replace(PRINTED_TWICE, '$1');
  if (value.length < SHORTEST_NAME || value.length > LONGEST_NAME) return null;
  const isRefused =
    PLACEHOLDER.test(value) ||
    /^[^\p{L}\p{N}]|["“”]/u.test(value) ||
    FUNCTION_WORD_OPENING.test(value) ||
    TABLE_PHRASE.test(value) ||
    DECLARATION.test(value) ||
    CAPTION_END.test(value) ||
    value.replace(/\D/g, '').length / value.length > GREATEST_SHARE_OF_DIGITS ||
    value.includes('@') ||
    TELEPHONE.test(value);
  return isRefused ? null : value;
}

/** Whether the text names two people or more. */
export function ownerCandidateHasMultiplePeople(value: string): boolean {
  const people = value
    .split(/[,;/&]|\band\b/i)
    .map((name) => name.trim())
    .filter((name) => name.includes(' ') && inspectPersonCandidate(name).valid);
  return people.length >= 2;
}

/** Why the value cannot be the document's owner, or null when it can. */
export function getOwnerCandidateRejection(value: string, context: OwnerContext = {}): OwnerRejection | null {
  const { evidence, role } = context;
  const name = comparableText(value);
  const provider = comparableText(context.providerName);
  if (!name) return 'empty_owner_candidate';
  if (provider && (provider.includes(name) || name.includes(provider))) return 'owner_matches_provider';
  if (OWNER_BOILERPLATE_PATTERN.test(value)) return 'owner_candidate_is_document_boilerplate';
  if (DOCUMENT_TITLE_WORD_PATTERN.test(value)) return 'owner_candidate_is_document_title';
  if (ownerCandidateHasMultiplePeople(value)) return 'owner_candidate_contains_multiple_people';
  const person = inspectPersonCandidate(value, context);
  if (!person.valid) return person.reason;
  if (name === comparableText(context.authorName)) return 'owner_matches_author';
  if (isRelationshipIntroducedName(value, evidence ?? '')) return 'owner_is_relationship_named_person';

  // Only a bare "Name" caption or a model's answer is taken for an issuer by what stands around it.
  if (!/^(?:generic_name|local_ai)$/i.test(role ?? '')) return null;
  if (ISSUER_WORDS.test(evidence ?? '')) return 'owner_label_is_issuer_context';
  return PROVIDER_LIKE_OWNER_PATTERN.test(value) ? 'owner_looks_like_issuer' : null;
}

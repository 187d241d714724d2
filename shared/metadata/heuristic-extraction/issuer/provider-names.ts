import { holdsBodyWord, isBodyCaption, withoutBranch } from '../../../names/name-kind.ts';
import { DOCUMENT_NOUN_PATTERN } from '../../../names/paper-words.ts';
import { cleanText, trimCharacters } from '../../../text/text-forms.ts';
import { wholeWords } from '../../../text/word-patterns.ts';
import type { ProviderCandidate } from '../../records/field-candidate.ts';
import { findEvidenceRef } from '../text/evidence-refs.ts';

type ProviderStanding = Pick<ProviderCandidate, 'providerRole' | 'authorityLevel' | 'documentRole'>;

const DEFAULT_CONFIDENCE = 0.82;
const DEFAULT_SCORE = 8;

const CARRIED_CAPTION = /^([^:]{3,48}):\s*(\S.*)$/;
const ISSUER_CAPTION = wholeWords(
  'issuing authority|issued by|issuer|authority|provider|bank name|employer|insurer|lender|hospital name',
  'company name|organi[sz]ation',
);
/** A caption in a cell of its own: "Lender  Blue Ridge Lending LLC". */
const ROLE_IN_FRONT =
  /^(?:issued by:?|distributor:|lender|employer|insurer|payer|payor|filer|mortgagee|seller|landlord|(?:issuing )?authority(?! (?:of|for)\b))\s+(?=\S+\s+\S)/i;
/** Above a signature: "For Delta Freight Ltd". */
const SIGNED_FOR = /^for\s+(?=\p{Lu})/iu;
/** "In the County Court at Melford" names the court behind its first words. */
const IN_COURT = /^in the (?=.*\b(?:court|tribunal)\b)/i;
/** The page's number stood in the next column. */
const PAGE_MARK = /\s+page$/i;

const GOVERNMENT = /^government of\b/i;
const DEPARTMENT = /^(?:ministry|department|agency|bureau|directorate)\s+of\b/i;
const OFFICE = /^(?:office|registrar|sub registrar|sro office)\b/i;

/**
 * The caption of a number or a time, a line of a machine-readable zone, the numbered caption of a passport, another party,
 * what a party is asked for, and a place.
 */
const NO_NAME =
  /^(?:requested|submitted|approved|paid|amount|reason)$|^\w+['’]s (?:tin|rtn|ein|name|address|state|id)\b|\(optional\)|^(?:evidence|proof|notice|confirmation|summary|copy|application|request|offer|terms|details) (?:of|for)\b|^county of \w+$|^(?:chief|director|manager|head|dean|principal|president|secretary)\b,?|^autori\S+ ?\/|^(?:in|at|on|from|by|to) |\b(?:no|number|id|period)\.?$|<|\(\d{1,2}\)?$|^(?:sponsor|insured|applicant|tenant|customer|consignee)\b|^(?:(?:land |sub-?)?registrar|autorit[eéàa]|autoridade?|beh[oö]rde)$|\b(?:january|february|april|june|july|august|september|october|november|december)$/i;

/** Who answers for a company, and belongs to no name. */
const CUSTOMER_DESK =
  /(?<=\S) (?:service (?:abonn[ée]s?|clients?)|customer (?:service|care)s?|kundenservice)$/i;

/** "Government of Canada Gouvernement du Canada". */
const TRANSLATION = /\s(?:gouvernement|gobierno|governo|regierung)\s.*$/i;

/** The name alone: without a caption in front and without numbers behind. Null when no name is left. */
export function cleanProviderName(value: unknown): string | null {
  const tokens = withoutCaption(cleanText(value))
    .replace(SIGNED_FOR, '')
    .replace(IN_COURT, '')
    .replace(PAGE_MARK, '')
    .split(' ');
  const number = tokens.findIndex(isNumberToken);
  const words = number < 0 ? tokens : withoutStreet(tokens.slice(0, number));
  // "A/C" in front of an account number.
  while (words.at(-1)?.includes('/')) words.pop();
  // "Flat 9 Jubilee Court".
  if (number > 0 && words.length === 1) return null;
  const name = trimCharacters(
    withoutBranch(words.join(' ')).replace(TRANSLATION, '').replace(CUSTOMER_DESK, ''),
    ' ,;:|/\\–—-',
  );
  return name && !isBodyCaption(name) && !isBareNoun(name) && !NO_NAME.test(name) ? name : null;
}

/** The place among the authorities that a name implies. */
function inferProviderRole(value: unknown, sourceType = ''): ProviderStanding {
  const name = cleanText(value);
  if (!name) return {};
  if (GOVERNMENT.test(name)) return standing('parent_authority', 'government', 'parent_authority');
  if (DEPARTMENT.test(name)) return standing('issuing_department', 'department');
  if (OFFICE.test(name)) return standing('issuing_office', 'office');
  if (/label/i.test(sourceType)) return standing('explicit_issuer', null);
  return standing(holdsBodyWord(name) ? 'service_provider' : 'issuer', null);
}

/** A candidate for the provider with the cleaned name; what is known of it replaces what its name implies. */
export function buildProviderCandidateFromValue(
  value: unknown,
  source: string,
  reason: string,
  known: Partial<Omit<ProviderCandidate, 'value'>> = {},
): ProviderCandidate | null {
  const name = cleanProviderName(value);
  if (!name) return null;
  return {
    value: name,
    source,
    reason,
    confidence: DEFAULT_CONFIDENCE,
    score: DEFAULT_SCORE,
    evidence: name,
    evidenceRef: findEvidenceRef(name, name),
    ...inferProviderRole(name, source),
    ...known,
  };
}

/** "Issuing Authority: Transport Department" without its caption. An organisation's own colon stays. */
function withoutCaption(text: string): string {
  const parts = CARRIED_CAPTION.exec(text);
  const value = parts && ISSUER_CAPTION.test(parts[1] ?? '') ? (parts[2] ?? '') : text;
  return value.replace(ROLE_IN_FRONT, '');
}

/** "Kranbau GmbH, Werftstr. 12": what the number belongs to is no part of the name. */
function withoutStreet(words: readonly string[]): string[] {
  const comma = words.findLastIndex((word) => word.endsWith(','));
  return words.slice(0, comma > 0 && comma < words.length - 1 ? comma + 1 : undefined);
}

/** Whether the word is a number or a code: figures, and no small letter. */
function isNumberToken(token: string): boolean {
  return /\d/.test(token) && !/\p{Ll}/u.test(token);
}

/** What is left of "Form W-2" without its number. */
function isBareNoun(name: string): boolean {
  return !name.includes(' ') && DOCUMENT_NOUN_PATTERN.test(name);
}

function standing(
  providerRole: string,
  authorityLevel: string | null,
  documentRole = 'issuer',
): ProviderStanding {
  return { providerRole, authorityLevel, documentRole };
}

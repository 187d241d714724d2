/*
 * Ties each phrase that names an authority to the standing and score a match earns. Most entries
 * pass through rule, which adds the leading word boundary and the flags. The county treasury entry
 * builds its own expression without the i flag, because it tells a name by its capitals. The
 * expressions are shared and global: exec and test move their lastIndex, so a caller must reset it
 * or use matchAll, which works on a copy.
 */
import type { ProviderCandidate } from '../../records/field-candidate.ts';

/** A phrase by which a text names an authority. */
export interface IssuerTextRule {
  readonly standing: IssuerStanding;
  /**
   * Runs from 5 for an underwriter to 10, out of step with the table's order, so sorting by score
   * would change which rule is tried first.
   */
  readonly score: number;
  /** Global. The first group, where there is one, is the name; otherwise the whole match is. */
  readonly pattern: RegExp;
}

/** What an issuer is called, and where it stands among the authorities. */
export type IssuerStanding = Required<
  Pick<ProviderCandidate, 'label' | 'role' | 'providerRole' | 'authorityLevel' | 'documentRole'>
>;

/**
 * One character, repeated by the rules. It takes no digit or comma, so a rule that ends in this
 * class and $ finds nothing in "Department of Health 2024".
 */
const NAME = "[a-z .&'’-]";
/**
 * Also takes digits, commas and brackets: "issued by: Mill Court, Room 4" yields "Mill Court, Room
 * 4". A colon or a line break ends it.
 */
const LINE = "[a-z0-9 .,'’&()-]";

/** In the order in which they are tried: the first to find a name keeps it. */
export const ISSUER_TEXT_RULES: readonly IssuerTextRule[] = Object.freeze([
  rule(
    standing('Tax Authority', 'authority', 'explicit_issuer', 'agency'),
    10,
    String.raw`(?:Internal Revenue Service|IRS)\b`,
  ),
  rule(
    standing('Immigration Authority', 'authority', 'explicit_issuer', 'agency'),
    10,
    String.raw`(?:U\.?S\.?\s+Citizenship\s+and\s+Immigration\s+Services|USCIS)\b(?!\s*(?:#|number|no\b))`,
  ),
  rule(
    standing('Motor Vehicle Authority', 'authority', 'issuing_department', 'department'),
    9,
    String.raw`(?:[a-z][a-z .'’-]{0,40}\s+DMV|Department of Motor Vehicles)\b`,
  ),
  rule(
    standing('Government Department', 'authority', 'issuing_department', 'department'),
    9,
    String.raw`(?:(?:national|federal|central|royal)\s+)?(?:Ministry|Department|Agency|Office|Bureau|Directorate)\s+of\s+[a-z]${NAME}{2,100}$`,
  ),
  rule(
    standing('Parent Department', 'authority', 'parent_authority', 'government', 'parent_authority'),
    8,
    String.raw`((?:Ministry|Department)\s+of\s+(?:the\s+)?[a-z]${NAME}{2,60}?)\s+[—–]\s+[a-z]`,
  ),
  {
    standing: standing('County Treasury', 'office', 'issuing_office', 'office'),
    score: 9,
    pattern: new RegExp(
      String.raw`\b(?:[A-Z][A-Za-z.'’-]{0,30} +){1,4}(?:${[
        '(?:(?:County|COUNTY) +)?(?:Treasury|TREASURY)',
        '(?:County|COUNTY) +(?:Treasurer|TREASURER|Tax Collector|TAX COLLECTOR)',
      ].join('|')})\b`,
      'g',
    ),
  },
  rule(
    standing('Issuing Authority', 'authority', 'explicit_issuer', 'authority'),
    10,
    String.raw`(?:[a-z]${NAME}{1,80}\s+)?Authority\s+of\s+[a-z]${NAME}{1,80}$`,
  ),
  rule(
    standing('Government Issuer', 'authority', 'parent_authority', 'government', 'parent_authority'),
    9,
    String.raw`Government\s+of\s+[a-z]${NAME}{1,80}$`,
  ),
  rule(
    standing('Registration Office', 'office', 'registration_office', 'office'),
    9,
    `SRO +Office *[-:]? *${LINE}{2,90}`,
  ),
  rule(
    standing('Registration Authority', 'authority', 'registration_office', 'office'),
    8,
    `(?:Sub *)?Registrar(?: +Office)? *(?:of|at)? *${LINE}{0,90}`,
  ),
  rule(
    standing('Registration Officer', 'authority', 'registration_office', 'office'),
    8,
    `Marriage +Registration +Officer(?: +${LINE}{0,80})?`,
  ),
  rule(
    standing('Issuing Authority', 'authority', 'explicit_issuer', 'authority'),
    8,
    `(?:issued by|issuing authority|authority) *[:-]? *([a-z]${LINE}{3,100})`,
  ),
  // It stands behind the brand that sells the policy.
  rule(
    standing('Underwriter', 'issuer', 'platform', '', 'underwriter'),
    5,
    `underwritten by *[:-]? *([a-z]${LINE}{3,100})`,
  ),
  rule(standing('Office', 'office', 'issuing_office', 'office'), 9, `Office +of +[a-z]${LINE}{3,100}`),
]);

function standing(
  label: string,
  role: string,
  providerRole: string,
  authorityLevel: string,
  documentRole = 'issuer',
): IssuerStanding {
  return { label, role, providerRole, authorityLevel, documentRole };
}

/**
 * The added boundary binds to the first alternative alone, so an expression with alternatives at
 * its top level must wrap them in a group.
 */
function rule(issuer: IssuerStanding, score: number, expression: string): IssuerTextRule {
  // With i the small-letter classes take capitals too, and with m a $ stands for the end of a
  // line, not only of the text.
  return { standing: issuer, score, pattern: new RegExp(String.raw`\b${expression}`, 'gim') };
}

import { NOMINEES, PARENTS, SPOUSES } from '../../names/relatives.ts';
import { cleanText, textOf } from '../../text/text-forms.ts';
import type { EntityType } from '../records/entity-enrichment.ts';
import { isAllowedRole } from './entity-schema.ts';
import { type CaptionFamily, REFINABLE_ROLES, resolveFamilyCaptionRole } from './family-caption-role.ts';

export interface CaptionRoleRule {
  /** Over a caption as `normalizePrintedCaption` gives it. */
  readonly pattern: RegExp;
  readonly type: EntityType;
  /** Null when the caption tells no more than the type. */
  readonly role: string | null;
}

/** What a printed caption says about its value. */
export interface CaptionRole {
  readonly type: EntityType;
  readonly role: string | null;
  /** The label of the document's family that gave the role. */
  readonly scopedBy?: string;
}

/**
 * The first rule that finds its words decides. Relatives come first, since their captions hold "name" as well; a
 * bare date comes after the dates that say which they are, a bare name comes last.
 */
export const LABEL_ROLE_RULES: readonly CaptionRoleRule[] = Object.freeze([
  rule(`${PARENTS}|[sd](?: ?/ ?)?o`, 'person', 'parent_or_guardian'),
  rule(`${SPOUSES}|w(?: ?/ ?)?o`, 'person', 'spouse'),
  rule(NOMINEES, 'person', 'nominee'),
  rule('date of birth|dob|birth date|year of birth', 'date', 'date_of_birth'),
  rule('date of issue|date of issuance|issue date|issued on|date of registration', 'date', 'issue_date'),
  rule(
    'valid till|valid until|valid upto|valid up to|validity|expiry|expires|date of expiry',
    'date',
    'expiry_date',
  ),
  rule(
    'issuing authority|issued by|authority|department|ministry|registrar|office',
    'organization',
    'issuing_authority',
  ),
  rule('bank', 'organization', 'bank'),
  rule('employer|company', 'organization', 'employer'),
  rule('institution|school|college|university|board', 'organization', 'educational_institution'),
  rule('account number|account no|a(?: ?/ ?)?c no', 'identifier', 'account_number'),
  rule('policy number|policy no', 'identifier', 'policy_number'),
  rule('roll number|roll no', 'identifier', 'roll_number'),
  rule('registration number|registration no|regn no', 'identifier', 'registration_number'),
  rule('invoice number|invoice no', 'identifier', 'invoice_number'),
  rule('case number|case no', 'identifier', 'case_number'),
  rule('employee id|employee number|employee code', 'identifier', 'employee_id'),
  rule('number|no|id|identifier|code', 'identifier', 'reference_number'),
  rule('address|residence|street|city|state|pin ?code|postal', 'location', 'address'),
  rule('place of issue|place of registration', 'location', 'issuing_place'),
  rule('nationality|country', 'location', 'referenced_location'),
  rule('amount|total|balance|premium|fee|paid', 'money', null),
  rule('date', 'date', null),
  rule('name|holder|applicant|patient|student|employee|taxpayer|insured|member', 'person', 'document_holder'),
]);

/** What a caption says about its value; null when no rule knows it. A family may only sharpen a vague answer. */
export function mapLabelToRole(label: unknown, family: CaptionFamily = {}): CaptionRole | null {
  const caption = normalizePrintedCaption(label);
  const found = LABEL_ROLE_RULES.find(({ pattern }) => pattern.test(caption));
  if (!found) return null;
  const { type, role } = found;
  const agnostic = { type, role: isAllowedRole(type, role) ? role : null };
  if (!family.profileId || !REFINABLE_ROLES.has(agnostic.role)) return agnostic;
  const answer = resolveFamilyCaptionRole(textOf(label), family);
  // "ID" is found in "provider", "no" in "diagnosis": such an answer would make a number something else.
  if (answer?.type !== type) return agnostic;
  return { type, role: answer.role, scopedBy: answer.label };
}

/** The Latin words of a caption. "/" and "." stay, since "S/O" and "No." need them. */
function normalizePrintedCaption(label: unknown): string {
  return cleanText(
    textOf(label)
      .toLowerCase()
      .replace(/[^a-z0-9/.\s]+/g, ' '),
  );
}

function rule(words: string, type: EntityType, role: string | null): CaptionRoleRule {
  return { pattern: new RegExp(String.raw`\b(?:${words})\b`), type, role };
}

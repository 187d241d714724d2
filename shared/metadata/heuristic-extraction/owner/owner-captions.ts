/*
 * Holds the table of captions by which a paper names its person, and the means to look a caption
 * up in it. One builder turns lists of phrases into two patterns for each rule, one for a text
 * that ends in the caption and one for a caption with its value behind it. A row is first brought
 * into the form "caption: value", so that possessives, plurals and cells set apart by gaps meet
 * the same phrases. The lookup takes the first rule that fits, which makes the table's order part
 * of its meaning.
 */
import { wholeText } from '../../../text/word-patterns.ts';

/** What a document calls the person it is about. */
export interface OwnerCaptionRule {
  readonly label: string;
  /**
   * Later steps branch on this and not on the label: acceptance treats 'buyer', 'owner', 'party'
   * and 'billing_party' each in its own way.
   */
  readonly role: string;
  /**
   * Weighs a find against others, from 4 for a bare "Name" to 12 for a guarantor. It has no say in
   * which rule matches.
   */
  readonly score: number;
  /** Matches a text that ends in one of the captions. */
  readonly caption: RegExp;
  /** Finds a caption, its separator and the value behind it on one line. */
  readonly inline: RegExp;
}

/**
 * Three to 111 characters, the first a plain letter or digit. A colon isn't among them, so the
 * value ends before the next "caption:" on the line, though that caption's words are still taken
 * in.
 */
const VALUE = "([A-Za-z0-9][A-Za-zÀ-ɏ0-9 &.,'’()/-]{2,110})";

/**
 * Acceptance takes 2 off a score with this role and adds 4 where the document's type is about a
 * person: the rule's 4 becomes 2 or 6.
 */
export const GENERIC_NAME_ROLE = 'generic_name';

/** In the order in which they are tried. */
export const OWNER_CAPTION_RULES: readonly OwnerCaptionRule[] = Object.freeze([
  rule(
    'Deceased Person',
    'deceased',
    11,
    'name of deceased|deceased name|name of the deceased|deceased person',
  ),
  rule(
    'Policyholder / Insured',
    'policyholder',
    10,
    'policyholder|policy holder|policy owner|insured name|name of insured|named insured|primary insured',
    'life assured|proposer name|proposer|insured person|person insured|insured|plan ?holder|versicherungsnehmer|souscripteur',
  ),
  // Who pays for a patient gets the bill.
  rule('Account Holder', 'account_holder', 12, 'guarantor|responsible party|person responsible'),
  rule(
    'Account Holder',
    'account_holder',
    9,
    'account holder|account owner|primary account owner|account name|customer name|client name|subscriber name',
    'consumer name|card ?holder|card ?member|participant|customer|depositor|first holder|sole holder',
    'kontoinhaber|titulaire du compte|titular|intestatario|kunde|client|occupant',
  ),
  rule('Patient / Member', 'patient', 9, 'patient name|member name|beneficiary name|patient|member'),
  rule(
    'Employee / Member',
    'employee',
    9,
    'name and address of (?:the )?employee|name of employee|employee name|name of member|member name|employee',
  ),
  rule(
    'Student Name',
    'student',
    9,
    'student name|candidate name|name of (?:the )?(?:student|pupil|candidate)|student',
  ),
  rule(
    'Taxpayer / Recipient',
    'taxpayer',
    10,
    'taxpayer name|assessee name|name of assessee|pan holder|deductee name|recipient name|recipient|assessee',
  ),
  rule(
    'Traveler / Applicant',
    'holder',
    9,
    'travell?er name|passenger name|applicant name|booked by|purchased by|lead passenger|guest name|lead guest',
    'passenger|guest|claimant|applicant|deponent|principal|voter|elector',
  ),
  rule('Investor / Holder', 'holder', 9, 'investor name|unit holder|folio holder|holder name|investor'),
  rule(
    'Document Holder',
    'holder',
    8,
    'document holder|holder name|resident name|person name|subject name|full name|name of applicant',
    'applicant name',
  ),
  rule(
    'Billing Party',
    'billing_party',
    8,
    'bill for|invoice for|prepared for|bill to|billed to|ship to|sold to|issued to|in favou?r of|belongs to|received (?:with thanks )?from',
  ),
  rule('Property Owner', 'owner', 9, 'owner name|property owner|registered (?:person|keeper)|owner'),
  rule('Borrower', 'borrower', 8, 'payer/borrower|borrower|payer'),
  rule('Tenant / Lessee', 'tenant', 8, 'tenant|lessee|licensee|mieter|locataire'),
  rule('Landlord / Lessor', 'landlord', 7, 'landlord|lessor|licensor|vermieter|bailleur'),
  rule('Buyer / Transferee', 'buyer', 8, 'buyer|transferee|second party'),
  rule('Seller / Transferor', 'seller', 7, 'seller|transferor|first party'),
  rule('Legal / Property Party', 'party', 8, 'party name'),
  {
    ...rule('Name', GENERIC_NAME_ROLE, 4, 'name'),
    inline: new RegExp(String.raw`\bname\s?[:-]\s?${VALUE}`, 'i'),
  },
]);

/** A role that stands alone also opens the name of a desk or a service, and so says less than a printed "Name". */
export const LONE_ROLE_CAPTION_PATTERN = wholeText(
  'customer|patient|participant|member|owner|insured|tenant|employee|principal|applicant|claimant|voter|elector',
  'deponent|assessee|proposer|student|investor|guest|depositor|client|kunde|occupant|titular',
);

/**
 * Without this "Patient's name" would match only the bare "name" at its end and lose the patient's
 * role.
 */
const POSSESSIVE_CAPTION = new RegExp(
  String.raw`\b(${[
    'employee|patient|member|customer|client|student|applicant|taxpayer|insured|holder|owner|tenant|borrower',
    'recipient|participant|cardholder|subscriber|beneficiary|policyholder',
  ].join('|')})['’]s\s+name\b`,
  'gi',
);
/**
 * The plural counts only at the end of a cell: a wide gap or the line's end must follow, after a
 * colon or hyphen at most.
 */
const PLURAL_CAPTION = /^([A-Za-z][A-Za-z ]{2,40})\(s\)(?=\s?[:-]?(?:\s{2}|$))/;
/**
 * "Member ID / Name  4471 / Anita Rao" gives "Member" and "Anita Rao". Split at its gap alone, the
 * row would pass for a bare "Name" with the number in its value.
 */
const PAIRED_CAPTIONS = new RegExp(
  String.raw`^(${[
    'member|employee|customer|account|subscriber|client|student|patient|policy ?holder|insured|applicant',
  ].join('|')})\s(?:id|no\.?|number|code)\s?/\s?name\s{2,}\S+?\s?/\s?(\S.*)$`,
  'i',
);

/** The line with its caption and its value, which stand in two cells, written as "caption: value". */
export function readOwnerCaptionRow(line: string): string {
  // Tabs become two spaces first, since the patterns below know a new cell by a gap of at least
  // two. Trimming keeps an indent from counting as an empty caption.
  const row = withoutPlural(line.replaceAll('\t', '  ').replace(POSSESSIVE_CAPTION, '$1 name')).trim();
  const paired = PAIRED_CAPTIONS.exec(row);
  if (paired) return `${paired[1]} name: ${paired[2]}`;
  const [caption = '', ...values] = row.split(/\s{2,}/);
  // Only a known caption gets a colon, so "Invoice date  3 May" stays as it is, and so does a
  // caption that has its own colon or hyphen.
  const isCaptioned = values.length > 0 && !/[:-]$/.test(caption) && findOwnerCaptionRule(caption);
  return isCaptioned ? `${caption}: ${values.join('  ')}` : row;
}

/** The first rule one of whose captions ends the text. */
export function findOwnerCaptionRule(text: string): OwnerCaptionRule | undefined {
  // "Member name" stands in two rules and goes to the patient's, the earlier one. The bare "name"
  // must stay last, or it would take "Employee name" too.
  return OWNER_CAPTION_RULES.find(({ caption }) => caption.test(text));
}

/** "Transferee(s)" asks for the transferee; "Given Name(s)" for half a name. */
function withoutPlural(line: string): string {
  const row = line.trimStart();
  const caption = PLURAL_CAPTION.exec(row)?.[1];
  const role = caption && findOwnerCaptionRule(caption)?.role;
  return role && role !== GENERIC_NAME_ROLE ? `${caption}${row.slice(caption.length + '(s)'.length)}` : line;
}

function rule(label: string, role: string, score: number, ...captions: readonly string[]): OwnerCaptionRule {
  // Alternatives are tried from left to right, so a longer phrase must stand before its own
  // beginning: with "patient" ahead of "patient name", the inline pattern would read "name" as the
  // value.
  const phrases = String.raw`\b(?:${captions.join('|')})`;
  return {
    label,
    role,
    score,
    caption: new RegExp(String.raw`${phrases}\s?[:-]?\s*$`, 'i'),
    inline: new RegExp(String.raw`${phrases}\b\s?[:-]?\s?${VALUE}`, 'i'),
  };
}

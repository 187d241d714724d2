/*
 * Decides what kind of thing a number identifies, with a confidence and a reason. A key found in
 * the table settles the matter unless it stands for a plain document number; then, as with an
 * unknown key, the words around the value and the kind of document are asked first. Those words
 * count only if the value itself looks like an identifier. Enriching runs the same decision and
 * uses it just for the fields that are lacking, and a separate check compares an identifier's
 * families with a wanted one. Nothing here changes its input.
 */
import { numberOf } from '../../text/number-forms.ts';
import { comparableText, textOf } from '../../text/text-forms.ts';
import { wholeWords } from '../../text/word-patterns.ts';
import type { IdentifierFamilyResolution } from '../records/identifier-records.ts';

/** What kinds of thing a number can identify. */
export const IDENTIFIER_FAMILIES = Object.freeze({
  IDENTITY_REFERENCE: 'identity_reference',
  ACCOUNT_REFERENCE: 'account_reference',
  POLICY_REFERENCE: 'policy_reference',
  PROPERTY_REFERENCE: 'property_reference',
  TAX_REFERENCE: 'tax_reference',
  EMPLOYMENT_REFERENCE: 'employment_reference',
  MEDICAL_REFERENCE: 'medical_reference',
  EDUCATION_REFERENCE: 'education_reference',
  VEHICLE_REFERENCE: 'vehicle_reference',
  TRANSACTION_REFERENCE: 'transaction_reference',
  LEGAL_REFERENCE: 'legal_reference',
  DOCUMENT_REFERENCE: 'document_reference',
});

/**
 * Derived from the object's values, so a family added there becomes part of this type by itself.
 */
export type IdentifierFamily = (typeof IDENTIFIER_FAMILIES)[keyof typeof IDENTIFIER_FAMILIES];

/**
 * These lists are shared between table entries and are read-only to the type checker alone, since
 * freezing the table does not reach into them. `resolution` therefore hands out copies.
 */
const IDENTITY: readonly IdentifierFamily[] = ['identity_reference'];
/**
 * The order counts: the first entry becomes `family`, while the second is found only through
 * `families`. A PAN is thus an identity reference that also satisfies `tax_reference`.
 */
const IDENTITY_AND_TAX: readonly IdentifierFamily[] = ['identity_reference', 'tax_reference'];
const ACCOUNT: readonly IdentifierFamily[] = ['account_reference'];
const POLICY: readonly IdentifierFamily[] = ['policy_reference'];
const PROPERTY: readonly IdentifierFamily[] = ['property_reference'];
const TAX: readonly IdentifierFamily[] = ['tax_reference'];
const VEHICLE: readonly IdentifierFamily[] = ['vehicle_reference'];
const TRANSACTION: readonly IdentifierFamily[] = ['transaction_reference'];
/**
 * This list alone marks a key as vague enough for the label to overrule it. `registration_number`
 * also names this family, but as the second of two, so its key still decides.
 */
const DOCUMENT: readonly IdentifierFamily[] = ['document_reference'];

/** The families of an identifier key, the primary one first. */
export const KNOWN_IDENTIFIER_FAMILIES: Readonly<Record<string, readonly IdentifierFamily[]>> = Object.freeze(
  {
    aadhaar_number: IDENTITY,
    passport_number: IDENTITY,
    license_number: IDENTITY,
    visa_number: IDENTITY,
    alien_registration_number: IDENTITY,
    uscis_receipt_number: IDENTITY,
    i94_number: IDENTITY,
    vid_number: IDENTITY,
    pan_number: IDENTITY_AND_TAX,
    ssn: IDENTITY_AND_TAX,
    uan: ['employment_reference', 'account_reference'],
    employee_id: ['employment_reference'],
    member_id: ACCOUNT,
    account_number: ACCOUNT,
    loan_account_number: ACCOUNT,
    routing_number: ACCOUNT,
    iban: ACCOUNT,
    customer_id: ACCOUNT,
    consumer_number: ACCOUNT,
    policy_number: POLICY,
    claim_number: POLICY,
    group_number: POLICY,
    parcel_number: PROPERTY,
    apn: PROPERTY,
    registration_number: ['property_reference', 'document_reference'],
    ein: TAX,
    tax_id: TAX,
    gstin: TAX,
    patient_id: ['medical_reference'],
    roll_number: ['education_reference'],
    vehicle_registration_number: VEHICLE,
    vin: VEHICLE,
    invoice_number: TRANSACTION,
    receipt_number: TRANSACTION,
    case_number: ['legal_reference'],
    application_number: DOCUMENT,
    certificate_number: DOCUMENT,
    document_id: DOCUMENT,
    reference_number: DOCUMENT,
    booking_reference: DOCUMENT,
  },
);

/** What the family rules read of an identifier. Every member may be absent. */
export interface FamilyIdentifier
  extends Partial<{
    /**
     * Null is allowed beside absence, so a partly filled record can be passed in and completed.
     */
    readonly [Field in keyof IdentifierFamilyResolution]: IdentifierFamilyResolution[Field] | null;
  }> {
  readonly key?: string | null;
  readonly label?: string | null;
  readonly evidence?: string | null;
  /**
   * Of the three forms of the value only one is examined: the canonical one, else the raw one,
   * else this. An empty string counts as absent.
   */
  readonly value?: string | null;
  readonly rawValue?: string | null;
  readonly canonicalValue?: string | null;
}

/** What the caller knows about the document and the place the identifier was read from. */
export interface IdentifierFamilyContext {
  /**
   * Label and evidence from the context are searched together with the identifier's own, so either
   * source can bring the deciding word.
   */
  readonly label?: string | null;
  readonly evidence?: string | null;
  /**
   * The type, the profile's id and `profileId` are alternatives in that order: once one is filled,
   * the later ones are not looked at.
   */
  readonly docType?: string | null;
  readonly documentProfile?: { readonly id?: string | null } | null;
  readonly profileId?: string | null;
  /**
   * Subtype, title and provider name are consulted only when the type does not already speak of
   * identity.
   */
  readonly documentSubtype?: string | null;
  readonly documentTitle?: string | null;
  readonly providerName?: string | null;
}

/**
 * One row of a list that is searched from the top; the first row whose words occur gives the
 * result, whatever the confidence of later rows.
 */
interface LabelSemantics {
  readonly words: RegExp;
  readonly family: IdentifierFamily;
  readonly confidence: number;
  readonly reason: string;
}

/**
 * Tested before the other label words, so a label with both "passport" and "account" gives an
 * identity reference.
 */
const IDENTITY_WORDS = wholeWords(
  'identity|national id|id card|passport|aadhaar|aadhar|uidai|pan|permanent account number|social security|ssn',
  'driver|driving licen[cs]e|licen[cs]e number|visa|residence card|resident card|permit number|residence permit',
  'resident permit|alien number|uscis|i 94|i94',
);
/**
 * Describes the document, not the number. Here "pan" counts only as "pan card", whereas beside a
 * number the bare word is enough.
 */
const IDENTITY_DOCUMENT = wholeWords(
  'passport|aadhaar|aadhar|pan card|driver|driving|visa|national id|resident permit|residence card',
);
/**
 * An identity document alone does not make its values identity references; one of these words must
 * also stand near the value.
 */
const GENERIC_IDENTIFIER_WORD = wholeWords('id|identifier|number|no|reference');

/** What the words around a number say it is, when they do not speak of a person's identity. */
const LABEL_SEMANTICS: readonly LabelSemantics[] = [
  {
    words: wholeWords('account|iban|routing|uan|member|customer|consumer|subscriber|loan'),
    family: 'account_reference',
    confidence: 0.82,
    reason: 'account_label_semantics',
  },
  {
    words: wholeWords('policy|claim|group'),
    family: 'policy_reference',
    confidence: 0.84,
    reason: 'policy_label_semantics',
  },
  {
    words: wholeWords('parcel|apn|property|registration|registered document|deed'),
    family: 'property_reference',
    confidence: 0.8,
    reason: 'property_label_semantics',
  },
  {
    words: wholeWords('tax|tin|gstin|gst|ein|fein|vat'),
    family: 'tax_reference',
    confidence: 0.82,
    reason: 'tax_label_semantics',
  },
];

/** What a value can be instead of an identifier. */
const OTHER_THAN_IDENTIFIER: readonly RegExp[] = [
  /^(?:\d{1,2}[/-]\d{1,2}[/-]\d{2,4}|\d{4}-\d{2}-\d{2})$/,
  /^\$?\d+(?:,\d{3})*(?:\.\d{2})?$/,
  /^[A-Z][a-z]+(?:\s+[A-Z][a-z]+){0,3}$/,
  /@|https?:\/\//i,
  /\b(?:road|street|st|avenue|ave|lane|city|district|state|pin|zip|postal)\b/i,
];

/** Letters and digits only, in upper case. */
export function compactIdentifier(value: unknown): string {
  // The marks are dropped before the case is raised: "ab-123" becomes "AB123". Letters outside a
  // to z are dropped too, so a value in another script can end up empty.
  return textOf(value)
    .replace(/[^a-z0-9]/gi, '')
    .toUpperCase();
}

/** Whether a value could be an identifier by its looks. A bare run of digits never does: it may be an amount. */
export function valueLooksIdentifierLike(value: unknown): boolean {
  // The trimmed text is kept beside the compact one because the shapes below need the slashes,
  // commas and blanks that compacting removes.
  const text = textOf(value).trim();
  const compact = compactIdentifier(text);
  // Both bounds are inclusive and count letters and digits only, so hyphens and blanks do not help
  // a short value over the limit.
  if (compact.length < 5 || compact.length > 40) return false;
  // The shapes carry no global flag, so testing them again and again keeps no position between
  // calls.
  if (OTHER_THAN_IDENTIFIER.some((shape) => shape.test(text))) return false;
  // Without a digit, eight letters are needed: "ABCDEFGH" passes and "ABCDEFG" does not.
  return /\d/.test(compact) || compact.length >= 8;
}

/** The family of an identifier by its key, else by the words around it, else that of any document's number. */
export function resolveIdentifierFamily(
  identifier: FamilyIdentifier,
  context: IdentifierFamilyContext = {},
): IdentifierFamilyResolution {
  // Brings a key written as a caption into the table's form: "Aadhaar Number" becomes
  // `aadhaar_number`.
  const key = comparableText(identifier.key).replaceAll(' ', '_');
  // Looks at own members only; a key such as "constructor" would otherwise find something
  // inherited that is no list of families.
  const known = Object.hasOwn(KNOWN_IDENTIFIER_FAMILIES, key) ? KNOWN_IDENTIFIER_FAMILIES[key] : undefined;
  const isPlainDocumentNumber = known?.length === 1 && known[0] === 'document_reference';
  // For a key with a telling family the label is not even read, so a stray word in the evidence
  // cannot move a `vin` to another family.
  const inferred = known && !isPlainDocumentNumber ? null : inferFamilyFromLabel(identifier, context);
  // The inferred family wins by its place, not by its confidence: `certificate_number` labelled
  // "Policy Certificate No" with the value PC-2231-77 gives `policy_reference` at 0.84, although
  // the key alone would give 0.95.
  if (inferred) return inferred;
  if (known) return resolution(known, 0.95, 'known_identifier_key');
  return resolution(DOCUMENT, 0.55, 'generic_document_reference');
}

/** The identifier with its family fields filled. Those it already has stay. */
export function enrichIdentifierFamily<Identifier extends FamilyIdentifier>(
  identifier: Identifier,
  context: IdentifierFamilyContext = {},
): Omit<Identifier, keyof IdentifierFamilyResolution> & IdentifierFamilyResolution {
  const resolved = resolveIdentifierFamily(identifier, context);
  // The spread must come first so that the four fields replace null or empty ones. They are filled
  // independently: an empty string or an empty list counts as lacking, and a kept list need not
  // contain a `family` taken from the key.
  return {
    ...identifier,
    family: identifier.family || resolved.family,
    families: identifier.families?.length ? [...new Set(identifier.families)] : resolved.families,
    familyConfidence: numberOf(identifier.familyConfidence) ?? resolved.familyConfidence,
    familyReason: identifier.familyReason || resolved.familyReason,
  };
}

export function identifierSatisfiesFamily(
  identifier: Pick<FamilyIdentifier, 'family' | 'families'>,
  family: string | null | undefined,
): boolean {
  // A blank request is refused before the comparison, since it could otherwise equal the blank
  // family of an identifier that has none.
  const wanted = textOf(family).trim();
  if (!wanted) return false;
  return textOf(identifier.family).trim() === wanted || (identifier.families ?? []).includes(wanted);
}

/**
 * Gives null when the value does not look like an identifier or no word matches, which leaves the
 * caller to fall back on the key. The tests run from the most telling to the least: identity
 * words, then a general number word in an identity document, then the other label words.
 */
function inferFamilyFromLabel(
  identifier: FamilyIdentifier,
  context: IdentifierFamilyContext,
): IdentifierFamilyResolution | null {
  // Only the first filled form is judged: if the canonical value is a bare run of digits, a raw
  // value with letters is not tried.
  if (!valueLooksIdentifierLike(identifier.canonicalValue || identifier.rawValue || identifier.value))
    return null;
  // The key belongs to the searched words, so `reference_number` can supply the general number
  // word even when there is no label.
  const words = joined(
    identifier.label,
    identifier.key,
    identifier.evidence,
    context.label,
    context.evidence,
  );
  if (IDENTITY_WORDS.test(words)) return resolution(IDENTITY, 0.86, 'identity_label_semantics');
  // This comes before the other label words, so "Member No" in an identity document becomes an
  // identity reference at 0.78 and not an account reference at 0.82.
  if (GENERIC_IDENTIFIER_WORD.test(words) && isIdentityDocument(context)) {
    return resolution(IDENTITY, 0.78, 'identity_document_context');
  }
  // The first row wins: "Member policy no" is an account reference, because the account row stands
  // above the policy row.
  const semantics = LABEL_SEMANTICS.find((candidate) => candidate.words.test(words));
  return semantics ? resolution([semantics.family], semantics.confidence, semantics.reason) : null;
}

function isIdentityDocument(context: IdentifierFamilyContext): boolean {
  // A part of the text is enough below, so a profile id of `identity_document` counts.
  const type = comparableText(context.docType || context.documentProfile?.id || context.profileId);
  if (type.includes('identity')) return true;
  return IDENTITY_DOCUMENT.test(joined(context.documentSubtype, context.documentTitle, context.providerName));
}

function resolution(
  families: readonly IdentifierFamily[],
  familyConfidence: number,
  familyReason: string,
): IdentifierFamilyResolution {
  // The list is copied so that a caller who changes a result does not change the table. The
  // fallback family matters only for an empty list.
  return {
    family: families[0] ?? 'document_reference',
    families: [...families],
    familyConfidence,
    familyReason,
  };
}

/**
 * The texts are joined by a blank before they are normalised, so a phrase may also match across
 * the border of two neighbouring texts.
 */
function joined(...texts: readonly unknown[]): string {
  return comparableText(texts.map(textOf).join(' '));
}

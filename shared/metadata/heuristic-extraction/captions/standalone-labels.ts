import { metadataFieldRegistry } from '../../../metadata-field-registry.ts';
import { RELATIONSHIP_NAME_LABEL_PATTERN } from '../../../names/name-captions.ts';
import { comparableText } from '../../../text/text-forms.ts';
import { OTHER_DATE_CAPTIONS, ROLE_CONFIG } from '../../date-metadata/date-roles.ts';
import { IDENTIFIER_LABEL_RULES } from '../../identifier-metadata/identifier-label-rules.ts';

/** A longer line is a sentence or a row, and no caption. */
const LONGEST_CAPTION = 120;
const TRAILING_ABBREVIATION = /\s*\(\s*[a-z][a-z./& -]{1,11}\s*\)\s*:?\s*$/i;

/** Captions that may stand alone above their value and name no field of ours word for word. */
const OTHER_STANDALONE_LABELS: ReadonlySet<string> = new Set([
  'document title',
  'title',
  'subject',
  'name of document',
  'provider',
  'issuer',
  'issued by',
  'prepared by',
  'author',
  'preparer',
  'signed by',
  'signatory',
  'policyholder',
  'policy holder',
  'insured name',
  'name of insured',
  'life assured',
  'proposer name',
  'account holder',
  'account name',
  'customer name',
  'client name',
  'subscriber name',
  'patient name',
  'member name',
  'employee name',
  'name of employee',
  'name of member',
  'name and address of the employee',
  'student name',
  'candidate name',
  'taxpayer name',
  'assessee name',
  'name of assessee',
  'document holder',
  'holder name',
  'full name',
  'applicant name',
  'bill to',
  'issued to',
  'policy number',
  'account number',
  'member id',
  'employee id',
  'uan',
  'universal account number',
  'unique document number',
  'document number',
  'reference number',
  'certificate number',
  'invoice number',
  'date of issue',
  'issue date',
  'expiry date',
  'renewal date',
  'amount',
  'total premium',
  'net amount payable',
]);

let fieldLabels: ReadonlySet<string> | undefined;

/** Whether a line is a caption that may stand alone above its value. A sentence that holds a caption is none. */
export function isStandaloneMetadataLabel(value: string): boolean {
  const text = value.trim();
  const label = text.length <= LONGEST_CAPTION ? comparableText(text) : '';
  if (!label) return false;
  return (
    knownFieldLabels().has(label) ||
    // The field is called "Beneficiary", the document prints "Beneficiary Name".
    (label.endsWith(' name') && knownFieldLabels().has(label.slice(0, -' name'.length))) ||
    RELATIONSHIP_NAME_LABEL_PATTERN.test(text) ||
    OTHER_STANDALONE_LABELS.has(label) ||
    OTHER_STANDALONE_LABELS.has(comparableText(text.replace(TRAILING_ABBREVIATION, '')))
  );
}

/** Every caption for which there is a field, a date role or an identifier, in the form in which captions are compared. */
function knownFieldLabels(): ReadonlySet<string> {
  fieldLabels ??= new Set(
    [
      ...metadataFieldRegistry.fields.map(({ label }) => label),
      ...Object.values(ROLE_CONFIG).flatMap(({ keywords }) => keywords),
      ...OTHER_DATE_CAPTIONS,
      ...IDENTIFIER_LABEL_RULES.map(({ label }) => label),
    ]
      .map(comparableText)
      .filter(Boolean),
  );
  return fieldLabels;
}

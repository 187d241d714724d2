/**
 * Keeps one ordered table of metadata fields and the types that check it. The table is written as
 * literals and tested with `satisfies`, so a malformed row fails to compile while the exact key
 * strings survive. Those strings form the key union, and the exported definition type then narrows
 * the loose row shape by that union. The registry reads the rows through this exported type and
 * filters them by type, category and flags, so setting a flag on a row is enough to bring the
 * field into the list derived from it.
 */
export type MetadataFieldType = 'string' | 'object' | 'identifier' | 'date' | 'number' | 'array';

/**
 * The registry selects `key_dates` and `optional_dates` by category alone, while the lists for
 * `document`, `people_places` and `references` also require `review`. So `partyDecision`, which is
 * in `people_places` without `review`, is missing from the people and places list. `structured`
 * and `system` have no list of their own there.
 */
export type MetadataFieldCategory =
  'document' | 'people_places' | 'references' | 'key_dates' | 'optional_dates' | 'structured' | 'system';

/**
 * A row before its key is known to the type system. `key` and `reviewInput` are plain strings here
 * because the key union is derived from the table that is checked against this shape, and naming
 * the union here would be circular. The flags are typed `true` rather than boolean, so a row says
 * no by leaving the flag out.
 */
interface FieldDefinitionShape {
  /** The name under which the value travels everywhere. Stored and synchronised, so it never changes meaning. */
  readonly key: string;
  /**
   * Handed on with a resolved identity and used as the caption of a compared field. The date
   * preview shortens exactly "Statement Start Date" and "Statement End Date" by dropping the last
   * word, so rewording either label also ends that shortening. Captions are looked up through the
   * labels of the canonical groups, not through this one.
   */
  readonly label: string;
  /**
   * Of the reviewable fields, those typed `string`, `date` or `number` count as scalars, and the
   * index of fact keys admits the same three types. The preview lists a row when it is a `date`
   * and has a `previewId`, but the list of date keys tests `previewId` alone, so keep that id to
   * date rows or the two lists will disagree.
   */
  readonly type: MetadataFieldType;
  /**
   * Independent of `type`: `amount` is a number filed under `references`, and `confidence` is a
   * number filed under `system`. Moving a reviewable row to another category moves it between the
   * registry's lists without changing how its value is typed.
   */
  readonly category: MetadataFieldCategory;
  /** The local model is asked for the field. */
  readonly grammar?: true;
  /** A person sees and edits the field. */
  readonly review?: true;
  /** The field is scored. */
  readonly quality?: true;
  /** For a composite field, the field whose control edits it. */
  readonly reviewInput?: string;
  /** The party role whose person the field holds. */
  readonly partyRole?: string;
  /** The id under which the metadata preview lists the date. */
  readonly previewId?: string;
}

/** The order is significant: every derived list keeps it, and the model is asked in it. */
export const FIELD_DEFINITIONS = [
  {
    key: 'docType',
    label: 'Document Type',
    type: 'string',
    category: 'document',
    grammar: true,
    review: true,
    quality: true,
  },
  {
    key: 'documentSubtype',
    label: 'Document Subtype',
    type: 'string',
    category: 'document',
    grammar: true,
    review: true,
    quality: true,
  },
  {
    key: 'documentTitle',
    label: 'Document Title',
    type: 'string',
    category: 'document',
    grammar: true,
    review: true,
    quality: true,
  },
  {
    key: 'providerName',
    label: 'Issuer / Provider',
    type: 'string',
    category: 'people_places',
    grammar: true,
    review: true,
    quality: true,
  },
  {
    key: 'ownerName',
    label: 'Document Owner',
    type: 'string',
    category: 'people_places',
    grammar: true,
    review: true,
    quality: true,
  },
  {
    key: 'partyDecision',
    label: 'People / Parties',
    type: 'object',
    category: 'people_places',
    quality: true,
    reviewInput: 'ownerName',
  },
  {
    key: 'parentGuardianName',
    label: 'Parent / Guardian',
    type: 'string',
    category: 'people_places',
    grammar: true,
    review: true,
    quality: true,
    partyRole: 'parent_or_guardian',
  },
  {
    key: 'spouseName',
    label: 'Spouse',
    type: 'string',
    category: 'people_places',
    grammar: true,
    review: true,
    quality: true,
    partyRole: 'spouse',
  },
  {
    key: 'nomineeName',
    label: 'Nominee',
    type: 'string',
    category: 'people_places',
    grammar: true,
    review: true,
    quality: true,
    partyRole: 'nominee',
  },
  {
    key: 'beneficiaryName',
    label: 'Beneficiary',
    type: 'string',
    category: 'people_places',
    grammar: true,
    review: true,
    quality: true,
    partyRole: 'beneficiary',
  },
  { key: 'gender', label: 'Gender', type: 'string', category: 'people_places', review: true },
  {
    key: 'authorName',
    label: 'Author / Preparer',
    type: 'string',
    category: 'people_places',
    grammar: true,
    review: true,
    quality: true,
  },
  {
    key: 'primaryLocation',
    label: 'Primary Location',
    type: 'string',
    category: 'people_places',
    grammar: true,
    review: true,
    quality: true,
  },
  {
    key: 'primaryIdentifier',
    label: 'Primary Identifier',
    type: 'identifier',
    category: 'references',
    quality: true,
    reviewInput: 'primaryIdentifierValue',
  },
  {
    key: 'primaryIdentifierLabel',
    label: 'Primary Identifier Label',
    type: 'string',
    category: 'references',
    grammar: true,
    review: true,
  },
  {
    key: 'primaryIdentifierValue',
    label: 'Primary Identifier Value',
    type: 'string',
    category: 'references',
    grammar: true,
    review: true,
  },
  {
    key: 'issueDate',
    label: 'Issue Date',
    type: 'date',
    category: 'key_dates',
    grammar: true,
    review: true,
    quality: true,
    previewId: 'issue_date',
  },
  {
    key: 'expiryDate',
    label: 'Expiry Date',
    type: 'date',
    category: 'key_dates',
    grammar: true,
    review: true,
    quality: true,
    previewId: 'expiry_date',
  },
  {
    key: 'renewalDate',
    label: 'Renewal Date',
    type: 'date',
    category: 'key_dates',
    grammar: true,
    review: true,
    quality: true,
    previewId: 'renewal_date',
  },
  {
    key: 'paymentDueDate',
    label: 'Payment Due',
    type: 'date',
    category: 'key_dates',
    review: true,
    quality: true,
    previewId: 'payment_due_date',
  },
  {
    key: 'dateOfBirth',
    label: 'Date of Birth',
    type: 'date',
    category: 'key_dates',
    grammar: true,
    review: true,
    quality: true,
    previewId: 'date_of_birth',
  },
  {
    key: 'generatedDate',
    label: 'Generated Date',
    type: 'date',
    category: 'optional_dates',
    review: true,
    quality: true,
    previewId: 'generated_date',
  },
  {
    key: 'eventDate',
    label: 'Event Date',
    type: 'date',
    category: 'optional_dates',
    grammar: true,
    review: true,
    quality: true,
    previewId: 'event_date',
  },
  {
    key: 'registrationDate',
    label: 'Registration Date',
    type: 'date',
    category: 'optional_dates',
    grammar: true,
    review: true,
    quality: true,
    previewId: 'registration_date',
  },
  {
    key: 'statementStartDate',
    label: 'Statement Start Date',
    type: 'date',
    category: 'optional_dates',
    review: true,
    quality: true,
    previewId: 'statement_start_date',
  },
  {
    key: 'statementEndDate',
    label: 'Statement End Date',
    type: 'date',
    category: 'optional_dates',
    review: true,
    quality: true,
    previewId: 'statement_end_date',
  },
  {
    key: 'amount',
    label: 'Amount',
    type: 'number',
    category: 'references',
    grammar: true,
    review: true,
    quality: true,
  },
  {
    key: 'currency',
    label: 'Currency',
    type: 'string',
    category: 'references',
    grammar: true,
    review: true,
    quality: true,
  },
  { key: 'locations', label: 'Locations', type: 'array', category: 'structured', grammar: true },
  { key: 'parties', label: 'Parties', type: 'array', category: 'structured', grammar: true },
  { key: 'identifiers', label: 'Identifiers', type: 'array', category: 'structured', grammar: true },
  { key: 'issuers', label: 'Issuers', type: 'array', category: 'structured', grammar: true },
  { key: 'documentProfileId', label: 'Document Profile', type: 'string', category: 'system', grammar: true },
  { key: 'importantFacts', label: 'Important Facts', type: 'array', category: 'system', grammar: true },
  {
    key: 'missingFieldAssessments',
    label: 'Missing Field Assessments',
    type: 'array',
    category: 'system',
    grammar: true,
  },
  { key: 'consistencyIssues', label: 'Consistency Issues', type: 'array', category: 'system', grammar: true },
  { key: 'confidence', label: 'Confidence', type: 'number', category: 'system', grammar: true },
] as const satisfies readonly FieldDefinitionShape[];

/**
 * Follows the table by itself: a new row widens the union, and a removed or renamed key makes
 * typed uses of the old name, such as the registry's list of compared fields, fail to compile.
 * This rests on `as const`, without which the keys would widen to `string`.
 */
export type MetadataFieldKey = (typeof FIELD_DEFINITIONS)[number]['key'];

/**
 * One type for a row of any kind, so that code can read an optional member such as `previewId` on
 * a row that does not set it and get undefined.
 */
export interface MetadataFieldDefinition extends FieldDefinitionShape {
  readonly key: MetadataFieldKey;
  /**
   * Must name a row of the table. A misspelt name passes the table's own check, which accepts any
   * string, and is caught where the registry assigns the rows to this type. When it is absent the
   * field is edited under its own key; `partyDecision` gives `ownerName` instead.
   */
  readonly reviewInput?: MetadataFieldKey;
}

import { cleanText, comparableCaption, textOf } from '../text/text-forms.ts';
import { wholeWords } from '../text/word-patterns.ts';

/** An item of a document's metadata preview, as far as it tells what it is. */
export interface SemanticItem {
  readonly label?: unknown;
  readonly factKey?: unknown;
  readonly key?: unknown;
  readonly id?: unknown;
  readonly value?: unknown;
  readonly amount?: unknown;
  readonly evidence?: unknown;
  readonly evidenceQuote?: unknown;
  readonly source?: unknown;
  readonly category?: unknown;
  readonly valueType?: unknown;
  readonly entityType?: unknown;
  readonly fieldKey?: unknown;
  readonly canonicalFieldKey?: unknown;
  readonly fieldFamily?: unknown;
  readonly semanticRole?: unknown;
  readonly displayLabel?: unknown;
}

export interface SemanticContext {
  /** The list of the preview that the item came from. */
  readonly sourceGroup?: string;
  /** The document's profile, when it is trusted. */
  readonly profileId?: string | null;
}

/** The field that an item stands for, the part it plays, and the caption it is shown under. */
export interface SemanticField {
  readonly canonicalFieldKey: string;
  readonly fieldFamily: string;
  readonly semanticRole: string;
  readonly displayLabel: string;
}

/** Families and roles that a document's profile welcomes. */
export interface SemanticPolicy {
  readonly primaryFamilies?: ReadonlySet<string>;
  readonly optionalFamilies?: ReadonlySet<string>;
  readonly primaryRoles?: ReadonlySet<string>;
  readonly optionalRoles?: ReadonlySet<string>;
}

const MONTHS = [
  'jan(?:uary)?|feb(?:ruary)?|mar(?:ch)?|apr(?:il)?|may|june?|july?|aug(?:ust)?|sept?(?:ember)?',
  'oct(?:ober)?|nov(?:ember)?|dec(?:ember)?',
].join('|');
const SEPARATOR = String.raw`\s*[-/.]\s*`;
const ORDINAL = '(?:st|nd|rd|th)?';
const DATE_SHAPES = [
  String.raw`\d{4}${SEPARATOR}\d{1,2}${SEPARATOR}\d{1,2}`,
  String.raw`\d{1,2}${SEPARATOR}\d{1,2}${SEPARATOR}\d{2,4}`,
  String.raw`\d{1,2}${ORDINAL}(?:\s+(?:day of\s+)?|\s*-\s*)(?:${MONTHS})\.?,?\s*-?\s*\d{2,4}`,
  String.raw`(?:${MONTHS})\.?\s+\d{1,2}${ORDINAL},?\s+\d{2,4}`,
];
const DATE_LIKE = wholeWords(...DATE_SHAPES);

/** Captions of people and bodies: what stands under them is no number, however it reads. */
const NAME_CAPTIONS = new Set(
  [
    'document owner',
    'owner / subject',
    'owner',
    'subject',
    'issuer / provider',
    'provider / issuer',
    'provider',
    'issuer',
    'author / preparer',
    'author',
    'document owner or issuer',
  ].map(comparableCaption),
);
const NAME_FIELDS = new Set(['ownername', 'providername', 'authorname']);
/** What a document is, a person and a sum of money are neither a number nor a place, whatever words stand beside them. */
const PLAIN_FIELDS = new Set([
  'doctype',
  'documentsubtype',
  'documenttitle',
  'ownername',
  'authorname',
  'amount',
]);
const PLAIN_CATEGORIES = /person|financial|amount|money/;
const IDENTIFIER_GROUPS = new Set(['identifiers', 'additionalIdentifiers']);

const STUDENT_WORDS = wholeWords(
  'roll',
  'enrolment',
  'enrollment',
  'student',
  'candidate',
  'admission',
  'registration',
);
const IDENTIFIER_WORDS = wholeWords(
  'identifier',
  'id',
  'number',
  'no',
  'reference',
  'registration',
  'certificate',
  'document',
);
const PLACE_CAPTIONS = wholeWords(
  'location',
  'address',
  'place',
  'city',
  'state',
  'country',
  'campus',
  'institution',
);
const PLACE_NAMES = wholeWords(
  'city|state|country|republic|india|usa|united states|university|college|institute|school|district',
  'road|street|place|allahabad|delhi|mumbai|bangalore|chennai|kolkata|hyderabad',
);
const TWO_NAMES = /[a-z][a-z .'-]{2,},\s*[a-z][a-z .'-]{2,}/i;
const AWARDED = wholeWords('given', 'conferred', 'seal', 'issued', 'place of issue');
const ISSUED = wholeWords('issued', 'place of issue', 'given', 'seal');
const INSTITUTIONS = wholeWords('institute', 'institution', 'university', 'college', 'school', 'campus');
const PRIMARY_PLACES = wholeWords('primary location', 'location', 'address');

/** Whether an item is a number or a place, and in which role; null when it is neither. */
export function resolveSemanticField(
  item: SemanticItem,
  context: SemanticContext = {},
): SemanticField | null {
  const [fieldFamily, semanticRole] = [cleanText(item.fieldFamily), cleanText(item.semanticRole)];
  if (!fieldFamily && !semanticRole) {
    if (isPersonOrAmount(item, context)) return null;
    return resolveIdentifierRole(item, context) ?? resolveLocationRole(item, context);
  }
  return {
    canonicalFieldKey: cleanText(item.canonicalFieldKey) || cleanText(item.fieldKey),
    fieldFamily,
    semanticRole,
    displayLabel: cleanText(item.displayLabel) || cleanText(item.label),
  };
}

export function semanticProfileAllows(
  row: Pick<SemanticItem, 'fieldFamily' | 'semanticRole'>,
  policy: SemanticPolicy,
): boolean {
  const [family, role] = [cleanText(row.fieldFamily), cleanText(row.semanticRole)];
  const welcomes = (name: string, ...sets: (ReadonlySet<string> | undefined)[]): boolean =>
    name !== '' && sets.some((set) => set?.has(name));
  return (
    welcomes(family, policy.primaryFamilies, policy.optionalFamilies) ||
    welcomes(role, policy.primaryRoles, policy.optionalRoles)
  );
}

function resolveIdentifierRole(item: SemanticItem, context: SemanticContext): SemanticField | null {
  if (isNameField(item)) return null;
  const isListed =
    IDENTIFIER_GROUPS.has(context.sourceGroup ?? '') || categoryOf(item).includes('identifier');
  if (!isListed && !looksLikeIdentifier(item.value ?? item.amount)) return null;
  const words = `${captionsOf(item)} ${evidenceOf(item)}`;
  const identifier = (semanticRole: string, displayLabel = 'Identifier'): SemanticField => ({
    canonicalFieldKey: 'primaryIdentifier',
    fieldFamily: 'identifier',
    semanticRole,
    displayLabel: cleanText(item.label) || displayLabel,
  });
  const { profileId } = context;
  if (profileId === 'education_record' && STUDENT_WORDS.test(words))
    return identifier('education_reference', 'Student Identifier');
  if (IDENTIFIER_WORDS.test(words))
    return identifier(profileId ? `${profileId.replace(/_record$/, '')}_reference` : 'document_reference');
  return isListed ? identifier('document_reference') : null;
}

function resolveLocationRole(item: SemanticItem, { profileId }: SemanticContext): SemanticField | null {
  const captions = captionsOf(item);
  const words = `${captions} ${evidenceOf(item)}`;
  const isPlace = /location|address|place/.test(categoryOf(item)) || PLACE_CAPTIONS.test(captions);
  if (!isPlace && !valueLooksLocationLike(item.value ?? item.amount)) return null;
  const location = (semanticRole: string, displayLabel: string): SemanticField => ({
    canonicalFieldKey: semanticRole === 'primary_location' ? 'primaryLocation' : 'importantLocation',
    fieldFamily: 'location',
    semanticRole,
    displayLabel,
  });
  if (profileId === 'education_record') {
    if (AWARDED.test(words)) return location('issuing_place', 'Issuing Place');
    if (INSTITUTIONS.test(words)) return location('institution_location', 'Institution Location');
  }
  if (PRIMARY_PLACES.test(captions))
    return location('primary_location', captions.includes('address') ? 'Address' : 'Primary Location');
  return location(
    ISSUED.test(words) ? 'issuing_place' : 'referenced_location',
    cleanText(item.label) || 'Location',
  );
}

function isPersonOrAmount(item: SemanticItem, { sourceGroup }: SemanticContext): boolean {
  return (
    sourceGroup === 'financials' || PLAIN_FIELDS.has(fieldOf(item)) || PLAIN_CATEGORIES.test(categoryOf(item))
  );
}

function isNameField(item: SemanticItem): boolean {
  return NAME_CAPTIONS.has(comparableCaption(item.label)) || NAME_FIELDS.has(fieldOf(item));
}

function looksLikeIdentifier(value: unknown): boolean {
  const text = cleanText(value);
  const compact = text.replace(/[^a-z0-9]/gi, '');
  if (DATE_LIKE.test(text) || compact.length < 5 || compact.length > 40) return false;
  return compact.length >= 8 || /\d/.test(compact);
}

function valueLooksLocationLike(value: unknown): boolean {
  const text = cleanText(value);
  if (text.length < 4 || text.length > 260) return false;
  return PLACE_NAMES.test(text) || TWO_NAMES.test(text);
}

const joined = (...values: unknown[]): string =>
  comparableCaption(values.map(textOf).filter(Boolean).join(' '));
const captionsOf = ({ label, factKey, key, id }: SemanticItem): string => joined(label, factKey, key, id);
const evidenceOf = ({ evidence, evidenceQuote, source }: SemanticItem): string =>
  joined(evidence, evidenceQuote, source);
const fieldOf = ({ fieldKey, canonicalFieldKey }: SemanticItem): string =>
  comparableCaption(fieldKey || canonicalFieldKey).replaceAll(' ', '');
const categoryOf = ({ category, valueType, entityType }: SemanticItem): string =>
  comparableCaption(category ?? valueType ?? entityType);

import { DATE_FIELDS, EXPIRY_BUCKETS, SCOPES } from '@korvano/shared/filters/document-filter-vocabulary.ts';
import { currencyOfRegion } from '@korvano/shared/metadata/financial-metadata/currency-table.ts';
import { readTypedAmount } from '@korvano/shared/metadata/value-coercion.ts';
import { personLocale } from '../../../api/person-locale.ts';

/** What an operator of the search text, such as `type:insurance`, may restrict. */
export type OperatorField =
  | 'sortBy'
  | 'docTypeFilter'
  | 'statusFilter'
  | 'sourceFilter'
  | 'modifiedWithin'
  | 'expiryBucket'
  | 'scope'
  | 'providerContains'
  | 'beforeDate'
  | 'afterDate'
  | 'dateField'
  | 'dateFrom'
  | 'dateTo'
  | 'folderId'
  | 'collectionId'
  | 'facetPerson'
  | 'facetSubtype'
  | 'facetTag'
  | 'currency'
  | 'amountMin'
  | 'amountMax';

export interface AppliedToken {
  readonly key: OperatorField;
  /** As it was written. */
  readonly token: string;
  readonly value: string;
}

export interface OperatorIssue {
  readonly token: string;
  readonly message: string;
}

export interface ParsedQuery {
  /** The words without the operators: what is searched for. */
  readonly plainQuery: string;
  readonly appliedTokens: readonly AppliedToken[];
  readonly validationIssues: readonly OperatorIssue[];
  /** Of two tokens for one field the later one holds. */
  readonly overrides: Readonly<Partial<Record<OperatorField, string>>>;
}

type Checked =
  { readonly value: string; readonly error: '' } | { readonly value: ''; readonly error: string };
type Check = (value: string, keyword: string) => Checked;

const accept = (value: string): Checked => ({ value, error: '' });
const refuse = (error: string): Checked => ({ value: '', error });

const valuesOf = (options: readonly { readonly value: string }[]) => options.map(({ value }) => value);
const SORTS = ['relevance', 'recent', 'name', 'expiry', 'size'] as const;
const SOURCES = ['local', 'google_drive', 'onedrive'];
const SOURCE_ALIASES: Readonly<Record<string, string>> = {
  gdrive: 'google_drive',
  googledrive: 'google_drive',
  'google-drive': 'google_drive',
  drive: 'google_drive',
  'one-drive': 'onedrive',
};
const DATES = [...valuesOf(DATE_FIELDS), 'issued', 'renewal', 'statement_start', 'statement_end'];

const oneOf =
  (name: string, options: readonly string[], aliases: Readonly<Record<string, string>> = {}): Check =>
  (given) => {
    const lower = given.toLowerCase();
    const value = Object.hasOwn(aliases, lower) ? (aliases[lower] as string) : lower;
    return options.includes(value) ? accept(value) : refuse(`${name} must be one of ${options.join(', ')}`);
  };
const asWritten: Check = (value) => accept(value);
const inLowerCase: Check = (value) => accept(value.toLowerCase());
const day: Check = (value, keyword) =>
  /^\d{4}-\d{2}-\d{2}$/.test(value) && !Number.isNaN(Date.parse(value))
    ? accept(value)
    : refuse(`${keyword} must use YYYY-MM-DD`);
const currency: Check = (value) =>
  /^[a-z]{3}$/i.test(value)
    ? accept(value.toUpperCase())
    : refuse('currency must be a three-letter code such as USD or INR');
const amount: Check = (value, keyword) => {
  // In Germany "1.250" are more than a thousand.
  const { region } = new Intl.Locale(personLocale() ?? 'en').maximize();
  const isFigure = /^[\d.,\s'’]+$/.test(value);
  const number = isFigure ? readTypedAmount(value, currencyOfRegion(region)) : Number(value);
  return number !== null && Number.isFinite(number) && number >= 0
    ? accept(String(number))
    : refuse(`${keyword} must be a non-negative amount`);
};
const expiry = oneOf('expires', [...valuesOf(EXPIRY_BUCKETS), 'none']);

const OPERATORS: ReadonlyMap<string, readonly [OperatorField, Check]> = new Map([
  ['type', ['docTypeFilter', inLowerCase]],
  ['status', ['statusFilter', inLowerCase]],
  ['source', ['sourceFilter', oneOf('source', SOURCES, SOURCE_ALIASES)]],
  ['scope', ['scope', oneOf('scope', valuesOf(SCOPES))]],
  ['expires', ['expiryBucket', expiry]],
  ['expiry', ['expiryBucket', expiry]],
  ['modified', ['modifiedWithin', oneOf('modified', ['7d', '30d', '90d', '365d'])]],
  ['sort', ['sortBy', oneOf('sort', SORTS)]],
  ['date', ['dateField', oneOf('date', DATES)]],
  ['before', ['beforeDate', day]],
  ['after', ['afterDate', day]],
  ['from', ['dateFrom', day]],
  ['to', ['dateTo', day]],
  ['currency', ['currency', currency]],
  ['min', ['amountMin', amount]],
  ['max', ['amountMax', amount]],
  ['provider', ['providerContains', asWritten]],
  ['folder', ['folderId', asWritten]],
  ['collection', ['collectionId', asWritten]],
  ['person', ['facetPerson', inLowerCase]],
  ['subtype', ['facetSubtype', inLowerCase]],
  ['tag', ['facetTag', inLowerCase]],
]);

/** Words, and whatever stands in double quotes as a part of one. A quote that is never closed holds nothing together. */
function tokensOf(query: string): readonly string[] {
  return query.match(/(?:[^\s"]|"[^"]*"|")+/g) ?? [];
}

/** Takes the operators out of a search. One that can't be used is named with what is wrong, and restricts nothing. */
export function parseSearchOperators(query: string): ParsedQuery {
  const words: string[] = [];
  const appliedTokens: AppliedToken[] = [];
  const validationIssues: OperatorIssue[] = [];
  if ((query.split('"').length - 1) % 2 === 1)
    validationIssues.push({ token: '"', message: 'Close the open quote before searching.' });
  for (const token of tokensOf(query)) {
    const colon = token.startsWith('"') ? -1 : token.indexOf(':');
    if (colon <= 0) {
      words.push(token);
      continue;
    }
    const keyword = token.slice(0, colon).trim().toLowerCase();
    const operator = OPERATORS.get(keyword);
    const given = token
      .slice(colon + 1)
      .replaceAll('"', '')
      .trim();
    const checked = operator && given ? operator[1](given, keyword) : refuse(`${keyword}: requires a value.`);
    if (!operator) validationIssues.push({ token, message: `Unknown search operator "${keyword}:".` });
    else if (checked.error) validationIssues.push({ token, message: checked.error });
    else appliedTokens.push({ key: operator[0], token, value: checked.value });
  }
  const overrides = Object.fromEntries(appliedTokens.map(({ key, value }) => [key, value]));
  return { plainQuery: words.join(' ').trim(), appliedTokens, validationIssues, overrides };
}

/** The query without one of its tokens. */
export function withoutToken(query: string, removed: string): string {
  const tokens = [...tokensOf(query)];
  const index = tokens.indexOf(removed);
  return tokens.filter((_token, position) => position !== index).join(' ');
}

/** An operator with its value as they are written: a value with spaces stays one token. */
export function operatorToken(keyword: string, value: string): string {
  const plain = value.replaceAll('"', '');
  return `${keyword}:${/\s/.test(plain) ? `"${plain}"` : plain}`;
}

/** The query with that value for an operator, in the place of any other; without a value it loses the operator. */
export function withOperator(query: string, keyword: string, value: string): string {
  const others = tokensOf(query).filter((token) => !token.toLowerCase().startsWith(`${keyword}:`));
  return [...others, ...(value ? [operatorToken(keyword, value)] : [])].join(' ');
}

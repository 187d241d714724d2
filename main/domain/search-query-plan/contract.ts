import { CURRENCIES } from '@korvano/shared/metadata/financial-metadata/currency-table.ts';
import {
  conforms,
  list,
  NULL,
  oneOf,
  optionalOneOf,
  optionalText,
  record,
  type Schema,
  text,
} from './schema.ts';

export const SCHEMA_VERSION = 1;

/** What a condition of a search can be about. */
export const FIELDS = [
  'owner',
  'provider',
  'subtype',
  'guardian',
  'beneficiary',
  'expiry',
  'renewal',
  'paymentDue',
  'issue',
  'imported',
  'invoiceTotal',
  'totalDue',
  'noticeDays',
  'reviewState',
  'area',
] as const;
export type ConditionField = (typeof FIELDS)[number];

export const OPERATORS = [
  'equals',
  'not_equals',
  'date_phrase',
  'missing',
  'money_gt',
  'money_lt',
  'lt',
  'gt',
  'unpaid',
] as const;

const CURRENCY_CODES = CURRENCIES.map(({ code }) => code);

/** One thing that a search asks of a document, with the words that say so. */
export interface Condition {
  readonly field: ConditionField;
  readonly operator: (typeof OPERATORS)[number];
  readonly value: string | null;
  /** Null also where several are called alike. */
  readonly currency: string | null;
  readonly source: string;
}

/** A value with the words of the search that state it. */
export interface Stated<Value extends string = string> {
  readonly value: Value;
  readonly source: string;
}

/** What a search seems to ask for, before each part of it was proved by the search's own words. */
export interface SearchIntent {
  readonly schemaVersion: 1;
  readonly operation: 'search' | 'count' | 'unsupported';
  readonly operationSource: string | null;
  readonly scope: 'active' | 'trash' | 'all';
  readonly scopeSource: string | null;
  readonly sort: 'relevance' | 'expiryAscending';
  readonly sortSource: string | null;
  readonly logic: 'and' | 'or' | 'complex';
  readonly logicSource: string | null;
  readonly content: Stated | null;
  readonly conditions: readonly Condition[];
  readonly unresolved: readonly string[];
}

/** What the search says about itself as a whole; null where it says nothing. */
export interface Controls {
  readonly operation: Stated<'count' | 'unsupported'> | null;
  readonly scope: Stated<'active' | 'trash' | 'all'> | null;
  readonly logic: Stated<'or' | 'complex'> | null;
  readonly sort: Stated<'expiryAscending'> | null;
  readonly unresolved: readonly string[];
}

export interface Entities {
  readonly owner: Stated | null;
  readonly provider: Stated | null;
  readonly subtype: Stated | null;
  readonly content: Stated | null;
}

export interface Constraints {
  readonly dates: readonly { readonly field: string; readonly phrase: string; readonly source: string }[];
  readonly amounts: readonly Condition[];
  readonly states: readonly Omit<Condition, 'currency'>[];
  readonly unresolved: readonly string[];
}

/** The groups in which the conditions of a search are asked for, one after the other. */
export const GROUPS = ['entities', 'dates', 'amounts', 'states', 'subject'] as const;
export type Group = (typeof GROUPS)[number];
/** A group's answer: each member a text or null. */
export type FlatGroup = Readonly<Record<string, string | null>>;
export type FlatGroups = Readonly<Record<Group, FlatGroup>>;

export const DATE_FIELDS = ['expiry', 'renewal', 'paymentDue', 'issue', 'imported', 'unknown'];
const AMOUNT_FIELDS = ['invoiceTotal', 'noticeDays'];
const AMOUNT_OPERATORS = ['money_gt', 'money_lt', 'lt', 'gt'];
const STATE_OPERATORS = ['equals', 'not_equals', 'missing', 'unpaid'];
const STATE_FIELDS = [
  'expiry',
  'renewal',
  'reviewState',
  'totalDue',
  'guardian',
  'beneficiary',
  'area',
  'provider',
  'owner',
];
const OPTIONAL_SOURCE = optionalText(1000);

function slot(values?: readonly string[]): Schema {
  return { anyOf: [NULL, record({ value: values ? oneOf(values) : text(160), source: text() })] };
}

export const FLAT_GROUP_SCHEMAS: Readonly<Record<Group, Schema>> = {
  entities: record({
    ownerName: optionalText(160),
    ownerSource: OPTIONAL_SOURCE,
    providerName: optionalText(160),
    providerSource: OPTIONAL_SOURCE,
  }),
  dates: record({
    dateField: optionalOneOf(DATE_FIELDS),
    datePhrase: optionalText(),
    dateSource: OPTIONAL_SOURCE,
  }),
  amounts: record({
    amountField: optionalOneOf(AMOUNT_FIELDS),
    amountOperator: optionalOneOf(AMOUNT_OPERATORS),
    amountValue: optionalText(80),
    currency: optionalOneOf(CURRENCY_CODES),
    amountSource: OPTIONAL_SOURCE,
  }),
  states: record({
    stateField: optionalOneOf(STATE_FIELDS),
    stateOperator: optionalOneOf(STATE_OPERATORS),
    stateValue: optionalText(160),
    stateSource: OPTIONAL_SOURCE,
  }),
  subject: record({
    documentType: optionalText(160),
    typeSource: OPTIONAL_SOURCE,
    contentText: optionalText(1000),
    contentSource: OPTIONAL_SOURCE,
  }),
};

export const GROUP_SCHEMAS = {
  controls: record({
    operation: slot(['count', 'unsupported']),
    scope: slot(['active', 'trash', 'all']),
    logic: slot(['or', 'complex']),
    sort: slot(['expiryAscending']),
    unresolved: list(text(), 8),
  }),
  entities: record({ owner: slot(), provider: slot(), subtype: slot(), content: slot() }),
  constraints: record({
    dates: list(record({ field: oneOf(DATE_FIELDS), phrase: text(200), source: text() }), 4),
    amounts: list(
      record({
        field: oneOf(AMOUNT_FIELDS),
        operator: oneOf(AMOUNT_OPERATORS),
        value: text(80),
        currency: optionalOneOf(CURRENCY_CODES),
        source: text(),
      }),
      4,
    ),
    states: list(
      record({
        field: oneOf(STATE_FIELDS),
        operator: oneOf(STATE_OPERATORS),
        value: optionalText(160),
        source: text(),
      }),
      6,
    ),
    unresolved: list(text(), 8),
  }),
};

export const INTENT_SCHEMA: Schema = record({
  schemaVersion: { type: 'integer', enum: [SCHEMA_VERSION] },
  operation: oneOf(['search', 'count', 'unsupported']),
  operationSource: OPTIONAL_SOURCE,
  scope: oneOf(['active', 'trash', 'all']),
  scopeSource: OPTIONAL_SOURCE,
  sort: oneOf(['relevance', 'expiryAscending']),
  sortSource: OPTIONAL_SOURCE,
  logic: oneOf(['and', 'or', 'complex']),
  logicSource: OPTIONAL_SOURCE,
  content: slot(),
  conditions: list(
    record({
      field: oneOf(FIELDS),
      operator: oneOf(OPERATORS),
      value: optionalText(),
      currency: optionalOneOf(CURRENCY_CODES),
      source: text(),
    }),
    16,
  ),
  unresolved: list(text(), 16),
});

/** What an extraction or a merge fails with; the planner tells failures apart by their code. */
export class QueryReadingError extends Error {
  readonly code: string;

  constructor(message: string, code: string) {
    super(message);
    this.name = 'QueryReadingError';
    this.code = code;
  }
}

export function validateIntent(value: unknown): value is SearchIntent {
  return conforms(value, INTENT_SCHEMA);
}

/**
 * The five groups and the controls as one intent. Throws `QueryReadingError` for a group that says half of
 * something ("invalid_extraction_group") and for a whole that is no intent ("invalid_search_intent").
 */
export function mergeFlatGroups(groups: FlatGroups, controls: Controls): SearchIntent {
  for (const group of GROUPS)
    if (!conforms(groups[group], FLAT_GROUP_SCHEMAS[group])) throw invalidGroup('Invalid extraction group');
  const { entities, subject } = groups;
  const named = {
    owner: stated(entities, 'ownerName', 'ownerSource'),
    provider: stated(entities, 'providerName', 'providerSource'),
    subtype: stated(subject, 'documentType', 'typeSource'),
    content: stated(subject, 'contentText', 'contentSource'),
  };
  const date = datesOf(groups.dates);
  return mergeGroups({
    controls,
    entities: named,
    constraints: { ...date, amounts: amountsOf(groups.amounts), states: statesOf(groups.states) },
  });
}

export function mergeGroups(groups: {
  readonly controls: Controls;
  readonly entities: Entities;
  readonly constraints: Constraints;
}): SearchIntent {
  const { controls, entities, constraints } = groups;
  for (const name of ['controls', 'entities', 'constraints'] as const)
    if (!conforms(groups[name], GROUP_SCHEMAS[name])) throw invalidGroup('Invalid extraction group');
  const names = (['owner', 'provider', 'subtype'] as const).flatMap((field) => {
    const name = entities[field];
    return name ? [{ field, operator: 'equals', ...name, currency: null }] : [];
  });
  const intent = {
    schemaVersion: SCHEMA_VERSION,
    operation: controls.operation?.value ?? 'search',
    operationSource: controls.operation?.source ?? null,
    scope: controls.scope?.value ?? 'active',
    scopeSource: controls.scope?.source ?? null,
    sort: controls.sort?.value ?? 'relevance',
    sortSource: controls.sort?.source ?? null,
    logic: controls.logic?.value ?? 'and',
    logicSource: controls.logic?.source ?? null,
    content: entities.content,
    conditions: [
      ...names,
      ...constraints.dates.map(({ field, phrase, source }) => ({
        field,
        operator: 'date_phrase',
        value: phrase,
        currency: null,
        source,
      })),
      ...constraints.amounts,
      ...constraints.states.map((state) => ({ ...state, currency: null })),
    ],
    unresolved: [...controls.unresolved, ...constraints.unresolved],
  };
  if (!validateIntent(intent)) throw new QueryReadingError('Invalid merged intent', 'invalid_search_intent');
  return intent;
}

function stated(group: FlatGroup, valueMember: string, sourceMember: string): Stated | null {
  const value = group[valueMember] ?? null;
  const source = group[sourceMember] ?? null;
  if (value === null && source === null) return null;
  if (value === null || source === null) throw invalidGroup('Incomplete extraction evidence');
  return { value, source };
}

function datesOf(group: FlatGroup): Pick<Constraints, 'dates' | 'unresolved'> {
  const { dateField, datePhrase, dateSource } = group;
  if (!dateField) {
    requireEmpty([datePhrase, dateSource], 'Incomplete date group');
    return { dates: [], unresolved: [] };
  }
  if (!datePhrase || !dateSource) throw invalidGroup('Missing date evidence');
  if (dateField === 'unknown') return { dates: [], unresolved: [dateSource] };
  return { dates: [{ field: dateField, phrase: datePhrase, source: dateSource }], unresolved: [] };
}

function amountsOf(group: FlatGroup): Constraints['amounts'] {
  const { amountField, amountOperator, amountValue, currency, amountSource } = group;
  if (!amountField) {
    requireEmpty([amountOperator, amountValue, amountSource, currency], 'Incomplete amount group');
    return [];
  }
  if (!amountOperator || !amountValue || !amountSource) throw invalidGroup('Missing amount evidence');
  return [
    { field: amountField, operator: amountOperator, value: amountValue, currency, source: amountSource },
  ] as unknown as Constraints['amounts'];
}

function statesOf(group: FlatGroup): Constraints['states'] {
  const { stateField, stateOperator, stateValue, stateSource } = group;
  if (!stateField) {
    requireEmpty([stateOperator, stateValue, stateSource], 'Incomplete state group');
    return [];
  }
  if (!stateOperator || !stateSource) throw invalidGroup('Missing state evidence');
  return [
    { field: stateField, operator: stateOperator, value: stateValue ?? null, source: stateSource },
  ] as unknown as Constraints['states'];
}

function requireEmpty(members: readonly (string | null | undefined)[], message: string): void {
  if (members.some((member) => member !== null && member !== undefined)) throw invalidGroup(message);
}

function invalidGroup(message: string): QueryReadingError {
  return new QueryReadingError(message, 'invalid_extraction_group');
}

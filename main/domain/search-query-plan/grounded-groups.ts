import { bindCondition, isEntityField } from './binding.ts';
import { type Condition, type FlatGroup, QueryReadingError, type SearchIntent } from './contract.ts';
import type { Schema } from './schema.ts';

/** Each value member by the member that holds its source. */
const VALUE_OF_SOURCE: Readonly<Record<string, string>> = {
  ownerSource: 'ownerName',
  providerSource: 'providerName',
  dateSource: 'dateField',
  amountSource: 'amountField',
  stateSource: 'stateField',
  typeSource: 'documentType',
  contentSource: 'contentText',
};

/** The schema without its source members: the model answers values only. */
export function valueOnlySchema(schema: Schema): Schema {
  const isValue = (member: string) => !member.endsWith('Source');
  const properties = Object.entries(schema.properties ?? {}).filter(([member]) => isValue(member));
  return {
    ...schema,
    properties: Object.fromEntries(properties),
    required: schema.required?.filter(isValue) ?? [],
  };
}

/** The values with the whole search as the provisional source of each that is set. */
export function attachQuerySources(values: FlatGroup, fullSchema: Schema, query: string): FlatGroup {
  const sources = Object.keys(fullSchema.properties ?? {}).flatMap((member) => {
    const value = VALUE_OF_SOURCE[member];
    return value === undefined ? [] : [[member, (values[value] ?? null) === null ? null : query]];
  });
  return { ...values, ...Object.fromEntries(sources) };
}

/**
 * The intent with each condition bound to the very words that state it; whatever the sources were before.
 * Throws `QueryReadingError` ("unbound_condition") when the search doesn't state one.
 */
export function groundIntent(query: string, intent: SearchIntent): SearchIntent {
  const conditions = intent.conditions.map((condition): Condition => {
    const bound = bindCondition(query, {
      ...condition,
      source: isEntityField(condition.field) ? null : query,
    });
    if (!bound.source) throw new QueryReadingError('Cannot ground extracted condition', 'unbound_condition');
    return { ...bound, source: bound.source };
  });
  return { ...intent, conditions };
}

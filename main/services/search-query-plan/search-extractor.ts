import { catalogEntityValues } from '../../domain/search-query-plan/catalog-entity-values.ts';
import { QueryReadingError } from '../../domain/search-query-plan/contract.ts';
import { terminalEntityValue } from '../../domain/search-query-plan/entity-binding.ts';
import { moneyEvidence } from '../../domain/search-query-plan/money-evidence.ts';
import type { Schema } from '../../domain/search-query-plan/schema.ts';
import type { EntityField } from '../../domain/search-query-plan/search-plan.ts';
import { createGroupedQueryExtractor } from './extractor.ts';
import type { ExtractorOptions, QueryExtractor } from './query-planner.ts';

type Context = ExtractorOptions['context'];

/** The extractor of the desktop search: rules answer each group that they can settle, the model the others. */
export function createPreviewExtractor({ context, complete }: ExtractorOptions): QueryExtractor {
  return createGroupedQueryExtractor({
    complete: async (request) => {
      const settled = deterministicValues(request.responseSchema as Schema, context);
      if (settled) return settled;
      if (!complete) throw new QueryReadingError('Explicit model opt-in required', 'preview_model_disabled');
      return complete(request);
    },
  });
}

/** A value for every member of the schema, or null when one of them cannot be told by rules. */
function deterministicValues(schema: Schema, context: Context): Record<string, string | null> | null {
  if (schema.anyOf || !schema.properties) return null;
  const values: Record<string, string | null> = {};
  for (const [member, memberSchema] of Object.entries(schema.properties)) {
    const only = onlyValue(memberSchema);
    const value = only === undefined ? statedValue(member, schema, context) : only;
    if (value === undefined) return null;
    values[member] = value;
  }
  return values;
}

/** The one value that the schema allows besides null; undefined when there is a choice. */
function onlyValue({ type, enum: allowed }: Schema): string | null | undefined {
  if (type === 'null') return null;
  const values = (allowed ?? []).filter((value) => value !== null);
  return values.length === 1 ? String(values[0]) : undefined;
}

/** What the search's own words give a member; undefined when they give nothing, or more than one value. */
function statedValue(member: string, schema: Schema, context: Context): string | null | undefined {
  if (member === 'ownerName') return statedName('owner', 'equals', context);
  if (member === 'providerName') return statedName('provider', 'equals', context);
  if (member === 'amountValue') return moneyEvidence(context.query)?.value;
  if (member === 'currency') {
    const [only, another] = moneyEvidence(context.query)?.currencies ?? [];
    return another ? null : only;
  }
  if (member !== 'stateValue') return undefined;
  const field = onlyValue(schema.properties?.['stateField'] ?? {});
  if (field === 'owner' || field === 'provider') return statedName(field, 'not_equals', context);
  if (field === 'guardian' || field === 'beneficiary') return statedName(field, 'equals', context);
  return undefined;
}

function statedName(
  field: EntityField,
  operator: 'equals' | 'not_equals',
  context: Context,
): string | undefined {
  const names = catalogEntityValues(context.query, field, catalogOf(field, context), operator);
  if (names.length > 1) return undefined;
  const isNamedAtEnd = operator === 'equals' && (field === 'owner' || field === 'provider');
  return names[0] ?? (isNamedAtEnd ? (terminalEntityValue(context.query, field) ?? undefined) : undefined);
}

function catalogOf(field: EntityField, context: Context): readonly string[] {
  if (field === 'owner') return context.owners;
  return field === 'provider' ? context.providers : (context.roleValues?.(field) ?? []);
}

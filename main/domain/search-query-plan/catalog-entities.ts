import type { Condition, SearchIntent } from './contract.ts';
import { bindEntitySource } from './entity-binding.ts';
import { normalize } from './evidence.ts';
import type { QueryContext } from './search-plan.ts';

/** What may follow a name whose relationship is complete. */
const CLAUSE_END = new RegExp(
  [
    '^$',
    '[,;]',
    String.raw`(?:about|regarding|concerning)\b`,
    String.raw`from\s+(?:(?:last|this|next)\b|\d{4})`,
    String.raw`(?:issued|issue date)\b`,
    'expir|renew',
    String.raw`(?:due|payable)\b`,
    'including trash|in (?:the )?trash',
    'sorted|ordered',
    String.raw`and\s+(?:owned|issued|due|expir|renew)`,
  ]
    .map((form) => `^(?:${form})`)
    .join('|'),
  'iu',
);

/** Adds the known owner and the known provider that the search names with their relationship, one of each at most. */
export function completeCatalogEntities(
  query: string,
  intent: SearchIntent,
  context: Pick<QueryContext, 'owners' | 'providers'>,
): SearchIntent {
  const added = (['owner', 'provider'] as const).flatMap((field) => {
    if (intent.conditions.some((condition) => condition.field === field)) return [];
    const condition = onlyStated(query, field, field === 'owner' ? context.owners : context.providers);
    return condition ? [condition] : [];
  });
  return added.length === 0 ? intent : { ...intent, conditions: [...intent.conditions, ...added] };
}

function onlyStated(
  query: string,
  field: 'owner' | 'provider',
  catalog: readonly string[],
): Condition | null {
  const text = normalize(query);
  const names = new Map(catalog.map((name) => [normalize(name), name]));
  const occurring = [...names].filter(([form]) => form && text.includes(form));
  const stated = occurring.flatMap(([, value]) =>
    (['equals', 'not_equals'] as const).flatMap((operator): Condition[] => {
      const source = bindEntitySource(query, { field, value, operator });
      if (source === null) return [];
      const rest = query.slice(query.indexOf(source) + source.length).trim();
      return CLAUSE_END.test(rest) ? [{ field, operator, value, currency: null, source }] : [];
    }),
  );
  // A short name never cuts a longer one that the search states in full.
  const whole = stated.filter(
    ({ source }) =>
      !stated.some((other) => other.source.length > source.length && other.source.startsWith(source)),
  );
  return whole.length === 1 ? (whole[0] ?? null) : null;
}

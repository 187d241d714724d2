import { bindEntitySource } from './entity-binding.ts';
import { quotedRanges } from './evidence.ts';

const MAX_NAME_LENGTH = 160;

export interface QuotedEntities {
  readonly ownerName?: string;
  readonly ownerSource?: string;
  readonly providerName?: string;
  readonly providerSource?: string;
}

/** The owner and the provider whose names stand in double quotes right after their relationship. */
export function quotedEntityValues(query: string): QuotedEntities {
  const names = quotedRanges(query)
    .map(({ start, end }) => query.slice(start + 1, end - 1))
    .filter((name) => name.trim() && name.length <= MAX_NAME_LENGTH);
  const stated = (['owner', 'provider'] as const).map((field) => {
    const bound = names.flatMap((value) => {
      const source = bindEntitySource(query, { field, value, operator: 'equals' });
      return source?.includes('"')
        ? [[`${field}Name`, value] as const, [`${field}Source`, source] as const]
        : [];
    });
    return bound.length === 2 ? bound : [];
  });
  return Object.fromEntries(stated.flat());
}

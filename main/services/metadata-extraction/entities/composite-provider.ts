/*
 * Runs several finders in turn over the same text and context and merges what they name. A finder
 * that fails is turned into an empty result with a reason, so the next one still runs. Findings
 * are merged in the order of the finders, which settles ties and the order of the result.
 */
import type { EntityCandidate } from '@korvano/shared/metadata/records/entity-enrichment.ts';
import { comparableWords } from '@korvano/shared/text/comparable-words.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { EntityCandidateProvider, ProviderContext } from './entity-questions.ts';
import { type ProviderResult, reasonOf, skipped } from './entity-questions.ts';

/** Several finders, one after another. What more than one of them found is there once and names all of them. */
export class CompositeEntityCandidateProvider implements EntityCandidateProvider {
  readonly name = 'CompositeEntityCandidateProvider';
  readonly #providers: readonly EntityCandidateProvider[];

  constructor(providers: readonly EntityCandidateProvider[]) {
    this.#providers = providers;
  }

  async extract(text: string, context: ProviderContext): Promise<ProviderResult> {
    const provider = 'composite';
    if (this.#providers.length === 0) return skipped(provider, 'no_providers_configured');
    const collected: EntityCandidate[] = [];
    const providers: object[] = [];
    // One finder that reports ok is enough; when each of them fails or skips, the result stays
    // degraded.
    let status: 'ok' | 'degraded' = 'degraded';
    for (const one of this.#providers) {
      const { entities, diagnostics } = await extractSafely(one, text, context);
      collected.push(...entities);
      providers.push({ provider: one.name, entities: entities.length, diagnostics });
      if (diagnostics.status === 'ok') status = 'ok';
    }
    const entities = mergeFindings(collected);
    const diagnostics = {
      status,
      provider,
      providers,
      merged: entities.length,
      collected: collected.length,
    };
    return { entities, diagnostics };
  }
}

async function extractSafely(
  provider: EntityCandidateProvider,
  text: string,
  context: ProviderContext,
): Promise<ProviderResult> {
  try {
    // The await has to stand inside the try: a promise returned as it is would reject past the
    // catch.
    return await provider.extract(text, context);
  } catch (error) {
    const reason = reasonOf(error);
    console.warn(`[composite-entities] ${provider.name} failed: ${reason}`);
    return { entities: [], diagnostics: { status: 'failed', provider: provider.name, reason } };
  }
}

/** Of equal findings the surest stays. */
function mergeFindings(entities: readonly EntityCandidate[]): EntityCandidate[] {
  const merged = new Map<string, EntityCandidate>();
  for (const entity of entities) {
    const key = `${entity.type}:${comparableWords(entity.value)}`;
    const held = merged.get(key);
    // On equal confidence the earlier finding stays.
    const survivor = held && held.confidence >= entity.confidence ? held : entity;
    // The held entry already lists its finders, the first one included, so only the new source is
    // added. The Set removes a finder that names the same entity twice.
    const finders = [...(held ? corroborationOf(held) : []), sourceOf(entity)];
    // A role outlives the finding it came with: an owner at 0.6 passes its role to a survivor at
    // 0.8 that has none. Setting a key again keeps its place in the map.
    merged.set(key, {
      ...survivor,
      suggestedRole: survivor.suggestedRole || held?.suggestedRole || entity.suggestedRole || null,
      metadata: { ...survivor.metadata, corroboratedBy: [...new Set(finders)] },
    });
  }
  return [...merged.values()];
}

function corroborationOf({ metadata }: EntityCandidate): readonly string[] {
  return (metadata?.['corroboratedBy'] ?? []) as readonly string[];
}

function sourceOf({ metadata, source }: EntityCandidate): string {
  return textOf(metadata?.['provider']) || source || 'unknown';
}

import { SUBTYPE_RULES } from '@korvano/shared/metadata/document-type/document-subtype-rules.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import { buildSearchIndexPayload } from '../../domain/keyword-search/search-index-payload.ts';

/**
 * Uses the rules of a search entry before the first paper that is dropped in has to wait for them. The engine compiles a
 * pattern at its first use and once more at its second, which takes a tenth of a second for all of them: each has its turn.
 */
export async function goThroughEntryRules(): Promise<void> {
  const turns = new WorkInTurns();
  for (const { patterns } of SUBTYPE_RULES) {
    for (const pattern of [...patterns, ...patterns]) pattern.test('paper');
    await turns.pauseWhenDue();
  }
  buildSearchIndexPayload({
    document: { id: '', originalName: 'paper' },
    core: {},
    trustedMetadata: {},
    reliability: {},
    facts: [],
  });
}

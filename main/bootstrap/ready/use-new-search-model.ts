import { afterFirstScreen } from '../../background/after-first-screen.ts';
import type { Services } from '../build-steps.ts';
import { fillSearchGaps } from '../vault/fill-search-gaps.ts';

/** Papers that were read before there was a model are found by their meaning too, without a new start. */
export function useNewSearchModel(services: Services): void {
  services.embeddingService.onModelAvailable(() => {
    if (services.authService.isUnlocked())
      afterFirstScreen('making vectors by the new model', () => fillSearchGaps(services));
  });
}

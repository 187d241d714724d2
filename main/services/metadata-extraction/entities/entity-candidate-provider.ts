import type { LooseFieldPair } from '@korvano/shared/metadata/pipeline-contracts.ts';
import type { EntityExtractionFlags } from '../../../config/entity-sources.ts';
import { AppleNaturalLanguageCandidateProvider } from './apple-natural-language-provider.ts';
import { CompositeEntityCandidateProvider } from './composite-provider.ts';
import { type ProviderResult, skipped } from './entity-questions.ts';
import { OcrPairCandidateProvider } from './ocr-pair-provider.ts';

export interface ProviderContext {
  /** Captions and values as the readers of the page gave them; null when it was not read in pairs. */
  readonly ocrPairs: readonly LooseFieldPair[] | null;
  readonly profileId: string | null;
  readonly profileConfidence: number;
}

/** Finds entities without asking a model. Never fails: what went wrong stands in the diagnostics. */
export interface EntityCandidateProvider {
  readonly name: string;
  extract(text: string, context: ProviderContext): Promise<ProviderResult>;
}

export interface ProviderOptions extends EntityExtractionFlags {
  readonly platform?: NodeJS.Platform;
  /** Whether refused pairs are told with their texts. */
  readonly includeRejectedDetail?: boolean;
}

export function createEntityCandidateProvider({
  platform = process.platform,
  ocrPairs,
  appleNaturalLanguage,
  includeRejectedDetail = process.env['KORVANO_DEBUG_READER_OUTPUT'] === '1',
}: ProviderOptions): EntityCandidateProvider {
  const providers = [
    ...(ocrPairs ? [new OcrPairCandidateProvider({ includeRejectedDetail })] : []),
    ...(appleNaturalLanguage && platform === 'darwin' ? [new AppleNaturalLanguageCandidateProvider()] : []),
  ];
  const [first, ...others] = providers;
  if (!first) return new NullEntityCandidateProvider();
  return others.length > 0 ? new CompositeEntityCandidateProvider(providers) : first;
}

export class NullEntityCandidateProvider implements EntityCandidateProvider {
  readonly name = 'NullEntityCandidateProvider';

  extract(): Promise<ProviderResult> {
    return Promise.resolve(skipped('none', 'platform_candidate_provider_unavailable'));
  }
}

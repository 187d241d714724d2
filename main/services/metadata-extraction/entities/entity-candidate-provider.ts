/*
 * Chooses which entity finders run without a model, going by two switches and the platform. The
 * factory gathers those that are switched on and returns one object, so a caller need not know
 * whether none, one or several stand behind it.
 */
import type { EntityExtractionFlags } from '../../../config/entity-sources.ts';
import { AppleNaturalLanguageCandidateProvider } from './apple-natural-language-provider.ts';
import { CompositeEntityCandidateProvider } from './composite-provider.ts';
import type { EntityCandidateProvider } from './entity-questions.ts';
import { type ProviderResult, skipped } from './entity-questions.ts';
import { OcrPairCandidateProvider } from './ocr-pair-provider.ts';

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
  // The pair finder comes first, and the Apple one needs macOS besides its switch.
  const providers = [
    ...(ocrPairs ? [new OcrPairCandidateProvider({ includeRejectedDetail })] : []),
    ...(appleNaturalLanguage && platform === 'darwin' ? [new AppleNaturalLanguageCandidateProvider()] : []),
  ];
  const [first, ...others] = providers;
  if (!first) return new NullEntityCandidateProvider();
  // A single finder goes back bare, so its own diagnostics reach the caller with no composite
  // around them.
  return others.length > 0 ? new CompositeEntityCandidateProvider(providers) : first;
}

export class NullEntityCandidateProvider implements EntityCandidateProvider {
  readonly name = 'NullEntityCandidateProvider';

  /**
   * Answers without looking at the text, so the caller still gets diagnostics, with the status
   * skipped.
   */
  extract(): Promise<ProviderResult> {
    return Promise.resolve(skipped('none', 'platform_candidate_provider_unavailable'));
  }
}

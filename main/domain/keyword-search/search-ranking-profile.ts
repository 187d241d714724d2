import { BUILT_IN_EMBEDDING_PROFILE } from '../local-models/embedding-runtime-profile.ts';

export interface SearchRankingProfile {
  id: string;
  weights: { keyword: number; semantic: number; chunk: number; metadata: number };
  /** What a document's own semantic score is multiplied by before it competes with its passages' scores. */
  documentSemanticFactor: number;
  /** The least scores at which semantic hits count at all. */
  semanticThresholds: { document: number; chunk: number };
  /** The least semantic score of a hit that has no other evidence. */
  semanticOnlyVisibleScore: number;
  /** Below it a document that has none of the words isn't meant either; unknown of models that nobody could measure. */
  semanticDoubtScore?: number;
}

const DEFAULT_PROFILE: SearchRankingProfile = {
  id: 'hybrid-v2',
  weights: { keyword: 0.5, semantic: 0.3, chunk: 0.08, metadata: 1 },
  documentSemanticFactor: 0.72,
  semanticThresholds: { document: 0.52, chunk: 0.55 },
  semanticOnlyVisibleScore: 0.68,
};

type Thresholds = Pick<SearchRankingProfile, 'semanticThresholds'> &
  Partial<Pick<SearchRankingProfile, 'semanticOnlyVisibleScore' | 'semanticDoubtScore'>>;

/** Thresholds above the similarity that unrelated texts reach with the model that the signature names. */
const MODEL_THRESHOLDS: readonly (readonly [string, Thresholds])[] = [
  ['granite-embedding-311m', { semanticThresholds: { document: 0.54, chunk: 0.58 } }],
  [
    BUILT_IN_EMBEDDING_PROFILE.id,
    {
      semanticThresholds: { document: 0.1, chunk: 0.1 },
      semanticOnlyVisibleScore: 0.3,
      semanticDoubtScore: 0.2,
    },
  ],
  [
    'qwen3-embedding-0.6b',
    { semanticThresholds: { document: 0.76, chunk: 0.78 }, semanticOnlyVisibleScore: 0.78 },
  ],
];

/** The weights and thresholds of a search with that embedding model; the caller may change its copy. */
export function getSearchRankingProfile(modelSignature = ''): SearchRankingProfile {
  const signature = modelSignature.toLowerCase();
  const thresholds = MODEL_THRESHOLDS.find(([model]) => signature.includes(model))?.[1];
  return {
    ...DEFAULT_PROFILE,
    weights: { ...DEFAULT_PROFILE.weights },
    semanticThresholds: { ...(thresholds ?? DEFAULT_PROFILE).semanticThresholds },
    semanticOnlyVisibleScore:
      thresholds?.semanticOnlyVisibleScore ?? DEFAULT_PROFILE.semanticOnlyVisibleScore,
    ...(thresholds?.semanticDoubtScore && { semanticDoubtScore: thresholds.semanticDoubtScore }),
  };
}

import { join } from 'node:path';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import {
  type EmbeddingRuntimeProfile,
  listEmbeddingRuntimeProfiles,
} from '../../../domain/local-models/embedding-runtime-profile.ts';
import { PUBLISHED_FILES, type PublishedFile } from '../../../domain/local-models/published-files.ts';
import { PROJECTOR_FILE } from '../server/projector-path.ts';
import { REQUIRED_EXTRACTION_MODEL_FILE } from './extraction-runtime-profile.ts';
import {
  getManifestAsset,
  getManifestEmbeddingProfile,
  type ModelManifest,
  readFileName,
  readOverride,
  resolvePublishedFile,
} from './model-manifest.ts';

/** A model file: what it is called, where it goes and where it comes from. */
export interface ModelAssetDefinition extends PublishedFile {
  readonly id: string;
  readonly label: string;
  readonly fileName: string;
  readonly destinationPath: string;
  /** The local features wait for it. */
  readonly required: boolean;
  /** Only of a model for the search by meaning. */
  readonly profile?: EmbeddingRuntimeProfile;
}

/** What decides about the definitions. */
export interface AssetSources {
  readonly modelsDir: string;
  readonly manifest: ModelManifest | null;
  /** A developer's variables; empty in a released build. */
  readonly overrides: NodeJS.ProcessEnv;
}

/** The files that are needed whatever search model the person has chosen. */
export const MODEL_ASSETS = [
  {
    id: 'extraction',
    label: 'Smart Details',
    fileName: REQUIRED_EXTRACTION_MODEL_FILE,
    variables: 'KORVANO_EXTRACTION_MODEL',
  },
  {
    id: 'qwenVisionProjector',
    label: 'Vision OCR Projector',
    fileName: PROJECTOR_FILE,
    variables: 'KORVANO_QWEN_VISION_OCR_MMPROJ',
  },
] as const;

/** The projector is left out where no program could load it. */
export function defineFixedAssets(
  { modelsDir, manifest, overrides }: AssetSources,
  { hasVisionRuntime }: { hasVisionRuntime: boolean },
): ModelAssetDefinition[] {
  return MODEL_ASSETS.filter(({ id }) => id !== 'qwenVisionProjector' || hasVisionRuntime).map(
    ({ id, label, fileName, variables }) => ({
      id,
      label,
      fileName,
      destinationPath: join(modelsDir, fileName),
      required: true,
      ...resolvePublishedFile(
        getManifestAsset(manifest, id),
        PUBLISHED_FILES[fileName],
        readOverride(overrides, variables),
      ),
    }),
  );
}

/** Every model for the search by meaning; the active one alone is needed. */
export function defineEmbeddingAssets(
  { modelsDir, manifest, overrides }: AssetSources,
  activeProfileId: string,
): (ModelAssetDefinition & { readonly profile: EmbeddingRuntimeProfile })[] {
  return listEmbeddingRuntimeProfiles().map((profile) => {
    const isActive = profile.id === activeProfileId;
    const entry = getManifestEmbeddingProfile(manifest, profile.id);
    const fileName = readFileName(entry['fileName']) || profile.fileName;
    return {
      id: `embedding:${profile.id}`,
      label: `Search by Meaning (${profile.label})`,
      fileName,
      destinationPath: join(modelsDir, fileName),
      required: isActive,
      ...resolvePublishedFile(
        entry,
        profile,
        isActive ? readOverride(overrides, 'KORVANO_EMBEDDING_MODEL') : {},
      ),
      profile: {
        ...profile,
        pooling: (textOf(entry['pooling']).trim() as typeof profile.pooling) || profile.pooling,
        outputDimension: Number(entry['outputDimension']) || profile.outputDimension,
        storedDimension: Number(entry['storedDimension']) || profile.storedDimension,
      },
    };
  });
}

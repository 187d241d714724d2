import { readFileSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import { isRecord, type JsonRecord, memberOf, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { PublishedFile } from '../../../domain/local-models/published-files.ts';

const MAX_SUPPORTED_MANIFEST_VERSION = 1;

/** Which model files a release comes with, and where they are published. */
export interface ModelManifest {
  readonly path: string;
  /** What it says of each file, by the id of the asset or of the embedding profile. */
  readonly assets: JsonRecord;
}

/** The first manifest that this version understands; null when there is none. */
export function loadManifest(paths: readonly string[]): ModelManifest | null {
  for (const path of paths.map((one) => resolve(one))) {
    const content = readJson(path);
    if (!isRecord(content)) continue;
    const version = Number(content['version']) || 1;
    if (version <= MAX_SUPPORTED_MANIFEST_VERSION) return { path, assets: membersOf(content['assets']) };
    console.warn(
      `[model-asset-service] Ignoring ${path}: manifest version ${version} is newer than this app version supports (up to ${MAX_SUPPORTED_MANIFEST_VERSION}). Falling back to the next available manifest.`,
    );
  }
  return null;
}

export function getManifestAsset(manifest: ModelManifest | null, id: string): JsonRecord {
  return membersOf(memberOf(manifest?.assets ?? {}, id));
}

export function getManifestEmbeddingProfile(manifest: ModelManifest | null, profileId: string): JsonRecord {
  return membersOf(memberOf(getManifestAsset(manifest, 'embeddingProfiles'), profileId));
}

/**
 * Where a file is published. What the environment says well stands first, then the manifest, then the release's own
 * table. A digest or size that is none leaves the field empty: a wrong one is not to be replaced by an older one.
 */
export function resolvePublishedFile(
  entry: JsonRecord,
  builtIn: PublishedFile,
  override: PublishedFile,
): PublishedFile {
  const url = override.url || textOf(entry['url']).trim() || builtIn.url;
  const sha256 = override.sha256 ?? readDigest(entry['sha256'] ?? entry['sha'] ?? builtIn.sha256);
  const expectedSize =
    override.expectedSize ?? readSize(entry['size'] ?? entry['expectedSize'] ?? builtIn.expectedSize);
  const repoId = textOf(entry['repoId']).trim() || builtIn.repoId;
  const revision = textOf(entry['revision']).trim() || builtIn.revision;
  return {
    ...(url && { url }),
    ...(sha256 && { sha256 }),
    ...(expectedSize && { expectedSize }),
    ...(repoId && { repoId }),
    ...(revision && { revision }),
  };
}

/** What a developer's variables `PREFIX_URL`, `PREFIX_SHA256` and `PREFIX_SIZE` say. */
export function readOverride(env: NodeJS.ProcessEnv, prefix: string): PublishedFile {
  const url = env[`${prefix}_URL`]?.trim();
  const sha256 = readDigest(env[`${prefix}_SHA256`]);
  const expectedSize = readSize(env[`${prefix}_SIZE`]);
  return { ...(url && { url }), ...(sha256 && { sha256 }), ...(expectedSize && { expectedSize }) };
}

/** The plain name: a manifest puts no file outside the models folder. */
export function readFileName(value: unknown): string {
  return basename(textOf(value).trim().replaceAll('\\', '/'));
}

function readDigest(value: unknown): string | undefined {
  const digest = textOf(value).trim().toLowerCase();
  return /^[\da-f]{64}$/.test(digest) ? digest : undefined;
}

function readSize(value: unknown): number | undefined {
  const size = Number(value);
  return Number.isFinite(size) && size > 0 ? size : undefined;
}

function readJson(path: string): unknown {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    return undefined;
  }
}

/** The annotation that keeps which of them a person chose for a document. */
export const PROCESSING_PREFERENCE_ANNOTATION = 'processing_preference_v1';

/** When a document is read: as the computer's load allows, or as a person decided. */
export const PROCESSING_PREFERENCES = [
  'automatic',
  'immediate',
  'manual_override',
  'when_resources_ready',
] as const;
export type ProcessingPreference = (typeof PROCESSING_PREFERENCES)[number];

/** The preference of that name, in any letter case; `automatic` for anything else. */
export function normalizeProcessingPreference(value: unknown): ProcessingPreference {
  const name = typeof value === 'string' ? value.trim().toLowerCase() : '';
  return PROCESSING_PREFERENCES.find((preference) => preference === name) ?? 'automatic';
}

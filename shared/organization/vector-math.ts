/** The finite numbers of a stored list, in their order; `null`, flags and numeric texts read as numbers. */
export function normalizeVectorInput(value: unknown): number[] {
  if (!Array.isArray(value)) return [];
  return value
    .map((element) => (typeof element === 'object' && element ? Number.NaN : Number(element)))
    .filter(Number.isFinite);
}

/** The vector stored as a JSON text; empty when it is none. */
export function parseVectorJson(value: string | null | undefined): number[] {
  if (!value) return [];
  try {
    return normalizeVectorInput(JSON.parse(value));
  } catch {
    return [];
  }
}

/**
 * The cosine of the angle between two vectors. 0 also stands for a pair that cannot be compared, and a
 * non-finite entry gives a non-finite result: callers that rank screen their vectors first.
 */
export function cosineSimilarity(
  a: readonly number[] | null | undefined,
  b: readonly number[] | null | undefined,
): number {
  if (!a?.length || a.length !== b?.length) return 0;
  let dot = 0;
  let normA = 0;
  let normB = 0;
  for (let index = 0; index < a.length; index += 1) {
    const left = a[index] as number;
    const right = b[index] as number;
    dot += left * right;
    normA += left * left;
    normB += right * right;
  }
  return normA === 0 || normB === 0 ? 0 : dot / Math.sqrt(normA * normB);
}

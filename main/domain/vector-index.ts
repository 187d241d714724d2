export interface VectorBucket {
  readonly band: number;
  readonly bucket: number;
}

const DEFAULT_BANDS = 8;
const DEFAULT_BITS_PER_BAND = 8;

/**
 * The locality buckets of a vector, one for each band: vectors that point the same way share most of them.
 * Stored buckets are compared with these, so the choice of elements may never change.
 */
export function buildVectorBuckets(
  vector: readonly number[] | null | undefined,
  options: { readonly bands?: number; readonly bitsPerBand?: number } = {},
): VectorBucket[] {
  if (!vector?.length) return [];
  const bitsPerBand = options.bitsPerBand || DEFAULT_BITS_PER_BAND;
  return Array.from({ length: options.bands || DEFAULT_BANDS }, (_, band) => {
    let bucket = 0;
    for (let bit = 0; bit < bitsPerBand; bit += 1) {
      const element = vector[(97 * band + 53 * bit + 11 * band * bit) % vector.length] ?? 0;
      if (element >= 0) bucket += 2 ** bit;
    }
    return { band, bucket };
  });
}

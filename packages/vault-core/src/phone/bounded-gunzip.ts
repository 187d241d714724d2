/** Such a piece inflates to some 16 MiB at most, which is all that is held beyond a limit. */
export const BOUNDED_GUNZIP_CHUNK = 16_384;

/** Reports its output piece by piece while it is fed. */
export type StreamingGunzip = new (
  onData: (output: Uint8Array) => void,
) => {
  push(piece: Uint8Array, isLast: boolean): void;
};

/** Inflates until the output passes the limit: an archive's size says nothing about what it grows to. */
export function gunzipWithin(
  bytes: Uint8Array,
  limit: number,
  Gunzip: StreamingGunzip | undefined,
): Uint8Array {
  if (!Gunzip) throw new Error('Inflating within a limit needs the streaming "Gunzip" type.');
  const pieces: Uint8Array[] = [];
  let length = 0;
  const inflater = new Gunzip((output) => {
    length += output.length;
    if (length > limit)
      throw Object.assign(new RangeError(`gunzip output exceeds ${limit} bytes`), {
        code: 'ERR_BUFFER_TOO_LARGE',
      });
    pieces.push(output);
  });
  let position = 0;
  do {
    const end = Math.min(position + BOUNDED_GUNZIP_CHUNK, bytes.length);
    inflater.push(bytes.subarray(position, end), end === bytes.length);
    position = end;
  } while (position < bytes.length);

  const inflated = new Uint8Array(length);
  let written = 0;
  for (const piece of pieces) {
    inflated.set(piece, written);
    written += piece.length;
  }
  return inflated;
}

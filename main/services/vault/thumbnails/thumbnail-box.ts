/** The pixels that a picture must fit into. */
export interface Box {
  readonly width: number;
  readonly height: number;
}

const LIMITS = {
  width: { usual: 520, least: 120, most: 900 },
  height: { usual: 680, least: 120, most: 1200 },
} as const;

/** The box that the page asks for, held to sizes that a thumbnail may have. */
export function normalizeThumbnailSize(options: {
  readonly width?: unknown;
  readonly height?: unknown;
}): Box {
  return { width: sideOf('width', options.width), height: sideOf('height', options.height) };
}

function sideOf(side: keyof Box, value: unknown): number {
  const { usual, least, most } = LIMITS[side];
  const pixels = value === undefined ? Number.NaN : Number(value);
  return Number.isFinite(pixels) ? Math.min(most, Math.max(least, Math.round(pixels))) : usual;
}

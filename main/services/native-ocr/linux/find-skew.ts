import type { Picture } from './picture.ts';

/** In degrees to either side. */
const WIDEST = 8;
const COARSE_STEP = 0.5;
const FINE_STEP = 0.1;
/** How much better the lines must stand out at their angle than at any other one; pictures without text have none. */
const MIN_CONTRAST = 1.2;
/** The step of brightness, of 255, at the edge of a letter. */
const EDGE = 40;
/** More edges than these tell nothing new. */
const MAX_EDGES = 15_000;

/** Where letters begin: how far along the lines of text, and how far across them. */
interface Edges {
  readonly along: readonly number[];
  readonly across: readonly number[];
}

/**
 * By how many degrees the lines of text are turned clockwise; 0 when no angle stands out. The lines may run across the
 * picture or up and down. At their own angle the edges of their letters gather in few rows.
 */
export function findSkew(picture: Picture): number {
  const across = findAngle(findEdges(picture, 'rows'));
  const upright = findAngle(findEdges(picture, 'columns'));
  const best = across.contrast >= upright.contrast ? across : { ...upright, angle: -upright.angle };
  return best.contrast >= MIN_CONTRAST ? best.angle : 0;
}

function findAngle(edges: Edges): { readonly angle: number; readonly contrast: number } {
  const steps = Math.round(WIDEST / COARSE_STEP);
  const coarse = Array.from({ length: 2 * steps + 1 }, (_, index) => {
    const angle = (index - steps) * COARSE_STEP;
    return { angle, gathering: measureGathering(edges, angle) };
  });
  const average = coarse.reduce((sum, { gathering }) => sum + gathering, 0) / coarse.length;
  let best = coarse.reduce((found, next) => (next.gathering > found.gathering ? next : found));
  const { angle: centre } = best;
  for (let offset = FINE_STEP - COARSE_STEP; offset < COARSE_STEP; offset += FINE_STEP) {
    const angle = centre + offset;
    const gathering = measureGathering(edges, angle);
    if (gathering > best.gathering) best = { angle, gathering };
  }
  return { angle: best.angle, contrast: average === 0 ? 0 : best.gathering / average };
}

/** How unevenly the edges spread over the rows that run at the angle. */
function measureGathering({ along, across }: Edges, angle: number): number {
  const slope = Math.tan((angle * Math.PI) / 180);
  const rows = along.map((distance, index) => Math.round((across[index] ?? 0) - distance * slope));
  const first = rows.reduce((least, row) => Math.min(least, row), 0);
  const last = rows.reduce((greatest, row) => Math.max(greatest, row), 0);
  const counts = new Uint32Array(last - first + 1);
  for (const row of rows) counts[row - first] = (counts[row - first] ?? 0) + 1;
  return counts.reduce((sum, count) => sum + count * count, 0);
}

function findEdges({ width, height, pixels }: Picture, direction: 'rows' | 'columns'): Edges {
  const edges = { along: [] as number[], across: [] as number[] };
  const before = direction === 'rows' ? width : 1;
  for (let y = 1; y < height; y++)
    for (let x = 1; x < width; x++) {
      const place = y * width + x;
      if ((pixels[place - before] ?? 0) - (pixels[place] ?? 0) <= EDGE) continue;
      edges.along.push(direction === 'rows' ? x : y);
      edges.across.push(direction === 'rows' ? y : x);
    }
  const every = Math.ceil(edges.along.length / MAX_EDGES);
  const isTaken = (_edge: number, index: number) => index % every === 0;
  return { along: edges.along.filter(isTaken), across: edges.across.filter(isTaken) };
}

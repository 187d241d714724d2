import type { Picture } from './grey-picture.ts';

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

/** For each row its edges, those above the picture at the end. No sample has half so many rows. */
const COUNTS = new Uint32Array(2 ** 14);

/** Where letters begin: how far along the lines of text, and how far across them. */
interface Edges {
  readonly along: Int32Array;
  readonly across: Int32Array;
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

/** How unevenly the edges spread over the rows that run at the angle: the sum of the squares of their counts. */
function measureGathering({ along, across }: Edges, angle: number): number {
  const slope = Math.tan((angle * Math.PI) / 180);
  COUNTS.fill(0);
  let gathering = 0;
  for (let edge = 0; edge < along.length; edge++) {
    const row = Math.floor((across[edge] ?? 0) - (along[edge] ?? 0) * slope + 0.5) & (COUNTS.length - 1);
    const count = COUNTS[row] ?? 0;
    gathering += 2 * count + 1;
    COUNTS[row] = count + 1;
  }
  return gathering;
}

function findEdges({ width, height, pixels }: Picture, direction: 'rows' | 'columns'): Edges {
  const places: number[] = [];
  const before = direction === 'rows' ? width : 1;
  for (let y = 1; y < height; y++)
    for (let place = y * width + 1; place < (y + 1) * width; place++)
      if ((pixels[place - before] ?? 0) - (pixels[place] ?? 0) > EDGE) places.push(place);
  const every = Math.ceil(places.length / MAX_EDGES);
  const taken = places.filter((_place, index) => index % every === 0);
  const columns = Int32Array.from(taken, (place) => place % width);
  const rows = Int32Array.from(taken, (place) => Math.floor(place / width));
  return direction === 'rows' ? { along: columns, across: rows } : { along: rows, across: columns };
}

import type { LayoutBox } from '@korvano/shared/metadata/records/normalized-layout.ts';
import { centreOf } from './geometry.ts';

interface Band<Item> {
  readonly items: Item[];
  sum: number;
  centre: number;
}

/**
 * Groups what stands at one height. The items come from top to bottom; each joins the first group, in the order the
 * groups were opened, whose mean centre is within the item's tolerance, or opens a new one.
 */
export function groupByCentre<Item extends { readonly bbox: LayoutBox }>(
  items: readonly Item[],
  toleranceOf: (item: Item) => number,
): { readonly centre: number; readonly items: readonly Item[] }[] {
  const bands: Band<Item>[] = [];
  const reach = items.reduce((widest, item) => Math.max(widest, toleranceOf(item)), 0);
  let firstInReach = 0;
  for (const item of items) {
    const centre = centreOf(item.bbox);
    // A group that lies above every tolerance stays out of reach, so a long page is not searched from its top.
    while ((bands[firstInReach]?.centre ?? Number.POSITIVE_INFINITY) < centre - reach - 1e-9) firstInReach++;
    const tolerance = toleranceOf(item);
    let band: Band<Item> | undefined;
    for (let index = firstInReach; index < bands.length && !band; index++) {
      const candidate = bands[index];
      if (candidate && Math.abs(candidate.centre - centre) <= tolerance) band = candidate;
    }
    if (!band) {
      band = { items: [], sum: 0, centre };
      bands.push(band);
    }
    band.items.push(item);
    band.sum += centre;
    band.centre = band.sum / band.items.length;
  }
  return bands;
}

import { ITEM_TYPE_DISPLAYS } from '../item-type-display.ts';

interface Section {
  readonly type: string;
  readonly size: number;
}

const USUAL_ORDER: readonly string[] = ['unreadable', ...ITEM_TYPE_DISPLAYS.map(({ type }) => type)];

/** The types that are there: those of the kept order as it says, then the others in the usual one. */
export function orderSections(present: readonly string[], kept: unknown): readonly string[] {
  const known = Array.isArray(kept) ? kept.filter((type): type is string => present.includes(type)) : [];
  const others = present
    .filter((type) => !known.includes(type))
    .sort((a, b) => USUAL_ORDER.indexOf(a) - USUAL_ORDER.indexOf(b));
  return [...new Set([...known, ...others])];
}

/** Puts the moved type where the target stands; at the end when there is no such target. */
export function moveBefore(order: readonly string[], moved: string, target: string): readonly string[] {
  const others = order.filter((type) => type !== moved);
  const place = others.indexOf(target);
  return place < 0 ? [...others, moved] : others.toSpliced(place, 0, moved);
}

/** Each section goes to the column that is shortest so far. */
export function arrangeInColumns<Item extends Section>(
  sections: readonly Item[],
  columnCount: number,
): readonly (readonly Item[])[] {
  /** Rows that a header is as high as. */
  const HEADER = 1;
  const columns = Array.from({ length: columnCount }, () => ({ items: [] as Item[], height: 0 }));
  for (const section of sections) {
    const shortest = columns.reduce((best, column) => (column.height < best.height ? column : best));
    shortest.items.push(section);
    shortest.height += section.size + HEADER;
  }
  return columns.map(({ items }) => items).filter((items) => items.length > 0);
}

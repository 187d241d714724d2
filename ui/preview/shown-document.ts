/** What the viewer shows, one page at a time. */
export interface ShownDocument {
  readonly pageCount: number;
  /**
   * Draws a page, counted from 1, at a multiple of the size that fits the frame. Resolves with false when another
   * drawing took its place meanwhile.
   */
  draw(page: number, zoom: number): Promise<boolean>;
}

interface Size {
  readonly width: number;
  readonly height: number;
}

/** By how much something of that size is enlarged to fill the frame, within its padding. */
export function fitInto(frame: HTMLElement, { width, height }: Size, largest: number): number {
  const { paddingLeft, paddingRight, paddingTop, paddingBottom } = getComputedStyle(frame);
  const inner = (size: number, ...paddings: string[]) =>
    Math.max(
      1,
      paddings.reduce((rest, padding) => rest - Number.parseFloat(padding), size),
    );
  return Math.min(
    largest,
    inner(frame.clientWidth, paddingLeft, paddingRight) / width,
    inner(frame.clientHeight, paddingTop, paddingBottom) / height,
  );
}

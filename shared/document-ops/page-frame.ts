// A page is laid out as it is SHOWN: turned by its rotation, and cut to a box that need not start at 0,0. Whatever is put
// on a page goes through its frame.

export type Point = readonly [x: number, y: number];

/** What the frame reads of a page: the turn that a viewer gives it, and its visible box in its own unturned space. */
export interface FramedPage {
  getRotation(): { readonly angle: number };
  getCropBox(): Box;
  getMediaBox(): Box;
}

interface Box {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** What a viewer shows of a page, unturned: what its two boxes share, or its sheet where they share nothing. */
export function visibleBox(page: Pick<FramedPage, 'getCropBox' | 'getMediaBox'>): Box {
  const [crop, media] = [page.getCropBox(), page.getMediaBox()].map(edgesOf) as [Edges, Edges];
  const shared = {
    left: Math.max(crop.left, media.left),
    bottom: Math.max(crop.bottom, media.bottom),
    right: Math.min(crop.right, media.right),
    top: Math.min(crop.top, media.top),
  };
  const { left, bottom, right, top } =
    shared.right > shared.left && shared.top > shared.bottom ? shared : media;
  return { x: left, y: bottom, width: right - left, height: top - bottom };
}

type Edges = Readonly<Record<'left' | 'bottom' | 'right' | 'top', number>>;

/** Some programs name the corners of a box the other way round. */
const edgesOf = ({ x, y, width, height }: Box): Edges => ({
  left: Math.min(x, x + width),
  bottom: Math.min(y, y + height),
  right: Math.max(x, x + width),
  top: Math.max(y, y + height),
});

export interface PageFrame {
  readonly rotation: 0 | 90 | 180 | 270;
  /** In points. */
  readonly shownWidth: number;
  readonly shownHeight: number;
  /** From fractions of the shown page, measured from its top left corner, to the page's own points. */
  toPage(across: number, down: number): Point;
  /** From points of the shown page, measured from its bottom left corner, to the page's own points. */
  fromShown(x: number, y: number): Point;
  /** The shown page's directions to the right and upwards, in the page's own space. */
  readonly right: Point;
  readonly up: Point;
}

const DIRECTIONS: Readonly<Record<PageFrame['rotation'], { readonly right: Point; readonly up: Point }>> = {
  0: { right: [1, 0], up: [0, 1] },
  90: { right: [0, 1], up: [-1, 0] },
  180: { right: [-1, 0], up: [0, -1] },
  270: { right: [0, -1], up: [1, 0] },
};

/** Null for a page that is turned by no right angle: it is left alone rather than guessed at. */
export function shownPageFrame(page: FramedPage): PageFrame | null {
  const rotation = (((page.getRotation().angle % 360) + 360) % 360) as PageFrame['rotation'];
  const directions = DIRECTIONS[rotation];
  if (!directions) return null;
  const { x, y, width, height } = visibleBox(page);
  const isOnSide = rotation === 90 || rotation === 270;
  const shownWidth = isOnSide ? height : width;
  const shownHeight = isOnSide ? width : height;
  const places: Readonly<Record<PageFrame['rotation'], PageFrame['toPage']>> = {
    0: (u, v) => [x + u * width, y + (1 - v) * height],
    90: (u, v) => [x + v * width, y + u * height],
    180: (u, v) => [x + (1 - u) * width, y + v * height],
    270: (u, v) => [x + (1 - v) * width, y + (1 - u) * height],
  };
  const toPage = places[rotation];
  return {
    rotation,
    shownWidth,
    shownHeight,
    toPage,
    fromShown: (shownX, shownY) => toPage(shownX / shownWidth, 1 - shownY / shownHeight),
    ...directions,
  };
}

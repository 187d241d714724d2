import { type Canvas, createCanvas, type SKRSContext2D } from '@napi-rs/canvas';

// Some pages show a picture, a shadow or a word only where a mask is light. The library has that done by the filters of a
// browser, which the canvas here doesn't know: the mask would hide nothing, and cover a word by a bar.

/** For each value from 0 to 255 the one that counts instead. */
type ValueMap = Uint8Array | null | undefined;

const FILTER = /^(light|opaque):(.*)$/;
const nameFilter = (kind: 'light' | 'opaque', map: ValueMap) =>
  `${kind}:${Buffer.from(map ?? []).toString('base64')}`;

/** Gives the filters that masks need their names. All others change nothing. */
export class MaskFilters {
  addFilter(): string {
    return 'none';
  }

  addHCMFilter(): string {
    return 'none';
  }

  addHighlightHCMFilter(): string {
    return 'none';
  }

  addLuminosityFilter(map: ValueMap): string {
    return nameFilter('light', map);
  }

  addAlphaFilter(map: ValueMap): string {
    return nameFilter('opaque', map);
  }

  destroy(): void {}
}

interface CanvasAndContext {
  canvas: Canvas | null;
  context: SKRSContext2D | null;
}

/** Makes the canvases on which the library draws beside the page, and applies those filters there. */
export class MaskingCanvases {
  create(width: number, height: number): CanvasAndContext {
    if (width <= 0 || height <= 0) throw new Error('Invalid canvas size');
    const canvas = createCanvas(width, height);
    return { canvas, context: applyMaskFilters(canvas.getContext('2d')) };
  }

  reset({ canvas }: CanvasAndContext, width: number, height: number): void {
    if (!canvas || width <= 0 || height <= 0) throw new Error('Invalid canvas size');
    canvas.width = width;
    canvas.height = height;
  }

  destroy(both: CanvasAndContext): void {
    if (both.canvas) both.canvas.width = both.canvas.height = 0;
    both.canvas = both.context = null;
  }
}

function applyMaskFilters(context: SKRSContext2D): SKRSContext2D {
  let filter = 'none';
  const drawImage = context.drawImage.bind(context) as (picture: Canvas, ...places: number[]) => void;
  const drawMask = (picture: Canvas, ...places: number[]): void => {
    const [, kind, map = ''] = FILTER.exec(filter) ?? [];
    if (!kind) return drawImage(picture, ...places);
    // It counts for this one picture.
    filter = 'none';
    const [x = 0, y = 0, width = 0, height = 0, ...target] = places;
    const mask = toMask(picture, { x, y, width, height }, kind === 'light', Buffer.from(map, 'base64'));
    drawImage(mask, 0, 0, width, height, ...target);
    // Its pixels would wait for a collector that doesn't know how many they are.
    mask.width = 0;
  };
  return Object.defineProperties(context, {
    filter: {
      get: () => filter,
      set: (name: string) => {
        filter = name;
      },
    },
    drawImage: { value: drawMask },
  });
}

interface Part {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** A part of the picture, as opaque as it is light, or as its own opacity says. */
function toMask(picture: Canvas, { x, y, width, height }: Part, byLight: boolean, map: Uint8Array): Canvas {
  const mask = createCanvas(width, height);
  const context = mask.getContext('2d');
  context.drawImage(picture, x, y, width, height, 0, 0, width, height);
  const pixels = context.getImageData(0, 0, width, height);
  const { data } = pixels;
  for (let at = 0; at < data.length; at += 4) {
    const [red = 0, green = 0, blue = 0, opacity = 0] = [data[at], data[at + 1], data[at + 2], data[at + 3]];
    const value = Math.round(byLight ? 0.3 * red + 0.59 * green + 0.11 * blue : opacity);
    data[at + 3] = map[value] ?? value;
  }
  context.putImageData(pixels, 0, 0);
  return mask;
}

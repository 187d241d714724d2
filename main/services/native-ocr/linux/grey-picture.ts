/** A page in shades of grey, from 0 for black, row by row. */
export interface Picture {
  readonly width: number;
  readonly height: number;
  readonly pixels: Uint8Array;
  readonly dotsPerInch?: number;
  /** By how many degrees its lines are turned clockwise, as far as that is known. */
  readonly skew?: number;
  /** By how many degrees it was turned clockwise since it was drawn. */
  readonly turned?: number;
}

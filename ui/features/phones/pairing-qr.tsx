import { useMemo } from 'react';
import { qrSquares } from './qr-code.ts';

/** What cameras need to tell the code from what surrounds it, in squares. */
const MARGIN = 2;

/** Dark on light in every theme, or cameras don't read it. */
export function PairingQr({ text }: { readonly text: string }) {
  const squares = useMemo(() => qrSquares(text), [text]);
  const size = squares.length + 2 * MARGIN;
  const dark = squares.flatMap((row, y) =>
    row.flatMap((isDark, x) => (isDark ? `M${x + MARGIN} ${y + MARGIN}h1v1h-1z` : [])),
  );
  return (
    <svg role="img" aria-label="Pairing code" viewBox={`0 0 ${size} ${size}`} shapeRendering="crispEdges">
      <rect width={size} height={size} fill="#ffffff" />
      <path d={dark.join('')} fill="#0f172a" />
    </svg>
  );
}

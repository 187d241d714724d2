import { type ReactNode, useId } from 'react';

/** A small drawing of what a tool does. It says nothing that the tool's name does not. */
export function ToolArt({ toolId }: { toolId: string }) {
  const arrowHead = useId();
  const draw = DRAWINGS[toolId] ?? (() => <Sheet x={56} y={14} badge="PDF" />);
  return (
    <svg className="toolArt" viewBox="0 0 160 100" aria-hidden="true">
      <defs>
        <marker
          id={arrowHead}
          viewBox="0 0 8 8"
          refX="5"
          refY="4"
          markerWidth="6"
          markerHeight="6"
          orient="auto"
        >
          <path d="M1 1 L6 4 L1 7" className="artLine" />
        </marker>
      </defs>
      {draw((path) => (
        <path d={`M${path}`} className="artLine" markerEnd={`url(#${arrowHead})`} />
      ))}
    </svg>
  );
}

/** From the path's first point to its last one. */
type Arrow = (path: string) => ReactNode;

interface SheetProps {
  readonly x: number;
  readonly y: number;
  readonly width?: number;
  readonly height?: number;
  readonly lines?: number;
  readonly badge?: string;
  readonly tilt?: number;
}

function Sheet({ x, y, width = 48, height = 64, lines = 5, badge, tilt = 0 }: SheetProps) {
  return (
    <g transform={`rotate(${tilt} ${x + width / 2} ${y + height / 2})`}>
      <rect x={x} y={y} width={width} height={height} rx="4" className="artPaper" />
      {Array.from({ length: lines }, (_, line) => (
        <path
          key={line}
          d={`M${x + 8} ${y + 11 + line * 8} h${(width - 16) * (line % 3 === 2 ? 0.6 : 1)}`}
          className="artText"
        />
      ))}
      {badge ? <Badge x={x + width / 2} y={y + height - 4} text={badge} /> : null}
    </g>
  );
}

/** A text on a coloured ground, around its middle. */
function Badge({ x, y, text }: { x: number; y: number; text: string }) {
  const width = text.length * 6 + 10;
  return (
    <g>
      <rect x={x - width / 2} y={y - 7} width={width} height={14} rx="4" className="artAccent" />
      <text x={x} y={y + 3.5} className="artBadge">
        {text}
      </text>
    </g>
  );
}

/** Drawn 48 wide and 38 high, and stretched to its size. */
function Photo({
  x,
  y,
  width = 48,
  height = 38,
  person = false,
  tilt = 0,
}: SheetProps & { person?: boolean }) {
  return (
    <g transform={`rotate(${tilt} ${x + width / 2} ${y + height / 2})`}>
      <rect x={x} y={y} width={width} height={height} rx="4" className="artPaper" />
      {person ? (
        <g transform={`translate(${x + width / 2} ${y + height})`}>
          <circle cy={-height * 0.62} r={height * 0.17} className="artSoft" />
          <path d="M-15 -3 c0 -22 30 -22 30 0 z" className="artSoft" />
        </g>
      ) : (
        <g transform={`translate(${x} ${y}) scale(${width / 48} ${height / 38})`}>
          <circle cx="36" cy="11" r="4" className="artSun" />
          <path d="M4 34 l12 -14 l9 9 l6 -6 l13 11 z" className="artSoft" />
        </g>
      )}
    </g>
  );
}

/** A round ground with a figure on it. */
function Disc({
  x,
  y,
  tone = 'artAccent',
  children,
}: {
  x: number;
  y: number;
  tone?: string;
  children: ReactNode;
}) {
  return (
    <g transform={`translate(${x} ${y})`}>
      <circle r="13" className="artHalo" />
      <circle r="11.5" className={tone} />
      <g className="artFigure">{children}</g>
    </g>
  );
}

const Lock = ({ isOpen = false }) => (
  <>
    <rect x="-5" y="-1.5" width="10" height="7.5" rx="1.5" fill="currentColor" stroke="none" />
    <path d={isOpen ? 'M-3 -1.5 v-2 a3 3 0 0 1 6 -1' : 'M-3 -1.5 v-2 a3 3 0 0 1 6 0 v2'} />
  </>
);
const Tick = () => <path d="M-5 0 l3.5 4 l6.5 -7.5" />;

const DRAWINGS: Readonly<Record<string, (arrow: Arrow) => ReactNode>> = {
  build: (arrow) => (
    <>
      <Sheet x={16} y={22} width={36} height={50} lines={3} />
      <Sheet x={62} y={22} width={36} height={50} lines={3} />
      <Sheet x={108} y={22} width={36} height={50} lines={3} />
      {arrow('34 78 C46 94 66 94 78 80')}
      {arrow('126 16 C114 2 94 2 82 14')}
    </>
  ),
  split: (arrow) => (
    <>
      <Sheet x={26} y={20} />
      {arrow('82 42 L98 32')}
      {arrow('82 58 L98 68')}
      <Sheet x={106} y={10} width={28} height={36} lines={2} />
      <Sheet x={106} y={54} width={28} height={36} lines={2} />
    </>
  ),
  'page-numbers': () => (
    <>
      <Sheet x={34} y={12} badge="1" />
      <Sheet x={84} y={22} badge="2" />
    </>
  ),
  'fit-to-size': (arrow) => (
    <>
      <Sheet x={26} y={14} width={52} height={70} lines={6} />
      {arrow('86 50 L102 50')}
      <Sheet x={110} y={30} width={30} height={40} lines={2} />
      <Badge x={125} y={78} text="200 KB" />
    </>
  ),
  compress: (arrow) => (
    <>
      <Sheet x={56} y={18} />
      {arrow('26 50 L48 50')}
      {arrow('134 50 L112 50')}
    </>
  ),
  'image-to-size': (arrow) => (
    <>
      <Photo x={18} y={22} width={68} height={54} />
      {arrow('92 50 L106 50')}
      <Photo x={112} y={36} width={34} height={27} />
    </>
  ),
  'images-to-pdf': (arrow) => (
    <>
      <Photo x={16} y={14} tilt={-6} />
      <Photo x={28} y={44} tilt={4} />
      {arrow('82 50 L96 50')}
      <Sheet x={102} y={20} width={42} height={58} lines={4} badge="PDF" />
    </>
  ),
  'searchable-pdf': () => (
    <>
      <Sheet x={50} y={14} height={68} lines={6} />
      <rect x="56" y="37" width="30" height="9" rx="2" className="artMark" />
      <Disc x={104} y={66}>
        <circle cx="-1" cy="-1" r="4" />
        <path d="M2 2 L5.5 5.5" />
      </Disc>
    </>
  ),
  'id-photo': () => (
    <>
      <Photo x={56} y={14} width={46} height={60} person />
      <path d="M46 14 v60 M42 14 h8 M42 74 h8 M56 86 h46 M56 82 v8 M102 82 v8" className="artLine" />
    </>
  ),
  'signature-image': () => (
    <>
      <rect x="28" y="28" width="104" height="44" rx="4" className="artPaper" />
      <path
        d="M44 56 c8 -26 16 -22 10 -4 c-4 12 8 8 14 -4 c4 -8 8 4 4 8 c8 2 14 -14 18 -8 c4 8 16 6 26 -4"
        className="artInk"
      />
    </>
  ),
  flatten: () => (
    <>
      <Sheet x={52} y={14} width={56} height={70} lines={2} />
      <rect x="60" y="42" width="40" height="10" rx="2" className="artMark" />
      <rect x="60" y="58" width="40" height="10" rx="2" className="artMark" />
      <Disc x={108} y={70} tone="artGood">
        <Tick />
      </Disc>
    </>
  ),
  protect: () => (
    <>
      <Sheet x={54} y={14} />
      <Disc x={102} y={66}>
        <Lock />
      </Disc>
    </>
  ),
  unlock: () => (
    <>
      <Sheet x={54} y={14} />
      <Disc x={102} y={66} tone="artGood">
        <Lock isOpen />
      </Disc>
    </>
  ),
  watermark: () => (
    <>
      <Sheet x={52} y={12} width={56} height={74} lines={7} />
      <text transform="translate(80 53) rotate(-45)" className="artWatermark">
        FOR BANK
      </text>
    </>
  ),
  'scrub-metadata': () => (
    <>
      <Sheet x={54} y={14} />
      <Disc x={102} y={66}>
        <path d="M-6 0 c3 -5 9 -5 12 0 c-3 5 -9 5 -12 0 M-5 5 L5 -5" />
      </Disc>
    </>
  ),
  'ready-to-submit': () => (
    <>
      <Sheet x={54} y={14} />
      <Badge x={78} y={76} text="200 KB" />
      <Disc x={104} y={22} tone="artGood">
        <Tick />
      </Disc>
    </>
  ),
  'copy-for-someone': () => (
    <>
      <Sheet x={32} y={18} />
      <Sheet x={76} y={18} lines={6} />
      <text transform="translate(100 54) rotate(-45)" className="artWatermark">
        COPY
      </text>
    </>
  ),
  'application-bundle': () => (
    <>
      <Sheet x={42} y={12} tilt={-8} />
      <Sheet x={70} y={12} tilt={6} />
      <Sheet x={56} y={20} badge="1 / 9" />
    </>
  ),
};

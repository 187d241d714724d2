/*
 * Draws the snapshot on a canvas: a header, a card with the detail rows and one card for each
 * metric, stacked downwards. Text is wrapped and measured first, because the height of the picture
 * follows from it and must be set before drawing. Positions are in units of a page 1400 wide, and
 * a scale on the context maps them to real pixels. The small helpers share the context's state:
 * each text sets its own font and colour, but relies on the alignment being left unless its caller
 * changed it.
 */
import { cleanText } from '@korvano/shared/text/text-forms.ts';
import { countOf } from '../../shared/formats.ts';
import { type EntityRow, LIVE_BADGE, type MetricCard, type SmartSnapshot } from './smart-snapshot.ts';
import { wrapCanvasText } from './wrap-canvas-text.ts';

/** The picture is printed and sent: it always has the colours of paper. */
const PALETTE = {
  ground: '#f4f2ee',
  cardSurface: '#ffffff',
  cardBorder: '#e6e3dd',
  insetSurface: '#ebeffc',
  insetBorder: '#c5d0f5',
  textEyebrow: '#5a5f6d',
  textStrong: '#1f2430',
  textSecondary: '#5a5f6d',
  textMuted: '#6f727d',
  textLabel: '#6f727d',
  accent: '#2c4fc4',
  divider: '#e6e3dd',
} as const;

type PaletteRole = keyof typeof PALETTE;
type Context = CanvasRenderingContext2D;

const WIDTH = 1400;
const MARGIN = 56;
/**
 * 1400 less a margin of 56 on both sides gives 1288.
 */
const CONTENT_WIDTH = WIDTH - 2 * MARGIN;
/**
 * The names start at 112 and so end near 462, before the values begin at 510.
 */
const NAME_WIDTH = 350;
/**
 * From 510 the values reach 1290, within the card's inner edge at 1312.
 */
const VALUE_WIDTH = 780;
/**
 * Weight and size only; `setFont` adds the family. Measuring and drawing the cells must use this
 * same font, or the wrapped lines no longer fit.
 */
const CELL_FONT = '400 20px';
const CELL_LINES = 3;
const CELL_LINE_HEIGHT = 24;
const CARD_GAP = 24;
const METRIC_HEIGHT = 138;
const METRIC_GAP = 16;
const RADIUS = 8;
/**
 * Room for the card's title and the divider 92 below its top, when there are no rows.
 */
const EMPTY_CARD_HEIGHT = 106;
/** From the picture's upper edge to the card with the details. */
const HEADER_HEIGHT = 34 + 84 + 24;

/**
 * A row with its wrapped lines and the height they need, so that drawing does not wrap again.
 */
interface MeasuredRow extends EntityRow {
  readonly nameLines: readonly string[];
  readonly valueLines: readonly string[];
  readonly height: number;
}

/** Draws the snapshot as a picture. @throws without a context to draw in */
export function renderSmartSnapshotCanvas(snapshot: SmartSnapshot): HTMLCanvasElement {
  const rows = measureRows(snapshot.entityRows);
  const rowsHeight = rows.reduce((sum, { height }) => sum + height, 0);
  // The rows start 150 below the card's top, under the title and the column headings, and 26 stay
  // free below the last one.
  const cardHeight = rows.length > 0 ? 150 + rowsHeight + 26 : EMPTY_CARD_HEIGHT;
  const metricsHeight = snapshot.metricCards.length * (METRIC_HEIGHT + METRIC_GAP);
  // Each metric counts with a gap, and the last gap is taken off again: two cards give 308 - 16 =
  // 292. Without cards the result would be -16, which the maximum turns into 0.
  const height =
    MARGIN + HEADER_HEIGHT + cardHeight + CARD_GAP + Math.max(0, metricsHeight - METRIC_GAP) + MARGIN;

  // Kept between 1 and 2: a screen with a ratio of 3 still gives a picture 2800 pixels wide, and
  // one of 0.5 gives 1400.
  const ratio = Math.min(2, Math.max(1, globalThis.devicePixelRatio || 1));
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(WIDTH * ratio);
  canvas.height = Math.ceil(height * ratio);
  const context = contextOf(canvas);
  // The scale must follow the sizing, since setting a canvas's width or height resets its context.
  context.scale(ratio, ratio);
  context.fillStyle = PALETTE.ground;
  context.fillRect(0, 0, WIDTH, height);

  drawHeader(context, snapshot);
  const cardTop = 224;
  drawEntityCard(context, rows, cardTop, cardHeight);
  let top = cardTop + cardHeight + CARD_GAP;
  for (const card of snapshot.metricCards) {
    drawSnapshotMetricCard(context, card, MARGIN, top, CONTENT_WIDTH, METRIC_HEIGHT);
    top += METRIC_HEIGHT + METRIC_GAP;
  }
  return canvas;
}

export function drawSnapshotMetricCard(
  context: Context,
  { label, value, unit, meta }: MetricCard,
  x: number,
  y: number,
  width: number,
  height: number,
): void {
  drawBox(context, [x, y, width, height], 'cardSurface', 'cardBorder');
  context.textAlign = 'center';
  const middle = x + width / 2;
  drawText(context, label.toUpperCase(), '700 15px', 'textLabel', middle, y + 38);
  const figure = [value, unit].filter(Boolean).join(' ');
  drawText(context, figure, '800 42px', 'textStrong', middle, y + 86);
  if (meta) drawText(context, meta, '400 15px', 'textMuted', middle, y + height - 22);
  // Back to left, as the texts drawn next count on it.
  context.textAlign = 'left';
}

function measureRows(rows: readonly EntityRow[]): readonly MeasuredRow[] {
  // A canvas of its own just for measuring, because the real one gets its size only once the rows
  // are measured.
  const context = contextOf(document.createElement('canvas'));
  setFont(context, CELL_FONT);
  return rows.map((row) => {
    const nameLines = wrapCanvasText(context, row.name, NAME_WIDTH, CELL_LINES);
    const valueLines = wrapCanvasText(context, row.value, VALUE_WIDTH, CELL_LINES);
    const lineCount = Math.max(nameLines.length, valueLines.length, 1);
    // One line needs 28 + 24 = 52 and is raised to 58; two lines give 76 and three give 100.
    return { ...row, nameLines, valueLines, height: Math.max(58, 28 + CELL_LINE_HEIGHT * lineCount) };
  });
}

function contextOf(canvas: HTMLCanvasElement): Context {
  const context = canvas.getContext('2d');
  if (!context) throw new Error('Unable to render Smart Snapshot image.');
  return context;
}

function drawHeader(context: Context, { title, subtitle, badges }: SmartSnapshot): void {
  const eyebrow = cleanText(title);
  drawText(context, eyebrow, '700 17px', 'textEyebrow', MARGIN, 79, 480);
  // `drawText` has left its font set, so the width is measured in it. A title 300 wide puts the
  // badge at 56 + 324 = 380, and long titles stop it at 556.
  const badgeX = MARGIN + Math.min(500, context.measureText(eyebrow).width + 24);
  drawBadge(context, badges[0]?.label || LIVE_BADGE, badgeX, MARGIN);

  drawBox(context, [MARGIN, 124, 56, 56], 'insetSurface', 'insetBorder');
  drawText(context, '▣', '700 34px', 'accent', 70, 163);
  setFont(context, '800 44px');
  // With a subtitle the title gets one line, because a second one at 206 would run into the
  // subtitle at 190.
  const lines = wrapCanvasText(context, title, 1210, subtitle ? 1 : 2);
  drawLines(context, lines, '800 44px', 'textStrong', 134, 160, 46);
  if (subtitle) drawText(context, cleanText(subtitle), '400 18px', 'textMuted', 134, 190, 1210);
}

function drawBadge(context: Context, label: string, x: number, y: number): void {
  setFont(context, '700 14px');
  // 14 of padding on each side; the radius of 16 is half the height and makes the ends round.
  const width = context.measureText(label).width + 28;
  drawBox(context, [x, y, width, 32], 'insetSurface', 'insetBorder', 16);
  drawText(context, label, '700 14px', 'accent', x + 14, y + 21);
}

function drawEntityCard(context: Context, rows: readonly MeasuredRow[], top: number, height: number): void {
  drawBox(context, [MARGIN, top, CONTENT_WIDTH, height], 'cardSurface', 'cardBorder');
  drawText(context, 'Details', '800 26px', 'textStrong', 88, top + 54);
  context.textAlign = 'right';
  drawText(context, countOf(rows.length, 'detail'), '400 17px', 'textSecondary', 1312, top + 54);
  context.textAlign = 'left';
  drawDivider(context, top + 92);
  // The count and the divider are still drawn for an empty card, but no column headings.
  if (rows.length === 0) return;
  for (const [heading, x] of [
    ['DETAIL', 112],
    ['VALUE', 510],
  ] as const)
    drawText(context, heading, '700 15px', 'textLabel', x, top + 130);
  let rowTop = top + 150;
  for (const row of rows) {
    drawDivider(context, rowTop);
    drawLines(context, row.nameLines, CELL_FONT, 'textStrong', 112, rowTop + 34, CELL_LINE_HEIGHT);
    drawLines(context, row.valueLines, CELL_FONT, 'textStrong', 510, rowTop + 34, CELL_LINE_HEIGHT);
    rowTop += row.height;
  }
}

function drawLines(
  context: Context,
  lines: readonly string[],
  font: string,
  role: PaletteRole,
  x: number,
  baseline: number,
  lineHeight: number,
): void {
  for (const [index, line] of lines.entries())
    drawText(context, line, font, role, x, baseline + index * lineHeight);
}

function drawText(
  context: Context,
  text: string,
  font: string,
  role: PaletteRole,
  x: number,
  baseline: number,
  maxWidth?: number,
): void {
  setFont(context, font);
  context.fillStyle = PALETTE[role];
  // The font is set before this, since wrapping measures with it. Blank text wraps to no lines,
  // hence the empty default.
  const [shown = ''] = maxWidth ? wrapCanvasText(context, text, maxWidth, 1) : [text];
  context.fillText(shown, x, baseline);
}

function setFont(context: Context, font: string): void {
  context.font = `${font} Arial, sans-serif`;
}

function drawDivider(context: Context, y: number): void {
  context.strokeStyle = PALETTE.divider;
  context.lineWidth = 1;
  // A fresh path, or the stroke would also draw the lines of the path before it again.
  context.beginPath();
  context.moveTo(88, y);
  context.lineTo(1312, y);
  context.stroke();
}

function drawBox(
  context: Context,
  [x, y, width, height]: readonly [number, number, number, number],
  fill: PaletteRole,
  stroke?: PaletteRole,
  radius = RADIUS,
): void {
  context.beginPath();
  context.roundRect(x, y, width, height, radius);
  context.fillStyle = PALETTE[fill];
  context.fill();
  if (!stroke) return;
  context.strokeStyle = PALETTE[stroke];
  context.lineWidth = 1;
  context.stroke();
}

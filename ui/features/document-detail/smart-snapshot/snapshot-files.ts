import { cleanText } from '@korvano/shared/text/text-forms.ts';
import type { SmartSnapshot } from './smart-snapshot.ts';

/** One line of the files that are made from a snapshot. */
export interface FlatRow {
  readonly section: string;
  readonly field: string;
  readonly value: string;
  readonly note: string;
}

const CSV_COLUMNS = ['section', 'field', 'value', 'note'] as const satisfies readonly (keyof FlatRow)[];
/** A spreadsheet would take a text that begins so for a formula, and run it. */
const FORMULA_START = /^[=+\-@\t\r]/;

export function flattenSnapshotRows({
  sections,
  metricCards,
  actionRows,
}: Pick<SmartSnapshot, 'sections' | 'metricCards' | 'actionRows'>): readonly FlatRow[] {
  const rows = [
    ...sections.flatMap(({ title, rows: cards }) =>
      cards.map(({ label, value, meta, evidence }) => ({
        section: title || 'Metadata',
        field: label,
        value,
        note: meta || evidence,
      })),
    ),
    ...metricCards.map(({ label, value, unit, meta }) => ({
      section: 'Metrics',
      field: label,
      value: [value, unit].filter(Boolean).join(' '),
      note: meta,
    })),
    ...actionRows.map(({ label, value, meta }) => ({
      section: 'Suggested Next Steps',
      field: label,
      value,
      note: meta,
    })),
  ];
  return rows
    .map(({ section, field, value, note }) => ({
      section: cleanText(section),
      field: cleanText(field),
      value: cleanText(value),
      note: cleanText(note),
    }))
    .filter(({ field, value }) => field && value);
}

export function formatSmartSnapshotText(snapshot: SmartSnapshot): string {
  const status = snapshot.badges.map(({ label }) => cleanText(label)).filter(Boolean);
  const lines = [
    'Korvano Smart Document Metadata',
    `Title: ${cleanText(snapshot.title) || 'Document'}`,
    ...(snapshot.subtitle ? [`Summary: ${cleanText(snapshot.subtitle)}`] : []),
    ...(status.length > 0 ? [`Status: ${status.join(' | ')}`] : []),
    '',
    'Metadata',
  ];
  let section = '';
  for (const row of flattenSnapshotRows(snapshot)) {
    if (row.section !== section) lines.push('', `[${row.section}]`);
    section = row.section;
    lines.push(`${row.field}: ${row.value}`);
    if (row.note) lines.push(`  ${row.note}`);
  }
  return `${lines.join('\n').trim()}\n`;
}

export function formatSmartSnapshotCsv(snapshot: SmartSnapshot): string {
  const rows = flattenSnapshotRows(snapshot).map((row) => CSV_COLUMNS.map((column) => row[column]));
  return [['Section', 'Field', 'Value', 'Note'], ...rows]
    .map((cells) => `${cells.map(quoteCell).join(',')}\r\n`)
    .join('');
}

function quoteCell(text: string): string {
  const harmless = FORMULA_START.test(text) ? `'${text}` : text;
  return `"${harmless.replaceAll('"', '""')}"`;
}

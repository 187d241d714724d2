/** The records of separated text. The last record is kept even when it is empty. */
export function parseCsv(text: string): string[][] {
  const separator = separatorOf(text);
  const marks = new RegExp(`"|${separator}|\\r\\n?|\\n`, 'g');
  const rows: string[][] = [];
  let row: string[] = [];
  let field = '';
  let isQuoted = false;
  let position = 0;
  for (let match = marks.exec(text); match; match = marks.exec(text)) {
    const [mark] = match;
    field += text.slice(position, match.index);
    position = marks.lastIndex;
    if (mark === '"') {
      const isDoubled = isQuoted && text[position] === '"';
      if (isDoubled) {
        field += '"';
        marks.lastIndex = ++position;
      } else isQuoted = !isQuoted;
    } else if (isQuoted) field += mark;
    else {
      row.push(field);
      field = '';
      if (mark === separator) continue;
      rows.push(row);
      row = [];
    }
  }
  row.push(field + text.slice(position));
  rows.push(row);
  return rows;
}

const SEPARATORS = [',', ';', '\t'];

/** Where sums have a decimal comma, columns are parted by something else. The first line that has columns tells. */
function separatorOf(text: string): string {
  const [line = ''] = /^.*[,;\t].*$/m.exec(text) ?? [];
  const signs = line.replace(/"[^"]*"/g, '').split('');
  const counts = SEPARATORS.map((separator) => signs.filter((sign) => sign === separator).length);
  return SEPARATORS[counts.indexOf(Math.max(...counts))] ?? ',';
}

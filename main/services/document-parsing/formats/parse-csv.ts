/** The records of comma-separated text. The last record is kept even when it is empty. */
export function parseCsv(text: string): string[][] {
  const marks = /"|,|\r\n?|\n/g;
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
      if (mark === ',') continue;
      rows.push(row);
      row = [];
    }
  }
  row.push(field + text.slice(position));
  rows.push(row);
  return rows;
}

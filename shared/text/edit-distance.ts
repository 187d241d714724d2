/**
 * How many single characters must be inserted, removed or replaced to turn one text into the other. Once it is
 * certain that there are more than `cap`, any number above it is the answer.
 */
export function editDistance(left: string, right: string, cap = Number.POSITIVE_INFINITY): number {
  let start = 0;
  let leftEnd = left.length;
  let rightEnd = right.length;
  while (start < leftEnd && start < rightEnd && left[start] === right[start]) start += 1;
  while (leftEnd > start && rightEnd > start && left[leftEnd - 1] === right[rightEnd - 1]) {
    leftEnd -= 1;
    rightEnd -= 1;
  }
  const width = rightEnd - start;
  // One row that each letter changes in place: thousands of words are compared at a time.
  const edits: number[] = [];
  for (let column = 0; column <= width; column += 1) edits.push(column);
  for (let row = 1; row <= leftEnd - start; row += 1) {
    const letter = left.charCodeAt(start + row - 1);
    let [above, last, least] = [row - 1, row, row];
    edits[0] = row;
    for (let column = 1; column <= width; column += 1) {
      const replaced = above + (letter === right.charCodeAt(start + column - 1) ? 0 : 1);
      above = edits[column] as number;
      last = Math.min(replaced, above + 1, last + 1);
      edits[column] = last;
      least = Math.min(least, last);
    }
    if (least > cap) return least;
  }
  return edits[width] as number;
}

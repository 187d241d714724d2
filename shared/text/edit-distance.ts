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
  let previous = Array.from({ length: width + 1 }, (_, column) => column);
  for (let row = 1; row <= leftEnd - start; row += 1) {
    const current = [row];
    let least = row;
    for (let column = 1; column <= width; column += 1) {
      const replaced = left[start + row - 1] === right[start + column - 1] ? 0 : 1;
      const edits = Math.min(
        (previous[column - 1] as number) + replaced,
        (previous[column] as number) + 1,
        (current[column - 1] as number) + 1,
      );
      current.push(edits);
      least = Math.min(least, edits);
    }
    if (least > cap) return least;
    previous = current;
  }
  return previous[width] as number;
}

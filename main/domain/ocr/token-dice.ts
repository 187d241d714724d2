/**
 * How much two lists of tokens have in common, whatever their order: twice the tokens that can be paired, over all
 * tokens. Two empty lists are equal.
 */
export function tokenDice(left: readonly string[], right: readonly string[]): number {
  if (left.length === 0 || right.length === 0) return left.length === right.length ? 1 : 0;
  const remaining = new Map<string, number>();
  for (const token of left) remaining.set(token, (remaining.get(token) ?? 0) + 1);
  let paired = 0;
  for (const token of right) {
    const count = remaining.get(token) ?? 0;
    if (count === 0) continue;
    remaining.set(token, count - 1);
    paired++;
  }
  return (2 * paired) / (left.length + right.length);
}

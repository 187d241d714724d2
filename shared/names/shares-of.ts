/** Shares that grow with the scores and together make 1, by which every judge that has learnt says how likely its answers are. */
export function sharesOf(scores: readonly number[]): number[] {
  const most = Math.max(...scores);
  const powers = scores.map((score) => Math.exp(score - most));
  const whole = powers.reduce((one, other) => one + other, 0);
  return powers.map((power) => power / whole);
}

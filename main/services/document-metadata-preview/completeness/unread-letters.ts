/** A bill names its sum on its first pages. */
const LOOKED_THROUGH = 20_000;
const FEW_LETTERS = 40;
const SUM = /(?<![\p{Nd}.,/])\p{Nd}[\p{Nd}.,٬ ]*[.,٫]\p{Nd}{2}(?![\p{Nd}.,/])/u;

/** Whether a paper that names a sum is in letters in which hardly any words are known that tell a day to pay. */
export function mayHideDayToPay(text: string): boolean {
  const head = text.slice(0, LOOKED_THROUGH);
  const letters = head.match(/\p{L}/gu)?.length ?? 0;
  const others = head.match(/(?!\p{Script=Latin})\p{L}/gu)?.length ?? 0;
  return letters >= FEW_LETTERS && others > letters / 2 && SUM.test(head);
}

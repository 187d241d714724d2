import { readLastDays } from '@korvano/shared/metadata/last-days/read-last-days.ts';

/** A bill names its sum on its first pages. */
const LOOKED_THROUGH = 20_000;
const FEW_LETTERS = 40;
const SUM = /(?<![\p{Nd}.,/])\p{Nd}[\p{Nd}.,٬ ]*[.,٫]\p{Nd}{2}(?![\p{Nd}.,/])/u;
/** Days that no reader of dates understands: "15 กุมภาพันธ์ 2570", "15/02/2570", "1405/11/26", "٢٠٢٧/٠٢/١٥". */
const UNREAD_DAY = new RegExp(
  [
    String.raw`\p{Nd}{1,2} (?!\p{Script=Latin})\p{L}[\p{L}\p{M}.]+ \p{Nd}{4}`,
    String.raw`(?:\d{1,2}[/.-]){2}25\d\d`,
    String.raw`1[34]\d\d(?:[/.-]\d{1,2}){2}`,
    String.raw`(?!\d)(?:\p{Nd}{1,4}[/.-]){2}\p{Nd}{1,4}`,
  ]
    .map((day) => String.raw`(?<!\p{Nd})${day}(?!\p{Nd})`)
    .join('|'),
  'u',
);

/**
 * Whether a paper that came on that day and names a sum is in letters in which hardly any words are known that tell a day to
 * pay, and names a day that may be one. Menus name none, and most receipts none to come.
 */
export function mayHideDayToPay(text: string, cameOn: string): boolean {
  const head = text.slice(0, LOOKED_THROUGH);
  const letters = head.match(/\p{L}/gu)?.length ?? 0;
  const others = head.match(/(?!\p{Script=Latin})\p{L}/gu)?.length ?? 0;
  if (letters < FEW_LETTERS || others <= letters / 2 || !SUM.test(head)) return false;
  return UNREAD_DAY.test(head) || readLastDays(head, cameOn).idle.some((day) => day >= cameOn);
}

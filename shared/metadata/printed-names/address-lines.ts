const LONGEST_ADDRESS_LINE = 70;

/** A numbered caption, a school's or a tax year, a trade's licence, and what a form says about its boxes. */
const NO_ADDRESS =
  /^\d+\.\s|\b(?:19|20)\d{2}\s?[/-]\s?\d{2}|^(?:19|20)\d{2} \p{Ll}|\b(?:lic|licen[cs]e|officer)\b|\(/iu;
/** The line that ends an address: a town with its postal code, on either side of it. */
const TOWN_WITH_CODE = new RegExp(
  [
    String.raw`\p{L}{2}.*\s(?:\d{5}(?:-\d{4})?|\d{4}|\d{6})\W*$`,
    String.raw`(?:^|\s)(?:[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2}|[A-Z]\d[A-Z] ?\d[A-Z]\d)\W*$`,
    String.raw`^(?:[A-Z]{1,2}-)?(?:\d{4,5}|\d{2}-\d{3}|\d{4} [A-Z]{2}) \p{Lu}\p{L}+`,
  ].join('|'),
  'u',
);
const DATE_OR_AMOUNT = /\b\d{1,4}[/.-]\d{1,2}[/.-]\d{2,4}\b|\d[.,]\d{2}\b|[\p{Sc}%:]|\b(?:19|20)\d{2}$/u;

/** A house number with its street, a box, or a place with its code. */
export function isAddressLine(cell: string): boolean {
  return (
    cell.length <= LONGEST_ADDRESS_LINE &&
    // A sentence has figures too.
    !/(?:\b\p{Ll}{2,} ){2}/u.test(cell) &&
    /\d/.test(cell) &&
    !NO_ADDRESS.test(cell) &&
    // A bank's booking codes.
    !cell.includes('+') &&
    /[a-z]{3}|\b(?:po|p\.o\.) box\b/i.test(cell) &&
    !DATE_OR_AMOUNT.test(cell) &&
    !/\b(?:case|ref|reference|number|id|class|type)\b/i.test(cell)
  );
}

/** Whether an address ends here, in a town with its code. */
export function endsAddress(line: string): boolean {
  return line.length <= LONGEST_ADDRESS_LINE && TOWN_WITH_CODE.test(line);
}

const MONTHS = [
  ['jan', 'january'],
  ['feb', 'february'],
  ['mar', 'march'],
  ['apr', 'april'],
  ['may'],
  ['jun', 'june'],
  ['jul', 'july'],
  ['aug', 'august'],
  ['sep', 'sept', 'september'],
  ['oct', 'october'],
  ['nov', 'november'],
  ['dec', 'december'],
] as const;

const MONTH_NUMBERS: ReadonlyMap<string, number> = new Map(
  MONTHS.flatMap((names, index) => names.map((name) => [name, index + 1] as const)),
);

/** Every spelling of a month that is read, as the source of a case-insensitive expression. */
export const MONTH_NAME_PATTERN = `(?:${[...MONTH_NUMBERS.keys()].reverse().join('|')})`;

/** "jan", "Janu." and "January", as the source of a case-insensitive expression, where any word that begins so will do. */
export const MONTH_WORD_PATTERN = `(?:${MONTHS.map(([short]) => short).join('|')})[a-z]*`;

/** In full, January first, in lower case. */
export const MONTH_NAMES: readonly string[] = MONTHS.map((names) => names.at(-1) ?? '');

/** The shorter spellings of each month that has any, by its name in full. */
export const MONTH_ABBREVIATIONS: Readonly<Record<string, readonly string[]>> = Object.fromEntries(
  MONTHS.filter((names) => names.length > 1).map((names) => [names.at(-1), names.slice(0, -1)]),
);

/** 1 to 12, or undefined for a word that is no month. */
export function monthNumber(name: string): number | undefined {
  return MONTH_NUMBERS.get(name.toLowerCase());
}

/** "5. listopada": October in Croatian, and November in Polish, which mostly leaves the point out. The nearer day is read. */
const TWO_MONTHS = String.raw`(?<=\.\s{1,3})listopada`;

/** By month: German, Dutch and Scandinavian, French, Spanish, Italian, Portuguese, Polish. */
const FOREIGN_MONTHS: readonly string[] = [
  'januari?|janvier|enero|gennaio|janeiro|stycznia',
  'februari?|f[ée]vrier|febrero|febbraio|fevereiro|lutego',
  'm(?:ä|ae)rz|maart|marts?|mars|marzo|março|marca',
  'avril|abril|aprile|kwietnia',
  'mai|mei|maj|mayo|maggio|maio|maja',
  'juni|juin|junio|giugno|junho|czerwca',
  'juli|juillet|julio|luglio|julho|lipca',
  'augusti|augustus|ao[ûu]t|agosto|sierpnia',
  'septembre|septiembre|setiembre|settembre|setembro|września',
  `oktober|octobre|octubre|ottobre|outubro|października|${TWO_MONTHS}`,
  'novembre|noviembre|novembro|listopada',
  'dezember|desember|d[ée]cembre|diciembre|dicembre|dezembro|grudnia',
];

/** The months in other languages than English, as the source of a case-insensitive expression. */
export const FOREIGN_MONTH_PATTERN = `(?:${FOREIGN_MONTHS.join('|')})`;

/** "1er février 2026", "12. März 2026" and "3 de junio de 2026", as the source of a case-insensitive expression. */
export const FOREIGN_DATE_PATTERN = foreignDate(
  `(?:${FOREIGN_MONTHS.join('|')}|april|august|september|november)`,
);

const FOREIGN_DATES = FOREIGN_MONTHS.map((names, index) => ({
  month: MONTHS[index]?.at(-1),
  pattern: new RegExp(`^${foreignDate(`(?:${names}|${MONTHS[index]?.at(-1)})`, true)}$`, 'i'),
}));

/** Whether the month of a date in words may be another one, in another language. */
export const hasTwoMonths = (text: string): boolean => new RegExp(TWO_MONTHS, 'i').test(text);

/** A date that `FOREIGN_DATE_PATTERN` finds in English; any other as it is. */
export function translateDate(date: string): string {
  for (const { month, pattern } of FOREIGN_DATES) {
    const [, day, year] = pattern.exec(date) ?? [];
    if (day && year) return `${day} ${month} ${year}`;
  }
  return date;
}

function foreignDate(month: string, isCaptured = false): string {
  const [day, year] = isCaptured
    ? [String.raw`(\d{1,2})`, String.raw`(\d{4})`]
    : [String.raw`\d{1,2}`, String.raw`\d{4}`];
  return String.raw`${day}(?:er|\.|º|°)?\s+(?:de\s+)?${month}\s+(?:del?\s+)?${year}`;
}

/*
 * Invents papers with known contents and spoils their text as a scanner would. `makeSubject` or
 * `makeFamily` supplies the people, a function from `TEMPLATES` turns a person into labelled
 * values, `render` sets these as lines and `scanned` adds the noise; `generateDocument` runs the
 * last three in that order. One `Draw` goes through all steps of a document, and each call moves
 * it on. Equal arguments therefore give equal documents, while a draw that is added, dropped or
 * moved changes what is drawn after it.
 */
import type { ReadDocument } from './pipeline.ts';

/** Gives numbers from 0 to 1, the same ones for the same seed. */
export type Draw = () => number;

/** An invented person, who has the same numbers on all of their papers. */
export interface Subject {
  readonly name: string;
  readonly fatherName: string;
  readonly dob: string;
  readonly address: string;
  /**
   * In groups of four as printed: '123456789012' becomes '1234 5678 9012'. The `truth` of the
   * template has it without spaces.
   */
  readonly aadhaar: string;
  readonly pan: string;
  readonly passport: string;
  readonly account: string;
  readonly policy: string;
  readonly employeeId: string;
  readonly uan: string;
}

export type NoiseLevel = 'clean' | 'light' | 'heavy';
type LabelledValue = readonly [label: string, value: string | undefined];
/**
 * Replaces what a template would draw or assume. A given bank, company or number also saves its
 * draw, which shifts the draws after it and with them the amount on the page.
 */
type Variant = Readonly<Partial<Record<'bank' | 'month' | 'company' | 'number', string>>>;

interface Shape {
  readonly docType: string;
  readonly originalName: string;
  /**
   * What a reader should find, by key. It comes from the values themselves and not from the
   * scanned text, so noise does not touch it.
   */
  readonly truth: Readonly<Record<string, string>>;
  readonly header?: readonly string[];
  readonly pairs?: readonly LabelledValue[];
  /** In place of the two, lines that are used as they are. */
  readonly lines?: readonly string[];
}

export interface GeneratedDocument extends ReadDocument {
  readonly template: string;
  /**
   * A rescan shows the level of its own scan, not that of the first.
   */
  readonly noise: NoiseLevel | `${NoiseLevel}-rescan`;
  readonly layout: string;
  readonly docType: string;
  /** As it was printed. */
  readonly cleanText: string;
  readonly truth: Readonly<Record<string, string>>;
}

/**
 * One word each, as with the surnames, because full names are later taken apart at the space.
 */
const FIRST_NAMES = 'Amber Birch Cedar Ember Hazel Jasper Laurel Rowan'.split(' ');
const LAST_NAMES = 'Ashfield Brookstone Copperhill Dunmarsh Elderwick Fernbank Greywater Holmcroft'.split(
  ' ',
);
const STREETS = ['Main Road', 'Hill Street', 'Park Avenue', 'Station Road', 'Lake View'];
const CITIES = ['Pune 411001', 'Nagpur 440001', 'Indore 452001', 'Surat 395003'];
const COMPANIES = ['Acme Industries', 'Borealis Services', 'Cedarline Supplies', 'Delphi Works'];
const BANKS = ['Meridian Bank', 'Northgate Bank', 'Southfield Bank'];
const INSURERS = ['Harbour Assurance', 'Keystone Insurance'];
const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ'.split('');
const MONTHS = 'January February March April May June July August September October November December'.split(
  ' ',
);
const YEAR = 2024;

/** What scanning takes for something else. */
export const CONFUSIONS: readonly (readonly [read: string, becomes: string])[] = [
  ['m', 'rn'],
  ['rn', 'm'],
  ['0', 'O'],
  ['O', '0'],
  ['1', 'l'],
  ['l', '1'],
  ['5', 'S'],
  ['S', '5'],
  ['8', 'B'],
  ['B', '8'],
  ['I', 'l'],
  ['i', 'j'],
  ['cl', 'd'],
  ['vv', 'w'],
  ['G', '6'],
  ['2', 'Z'],
];
/**
 * Picked by position, so adding or moving an entry changes the layout that a seed gives.
 */
export const LAYOUTS = ['inline', 'stacked', 'bare', 'dual_script', 'furniture'] as const;

/**
 * Looked up by the exact label or heading: 'Father' is found, "Father's Name" is not and stays in
 * English only.
 */
const DEVANAGARI: ReadonlyMap<string, string> = new Map([
  ['GOVERNMENT OF INDIA', 'भारत सरकार'],
  ['UNIQUE IDENTIFICATION AUTHORITY OF INDIA', 'भारतीय विशिष्ट पहचान प्राधिकरण'],
  ['INCOME TAX DEPARTMENT', 'आयकर विभाग'],
  ['Name', 'नाम'],
  ['Father', 'पिता'],
  ['Date of Birth', 'जन्म तिथि'],
  ['DOB', 'जन्म तिथि'],
  ['Address', 'पता'],
]);

const LOST_LINE = 0.12;
/** How often a reader takes two lines for one. */
const JOINED_LINE: Readonly<Record<NoiseLevel, number>> = { clean: 0, light: 0.03, heavy: 0.08 };

/**
 * A xorshift generator with one 32-bit number as its state. Zero would remain zero through every
 * shift, so a seed of 0, a missing one or text that is no number counts as 1. Seed 1 becomes
 * 270369 in the first call, which gives 270369 / 4294967295, about 0.00006.
 */
export function createRandom(seed?: number | string): Draw {
  let state = (Number(seed) || 1) | 0;
  return () => {
    state ^= state << 13;
    state ^= state >> 17;
    state ^= state << 5;
    // `>>> 0` reads the signed state as unsigned, so the result is not negative. The divisor is
    // the largest such number, which puts 1 itself within the range.
    return (state >>> 0) / 0xffffffff;
  };
}

/**
 * The remainder turns the result for a draw of exactly 1 into 0; it would otherwise be one past
 * the last index.
 */
const choose = (random: Draw, count: number): number => Math.floor(count * random()) % count;
const pick = (random: Draw, items: readonly string[]): string => items[choose(random, items.length)] ?? '';
/**
 * The last argument is a count and not an upper bound: for draws below 1, 1960 and 39 mean 1960 to
 * 1998.
 */
const between = (random: Draw, first: number, count: number): number => first + Math.floor(count * random());
const digits = (random: Draw, count: number): string =>
  Array.from({ length: count }, () => choose(random, 10)).join('');
const letters = (random: Draw, count: number): string =>
  Array.from({ length: count }, () => pick(random, LETTERS)).join('');

/**
 * The city is drawn first although it is printed last; moving any draw gives other people for the
 * same seed. The father's surname is drawn separately and need not match.
 */
export function makeSubject(random: Draw): Subject {
  const city = pick(random, CITIES);
  const nameOf = () => `${pick(random, FIRST_NAMES)} ${pick(random, LAST_NAMES)}`;
  const [name, fatherName] = [nameOf(), nameOf()];
  const day = String(between(random, 1, 28)).padStart(2, '0');
  const dob = `${day}/0${between(random, 1, 9)}/${between(random, 1960, 39)}`;
  const address = `${between(random, 1, 300)} ${pick(random, STREETS)}, ${city}`;
  return {
    name,
    fatherName,
    dob,
    address,
    aadhaar: digits(random, 12).replace(/(\d{4})(?=\d)/g, '$1 '),
    pan: letters(random, 5) + digits(random, 4) + letters(random, 1),
    passport: letters(random, 1) + digits(random, 7),
    account: `5${digits(random, 13)}`,
    policy: digits(random, 9),
    employeeId: `EMP-${digits(random, 4)}`,
    uan: `1${digits(random, 11)}`,
  };
}

/** People of one surname and address, each with numbers of their own. */
export function makeFamily(random: Draw, size = 3): Subject[] {
  const head = makeSubject(random);
  const [, surname = ''] = head.name.split(' ');
  // A size of 1 or less leaves just the head of the family.
  const members = Array.from({ length: Math.max(0, size - 1) }, () => {
    const member = makeSubject(random);
    const [given = ''] = member.name.split(' ');
    // Replaces name, address and father; the date of birth and all numbers stay those drawn for
    // this member.
    return { ...member, name: `${given} ${surname}`, address: head.address, fatherName: head.name };
  });
  return [head, ...members];
}

/**
 * Each function draws only what the person does not bring along, such as a bank or an amount.
 * Where the first parameter is `_`, nothing is drawn at all.
 */
export const TEMPLATES: Readonly<
  Record<string, (random: Draw, subject: Subject, variant: Variant) => Shape>
> = {
  aadhaar: (_, { name, fatherName, dob, aadhaar, address }) => ({
    docType: 'Identity',
    originalName: 'aadhaar-card.pdf',
    truth: { aadhaar_number: aadhaar.replaceAll(' ', ''), owner_name: name },
    header: ['GOVERNMENT OF INDIA', 'UNIQUE IDENTIFICATION AUTHORITY OF INDIA'],
    pairs: [
      ['Name', name],
      ['Father', fatherName],
      ['DOB', dob],
      ['Aadhaar Number', aadhaar],
      ['Address', address],
    ],
  }),
  pan: (_, { name, fatherName, dob, pan }) => ({
    docType: 'Identity',
    originalName: 'pan-card.pdf',
    truth: { pan_number: pan, owner_name: name },
    header: ['INCOME TAX DEPARTMENT', 'GOVERNMENT OF INDIA'],
    pairs: [
      ['Name', name],
      ["Father's Name", fatherName],
      ['Date of Birth', dob],
      ['Permanent Account Number', pan],
    ],
  }),
  passport: (_, { name, dob, passport }) => ({
    docType: 'Travel',
    originalName: 'passport.pdf',
    truth: { passport_number: passport, owner_name: name },
    header: ['REPUBLIC OF INDIA', 'MINISTRY OF EXTERNAL AFFAIRS'],
    pairs: [
      ['Passport No', passport],
      ['Surname', name.split(' ')[1]],
      ['Given Name', name.split(' ')[0]],
      ['Date of Birth', dob],
      ['Place of Issue', 'Pune'],
    ],
  }),
  bankStatement(random, { name, account, address }, variant) {
    const bank = variant.bank ?? pick(random, BANKS);
    const month = variant.month ?? `November ${YEAR}`;
    return {
      docType: 'Banking',
      originalName: `statement-${month.replace(/\s/g, '-').toLowerCase()}.pdf`,
      truth: { account_number: account, owner_name: name },
      header: [bank.toUpperCase(), 'ACCOUNT STATEMENT'],
      pairs: [
        ['Account Holder', name],
        ['Account Number', account],
        ['Statement Period', `01 ${month} to 30 ${month}`],
        ['Address', address],
        ['Closing Balance', `${between(random, 10_000, 90_000)}.00`],
      ],
    };
  },
  invoice(random, { name, address }, variant) {
    const company = variant.company ?? pick(random, COMPANIES);
    const number = variant.number ?? `INV-${YEAR}-${digits(random, 4)}`;
    return {
      docType: 'Financial',
      originalName: `invoice-${number.toLowerCase()}.pdf`,
      truth: { invoice_number: number, provider_name: company },
      header: [company.toUpperCase(), 'TAX INVOICE'],
      pairs: [
        ['Invoice Number', number],
        ['Invoice Date', `18/09/${YEAR}`],
        ['Billed To', name],
        ['Address', address],
        ['Total', `${between(random, 1000, 50_000)}.00`],
      ],
    };
  },
  policy: (random, { name, dob, policy, address }) => ({
    docType: 'Insurance',
    originalName: 'policy-schedule.pdf',
    truth: { policy_number: policy, owner_name: name },
    header: [pick(random, INSURERS).toUpperCase(), 'POLICY SCHEDULE'],
    pairs: [
      ['Policy Number', policy],
      ['Policyholder', name],
      ['Date of Birth', dob],
      ['Address', address],
    ],
  }),
  // The month is expected in lower case: it goes unchanged into the file name and is put in
  // capitals for the heading.
  payslip: (random, { name, employeeId, uan }, { month = 'november' }) => ({
    docType: 'Employment',
    originalName: `payslip-${month}.pdf`,
    truth: { employee_id: employeeId, uan, owner_name: name },
    header: [pick(random, COMPANIES).toUpperCase(), `PAYSLIP ${month.toUpperCase()} ${YEAR}`],
    pairs: [
      ['Employee Name', name],
      ['Employee ID', employeeId],
      ['UAN', uan],
      ['Net Pay', `${between(random, 30_000, 60_000)}.00`],
    ],
  }),
  // Brings `lines` and no `pairs`, so `render` is not called and the text is the same whatever
  // layout is asked for.
  letter: (random, { name }) => ({
    docType: 'Correspondence',
    originalName: 'letter.pdf',
    truth: { owner_name: name },
    lines: [
      pick(random, COMPANIES).toUpperCase(),
      '',
      `Dear ${name},`,
      '',
      'Thank you for your recent request. Your contact preferences were updated as requested',
      'and apply to every message that our customer services send from now on.',
      '',
      'Yours sincerely,',
      'Customer Services',
    ],
  }),
};

export const templateNames = Object.keys(TEMPLATES);

/** The lines of a page. A value that is absent is left out with its label. */
export function render(
  layout: string,
  header: readonly string[],
  pairs: readonly LabelledValue[],
  random: Draw,
): string[] {
  // The cast is needed because this filter does not narrow the tuple. The layouts below count
  // `place` within this list, so `inline[place]` is the same pair.
  const told = pairs.filter(([, value]) => value !== undefined) as [string, string][];
  const inline = told.map(([label, value]) => `${label}: ${value}`);
  switch (layout) {
    case 'stacked':
      // Label and value are tied by their position alone: the third label belongs to the third
      // value.
      return [...header, '', ...told.map(([label]) => label), '', ...told.map(([, value]) => value)];
    case 'bare':
      // People's names lose their label and other values keep it. The pattern matches inside a
      // word, so 'Surname' and 'Policyholder' count, but 'Billed To' does not.
      return [
        ...header,
        '',
        ...told.map(([label, value], place) =>
          /name|father|holder/i.test(label) ? value : (inline[place] ?? ''),
        ),
      ];
    case 'dual_script':
      // A heading with a Hindi form takes two lines, Hindi first. One without yields an empty
      // list, which `flat` removes.
      return [
        ...header.flatMap((line) => [DEVANAGARI.get(line) ?? [], line].flat()),
        '',
        ...told.map(([label], place) => {
          const hindi = DEVANAGARI.get(label);
          return hindi ? `${hindi}/ ${inline[place]}` : (inline[place] ?? '');
        }),
      ];
    case 'furniture': {
      // These draws happen in this layout only, so the same seed puts the noise in other places
      // than it does elsewhere.
      const pages = between(random, 1, 3);
      const printedOn = `Printed on ${between(random, 10, 18)}/09/${YEAR}`;
      return [
        `Page 1 of ${pages}`,
        ...header,
        '',
        ...inline,
        '',
        'This is a computer generated document.',
        printedOn,
        'Page 1',
      ];
    }
    default:
      return [...header, '', ...inline];
  }
}

/**
 * The default id names template, seed and noise. Documents that differ only in subject, layout or
 * variant need ids of their own to be told apart.
 */
export function generateDocument({
  template,
  subject,
  seed = 1,
  noise = 'clean',
  layout: wantedLayout,
  variant = {},
  id = `${template}-${seed}-${noise}`,
}: {
  readonly template: string;
  readonly subject: Subject;
  readonly seed?: number;
  readonly noise?: NoiseLevel;
  readonly layout?: string;
  readonly variant?: Variant;
  readonly id?: string;
}): GeneratedDocument {
  const random = createRandom(seed);
  const build = TEMPLATES[template];
  if (!build) throw new Error(`Unknown template: ${template}`);
  const { header = [], pairs, lines: finished = [], ...shape } = build(random, subject, variant);
  // A layout is drawn only if none was asked for. With seed 1 the aadhaar template has drawn
  // nothing before this, so the first draw of 0.00006 picks 'inline'.
  const layout = wantedLayout ?? (pairs ? pick(random, LAYOUTS) : 'lines');
  const lines = pairs ? render(layout, header, pairs, random) : finished;
  return {
    ...shape,
    id,
    template,
    noise,
    layout,
    rawText: scanned(lines, noise, random),
    cleanText: lines.join('\n'),
  };
}

/** One account, month after month. */
export function monthlySeries(
  subject: Subject,
  {
    count = 6,
    seed = 1,
    noise = 'clean',
    layout = 'inline',
  }: {
    readonly count?: number;
    readonly seed?: number;
    readonly noise?: NoiseLevel;
    readonly layout?: string;
  } = {},
): GeneratedDocument[] {
  // Spreads the seeds so that series do not overlap: six months with seed 1 use 100 to 105, and
  // seed 2 starts at 200. A `count` above twelve still gives twelve.
  return MONTHS.slice(0, count).map((month, index) =>
    generateDocument({
      template: 'bankStatement',
      subject,
      seed: seed * 100 + index,
      noise,
      layout,
      variant: { month: `${month} ${YEAR}`, bank: 'Meridian Bank' },
      id: `stmt-${month.toLowerCase()}-s${seed}-${noise}`,
    }),
  );
}

/** The same page, put on the scanner once more. */
export function rescan(
  document: GeneratedDocument,
  { seed = 1, noise = 'light' }: { readonly seed?: number; readonly noise?: NoiseLevel } = {},
): GeneratedDocument {
  // Starts from the clean text, so the noise of the first scan is not carried over. `truth` and
  // layout remain those of the source.
  return {
    ...document,
    id: `${document.id}-rescan-${noise}-${seed}`,
    noise: `${noise}-rescan`,
    rawText: scanned(document.cleanText.split('\n'), noise, createRandom(seed)),
  };
}

function scanned(lines: readonly string[], level: NoiseLevel, random: Draw): string {
  return addNoise(addStructuralNoise(lines, level, random).join('\n'), level, random);
}

/** Here and there a line runs on in the one before it. */
export function addStructuralNoise(lines: readonly string[], level: NoiseLevel, random: Draw): string[] {
  if (level === 'clean') return [...lines];
  const read: string[] = [];
  // The first line has none before it and uses no draw. A blank line that is joined just
  // disappears, as `trimEnd` takes the added space away.
  for (const line of lines)
    if (read.length > 0 && random() < JOINED_LINE[level]) read.push(`${read.pop()} ${line}`.trimEnd());
    else read.push(line);
  return read;
}

/** Misread characters; on a bad scan also lost lines and other spaces. */
export function addNoise(text: string, level: NoiseLevel, random: Draw): string {
  if (level === 'clean') return text;
  let read = text;
  const edits = level === 'heavy' ? between(random, 4, 4) : between(random, 1, 2);
  for (let edit = 0; edit < edits; edit++) {
    const [sign, becomes] = CONFUSIONS[choose(random, CONFUSIONS.length)] ?? ['', ''];
    const places = placesOf(sign, read);
    // The attempt is spent even if the sign does not occur, so `edits` is an upper limit. A later
    // edit may also undo an earlier one, since '0' and 'O' turn into each other.
    if (places.length === 0) continue;
    const place = places[choose(random, places.length)] ?? 0;
    // Both sides may differ in length: in 'modern' the 'rn' at place 4 becomes 'm', which gives
    // 'modem'.
    read = read.slice(0, place) + becomes + read.slice(place + sign.length);
  }
  if (level !== 'heavy') return read;
  // Lines are lost after the misreadings; the first one always stays.
  const kept = read
    .split('\n')
    .filter((_, index) => index === 0 || random() > LOST_LINE)
    .join('\n');
  // Drawn once for the page, so all labels get the same spacing.
  return kept.replaceAll(': ', random() > 0.5 ? ':  ' : ' : ');
}

function placesOf(sign: string, text: string): number[] {
  const places: number[] = [];
  // Continues one place after each hit, so overlapping ones count: 'vvv' has 'vv' at 0 and 1. The
  // sign must not be empty, because an empty one would be found at the end of the text without
  // end.
  for (let place = text.indexOf(sign); place >= 0; place = text.indexOf(sign, place + 1)) places.push(place);
  return places;
}

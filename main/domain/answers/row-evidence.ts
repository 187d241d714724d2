import { namesOnlyRoles } from '@korvano/shared/names/role-words.ts';
import { type AnswerKind, canAnswer, valuesFor } from './answer-kinds.ts';
import { type AskedWord, isMeant, stemOf } from './asked-words.ts';
import { type AskedQuestion, extraOf, NO_SUMS, OTHER, type Own, wordsIn } from './own-words.ts';
import type { Statement } from './statements.ts';

const NAMES: ReadonlySet<AnswerKind> = new Set(['name', 'doer', 'choice', 'place']);
const OF_HEAD: ReadonlySet<AnswerKind> = new Set(['name', 'doer', 'value']);
/** The caption tells what they are: "412 kWh", "Order number". */
const TOLD_WITH_CAPTION: ReadonlySet<AnswerKind> = new Set(['usage', 'limit', 'phone']);
/** A number that is no sum. */
const NO_SUM = /^(?!.*\d[.,]\d\d\b)[^$£€]*\d/;
/** "3,92,500" */
const ROUND_SUM = /^\d{1,3}(?:,\d{2,3})+(?:\/-)?$/;
const IS_SUM = /^(?:amount|total|price|cost|sum)s?$/i;
/** Below "Year to date" no sum is that of this month, nor of the paper. */
const OF_YEAR = /\b(?:year[ -]to[ -]date|ytd|cumulative)\b/i;
/** Each row with a day in it has one. */
const YEAR = /^(?:19|20)\d\d$/;
const IS_YEAR = /^(?:year|ytd|far|date|annual|total|cumulative)/;
const CURRENCY = /[$£€¥₹]|\b[A-Z]{3}\b|\bRs\b/;
const SUM_ALONE = /^(?:[$£€¥₹₦₱] ?\d[\d.,]*|\d[\d.,]*[.,]\d\d)$/;
/** "103 kWh x $0.05" is a part of what was used. */
const PRICED = /\d \S+ [x@] /;
const ONE_NAME = /^(?:The )?\p{L}{3,}$/u;
const CAPTION = /\b(?:address|date|period|number|e-?mail|phone|signature|code|amount|total|payment)\b/i;
/** Beside one signature stands whose the next one is. */
const IS_ROLE =
  /^\(|^(?:chair\p{L}*|secretary|treasurer|director|manager|principal|head|registrar|bursar|witness)\b/iu;
const PROPER_NAME = /^(?:\p{Lu}[\p{L}.'’&-]*,? ?){2,}/u;
/** "Roadside assistance  $100 each incident" */
const LIMIT = /(?<!\d)\d{1,7}(?!\d)|\b(?:yes|no|none|unlimited)\b/i;
/** "Vehicle 4" is the fourth one. */
const QUANTITY = /^(?:qty|quantity|menge)$/i;
const NUMBER_OF = /^(?:number|qty|quantity|count|hrs?)$/i;
/** Alone they ask for that of the whole paper. */
const GENERAL = /^(?:total|amount|sum|price|balance|tax|fee|charge|charged|billed|cost|pay|paid|payment)s?$/;
const OF_ANY_TABLE =
  /^(?:total|amount|sum|price|balance|tax|fee|charged|usd|eur|gbp|chf|cad|grand|due|to|pay|payable|the|your|rm|rs|description|details|item|qty|quantity|unit|rate|value|date|service|name|ext|\d+)s?$/iu;
/** "Date of death" tells when somebody died, and neither of what nor where. */
const ATTRIBUTES: readonly (readonly [RegExp, ReadonlySet<AnswerKind>])[] = [
  [/^(?:date|day)$/i, new Set<AnswerKind>(['time', 'date', 'duration', 'clock', 'frequency'])],
  [/^place$/i, new Set<AnswerKind>(['place'])],
  [/^numbers?$/i, new Set<AnswerKind>(['value', 'phone', 'count', 'choice', 'usage', 'any', 'name', 'doer'])],
];
/** "Total incl. GST", "before tax": of what a sum is told to hold, or not to hold, it tells nothing. */
const HELD_IN_SUM =
  /(?:(?<!, )\b|\b(?=before|after))(?:(?:incl|excl|inc)\b\.?|including|excluding|(?:in|ex)clusive of|with|without|before|after|net of)(?: of| any)? ?(\p{L}+)|(\p{L}+) (?:in|ex)clu(?:sive|ded)\b/giu;
/** "Payable to: Invoice date" */
const ONLY_CAPTION =
  /^[\p{L} /,]*\b(?:address|date|number|code|amount|period|names?|sex|nationality|remarks|birth)$/iu;
/** A sum beside "deposits" does not say that they are insured. */
const OF_COVER = /cover|insur|limit|benefit|deductib|polic|plan|assist|liabil/i;
/** "GST NO" says no to nothing. */
const SAYS_WHETHER = /^(?:yes|no|none|unlimited)\b(?!\.? ?\d)/i;
const FIT = 0.2;
const EXTRA_WORD = 0.05;

/** A row of a form or table answers with its values when its caption names what was asked for, and nothing else. */
export function inRow(statement: Statement, asked: AskedQuestion): Own | null {
  const { text, caption, values, heading } = statement;
  const { words, kind } = asked;
  // The caption may tell it: "Electricity used (412 kWh)", "You may be billed".
  const isRound = kind === 'amount' && ROUND_SUM.test(values);
  const found = isRound ? [values] : valuesFor(kind, TOLD_WITH_CAPTION.has(kind) ? text : values);
  if (found ? found.length === 0 : !canTell(statement, kind)) return null;
  if (!fits(statement, asked)) return null;

  // "Investigations (lab, ultrasound, ECG) 7,850.00" tells the price of none of them.
  const said = wordsIn(kind === 'amount' ? text.replace(/\([^()]*[,&][^()]*\)/g, '') : text);
  if (!isOwnAddress(caption, asked)) return null;
  // A cleaner is bought, and cleaning is done.
  const isTool = (word: AskedWord, one: string) =>
    kind === 'amount' && word.word.endsWith('ing') && /ers?$/i.test(one);
  const own = new Set(
    words.filter((word) =>
      said.some(
        (one, place) =>
          isMeant(word, one) &&
          !isTool(word, one) &&
          !isPartOfName(word, said, place) &&
          !(found && isReferredTo(said, place)),
      ),
    ),
  );
  if (
    kind === 'amount' &&
    [...own].every((word) => word.isOptional || YEAR.test(word.word) || isHeldInSum(text, word))
  )
    return null;
  const captions = wordsIn(caption);
  const extra = extraOf(captions, words);
  if (
    ATTRIBUTES.some(
      ([names, kinds]) =>
        captions.some((one) => names.test(one)) &&
        !kinds.has(kind) &&
        !words.some(({ word }) => names.test(word)),
    )
  )
    return null;
  if (!names(captions, extra, asked, found !== null)) return null;
  // "Levy   Normal rate S$300.00"
  if (kind === 'amount' && extraOf(wordsIn(values), words).some((one) => OTHER.test(one))) return null;
  if (kind === 'count' && (new Set(found).size > 1 || !counts(statement, words[0]))) return null;
  // "Hose, stove and first refill" cost more than a refill.
  if (kind === 'amount' && extra.length > 0 && /\p{L}, .*\band\b/iu.test(caption)) return null;
  // "Time" alone is that of anything.
  if (extra.length > 0 && [...own].every((word) => word.isOptional)) return null;
  if (words.every(({ word }) => GENERAL.test(word)) && !isGeneral(`${caption} ${statement.row}`)) return null;
  const columns = wordsIn(heading);
  if (
    kind === 'amount' &&
    !CURRENCY.test(values) &&
    columns.some((one) => NO_SUMS.test(one)) &&
    !columns.some((one) => IS_SUM.test(one))
  )
    return null;
  if (kind === 'amount' && OF_YEAR.test(statement.row) && !words.some(({ word }) => IS_YEAR.test(word)))
    return null;
  return {
    words: own,
    isBelowHeading: extra.length === 0 && found !== null,
    isNamed: extra.length === 0 && captions.some((one) => words.some((word) => isMeant(word, one))),
    fit: FIT - EXTRA_WORD * extra.length,
    // "Who were the witnesses?" has more than one answer.
    value:
      kind === 'name' && words.some(({ word }) => word.endsWith('s')) ? '' : (found?.join(' ') ?? values),
    text,
  };
}

/** What stands beside "Code" or "Employer ID number (EIN)" is neither a sum nor somebody's telephone. */
const NAMES_CODE = /\b(?:codes?|ids?|identification|EIN)\b(?: numbers?)?\W*$/i;

/** Nobody is called on a "Policy number". */
const OTHER_NUMBER =
  /^(?!.*(?:phone|tel|mobile|fax|line|call|contact|service|toll)).*\b(?:numbers?|no|#)(?!\p{L})/iu;

/** Nobody can speak there. */
const OF_MACHINE = /\b(?:fax|text ?phone|minicom|tty|tdd)\b/i;

/** "VAT (7.5%)" has lost its sum. */
const ONLY_RATE = /^\([\d.,]+ ?%\)\W*$/;
/** "GST 9%" does not tell how much it is. */
const IS_RATE = /^[\d.,]+ ?%\W*$/;
const IS_TAX = /\b(?:gst|vat|tax|mwst|ust|iva|tva|hst)\b/i;
/** "RENEWAL NOTICE   July 1, 2026": the day of a notice is not that of a renewal. */
const OF_PAPER =
  /\b(?:notice|letter|certificate|confirmation|reminder|report|statement|agreement|disclosure|schedule|summary|policy)$/i;
const TELLS_DAY = /\b(?:date|day|due|issued|on|by|until|from|since|valid|of)\b/i;
/** "Tax on taxable income" is not that income. */
const OF_TAX = /\btax on\b/i;

/** "Insured: Ada Byron" does not tell what a policy covers. */
const WHO_IS_INSURED = /^(?:named )?insured(?: name| person)?\W*$/i;

/** Whether the values can be what such a question asks for. */
function fits({ text, caption, values }: Statement, { words, kind }: AskedQuestion): boolean {
  const isAsked = (name: string) => words.some(({ word }) => word === name);
  if ((kind === 'amount' || kind === 'phone') && NAMES_CODE.test(caption)) return false;
  if (kind === 'phone' && OTHER_NUMBER.test(caption)) return false;
  if (kind === 'phone' && OF_MACHINE.test(caption) && !words.some(({ word }) => OF_MACHINE.test(word)))
    return false;
  if (WHO_IS_INSURED.test(caption) && !NAMES.has(kind)) return false;
  if (isAsked('date') && !/\d/.test(values)) return false;
  if (isAsked('code') && (CURRENCY.test(values) || /^(?:with|from|ask|see)\b/i.test(values))) return false;
  // "Landlord’s   Visual" has lost what of theirs it is.
  if (NAMES.has(kind) && /['’]s$/.test(caption)) return false;
  // "Employer PAYE reference   5 Student loan": the number of the next box
  if (kind === 'value' && ['reference', 'serial'].some(isAsked) && /^\d{1,2}\W*$/.test(values)) return false;
  if (kind === 'amount' && (ONLY_RATE.test(values) || (IS_RATE.test(values) && IS_TAX.test(caption))))
    return false;
  if ((kind === 'time' || kind === 'date') && OF_PAPER.test(caption) && !TELLS_DAY.test(caption))
    return false;
  if (OF_TAX.test(caption) && !isAsked('tax')) return false;
  if (kind === 'value' && isAsked('number') && (PRICED.test(text) || isDay(values))) return false;
  // "Rooms 1" tells how many there are.
  if (kind === 'value' && isAsked('number') && /s\W*$/i.test(caption) && /^\d{1,2}$/.test(values))
    return false;
  // The day by which an invoice is due is not its own.
  if (/\bdue date\W*$/i.test(caption) && isAsked('invoice') && !isAsked('due')) return false;
  // Where to write to somebody is told by an address, and not by a name.
  if (kind === 'place' && words.some(({ isDeed }) => isDeed))
    return /\d/.test(values.replace(/\([^()]*\)/g, ''));
  if (kind === 'usage') return !PRICED.test(text);
  if (kind === 'value' && isAsked('number') && !NO_SUM.test(values)) return false;
  // "Recipient’s name   3 Distributions" goes on with the next box.
  if (isAsked('name') && /^\d/.test(values)) return false;
  if (kind === 'value' && isAsked('account') && /^\d{1,2}$/.test(values)) return false;
  // "Who is Ada Byron?" is not told by "Name: Ada Byron".
  return /\d/.test(values) || extraOf(wordsIn(values.replace(/\([^()]*\)/g, '')), words).length > 0;
}

const isDay = (values: string): boolean =>
  valuesFor('date', values)?.length === 1 && /^\W*(?:\d{1,2}\W+)?\p{L}{3,9}\W+[\d, ]+\W*$/u.test(values);

/** Belongings are property, and "property damage" is another thing; a "return received" refunds nothing. */
const isPartOfName = (asked: AskedWord, said: readonly string[], place: number): boolean => {
  const next = said[place + 1] ?? '';
  const isOtherWord = stemOf((said[place] ?? '').toLowerCase()) !== stemOf(asked.word);
  return (
    isOtherWord &&
    (/^damage$/i.test(next) || (asked.word === 'refund' && /^(?:received|filed|submitted|date)$/i.test(next)))
  );
};

/** "Questions (not payments)", "Holding after this purchase", "Minibus from the hotel" */
const isReferredTo = (said: readonly string[], place: number): boolean =>
  /^not?$/i.test(said[place - 1] ?? '') ||
  /\b(?:(?:after|before) (?:this|the|your|each|every)|(?:from|near)(?: the)?)$/i.test(
    said.slice(Math.max(0, place - 2), place).join(' '),
  );

const isHeldInSum = (text: string, asked: AskedWord): boolean =>
  [...text.matchAll(HELD_IN_SUM)].some(([, behind, before]) => isMeant(asked, behind ?? before ?? ''));

/** Whoever asks whom to write to does not look for their own address. */
const isOwnAddress = (caption: string, { words, kind }: AskedQuestion): boolean =>
  !(
    (kind === 'email' || kind === 'phone') &&
    words.some(({ isDeed }) => isDeed) &&
    /^(?:your )?(?:e-?mail address|mobile|home|daytime|primary)\b/i.test(caption)
  );

/** Whether the values answer a question that no sum, day or number does. */
function canTell({ text, values, heading }: Statement, kind: AnswerKind): boolean {
  if (kind === 'choice' && /^\d+$/.test(values)) return true;
  // "Registration mark: LN19 KXB" names nobody.
  if (kind === 'name' && /^(?=.*\d)[\p{Lu}\d -]+$/u.test(values)) return false;
  if (NAMES.has(kind))
    return (
      !CAPTION.test(values) &&
      !(kind !== 'place' && IS_ROLE.test(values)) &&
      !namesOnlyRoles(values) &&
      (PROPER_NAME.test(values) || ONE_NAME.test(values))
    );
  // "How was it shipped?" asks for no sum.
  if (kind === 'any' && SUM_ALONE.test(values)) return false;
  if ((kind === 'any' || kind === 'value') && ONLY_CAPTION.test(values)) return false;
  return (
    (kind === 'cover' &&
      (SAYS_WHETHER.test(values) || (LIMIT.test(values) && OF_COVER.test(`${text} ${heading}`)))) ||
    canAnswer(kind, text)
  );
}

/** "Oil level" also names the "Pre-service oil level", but the "sub total" is another one than the total. */
function names(
  captions: readonly string[],
  extra: readonly string[],
  { words, kind }: AskedQuestion,
  hasValue: boolean,
): boolean {
  if (extra.some((one) => OTHER.test(one))) return false;
  const isOfHead = OF_HEAD.has(kind) && words.some((word) => isMeant(word, captions.at(-1) ?? ''));
  return hasValue || extra.length === 0 || isOfHead;
}

const counts = ({ text, values, heading }: Statement, counted: AskedWord | undefined): boolean =>
  wordsIn(heading).some((one) => QUANTITY.test(one)) ||
  (!CURRENCY.test(values) &&
    wordsIn(text).some(
      (one) => NUMBER_OF.test(one) || (one.endsWith('s') && counted !== undefined && isMeant(counted, one)),
    ));

/** The total of fire and theft is not the total. */
const isGeneral = (text: string): boolean => wordsIn(text).every((word) => OF_ANY_TABLE.test(word));

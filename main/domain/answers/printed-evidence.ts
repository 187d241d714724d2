import type { Evidence } from './evidence.ts';
import { PRINTED_THINGS, type PrintedForm, type PrintedThing } from './printed-things.ts';

/** A thing that was asked for, with the captions that announce it. */
export interface AskedThing {
  readonly form: PrintedForm;
  readonly captions: readonly string[];
}

interface Part {
  readonly text: string;
  readonly start: number;
}

const FRAME = /^(?:(?:what|which) (?:is|was|are|were)|how (?:much|high) (?:is|was|are|were)|when is|and)\b/;
const ARTICLE = /^(?:the|my|our|his|her|its|your|this|an?)\s/;
const OF_PAPER =
  / (?:on|of|in|for) (?:it|this|(?:the|this|my) (?:bill|invoice|letter|document|paper|statement|card|passport|licen[cs]e|policy|contract|lease))$/;

const MONTH =
  '(?:jan|sty|feb|f[ée]v|lut|m[aä]r|apr|avr|abr|kwi|ma[iyjg]|jun|juin|giu|cze|jul|juil|lug|lip|aug|ao[uû]|ago|sie|sep|set|wrz|o[ckt]t|out|paź|nov|lis|de[cz]|d[ée]c|dic|gru)\\p{L}*\\.?';
const FORMS: Readonly<Record<PrintedForm, RegExp>> = {
  sum: /^(?:(?!QTY|PCS|NOS)[A-Z]{3} ?|(?:[A-Z]{1,2})?[$£€¥₹₦₱] ?|Rs\.? ?|RM? ?|N)?[-+]?(?:\d{1,2}(?:,\d{2})+,\d{3}|\d{1,3}(?:[.,' ]?\d{3})*)(?:[.,]\d{1,2})?(?: ?(?:[A-Z]{3}\b|€|zł|%))?(?![\d%])/u,
  date: new RegExp(
    `^(?:(?:on|by|am|le|el) )?(?:\\d{1,2} ?[./-] ?\\d{1,2} ?[./-] ?\\d{2,4}|\\d{4}[./-]\\d\\d[./-]\\d\\d|\\d{1,2}(?:st|nd|rd|th|er|\\.)? ?(?:de )?${MONTH}(?:,? (?:de )?\\d{4})?|${MONTH} \\d{1,2}(?:st|nd|rd|th)?(?:,? \\d{4})?|(?:with)?in \\d+ days)(?!\\d)`,
    'iu',
  ),
  code: /^[A-Z]{2}\d\d(?: ?[A-Z\d]{4}){3,7}(?: ?[A-Z\d]{1,3})?(?![\p{L}\d])|^(?=[\p{Lu}\d/. ()+-]*\d{3})[\p{Lu}\d(+](?:[\p{Lu}\d/.()-]| (?=[\d(]))*[\p{Lu}\d](?!\p{Ll})/u,
  name: /^\p{Lu}[\p{L}'’.-]+(?:,? \p{Lu}[\p{L}'’.-]+){0,4}$/u,
  size: /^\d[\d.,]* ?(?:ha|hectares?|m²|m2|qm|sqm|sq\.? ?\p{L}+|square \p{L}+|acres?|ft²)(?!\p{L})/iu,
  word: /^[\p{L}\d'’"”.,-]{1,10}(?: (?:cm|m|ft|in|\d+["”]?))?$/u,
};
const IS_SUM = /[$£€¥₹₦₱%]|\b(?:[A-Z]{3}|Rs|RM)\b|zł|^N\d|[.,]\d\d\b/;
/** Another caption is no value. */
const CAPTION_WORD =
  /\b(?:names?|surname|date|sex|type|code|no|number|place|authority|category|signature|since|expires|class|status|address|total|amount)\b/i;

const captionsOf = ({ captions }: PrintedThing): readonly string[] => captions.join('|').split('|');

/** The thing that papers print beside a caption, where the question, in English, asks for nothing else. */
export function askedThing(question: string): AskedThing | undefined {
  const asked = question
    .toLowerCase()
    .replace(/[?!.,]+\s*$/, '')
    .replace(/\bwhat['’]s\b/, 'what is')
    .replaceAll("'", '’')
    .replace(/\s+/g, ' ')
    .trim();
  const named = asked.replace(FRAME, '').trim().replace(ARTICLE, '').replace(OF_PAPER, '').trim();
  const thing = PRINTED_THINGS.find(
    (one) => one.asks?.test(asked) || (named !== asked && captionsOf(one).includes(named)),
  );
  return thing && { form: thing.form, captions: captionsOf(thing) };
}

/** Of several sums in a row none can be told to be meant. */
const SEVERAL_SUMS = /\d[.,]\d\d\b.*\d[.,]\d\d\b|(?:^| )- .*\d/;

/**
 * What stands in the text beside the captions of a thing, or alone below them. A caption with several sums beside it gives
 * one without a value: another one is then no more sure to be meant.
 */
export function findPrinted(text: string, { form, captions }: AskedThing): Evidence[] {
  const caption = captionPattern(captions);
  const lines = linesOf(text);
  return lines.flatMap((parts, row) =>
    parts.flatMap((part, column): Evidence[] => {
      const found = caption.exec(part.text)?.[0];
      // "Installment fee  Total: $8.00" is no total of the paper.
      const before = parts[column - 1]?.text ?? '';
      if (found === undefined || (/^\W*total\W*$/i.test(found) && /\p{L}$/u.test(before))) return [];
      const rest = part.text.slice(found.length);
      const below = lines[row + 1];
      const next = parts[column + 1];
      // "Credit limit: EUR      4,000.00"
      const isCurrency = form === 'sum' && /^(?:[A-Z]{3}|[$£€])$/.test(rest);
      const value =
        rest && !isCurrency
          ? { text: rest, start: part.start + found.length }
          : (next ?? (below?.length === parts.length ? below[column] : undefined));
      const others = value === next ? parts[column + 2] : rest ? next : undefined;
      const isOneOfSeveral = form === 'sum' && others && /^[^\p{L}]*\d[.,]\d\d\b/u.test(others.text);
      const told = value && (isOneOfSeveral ? '' : readValue(value.text, form));
      if (!value || told === undefined) return [];
      const end = value.start + told.length;
      return [
        {
          text: `${found.trim().replace(/^[^\p{L}\p{N}]+/u, '')} ${told}`,
          start: part.start,
          end,
          share: 1,
          order: 1.5,
          value: form === 'sum' ? told.replace(/\D/g, '') : told,
          isSure: true,
        },
      ];
    }),
  );
}

function readValue(text: string, form: PrintedForm): string | undefined {
  if (form === 'sum' && SEVERAL_SUMS.test(text)) return '';
  const value = FORMS[form].exec(text)?.[0].trim();
  if (!value) return undefined;
  if (form === 'sum' && !IS_SUM.test(text.slice(0, value.length + 4))) return undefined;
  return (form === 'name' || form === 'word') && CAPTION_WORD.test(value) ? undefined : value;
}

const patterns = new Map<string, RegExp>();

/** At the start of a line or column, be it numbered, or of a thing that has a share in brackets: "USt. (19 %)". */
function captionPattern(captions: readonly string[]): RegExp {
  const all = captions
    .map((one) => one.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replaceAll('’', "['’]"))
    .sort((one, other) => other.length - one.length)
    .join('|');
  const known = patterns.get(all);
  if (known) return known;
  const pattern = new RegExp(
    `^(?:[^/]{2,40} / )?[^\\p{Script=Latin}\\p{N}]*(?:\\d{1,2}[a-d]?\\.? )?(?:(?:your|ihre?|votre|total) )?(?:${all})(?![\\p{L}\\p{N}])\\.?(?: ?/ ?[\\p{L}’' ]{2,40}?(?= ?\\(|$))?(?: ?\\([^)]{1,12}\\)| ?@? ?\\d{1,2}(?:[.,]\\d+)? ?%)?(?: ?[:#=–-]|[ .]*) *`,
    'iu',
  );
  patterns.set(all, pattern);
  return pattern;
}

/** A field that begins behind the value of another one: "BIC: ABCDEF22 Credit limit: EUR" */
const NEXT_FIELD = /(?<=[\p{Lu}\d]) (?=\p{Lu}\p{Ll}[^:\d]{1,40}:)/u;

const COLUMNS = /(?!\|\s)(?:(?!\s{2}|\t|\s\|\s).)+/gu;

function linesOf(text: string): Part[][] {
  let start = 0;
  return text.split('\n').flatMap((line) => {
    const from = start;
    start += line.length + 1;
    const parts = [...line.matchAll(COLUMNS)].flatMap(({ 0: raw, index }) => {
      let at = from + index;
      return raw.split(NEXT_FIELD).flatMap((field) => {
        const begin = at + field.length - field.trimStart().length;
        at += field.length + 1;
        return field.trim() ? [{ text: field.trim(), start: begin }] : [];
      });
    });
    return parts.length > 0 ? [parts] : [];
  });
}

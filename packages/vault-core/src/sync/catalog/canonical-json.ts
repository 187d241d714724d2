/**
 * Canonical JSON, version 1: one text for every value. Stored seals and digests were computed over this text,
 * so the form is frozen; another form would be a new version beside it.
 */

/** The greatest depth of a value; the top value stands at 0. */
export const MAX_DEPTH = 128;

export type CanonicalValue =
  null | boolean | number | string | CanonicalValue[] | { [key: string]: CanonicalValue };

export class CanonicalJsonError extends Error {
  override readonly name = 'CanonicalJsonError';
}

const utf8Encoder = new TextEncoder();

/** The UTF-8 bytes of a text; a lone surrogate becomes U+FFFD. */
export function utf8(text: string): Uint8Array {
  return utf8Encoder.encode(text);
}

export function utf8Length(text: string): number {
  return utf8(text).length;
}

export function hasLoneSurrogate(text: string): boolean {
  // With the u flag a surrogate pair is one character, so only a lone half matches.
  return /[\ud800-\udfff]/u.test(text);
}

/** True only for a plain key/value record: no array, byte array, date or object of a class. */
export function isPlainObject(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || prototype === Object.prototype;
}

/** The one text that stands for a value. Throws `CanonicalJsonError` for anything outside the value model. */
export function canonicalize(value: unknown): string {
  return encode(value, 0);
}

export function canonicalBytes(value: unknown): Uint8Array {
  return utf8(canonicalize(value));
}

function encode(value: unknown, depth: number): string {
  if (depth > MAX_DEPTH) throw new CanonicalJsonError('nesting too deep');
  if (value === null || typeof value === 'boolean') return String(value);
  if (typeof value === 'string') return quote(value);
  if (typeof value === 'number') return encodeInteger(value);
  if (Array.isArray(value)) return `[${Array.from(value, (item) => encode(item, depth + 1)).join()}]`;
  if (isPlainObject(value)) {
    let members = '';
    // The default order of `sort` is that of UTF-16 code units.
    for (const key of Object.keys(value).sort())
      members += `${members && ','}${quote(key)}:${encode(value[key], depth + 1)}`;
    return `{${members}}`;
  }
  throw new CanonicalJsonError(`unsupported value of type ${kindOf(value)}`);
}

/** Ids and names of members: nothing in them is escaped. */
const PLAIN_TEXT = /^[ !#-[\]-~]*$/;

/** `JSON.stringify` escapes a well-formed string exactly as the canonical form does. */
function quote(text: string): string {
  if (PLAIN_TEXT.test(text)) return `"${text}"`;
  if (hasLoneSurrogate(text)) throw new CanonicalJsonError('lone surrogate');
  return JSON.stringify(text);
}

function encodeInteger(value: number): string {
  if (!Number.isSafeInteger(value)) throw new CanonicalJsonError('non-integer or unsafe number');
  if (Object.is(value, -0)) throw new CanonicalJsonError('negative zero');
  return String(value);
}

function kindOf(value: unknown): string {
  return typeof value === 'object' ? (value?.constructor?.name ?? 'object') : typeof value;
}

/**
 * The value of a received text, under rules that give every accepted text exactly one meaning. Layout is free:
 * blanks, member order and optional escapes vanish when the value is encoded again.
 * Throws `CanonicalJsonError` with the offset, in UTF-16 code units, at which reading stopped.
 */
export function parseStrict(text: string): CanonicalValue {
  if (typeof text !== 'string') throw new CanonicalJsonError('input is not a string');
  return new StrictReader(text).readText();
}

const ESCAPES: Readonly<Record<string, string>> = {
  '"': '"',
  '\\': '\\',
  '/': '/',
  b: '\b',
  f: '\f',
  n: '\n',
  r: '\r',
  t: '\t',
};

const LITERALS = [
  ['true', true],
  ['false', false],
  ['null', null],
] as const;

const BLANKS = /[ \t\n\r]*/y;
const FOUR_HEX_DIGITS = /[0-9a-fA-F]{4}/y;
/** All that stand for themselves in a string: everything from the blank on but the quote and the backslash. */
const PLAIN_CHARACTERS = /[ !#-[\]-\uffff]*/y;

/** More characters than any safe integer has; no longer digits are looked at. */
const LONGEST_INTEGER = 32;

class StrictReader {
  readonly #text: string;
  #offset = 0;

  constructor(text: string) {
    this.#text = text;
  }

  readText(): CanonicalValue {
    const value = this.#readValue(0);
    this.#skipBlanks();
    if (this.#offset < this.#text.length) this.#fail('trailing content');
    return value;
  }

  #fail(message: string): never {
    throw new CanonicalJsonError(`${message} at ${this.#offset}`);
  }

  /** Moves past `character` when it comes next, and says whether it did. */
  #take(character: string): boolean {
    if (this.#text[this.#offset] !== character) return false;
    this.#offset += 1;
    return true;
  }

  /** Moves past what a sticky pattern matches here. */
  #match(pattern: RegExp): string {
    pattern.lastIndex = this.#offset;
    const matched = pattern.exec(this.#text)?.[0] ?? '';
    this.#offset += matched.length;
    return matched;
  }

  #skipBlanks(): void {
    this.#match(BLANKS);
  }

  #readValue(depth: number): CanonicalValue {
    if (depth > MAX_DEPTH) this.#fail('nesting too deep');
    this.#skipBlanks();
    if (this.#take('{')) return this.#readObject(depth);
    if (this.#take('[')) return this.#readArray(depth);
    if (this.#take('"')) return this.#readString();
    if (/[-0-9]/.test(this.#text.charAt(this.#offset))) return this.#readInteger();
    for (const [word, value] of LITERALS) {
      if (!this.#text.startsWith(word, this.#offset)) continue;
      this.#offset += word.length;
      return value;
    }
    return this.#fail('unexpected token');
  }

  #readObject(depth: number): CanonicalValue {
    const members = new Map<string, CanonicalValue>();
    this.#skipBlanks();
    if (this.#take('}')) return {};
    for (;;) {
      this.#skipBlanks();
      if (!this.#take('"')) this.#fail('expected object key');
      const key = this.#readString();
      if (members.has(key)) this.#fail(`duplicate key "${key}"`);
      this.#skipBlanks();
      if (!this.#take(':')) this.#fail('expected ":"');
      members.set(key, this.#readValue(depth + 1));
      this.#skipBlanks();
      // `fromEntries` makes even `__proto__` an ordinary member.
      if (this.#take('}')) return Object.fromEntries(members);
      if (!this.#take(',')) this.#fail('expected "," or "}"');
    }
  }

  #readArray(depth: number): CanonicalValue {
    const items: CanonicalValue[] = [];
    this.#skipBlanks();
    if (this.#take(']')) return items;
    for (;;) {
      items.push(this.#readValue(depth + 1));
      this.#skipBlanks();
      if (this.#take(']')) return items;
      if (!this.#take(',')) this.#fail('expected "," or "]"');
    }
  }

  /** Reads on from behind the opening quote. */
  #readString(): string {
    let value = '';
    for (;;) {
      value += this.#match(PLAIN_CHARACTERS);
      if (this.#take('"')) break;
      if (this.#take('\\')) value += this.#readEscape();
      else
        this.#fail(this.#offset < this.#text.length ? 'unescaped control character' : 'unterminated string');
    }
    if (hasLoneSurrogate(value)) this.#fail('lone surrogate');
    return value;
  }

  #readEscape(): string {
    if (this.#take('u')) {
      const digits = this.#match(FOUR_HEX_DIGITS);
      if (!digits) this.#fail('invalid unicode escape');
      return String.fromCharCode(Number.parseInt(digits, 16));
    }
    const character = ESCAPES[this.#text.charAt(this.#offset)];
    if (character === undefined) this.#fail('invalid escape');
    this.#offset += 1;
    return character;
  }

  #readInteger(): number {
    const ahead = this.#text.slice(this.#offset, this.#offset + LONGEST_INTEGER);
    const [, literal, fraction] = /^(-?(?:0|[1-9][0-9]*))([.eE])?/.exec(ahead) ?? [];
    if (literal === undefined) this.#fail('invalid number');
    if (fraction) this.#fail('non-integer number');
    if (literal === '-0') this.#fail('negative zero');
    const value = Number(literal);
    if (!Number.isSafeInteger(value)) this.#fail('unsafe integer');
    this.#offset += literal.length;
    return value;
  }
}

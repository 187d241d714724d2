/**
 * The binary form of the browser's protocol: CBOR in which every map and list stands in an envelope that tells its
 * size. Byte arrays travel as they are.
 */
const ENVELOPE = Buffer.from([0xd8, 0x18]);
const MAP_START = Buffer.from([0xbf]);
const LIST_START = Buffer.from([0x9f]);
const END = Buffer.from([0xff]);
const BYTES_TAG = Buffer.from([0xd6]);
const NULL = Buffer.from([0xf6]);
const FALSE = Buffer.from([0xf4]);
const TRUE = Buffer.from([0xf5]);

/** Bytes of an envelope's head: two for its tag, five for the size of what follows. */
export const ENVELOPE_HEAD = 7;

const MAJOR = { unsigned: 0, negative: 1, bytes: 2, text: 3 } as const;

/** Members without a value are left out. The parts are meant to be written one after the other. */
export function encode(message: object): Buffer[] {
  return encodeValue(message);
}

/** The size of the whole message that begins here, of which at least the envelope's head must be there. */
export function messageSize(start: Buffer): number {
  if (start[0] !== ENVELOPE[0] || start[1] !== ENVELOPE[1])
    throw new Error('The browser speaks another protocol than expected.');
  return start.readUInt32BE(3) + ENVELOPE_HEAD;
}

/** Byte arrays in the result are views of the message. */
export function decode(message: Buffer): unknown {
  return new Decoder(message).readValue();
}

function encodeValue(value: unknown): Buffer[] {
  if (value === null || value === undefined) return [NULL];
  if (typeof value === 'boolean') return [value ? TRUE : FALSE];
  if (typeof value === 'number') return [encodeNumber(value)];
  if (typeof value === 'string') {
    const text = Buffer.from(value, 'utf8');
    return [encodeHead(MAJOR.text, text.length), text];
  }
  if (value instanceof Uint8Array)
    return [
      BYTES_TAG,
      encodeHead(MAJOR.bytes, value.length),
      Buffer.from(value.buffer, value.byteOffset, value.byteLength),
    ];
  if (Array.isArray(value)) return envelop([LIST_START, ...value.flatMap(encodeValue), END]);
  const members = Object.entries(value).filter(([, member]) => member !== undefined);
  return envelop([
    MAP_START,
    ...members.flatMap(([key, member]) => [...encodeValue(key), ...encodeValue(member)]),
    END,
  ]);
}

function envelop(parts: Buffer[]): Buffer[] {
  const size = Buffer.allocUnsafe(5);
  size[0] = 0x5a;
  size.writeUInt32BE(
    parts.reduce((total, part) => total + part.length, 0),
    1,
  );
  return [ENVELOPE, size, ...parts];
}

function encodeNumber(value: number): Buffer {
  if (Number.isInteger(value) && Math.abs(value) < 2 ** 31)
    return value >= 0 ? encodeHead(MAJOR.unsigned, value) : encodeHead(MAJOR.negative, -value - 1);
  const encoded = Buffer.allocUnsafe(9);
  encoded[0] = 0xfb;
  encoded.writeDoubleBE(value, 1);
  return encoded;
}

function encodeHead(major: number, length: number): Buffer {
  const first = major << 5;
  if (length < 24) return Buffer.from([first | length]);
  if (length < 0x100) return Buffer.from([first | 24, length]);
  const head = Buffer.allocUnsafe(5);
  head[0] = first | 26;
  head.writeUInt32BE(length, 1);
  return head;
}

class Decoder {
  readonly #bytes: Buffer;
  #position = 0;

  constructor(bytes: Buffer) {
    this.#bytes = bytes;
  }

  readValue(): unknown {
    const first = this.#readByte();
    switch (first) {
      case 0xd8:
        this.#position += ENVELOPE_HEAD - 1;
        return this.readValue();
      case 0xd6:
        return this.#readBytes(this.#readLength(this.#readByte() & 31));
      case 0xf4:
        return false;
      case 0xf5:
        return true;
      case 0xf6:
        return null;
      case 0xfb:
        this.#position += 8;
        return this.#bytes.readDoubleBE(this.#position - 8);
      case 0xbf:
        return this.#readMap();
      case 0x9f:
        return this.#readList();
    }
    const length = this.#readLength(first & 31);
    switch (first >> 5) {
      case MAJOR.unsigned:
        return length;
      case MAJOR.negative:
        return -length - 1;
      case MAJOR.text:
        return this.#readBytes(length).toString('utf8');
      case MAJOR.bytes:
        // Texts that are not plain come as UTF-16.
        return this.#readBytes(length).toString('utf16le');
    }
    throw new Error(`The browser sent an unknown value (${first}).`);
  }

  #readMap(): Record<string, unknown> {
    const map: Record<string, unknown> = {};
    while (!this.#atEnd()) {
      const key = String(this.readValue());
      map[key] = this.readValue();
    }
    return map;
  }

  #readList(): unknown[] {
    const list: unknown[] = [];
    while (!this.#atEnd()) list.push(this.readValue());
    return list;
  }

  #atEnd(): boolean {
    if (this.#bytes[this.#position] !== END[0]) return false;
    this.#position++;
    return true;
  }

  #readByte(): number {
    return this.#bytes.readUInt8(this.#position++);
  }

  #readBytes(length: number): Buffer {
    this.#position += length;
    return this.#bytes.subarray(this.#position - length, this.#position);
  }

  #readLength(info: number): number {
    if (info < 24) return info;
    const size = 2 ** (info - 24);
    this.#position += size;
    const start = this.#position - size;
    return size === 8 ? Number(this.#bytes.readBigUInt64BE(start)) : this.#bytes.readUIntBE(start, size);
  }
}

/** What messages of the session bus are made of. Each value begins at a multiple of its unit. */
export interface Value {
  readonly unit: 1 | 4 | 8;
  readonly bytes: Buffer;
}

const byte = (value: number): Value => ({ unit: 1, bytes: Buffer.of(value) });

export function number(value: number): Value {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32LE(value);
  return { unit: 4, bytes };
}

export const text = (value: string): Value => ({
  unit: 4,
  bytes: join([number(Buffer.byteLength(value)), { unit: 1, bytes: Buffer.from(`${value}\0`) }]),
});

/** The types of other values, each a letter or a few. */
export const types = (letters: string): Value => ({
  unit: 1,
  bytes: Buffer.from(`${String.fromCharCode(letters.length)}${letters}\0`),
});

export const struct = (...values: readonly Value[]): Value => ({ unit: 8, bytes: join(values) });

export function list(first: Value, ...others: readonly Value[]): readonly Value[] {
  const bytes = join([first, ...others]);
  return [number(bytes.length), { unit: first.unit, bytes }];
}

function join(values: readonly Value[]): Buffer {
  let length = 0;
  const parts = values.flatMap(({ unit, bytes }) => {
    const gap = -length & (unit - 1);
    length += gap + bytes.length;
    return [Buffer.alloc(gap), bytes];
  });
  return Buffer.concat(parts);
}

const [PATH, INTERFACE, MEMBER, REPLY_TO, DESTINATION, TYPES] = [1, 2, 3, 5, 6, 8];
const [CALL, ERROR] = [1, 3];
const [LITTLE_ENDIAN, VERSION] = ['l'.charCodeAt(0), 1];
const HEAD_LENGTH = 16;

/** Asks a service for what its one object does. The answer names the call by its number. */
export function packCall(
  id: number,
  service: string,
  member: string,
  typesOfValues: string,
  values: readonly Value[],
): Buffer {
  const body = join(values);
  const field = (code: number, type: string, value: Value) => struct(byte(code), types(type), value);
  return join([
    ...[LITTLE_ENDIAN, CALL, 0, VERSION].map(byte),
    number(body.length),
    number(id),
    ...list(
      field(PATH, 'o', text(`/${service.replaceAll('.', '/')}`)),
      field(INTERFACE, 's', text(service)),
      field(MEMBER, 's', text(member)),
      field(DESTINATION, 's', text(service)),
      field(TYPES, 'g', types(typesOfValues)),
    ),
    { unit: 8, bytes: body },
  ]);
}

export interface Heard {
  readonly length: number;
  readonly isError: boolean;
  /** The number of the call that is answered; 0 for a signal. */
  readonly replyTo: number;
  /** What a signal is called. */
  readonly member: string;
  /** The first value, where that is one. */
  readonly number: number;
}

/** The first message of the bytes; undefined until all of it has come. */
export function readMessage(bytes: Buffer): Heard | undefined {
  if (bytes.length < HEAD_LENGTH) return undefined;
  const fieldsEnd = HEAD_LENGTH + bytes.readUInt32LE(12);
  const body = nextStruct(fieldsEnd);
  const length = body + bytes.readUInt32LE(4);
  if (bytes.length < length) return undefined;
  const fields = readFields(bytes.subarray(0, fieldsEnd));
  return {
    length,
    isError: bytes[1] === ERROR,
    replyTo: Number(fields.get(REPLY_TO) ?? 0),
    member: String(fields.get(MEMBER) ?? ''),
    number: length >= body + 4 ? bytes.readUInt32LE(body) : 0,
  };
}

const nextStruct = (at: number): number => Math.ceil(at / 8) * 8;

function readFields(head: Buffer): ReadonlyMap<number, string | number> {
  const fields = new Map<number, string | number>();
  for (let at = HEAD_LENGTH; at < head.length; at = nextStruct(at)) {
    const code = head.readUInt8(at);
    const type = head.toString('latin1', at + 2, at + 3);
    at += 4;
    const value = type === 'g' ? head.readUInt8(at) : head.readUInt32LE(at);
    at += type === 'g' ? 1 : 4;
    if (type === 'u') fields.set(code, value);
    else {
      fields.set(code, head.toString('utf8', at, at + value));
      at += value + 1;
    }
  }
  return fields;
}

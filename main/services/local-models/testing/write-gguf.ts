import { writeFileSync } from 'node:fs';

/** A value of a model file's head. A plain number is a whole one. */
export type GgufValue =
  | string
  | number
  | boolean
  | { readonly real: number }
  | { readonly strings: readonly string[] }
  | { readonly integers: readonly number[] }
  | { readonly reals: readonly number[] };

export interface Tensor {
  readonly name: string;
  /** Columns first. */
  readonly dimensions: readonly number[];
  readonly type: 'f32' | 'f16';
  /** The value at a place; all zeros when left out. */
  readonly at?: (row: number, column: number) => number;
}

const TYPES = { whole: 4, integer: 5, real: 6, flag: 7, string: 8, list: 9 };
const ALIGNMENT = 32;

/** Writes a model file in the format that the llama.cpp programs read. */
export function writeGguf(
  path: string,
  head: Readonly<Record<string, GgufValue>>,
  tensors: readonly Tensor[],
): void {
  const entries = Object.entries(head).flatMap(([key, value]) => [text(key), encode(value)]);
  const descriptions: Buffer[] = [];
  const contents: Buffer[] = [];
  let offset = 0;
  for (const tensor of tensors) {
    const { name, dimensions, type } = tensor;
    descriptions.push(text(name), uint32(dimensions.length), ...dimensions.map(uint64));
    descriptions.push(uint32(type === 'f32' ? 0 : 1), uint64(offset));
    const content = encodeTensor(tensor);
    contents.push(content);
    offset += content.length;
  }
  const start = [Buffer.from('GGUF'), uint32(3), uint64(tensors.length), uint64(Object.keys(head).length)];
  const beginning = Buffer.concat([...start, ...entries, ...descriptions]);
  writeFileSync(path, Buffer.concat([beginning, padding(beginning.length), ...contents]));
}

function encodeTensor({ dimensions: [columns = 0, ...others], type, at }: Tensor): Buffer {
  const rows = others.reduce((product, size) => product * size, 1);
  const size = type === 'f32' ? 4 : 2;
  const length = columns * rows * size;
  const bytes = Buffer.alloc(length + padding(length).length);
  if (!at) return bytes;
  for (let row = 0; row < rows; row += 1)
    for (let column = 0; column < columns; column += 1) {
      const place = (row * columns + column) * size;
      if (type === 'f32') bytes.writeFloatLE(at(row, column), place);
      else bytes.writeUInt16LE(halfPrecision(at(row, column)), place);
    }
  return bytes;
}

function encode(value: GgufValue): Buffer {
  if (typeof value === 'string') return Buffer.concat([uint32(TYPES.string), text(value)]);
  if (typeof value === 'boolean') return Buffer.concat([uint32(TYPES.flag), Buffer.from([value ? 1 : 0])]);
  if (typeof value === 'number') return Buffer.concat([uint32(TYPES.whole), uint32(value)]);
  if ('real' in value) return Buffer.concat([uint32(TYPES.real), float32(value.real)]);
  if ('strings' in value) return list(TYPES.string, value.strings.map(text));
  if ('integers' in value) return list(TYPES.integer, value.integers.map(uint32));
  return list(TYPES.real, value.reals.map(float32));
}

function list(type: number, items: readonly Buffer[]): Buffer {
  return Buffer.concat([uint32(TYPES.list), uint32(type), uint64(items.length), ...items]);
}

function uint32(value: number): Buffer {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32LE(value);
  return bytes;
}

function uint64(value: number): Buffer {
  const bytes = Buffer.alloc(8);
  bytes.writeBigUInt64LE(BigInt(value));
  return bytes;
}

function float32(value: number): Buffer {
  const bytes = Buffer.alloc(4);
  bytes.writeFloatLE(value);
  return bytes;
}

function text(value: string): Buffer {
  const bytes = Buffer.from(value, 'utf8');
  return Buffer.concat([uint64(bytes.length), bytes]);
}

const padding = (length: number): Buffer => Buffer.alloc((ALIGNMENT - (length % ALIGNMENT)) % ALIGNMENT);

/** The bits of a number in 16 of them; a tiny one becomes 0. */
function halfPrecision(value: number): number {
  const bits = float32(value).readUInt32LE();
  const exponent = ((bits >> 23) & 255) - 112;
  return exponent <= 0 ? 0 : ((bits >>> 16) & 0x8000) | (exponent << 10) | ((bits >> 13) & 0x3ff);
}

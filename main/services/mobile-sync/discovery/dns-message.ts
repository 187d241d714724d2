/** The little of DNS that answering in the local network takes. Whatever comes in may be hostile. */
export interface DnsQuery {
  readonly id: number;
  readonly names: readonly string[];
  /** The questions as they came, for an answer that has to repeat them. */
  readonly questions: Uint8Array;
  readonly questionCount: number;
}

export type DnsRecord = { readonly name: string; readonly ttl: number } & (
  | { readonly type: 'PTR'; readonly target: string }
  | { readonly type: 'SRV'; readonly port: number; readonly target: string }
  | { readonly type: 'TXT'; readonly texts: readonly string[] }
  | { readonly type: 'A'; readonly address: string }
);

const TYPES = { A: 1, PTR: 12, TXT: 16, SRV: 33 };
const INTERNET = 1;
const HEADER_LENGTH = 12;
const IS_ANSWER = 0x8000;
const AUTHORITATIVE_ANSWER = 0x8400;
const MAX_QUESTIONS = 32;
const MAX_LABELS = 32;

/** Null for answers, and for what is no message. */
export function parseQuery(packet: Buffer): DnsQuery | null {
  if (packet.length < HEADER_LENGTH || packet.readUInt16BE(2) & IS_ANSWER) return null;
  const questionCount = packet.readUInt16BE(4);
  if (questionCount > MAX_QUESTIONS) return null;
  const names: string[] = [];
  let position = HEADER_LENGTH;
  for (let question = 0; question < questionCount; question++) {
    const name = readName(packet, position);
    if (!name || name.end + 4 > packet.length) return null;
    names.push(name.text);
    position = name.end + 4;
  }
  return {
    id: packet.readUInt16BE(0),
    names,
    questionCount,
    questions: packet.subarray(HEADER_LENGTH, position),
  };
}

/** An answer to everybody, or to one sender that needs its own question and number back. */
export function buildAnswer(records: readonly DnsRecord[], query?: DnsQuery): Buffer {
  const header = Buffer.alloc(HEADER_LENGTH);
  header.writeUInt16BE(query?.id ?? 0, 0);
  header.writeUInt16BE(AUTHORITATIVE_ANSWER, 2);
  header.writeUInt16BE(query?.questionCount ?? 0, 4);
  header.writeUInt16BE(records.length, 6);
  return Buffer.concat([header, query?.questions ?? new Uint8Array(), ...records.map(recordBytes)]);
}

function recordBytes(record: DnsRecord): Buffer {
  const data = dataOf(record);
  const fixed = Buffer.alloc(10);
  fixed.writeUInt16BE(TYPES[record.type], 0);
  fixed.writeUInt16BE(INTERNET, 2);
  fixed.writeUInt32BE(record.ttl, 4);
  fixed.writeUInt16BE(data.length, 8);
  return Buffer.concat([nameBytes(record.name), fixed, data]);
}

function dataOf(record: DnsRecord): Buffer {
  switch (record.type) {
    case 'PTR':
      return nameBytes(record.target);
    case 'SRV': {
      const fixed = Buffer.alloc(6);
      fixed.writeUInt16BE(record.port, 4);
      return Buffer.concat([fixed, nameBytes(record.target)]);
    }
    case 'TXT':
      return Buffer.concat(record.texts.map(textBytes));
    case 'A':
      return Buffer.from(record.address.split('.').map(Number));
  }
}

const nameBytes = (name: string): Buffer =>
  Buffer.concat([...name.split('.').map(textBytes), Buffer.alloc(1)]);

/** One length byte stands before each text: 255 bytes is all that fits. */
function textBytes(text: string): Buffer {
  const bytes = Buffer.from(text, 'utf8').subarray(0, 255);
  return Buffer.concat([Buffer.of(bytes.length), bytes]);
}

/** A name may go on elsewhere in the packet, but only further in front: so it ends. */
function readName(packet: Buffer, start: number): { text: string; end: number } | null {
  const labels: string[] = [];
  let position = start;
  let end = -1;
  while (labels.length < MAX_LABELS) {
    const length = packet[position];
    if (length === undefined) return null;
    if (length === 0) return { text: labels.join('.'), end: end === -1 ? position + 1 : end };
    if (length >= 0xc0) {
      const next = packet[position + 1];
      if (next === undefined) return null;
      const target = ((length & 0x3f) << 8) | next;
      if (target >= position) return null;
      if (end === -1) end = position + 2;
      position = target;
    } else {
      if (length > 63 || position + 1 + length > packet.length) return null;
      labels.push(packet.toString('utf8', position + 1, position + 1 + length));
      position += 1 + length;
    }
  }
  return null;
}

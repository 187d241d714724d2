import { expect, test } from 'vitest';
import { decodeText } from './decode-text.ts';

const windows = (text: string) => Buffer.from(text.replaceAll('€', '\x80'), 'latin1');
const utf8 = (text: string) => Buffer.from(text, 'utf8');
const DAMAGED = Buffer.from([0xff]);
/** "Счет за март" as Windows writes it in Russia. */
const RUSSIAN = Buffer.from('d1f7e5f220e7e020ece0f0f2', 'hex');

test.each([
  ['UTF-8', utf8('Prämie 12 €'), 'Prämie 12 €'],
  ['UTF-8 with its mark', utf8('\uFEFFPrämie'), 'Prämie'],
  ['UTF-16', Buffer.from('\uFEFFGrüß', 'utf16le'), 'Grüß'],
  ['UTF-16 of the other order', Buffer.from('\uFEFFGrüß', 'utf16le').swap16(), 'Grüß'],
  ['the encoding of Windows', windows('Prämie;Gebühr;12,50 €'), 'Prämie;Gebühr;12,50 €'],
  ['that encoding, with one plain letter in two', windows('Été à Nîmes'), 'Été à Nîmes'],
  ['damaged UTF-8', Buffer.concat([utf8('Prämie für März'), DAMAGED]), 'Prämie für März\uFFFD'],
  ['UTF-8 that was damaged before', utf8('Pr\uFFFDmie, Geb\uFFFDhr'), 'Pr\uFFFDmie, Geb\uFFFDhr'],
  ['the encoding of another alphabet', RUSSIAN, '\uFFFD'.repeat(4) + ' \uFFFD\uFFFD ' + '\uFFFD'.repeat(4)],
  [
    'the encoding of Polish',
    Buffer.from('£ód\x9F; zap³aty 12 z³', 'latin1'),
    expect.not.stringMatching(/[£³]/),
  ],
  [
    'a web page in that one',
    Buffer.concat([utf8('<table class="bill"><tr><td>'), RUSSIAN, utf8('</td></tr></table>')]),
    expect.stringContaining('\uFFFD'),
  ],
])('a text in %s', (_encoding, bytes, text) => {
  expect(decodeText(bytes)).toEqual(text);
});

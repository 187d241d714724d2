import { expect, test } from 'vitest';
import { splitAtWords } from './match-words.ts';

test.each([
  ['Your policies and apolicy', 'policies to', ['Your ', 'policies', ' and apolicy']],
  ['居民生活用电电费通知单', '电费', ['居民生活用电', '电费', '通知单']],
  ['検針日25日です', '25日', ['検針日', '25日', 'です']],
  ['ใบแจ้งค่าไฟฟ้า', 'ค่าไฟฟ้า', ['ใบแจ้ง', 'ค่าไฟฟ้า', '']],
  ['यह बिजली का बिल', 'बिजली', ['यह ', 'बिजली', ' का बिल']],
])('in %j the words of %j are marked', (text, query, pieces) => {
  expect(splitAtWords(text, query)).toEqual(pieces);
});

import { expect, test } from 'vitest';
import { mayHideDayToPay } from './unread-letters.ts';

test.each([
  ['การไฟฟ้านครหลวง\nใบแจ้งค่าไฟฟ้า นายสมชาย ใจดี\nรวมเงินที่ต้องชำระ 1,245.50 บาท', true],
  ['الشركة السعودية للكهرباء\nفاتورة الكهرباء\nالمبلغ المستحق ٣٤٥٫٥٠ ريال', true],
  ['Свидетельство о рождении\nИванов Сергей Петрович\nродился 18.01.1987', false],
  ['Stadtwerke Bremen, Rechnung über Strom und Gas: 145,20 Euro (Счёт)', false],
])('a bill of which no day to pay may have been understood: %j', (text, expected) => {
  expect(mayHideDayToPay(text)).toBe(expected);
});

import { expect, test } from 'vitest';
import { mayHideDayToPay } from './unread-letters.ts';

test.each([
  ['การไฟฟ้านครหลวง\nใบแจ้งค่าไฟฟ้า นายสมชาย ใจดี\nรวมเงินที่ต้องชำระ 1,245.50 บาท ภายใน 15 กุมภาพันธ์ 2570', true],
  ['الشركة السعودية للكهرباء\nفاتورة الكهرباء\nالمبلغ المستحق ٣٤٥٫٥٠ ريال\nآخر موعد ٢٠٢٧/٠٢/١٥', true],
  ['Газпром межрегионгаз\nКвитанция на оплату газа\nК оплате: 1245,50 руб. до 15.02.2027', true],
  ['Свидетельство о рождении\nИванов Сергей Петрович\nродился 18.01.1987', false],
  ['ร้านอาหารบ้านไทย เมนูอาหาร เปิดทุกวัน 10:00\nผัดไทย 80.00 บาท ต้มยำกุ้ง 150.00 บาท', false],
  [`家乐福超市收银小票 ${'苹果牛奶面包鸡蛋'.repeat(5)} 合计：37.50元 微信支付 2026年12月20日`, false],
  ['Stadtwerke Bremen, Rechnung über Strom und Gas: 145,20 Euro (Счёт)', false],
])('a bill of which no day to pay may have been understood: %j', (text, expected) => {
  expect(mayHideDayToPay(text, '2026-12-30')).toBe(expected);
});

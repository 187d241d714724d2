import { expect, test } from 'vitest';
import { asksAgain } from './asks-again.ts';

test.each([
  ['A friendly reminder: please pay £45.00 by 28 January 2027.', true],
  ['The camp fee is put back to 28 January 2027.', true],
  ['Zahlungserinnerung: Bitte überweisen Sie 45,00 € bis zum 28.01.2027.', true],
  ['Sauf erreur, votre paiement de 45,00 € ne nous est pas parvenu : relance no 1.', true],
  ['Sollecito di pagamento della fattura 118', true],
  ['HERINNERING\n\nMevrouw Hartley, wilt u € 63,00 betalen vóór 13 januari 2027?', true],
  ['Please pay £22.00 by 1 February 2027. Just a reminder that there is no meeting on 18 January.', false],
  ['Rechnungsbetrag 56,00 €\nWir erinnern daran, dass die Kita am 18. Januar geschlossen bleibt.', false],
  ['Here is the bill for February. Please pay £45.00 by 28 February 2027.', false],
  ['Rechnung Februar. Bei Verzug berechnen wir 5,00 € Mahngebühr.', false],
  ['A reminder fee of £5.00 is added to what is paid late.', false],
])('%s', (text, isAgain) => {
  expect(asksAgain(text)).toBe(isAgain);
});

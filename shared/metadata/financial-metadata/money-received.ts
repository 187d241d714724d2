import { kindsOf } from '../../document-schema/kinds/paper-families.ts';
import { expressionOfNames, isEnglish } from '../../document-schema/paper-names.ts';
import { wholeWords } from '../../text/word-patterns.ts';

const PAYSLIP = kindsOf('payslip');
const FOREIGN_NAME = wholeWords(expressionOfNames(PAYSLIP, (name) => !isEnglish(name)));
const NAME = wholeWords(expressionOfNames(PAYSLIP, isEnglish));
const OF_EMPLOYMENT = PAYSLIP[0]?.besides;
const GROSS = /\bgross (?:pay|salary|earnings|wages)\b/i;
const NET = /\bnet (?:pay|salary|earnings|wages)\b/i;
/** A paper says at its head what it is. */
const HEAD = 1000;

/** Whether the paper tells somebody what they get: whatever it calls "payable", they don't have to pay it. */
export function tellsOfPay(text: string): boolean {
  const head = text.slice(0, HEAD);
  const isPayslip = FOREIGN_NAME.test(head) || (NAME.test(head) && (OF_EMPLOYMENT?.test(text) ?? true));
  return isPayslip || (GROSS.test(text) && NET.test(text));
}

import { kindsOf } from '../../document-schema/kinds/paper-families.ts';
import { expressionOfNames } from '../../document-schema/paper-names.ts';
import { wholeWords } from '../../text/word-patterns.ts';

const PAYSLIP = wholeWords(expressionOfNames(kindsOf('payslip')));
const GROSS = /\bgross (?:pay|salary|earnings|wages)\b/i;
const NET = /\bnet (?:pay|salary|earnings|wages)\b/i;
/** A paper says at its head what it is. */
const HEAD = 1000;

/** Whether the paper tells somebody what they get: whatever it calls "payable", they don't have to pay it. */
export function tellsOfPay(text: string): boolean {
  return PAYSLIP.test(text.slice(0, HEAD)) || (GROSS.test(text) && NET.test(text));
}

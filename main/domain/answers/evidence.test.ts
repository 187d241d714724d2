/*
 * Asks questions of two sample papers, a lease and an insurance policy, and pins down which
 * statement answers each, or that none does. Both go through the same helper, which returns the
 * best sure statement or null. The questions lean on the exact wording and line breaks of the
 * samples, so a changed line there can turn several cases.
 */
import { expect, it } from 'vitest';
import { answerKindOf } from './answer-kinds.ts';
import { askedWords } from './asked-words.ts';
import { findEvidence } from './evidence.ts';

/**
 * "New" and "Avalon." stand on two lines, and the answer about the law must join them. "Oil tank"
 * and "AIR PUMP 28.67" each hold half of "oil pump", and must not add up to a price for it.
 */
const LEASE = `LEASE OF THE MILL COTTAGE
LANDLORD: Agnes B. Fairweather
ENTRY BY LANDLORD
The landlord may enter with a day's notice in writing.
SECURITY DEPOSIT
The tenant leaves a deposit of 1,250.75 EUR with the landlord, who returns it within 21 days of the last.
The tenant is responsible for minor repairs under Rs. 500.
The landlord may keep what is needed to repay damages and unpaid bills from the sum that was left.
This lease is governed by the laws of the Free State of New
Avalon.
Oil tank, yearly check
AIR PUMP 28.67
Next meter reading: 14 May 2027`;

function answer(question: string, text = LEASE): string | null {
  const kind = answerKindOf(question);
  const words = askedWords(question, kind).map((word) => ({ ...word, weight: 1 }));
  // "Lease" is passed as what is known of the paper, for the policy too. No length is given, which
  // counts as 0, so neither text is treated as long.
  return findEvidence({ text }, { words, kind }, 'Lease').find(({ isSure }) => isSure)?.text ?? null;
}

it.each([
  ['Who is the landlord?', 'LANDLORD: Agnes B. Fairweather'],
  ['How much is the deposit?', expect.stringContaining('1,250.75 EUR')],
  ['When do I get the deposit back?', expect.stringContaining('within 21 days')],
  ['Who pays for repairs?', 'The tenant is responsible for minor repairs under Rs. 500.'],
  ['Which law applies?', expect.stringContaining('New Avalon.')],
  ['When is the next meter reading?', expect.stringContaining('14 May 2027')],
])('%s', (question, expected) => {
  // toEqual and not toBe, which compares by identity and would fail on the stringContaining
  // matchers.
  expect(answer(question)).toEqual(expected);
});

// The tenant is spoken of in several sentences and named in none; garden, fine and smoking do not
// occur at all.
it.each([
  'How much was the oil pump?',
  'Is the garden included?',
  'What is the fine for smoking?',
  'Who is the tenant?',
])('%s is not answered', (question) => {
  expect(answer(question)).toBeNull();
});

const POLICY = `Policy number          Excess you pay
AB-4471-X              £250.00

WHAT’S NOT COVERED
We will not pay for:
• Tyres damaged by braking, punctures or cuts
• Loss of fuel

Fire and theft    £400.00
If you lose your keys, we will pay up to £500 for new locks, and a fee of £35 applies to each claim.
We may cancel this policy by sending you seven days’ notice in writing.
The policyholder may drive any car that is insured with us.
Your appointment is on:
3 September 2027 at 10:30
Please send your payment at least 7 days before the due date of the premium.
Your car is also insured while it stands in your private garage.
Cheques over £20,000 require two signatures.
This letter confirms that Ada (born 11/03/2017) has joined the 2nd grade.
Premium for six months  £403.20
Know what to do if you smell gas.
If you smell gas, leave the house and call 0800 4471 188.`;

// The nulls have a tempting line each can be mistaken for, or none at all: 11/03/2017 is when Ada
// was born, £20,000 is a limit for cheques, and it is "we" who may cancel. "Premium for six months
// £403.20" matches SPAN, so it does not tell the cost of one month. For the smell of gas, the
// earlier "Know what to do" must lose to the line that says what to do.
it.each([
  ['Is a puncture covered?', expect.stringContaining('We will not pay for: • Tyres')],
  ['How much is the excess?', expect.stringContaining('£250.00')],
  ['How much is the fee for a claim?', expect.stringContaining('£35')],
  ['When is the appointment?', 'Your appointment is on: 3 September 2027 at 10:30'],
  ['Who may drive the car?', 'The policyholder may drive any car that is insured with us.'],
  ['Is the garage covered?', null],
  ['When is the premium due?', null],
  ['How much is the cheque?', null],
  ['Can I cancel the policy?', null],
  ['When did Ada join?', null],
  ['How much does it cost a month?', null],
  ['What do I do if I smell gas?', 'If you smell gas, leave the house and call 0800 4471 188.'],
  ['How much is the fuel?', null],
  ['How long is the policy valid?', null],
  ['What is the total?', null],
])('of a policy: %s', (question, expected) => {
  expect(answer(question, POLICY)).toEqual(expected);
});

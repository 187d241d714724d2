/*
 * Puts one question to one short text and checks that nothing passes for its answer unless the
 * text plainly tells it. A helper finds the kind of the question, draws its words with the help of
 * that kind, runs the evidence search and keeps the best statement that is marked as sure. Most
 * cases expect none; a few show that a true answer still gets through. The last table goes past
 * the search and compares two sentences directly.
 */
import { expect, it } from 'vitest';
import { answerKindOf } from './answer-kinds.ts';
import { askedWords } from './asked-words.ts';
import { tellDifferently } from './certainty.ts';
import { findEvidence } from './evidence.ts';

/**
 * One sentence of 111 characters in which "fine" starts at index 98: behind FRONT (90), yet well
 * within OF_ONE_THING (240). So the place of the word decides, and not the length of the sentence;
 * a new wording must keep both.
 */
const MENTIONED =
  'Whoever breaks one of the promises made here, be it by word or by deed, on purpose or not, pays a fine of $500.';

function answer(question: string, text: string, documentLength: number): string | undefined {
  const kind = answerKindOf(question);
  const words = askedWords(question, kind).map((word) => ({ ...word, weight: 1 }));
  // Evidence comes sorted by its order, so the first sure one is the best of those that are sure,
  // even if an unsure one stands before it. Undefined means that nothing was found, or that all of
  // it is in doubt.
  return findEvidence({ text, documentLength }, { words, kind }, '').find(({ isSure }) => isSure)?.text;
}

it('takes a word far behind in a sentence for what it is about in a letter, and not in a long contract', () => {
  expect(answer('How much is the fine?', MENTIONED, 900)).toBe(MENTIONED);
  // 30,000 is above LONG (5000) and 900 is not, so isMentionedInPassing has a say only here: 98 is
  // more than 90, and the fine is held to be mentioned by the way.
  expect(answer('How much is the fine?', MENTIONED, 30_000)).toBeUndefined();
});

// Near misses: a text may hold words of the question, or a value of the right kind, and still tell
// something else. "Vested 0% 25% 50% 75%" has four shares, where isMixedUp lets a row have one;
// "Expiration Date" at the end of a row has lost its value.
it.each([
  ['When does it expire?', 'Effective Date: 04/07/2027 Expiration Date'],
  ['How much interest did I get?', 'Interest   - - - 20.69'],
  ['How much tax was withheld?', 'Social tax and tips Social tax withheld   37160.56 538.83'],
  ['What is my taxable income?', 'Federal Income Tax   $536.49'],
  ['Who is Ada Byron?', 'Name: Ada M. Byron'],
  [
    'How do I report an outage?',
    'When you report an outage, our system knows your address by your phone number.',
  ],
  ['How many kWh did I use?', 'For the first 103 kWh x $0.05   $5.15'],
  ['How many kWh do I use a day?', 'Total electric you used in 30 days   238 kWh'],
  ['How much GST did I pay?', 'Total Incl. GST @ 6%   31.80'],
  ['How much was the GST?', 'PRICE IS GST INCLUSIVE   7.70'],
  ['How much was the cleaning?', 'Tank cleaner 20 oz.   $16.99'],
  ['How much is my stuff insured for?', 'Property damage liability   $25,000'],
  ['How many days were billed?', 'Days in billing period   18 28'],
  ['How many dependents do I have?', '10 Dependent care benefits 11 Nonqualified plans 2a Code'],
  [
    'When do I have to return the documents?',
    'Landlord shall return the deposit within 21 days of the last.',
  ],
  ["What happens if I don't pay?", "Don't worry if your meter flashes from time to time."],
  ['What happens if I break the meter?', 'You waive any claim (a broken meter included) unless it was new.'],
  ['Which product is being developed?', 'Nothing says that Ada will not develop a product such as Amnio.'],
  [
    'How long does the agreement last?',
    'The obligations under this Agreement remain in effect for three years.',
  ],
  ['What does the policy cover?', 'Insured: Melissa Tran'],
  ['What is her name?', 'Name: Nationality'],
  ['What are the costs of the account?', 'Account value: $118,240.66'],
  ['Whose car is it?', 'Car registration: LN19 KXB'],
  ['Who was the principal?', 'Principal: Superintendent'],
  ['Is GST included?', 'GST NO: 000800589824'],
  ['How was it shipped?', 'Shipping   $199.99'],
  ['What did the wine cost me?', 'Tell us how we did & you could win a £500 gift card!'],
  ['What time did I pay?', 'Total payable   31.80'],
  ['How much was the VAT?', 'VAT (7.5%)'],
  ['What was my taxable income?', 'Tax on taxable income   $11,314.00'],
  ['What was our room number?', 'Rooms: 1'],
  ["What's the shop's phone number?", 'Blue Shop Inc.   ORDER NUMBER 1000090440'],
  ["What's the bank's phone number?", 'Bank   Text phone: 020 7946 0123'],
  ["What is my employer's tax number?", 'Employer tax ID number (EIN)   37160.56'],
  ['What is the invoice date?', 'Invoice due date: 06/08/2027'],
  ['Who is the receiving party?', "The Receiving Party's Personnel may read what they need."],
  ['When do I get my salary?', 'A bonus of one salary is paid, if still in service on 31 December.'],
  ['What is my HbA1c?', 'Previous results (12-Nov-2027):   HbA1c 6.0   Haemoglobin 11.6'],
  ['What is my loan balance?', '12% p.a. reducing balance: KES 14,946.44'],
  ['How much were the charges?', 'Transfers out are free of charge.'],
  ['When was my car built?', 'Some cars built between June 2027 and February 2028 leak.'],
  ['Am I allowed to work?', 'Volunteer work is permitted only if nobody would be paid for it.'],
  ['How much does the coach cost?', 'Be in school by 8.40, as the coach sets off at 9.15 sharp.'],
  ['How much is the fee for a professional license?', 'License fee, non-professional   585.00'],
  ['How many shares did I buy?', 'Holding after this purchase: 165 shares'],
  ['What number do I call to pay?', 'Questions on this notice (not payments): 01632 960 730'],
  ['How much PAYE was deducted?', 'CONTRIBUTIONS   YEAR TO DATE\nPAYE   49,930.04'],
  ['How long is the warranty?', 'They would not give a warranty of more than two years.'],
  ['How much levy do I pay?', 'LEVY   Normal rate S$300.00'],
  ["What's my deductible?", 'We would deduct the salvage value of $2,310.00.'],
  ['When does my licence expire?', 'LICENCE\nTrial ends   23/02/2027'],
  ['How much radon is there?', 'Fee   $465.00 + radon test $140.00 = $605.00'],
  ['How much did the insurance cost?', 'Escrow (Taxes & Insurance)   $603.51'],
  ['How much do I owe for 2026?', 'Payment on 13/07/2026   $109.00'],
  ['Who is my landlord?', "Landlord's   Visual"],
  ['Who is the landlord?', 'LANDLORD   LEAD TENANT'],
  ['What time can we get into the room?', 'Dog in room: £15.00 per stay'],
  ["What's the code for the safe?", 'Safe code: with office'],
  ['What does the hotel cost?', 'Minibus from the hotel, each way: free'],
  ["What's the inspector's number?", 'First inspection   12 January 2026'],
  ['How much of it is vested?', 'Vested   0%  25%  50%  75%'],
])('%s is not told by %s', (question, row) => {
  // A text passes whether judge drops it or one of the checks in isSure doubts it, so a loosened
  // check may go unnoticed here while another still catches the row. With a length of 900 the
  // rules for long papers play no part.
  expect(answer(question, row, 900)).toBeUndefined();
});

it('finds the day that stands in front of what happens on it', () => {
  // Both lines speak of a term and have a day in front. Tying a day to the wrong line would show
  // as 27 March.
  const timetable = 'Fri 27 March   Spring term ends\nMon 13 April   Summer term begins, 8.40 am';
  // The gap between the columns, three spaces wide above, comes back as a single one.
  expect(answer('When does the summer term start?', timetable, 900)).toBe(
    'Mon 13 April Summer term begins, 8.40 am',
  );
});

// Values are compared first, by their digits if they have some: "30 days" becomes "30", which "two
// weeks" does not share, while two sentences with 30 days agree. Names have no such values, so
// there the texts differ unless one holds the other, as the one ending in "She" does. For cover,
// which is not in ONE_THING, differing sentences alone prove nothing.
it.each([
  ['How long is the notice?', 'Notice is 30 days.', 'A notice of two weeks is enough.', true],
  ['How long is the notice?', 'Notice is 30 days.', 'Whoever gives notice has 30 days to go.', false],
  ['Who is the agent?', 'Ada Byron is the agent.', 'The agent is Agnes Fairweather.', true],
  ['Who is the agent?', 'Ada Byron is the agent.', 'Ada Byron is the agent. She', false],
  ['Is theft covered?', 'Theft is covered.', 'You are not covered for theft of keys.', false],
])('%s %s / %s', (question, one, other, expected) => {
  expect(tellDifferently(answerKindOf(question), one, other)).toBe(expected);
});

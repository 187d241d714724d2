/*
 * Pins down when a text that shares words with a question still tells something else, by handing
 * pairs of both to `tellsOther` and comparing the boolean. The pairs share no state, so their
 * order is free. Several questions stand with a text of each outcome, so that a pattern made too
 * wide or too narrow fails.
 */
import { expect, it } from 'vitest';
import { tellsOther } from './tells-other.ts';

// True means that the text does not answer the question. One matching rule is enough for true,
// whichever it is, while a false row needs all of them to stay silent, so a new rule can break
// rows on other subjects. "band D" against "band C" is true as the names agree and the marks
// differ; "which class i am in" reads as a mark "i", which is dropped, so "Class 7" stays false.
it.each([
  ['Until when am I insured?', 'Your coverage begins on October 22.', true],
  ['Until when am I insured?', 'Your coverage begins on October 22 and ends on April 22.', false],
  ['When does the cover start?', 'Your insurance ends on 14 August.', true],
  ['When does the cover start?', 'Your insurance starts on 15 August.', false],
  ['When did I send in the claim?', 'Please send your claim by 30 April.', true],
  ['When did I send in the claim?', 'You sent your claim on 30 April.', false],
  ['What day is the final bill from?', "We'll refund this within 10 working days.", true],
  ['When is my operation?', 'I am sorry that we had to put off your operation of 26 February.', true],
  ['How much do I still owe on my loan?', 'Staff loan 40.00', true],
  ['How much do I still have to pay?', 'On top come port dues of EUR 240.', true],
  ['How much do I still owe on my loan?', 'Staff loan outstanding 120.00', false],
  ['How much is my pension worth now?', 'Your pension could be worth £118,000.', true],
  ['What will our rent be now?', 'Current rent €1,850.00 per month', true],
  ['How much do I owe now?', 'Lines 7 to 9   362.46', true],
  ['How much did my employer pay in?', 'Your employer matches contributions up to 6% of your pay.', true],
  ['How many points do I have?', 'Everything else will still earn 1 point.', true],
  ['How much will the insurance pay?', 'Member to pay KES 2,000 on admission.', true],
  ['How much are my deposits?', 'The Board proposes 9.5% interest on deposits.', true],
  ['What is the standard variable rate?', "On the standard variable rate you'd pay £1,148.90.", true],
  ['What is the standard variable rate?', 'Our standard variable rate is 7.24%.', false],
  ['Till when is the policy valid?', 'This authorisation is valid for 15 days.', true],
  ['Do I have solar panels?', 'Go solar, and save over time with solar panels.', true],
  ['Do I have solar panels?', 'Your solar panels made 412 kWh.', false],
  ['When did they get my return?', 'Your return was due by 31 January 2026.', true],
  ['When will they take the charges?', 'We will not charge you interest for that day.', true],
  ['How long is the loan for?', 'The loan is paid out within two working days.', true],
  ['How long does the refund take?', 'Then ask for a refund within 3 years.', true],
  ['How much is it in band D?', 'Total for a band C property £1,991.60', true],
  ['Do you know which class i am in?', 'Class 7', false],
  ['How much is it in band C?', 'Total for a band C property £1,991.60', false],
])('%s asks for something else than %s: %s', (question, text, expected) => {
  expect(tellsOther(question, text)).toBe(expected);
});

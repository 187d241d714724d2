import { expect, it } from 'vitest';
import { namesOfPeopleIn } from './asked-people.ts';

const PEOPLE = ['Will James Harker', 'Rosa Harker', 'Mark Harker', 'GRANT BELL', 'May Wong', 'Nguyen Thi My'];

it.each([
  ["will's passport", ['will']],
  ['when was will born', ['will']],
  ['Passport of Will Harker', ['will', 'harker']],
  ['what does mark earn', ['mark']],
  ["my son mark's passport", ['mark']],
  ['rosa driving licence number', ['rosa']],
  ["bill's passport number", ['bill']],
  ["How much is May's phone bill?", ['may']],
  ["How much is June's phone bill?", []],
  ['How much was the phone bill in May?', []],
  ['When will the gas bill be due?', []],
  ["What is the bill's due date?", []],
  ['How much is the student grant?', []],
  ["What's my landlord's address?", []],
  ['Who is the executor of the Will?', []],
  ["Who gets the boat in Mum's Will?", []],
  ['How much was the May bill?', []],
  ['How much was the water bill May 2026?', []],
  ["What's Will Harker's address?", ['will', 'harker']],
  ['When does my passport expire?', []],
  ["My wife's passport number", []],
  ["What is the document's date?", []],
  ["When does My's visa expire?", ['my']],
  ["Is Mark's passport still valid?", ['mark']],
])('%s', (question, names) => {
  expect(namesOfPeopleIn(question, PEOPLE, true)).toEqual(names);
});

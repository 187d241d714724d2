import { expect, it } from 'vitest';
import { namesOfPeopleIn } from './asked-people.ts';

const PEOPLE = ['Will James Harker', 'Rosa Harker', 'Mark Harker', 'GRANT BELL', 'May Wong'];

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
])('%s', (question, names) => {
  expect(namesOfPeopleIn(question, PEOPLE, true)).toEqual(names);
});

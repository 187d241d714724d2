import { expect, it } from 'vitest';
import { extractLabelValueSignals } from '../captions/label-value-signals.ts';
import { extractGender } from './gender.ts';

it.each([
  ['Sex: F', 'Female'],
  ['F', null],
  ['महिला / FEMALE', 'Female'],
  ['MALE', 'Male'],
  ['पुरुष.', null],
  ['लिंग / Gender: पुरुष', 'Male'],
  ['Gender / Sex - Male', 'Male'],
  ['Gender: Male / Female', 'Male'],
  ['She is female', null],
])('%s', (text, gender) => {
  expect(extractGender(text, extractLabelValueSignals(text), 'Identity')).toBe(gender);
  expect(extractGender(text, extractLabelValueSignals(text), 'Medical')).toBeNull();
});

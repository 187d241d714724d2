import { expect, test } from 'vitest';
import { NOTE_FORMS } from './notes.ts';
import { trustedFieldValue } from './trusted-field-value.ts';

test.each([
  [{ fields: { ownerName: { value: ' Asha  Rao ' } } }, 'Asha Rao'],
  [{ active: null, fields: { ownerName: { value: 12 } } }, '12'],
  [{ active: false, fields: { ownerName: { value: 'Asha Rao' } } }, ''],
  [{ overrides: { ownerName: 'Asha Rao' } }, ''],
  [{ fields: { ownerName: { value: 0 } } }, ''],
  [null, ''],
])('%j confirms %j', (content, value) => {
  expect(trustedFieldValue(NOTE_FORMS.trusted_metadata_v1(content), 'ownerName')).toBe(value);
});

/*
 * Runs both validators of a handed-over document against tables of small deviations. Each document
 * case replaces one field of a shared sound description, so its normalised value or refusal can be
 * traced to that field's rule. The reading has its own table, built from a minimal core and a
 * helper that hits the size limit to the character.
 */
import { expect, test } from 'vitest';
import { validateAdoptedDocument, validateAdoptionReading } from './document-adoption.ts';

/**
 * Sound but not yet normalised: upper-case id and hash, a dot before the extension, the size as
 * text, and blanks around the name and device id.
 */
const DESCRIPTION = {
  id: '3F2504E0-4F89-41D3-9A0C-0305E82C3301',
  originalName: ' ../Passport.pdf ',
  extension: '.PDF',
  sizeBytes: '1024',
  sha256: 'AB'.repeat(32),
  iv: 'A'.repeat(16),
  tag: `${'A'.repeat(22)}==`,
  wrappedDek: 'A'.repeat(80),
  importedAt: '2025-03-11T22:00:00.000Z',
  deviceSeq: 0,
  originDeviceId: ' phone-1 ',
};

// `colour` disappears because the result is built from the rule table's names alone, and the
// absent `docType` comes back as null instead of being refused.
test('a sound description comes back in its one form', () => {
  expect(validateAdoptedDocument({ ...DESCRIPTION, colour: 'red' })).toEqual({
    ok: true,
    value: {
      ...DESCRIPTION,
      id: '3f2504e0-4f89-41d3-9a0c-0305e82c3301',
      originalName: '../Passport.pdf',
      extension: 'pdf',
      sizeBytes: 1024,
      sha256: 'ab'.repeat(32),
      originDeviceId: 'phone-1',
      docType: null,
    },
  });
});

// A null size counts as 0. 2,147,483,648 is `2 ** 31`, the limit itself, and is still allowed.
test.each([
  ['sizeBytes', null, 0],
  ['sizeBytes', 2_147_483_648, 2_147_483_648],
  ['deviceSeq', Number.MAX_SAFE_INTEGER, Number.MAX_SAFE_INTEGER],
  ['originalName', 'é'.repeat(255), 'é'.repeat(255)],
  ['docType', 5, '5'],
])('%s %s is accepted', (field, value, normalised) => {
  const result = validateAdoptedDocument({ ...DESCRIPTION, [field]: value });
  expect(result.ok && result.value).toMatchObject({ [field]: normalised });
});

// `..pdf` loses one dot and the other breaks the pattern. Twelve bytes take exactly 16 base64
// characters, so an `iv` has no room for `=`. Month 13 fits the timestamp pattern but fails in
// `Date.parse`, and twenty fraction digits make 41 characters where 40 are allowed.
test.each([
  ['id', ` ${DESCRIPTION.id}`, 'id must be a UUID'],
  ['originalName', '  ', 'originalName must be 1-255 characters'],
  ['originalName', 'a'.repeat(256), 'originalName must be 1-255 characters'],
  ['extension', '..pdf', 'extension is invalid'],
  ['extension', 'tar.gz', 'extension is invalid'],
  ['extension', 'a'.repeat(11), 'extension is invalid'],
  ['sizeBytes', 2_147_483_649, 'sizeBytes is out of range'],
  ['sizeBytes', undefined, 'sizeBytes is out of range'],
  ['sizeBytes', 1.5, 'sizeBytes is out of range'],
  ['sha256', 'a'.repeat(63), 'sha256 must be 64 hex characters'],
  ['iv', `${'A'.repeat(15)}=`, 'iv must be 12 bytes of base64'],
  ['tag', 'A'.repeat(22), 'tag must be 16 bytes of base64'],
  ['wrappedDek', '', 'wrappedDek must be base64'],
  ['wrappedDek', 'A'.repeat(513), 'wrappedDek must be base64'],
  ['wrappedDek', 'AAAA===', 'wrappedDek must be base64'],
  ['importedAt', 'yesterday', 'importedAt must be a timestamp'],
  ['importedAt', '2025-13-11T22:00:00Z', 'importedAt must be a timestamp'],
  ['importedAt', `2025-03-11T22:00:00.${'0'.repeat(20)}Z`, 'importedAt must be a timestamp'],
  ['deviceSeq', 2 ** 53, 'deviceSeq must be a non-negative integer'],
  ['originDeviceId', 7, 'originDeviceId is required'],
  ['originDeviceId', 'a'.repeat(129), 'originDeviceId is required'],
  ['docType', ' ', 'docType is invalid'],
])('%s %j is refused', (field, value, error) => {
  expect(validateAdoptedDocument({ ...DESCRIPTION, [field]: value })).toEqual({ ok: false, error });
});

test('the first refusal is the answer', () => {
  // Both fields are bad; `id` stands first in the rule table, so its refusal is returned.
  const result = validateAdoptedDocument({ ...DESCRIPTION, id: 'x', extension: '?' });
  expect(result).toEqual({ ok: false, error: 'id must be a UUID' });
  expect(validateAdoptedDocument([DESCRIPTION])).toEqual({ ok: false, error: 'document is required' });
});

const core = { extractionSource: 'cloud_ai' };
/**
 * Measures the JSON with an empty `text` and fills the rest with `a`, which needs no escaping. The
 * empty form takes 41 characters, so 65,536 asks for 65,495 letters.
 */
const coreOfLength = (length: number) => ({
  ...core,
  text: 'a'.repeat(length - JSON.stringify({ ...core, text: '' }).length),
});

test.each([
  ['none', undefined, true],
  ['a cloud reading', { reader: 'cloud', metadataCore: core, extra: 1 }, true],
  ['the longest core', { reader: 'cloud', metadataCore: coreOfLength(65_536) }, true],
  ['another reader', { reader: 'Cloud', metadataCore: core }, 'reading.reader must be "cloud"'],
  ['a list', [core], 'reading.reader must be "cloud"'],
  [
    'a core that is a list',
    { reader: 'cloud', metadataCore: [core] },
    'reading.metadataCore must be an object',
  ],
  [
    'a core of another source',
    { reader: 'cloud', metadataCore: { extractionSource: 'cloud_ai ' } },
    'reading.metadataCore must be a cloud reading',
  ],
  [
    'a core that is no JSON',
    { reader: 'cloud', metadataCore: { ...core, amount: 1n } },
    'reading.metadataCore must be JSON',
  ],
  [
    'a core that is too long',
    { reader: 'cloud', metadataCore: coreOfLength(65_537) },
    'reading.metadataCore is too large',
  ],
])('a reading: %s', (_, reading, answer) => {
  const result = validateAdoptionReading(reading);
  expect(result.ok || result.error).toBe(answer);
  if (result.ok && result.value) expect(Object.keys(result.value)).toEqual(['reader', 'metadataCore']);
});

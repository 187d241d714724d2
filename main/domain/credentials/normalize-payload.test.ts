/*
 * Checks how a payload becomes a stored item, and how a password is scored. Normalizing merges the
 * payload with what is stored, brings values into one form and refuses what is too long; the
 * validity check then looks at the merged item and, given the stored one, only at what changed.
 * Limits bind new input alone, so items that already exceed them can still be edited.
 */
import type { CredentialEntry, CredentialPayload } from '@korvano/shared/bridge/credentials.ts';
import { SECRET_FIELD_KEYS, TEXT_FIELD_KEYS } from '@korvano/shared/credentials/item-fields.ts';
import { guessesNeeded } from '@korvano/shared/passwords/password-guesses.ts';
import { describe, expect, it } from 'vitest';
import { assertValidFields, normalizePayload } from './normalize-payload.ts';
import { scorePassword } from './password-score.ts';

/**
 * The title is filled in because an item without one is refused; a test then names only the field
 * it is about. Without `existing` the item is new.
 */
const normalize = (payload: object, existing: Partial<CredentialEntry> = {}) =>
  normalizePayload({ title: 'Item', ...payload } as CredentialPayload, existing, {
    deviceId: 'here',
    newId: () => 'new',
  });

describe('an item to be stored', () => {
  // Each case goes just past its limit, such as 161 for 160. The bank's name is called "Bank"
  // because its type's form has that label; for `sshPort` no form of the type applies, and the
  // name is made from the key.
  it.each([
    [{ title: 'x'.repeat(161) }, 'Title can be at most 160 characters.'],
    [{ title: ' ' }, 'Credential title is required.'],
    [{ notes: 'x'.repeat(4_001) }, 'Notes can be at most 4,000 characters.'],
    [{ note: 'x'.repeat(16_001) }, 'Note can be at most 16,000 characters.'],
    [{ sshPort: '1234567' }, 'Ssh port can be at most 6 characters.'],
    [{ type: 'bank_account', bankName: 'x'.repeat(16_001) }, 'Bank can be at most 16,000 characters.'],
    [{ uris: ['x'.repeat(301)] }, 'A website address can be at most 300 characters.'],
    [
      { uris: Array.from({ length: 21 }, (_, i) => `${i}.example`) },
      'An item holds up to 20 website addresses.',
    ],
    [{ customFields: [{ name: 'x'.repeat(121) }] }, 'A custom field can be at most 120 characters.'],
    [{ customFields: Array(51).fill({ name: 'x' }) }, 'An item holds up to 50 custom fields.'],
  ])('is refused: %#', (payload, refusal) => {
    expect(() => normalize(payload)).toThrow(refusal);
  });

  // The type of a key is chosen from a list.
  it.each(TEXT_FIELD_KEYS.filter((key) => key !== 'keyType'))(
    'holds a long text whole or refuses it: %s',
    (key) => {
      // Either outcome is fine, but a text that was silently cut is not. The failed expectation
      // would land in the catch below, where its message doesn't read like a refusal.
      const text = 'X'.repeat(20_000);
      try {
        expect(normalize({ [key]: text })).toHaveProperty(key, text);
      } catch (refusal) {
        expect((refusal as Error).message).toMatch(/ can be at most [\d,]+ characters\.$/);
      }
    },
  );

  // An authenticator's key has one form, whatever it was pasted from.
  it.each([...SECRET_FIELD_KEYS].filter((key) => key !== 'totpSecret' && key !== 'customFields'))(
    'has its secrets as they were typed, and nothing where only blanks were: %s',
    (key) => {
      // Blanks and the line break at the ends are part of the secret and must survive.
      const typed = ' -----END-----\n';
      expect(normalize({ [key]: typed })).toHaveProperty(key, typed);
      // The second pass takes the value from the stored item, where an edit of something else must
      // not alter it.
      const ofStored = normalize({ title: 'Renamed' }, { [key]: typed });
      expect(ofStored).toHaveProperty(key, typed);
      if (['secret', 'notes', 'cardNumber'].includes(key))
        expect(normalize({ [key]: ' \n' })[key] ?? '').toBe('');
    },
  );

  it('keeps what a phone has saved beyond the limits', () => {
    // 25 addresses and 6,000 characters lie beyond the limits of 20 and 4,000.
    const uris = Array.from({ length: 25 }, (_, index) => `${index}.example`);
    const stored = { notes: 'n'.repeat(6_000), uris, rev: 7 };
    const item = normalize({ title: 'Renamed', uris }, stored);
    expect(item).toMatchObject({ notes: stored.notes, uris, rev: 8, title: 'Renamed' });
    // As long as the stored notes but a different text, so it counts as typed and is refused.
    expect(() => normalize({ notes: 'm'.repeat(6_000) }, stored)).toThrow('Notes');
    expect(() => normalize({ uris: [...uris, 'more.example'] }, stored)).toThrow('up to 20');
  });

  it('has its values in one form', () => {
    // The payload's own `rev` and `origin_device_id` are ignored: a new item starts at 1 and bears
    // the id of this device. The website goes before the listed addresses, the second b.example is
    // dropped, and so is the row without a name.
    expect(
      normalize({
        type: 'Secure Note',
        keyType: 'DSA',
        country: 'CÔTE D’IVOIRE',
        website: 'a.example',
        uris: 'b.example, c.example\nb.example',
        password: ' spaced ',
        customFields: [
          { name: ' Code ', type: 'hidden', value: 'key\n' },
          { name: '', value: 'lost' },
        ],
        rev: 99,
        origin_device_id: 'elsewhere',
      }),
    ).toMatchObject({
      type: 'secure_note',
      keyType: 'ed25519',
      country: 'CI',
      uris: ['a.example', 'b.example', 'c.example'],
      password: ' spaced ',
      customFields: [{ id: 'new', name: 'Code', type: 'hidden', value: 'key\n' }],
      rev: 1,
      origin_device_id: 'here',
    });
    // An unknown type falls back to login, whereas an unknown country stays as typed.
    expect(normalize({ type: 'boat', country: 'Atlantis' })).toMatchObject({
      type: 'login',
      country: 'Atlantis',
    });
    // Emptying a field removes its key from the item, and the old text doesn't come back from the
    // stored one.
    expect('note' in normalize({ note: '' }, { note: 'old' })).toBe(false);
  });

  it('is checked for what was changed alone', () => {
    // Month 99 is invalid on purpose: it may stay while something else is edited, but not when the
    // item is checked as new.
    const stored = { type: 'card', title: 'Card', expiryMonth: '99', email: '' } as const;
    // Returns a function because `expect` has to make the call itself to catch what it throws.
    const change = (payload: object) => () => assertValidFields(normalize(payload, stored), stored);
    expect(change({ favorite: true })).not.toThrow();
    expect(change({ expiryMonth: '13' })).toThrow('Expiry month must be 1 to 12.');
    expect(() => assertValidFields(normalize(stored))).toThrow(
      expect.objectContaining({ code: 'invalid_field', field: 'expiryMonth' }),
    );
  });
});

describe("a password's strength", () => {
  // Equal bounds pin a score; a range leaves room for the estimate to shift. "P@ssw0rdP@ssw0rd"
  // must stay low for all its 16 characters, since it is a common word in disguise, said twice.
  it.each([
    ['', 0, 0],
    ['Password', 5, 5],
    ['P@ssw0rdP@ssw0rd', 0, 30],
    ['kf83jfk2ld', 44, 44],
    ['kW7mQ2vL9pRt5xZ', 70, 70],
    ['AnnaBerg1984!', 0, 69],
    ['velvet otter ladder moss', 76, 76],
    ['xK9mQ2vL7pRt5wZn3bYc', 84, 84],
    ['xK9#mQ2$vL7!pRt5wZn3', 100, 100],
  ])('of "%s" lies from %s to %s', (password, least, most) => {
    // The names are passed as known words, so "AnnaBerg1984!" may reach 69 at most, a score that
    // the health report still calls weak.
    const score = scorePassword(password, guessesNeeded(password, ['anna', 'berg']));
    expect(score).toBeGreaterThanOrEqual(least);
    expect(score).toBeLessThanOrEqual(most);
  });
});

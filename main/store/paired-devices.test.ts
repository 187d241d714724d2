import { expect, it } from 'vitest';
import { writePairedDevices } from './paired-devices.ts';
import { openTestVault } from './testing/test-vault.ts';

const known = {
  id: 'known',
  name: 'Pixel',
  pairing_secret: new Uint8Array(32),
  fingerprint: 'f',
  paired_at: '2026',
};

it.each([
  [
    'a trigger that brings a stranger back',
    `CREATE TRIGGER planted AFTER DELETE ON paired_devices BEGIN
       INSERT INTO paired_devices (id, name, pairing_secret, fingerprint, paired_at) VALUES ('stranger', '', x'00', '', '');
     END;
     INSERT INTO paired_devices (id, name, pairing_secret, fingerprint, paired_at) VALUES ('old', '', x'00', '', '');`,
  ],
  [
    'a view in its place',
    `DROP TABLE paired_devices;
     CREATE VIEW paired_devices AS SELECT 'stranger' AS id, '' AS name, x'00' AS pairing_secret, '' AS fingerprint, '' AS paired_at;`,
  ],
])('leaves only the given phones in a foreign database with %s', (_what, planted) => {
  const { db } = openTestVault();
  db.execute(planted);
  expect(writePairedDevices(db, [known])).toBe(1);
  expect(db.column('SELECT id FROM paired_devices')).toEqual(['known']);
});

import { expect, test } from 'vitest';
import { onVaultDrive } from './failed-backup.ts';

test.each([
  ['SQLITE_FULL', /is full, and .* Make some room/],
  ['SQLITE_IOERR_SHMSIZE', /is full, or failed for a moment/],
  ['SQLITE_IOERR_READ', /^disk I\/O error$/],
])('only a drive that is surely full is said to be: %s', (code, told) => {
  const fail = () => {
    throw Object.assign(new Error('disk I/O error'), { code });
  };
  expect(() => onVaultDrive(fail)).toThrow(told);
});

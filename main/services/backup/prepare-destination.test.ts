import fs from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { expect, onTestFinished, test, vi } from 'vitest';
import { prepareDestination } from './prepare-destination.ts';

test('a whole drive takes backups, whose folder Windows refuses to make', () => {
  const make = vi.spyOn(fs, 'mkdirSync').mockImplementation(() => {
    throw new Error('EPERM: operation not permitted');
  });
  syncBuiltinESMExports();
  onTestFinished(() => {
    make.mockRestore();
    syncBuiltinESMExports();
  });
  const paths = { dataRoot: '/home/ada/vault', wipedPaths: [] };
  expect(prepareDestination('/', paths)).toBe('/');
  expect(() => prepareDestination('/no such folder', paths)).toThrow('EPERM');
});

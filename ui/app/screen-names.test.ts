import { expect, test } from 'vitest';
import { screenNameForRoute } from './screen-names.ts';

test.each([
  ['settings/', '/settings'],
  ['/settings?section=backup', '/settings'],
  ['/vault/search?q=car%20tax', '/vault/search'],
  ['/vault/doc/3f2a9c#notes', '/vault/doc'],
  ['/vault/anything/else', '/vault'],
  ['/', '/'],
  ['', '/'],
  ['/constructor', '/unknown'],
])('%s is the screen %s', (route, name) => {
  expect(screenNameForRoute(route)).toBe(name);
});

import { expect, test } from 'vitest';
import { shownShortcut } from './menu-bar.ts';

test.each([
  ['Ctrl+L', '⌘L'],
  ['Ctrl+Shift+Z', '⇧⌘Z'],
  ['Ctrl+Plus', '⌘+'],
  ['F11', '⌃⌘F'],
  ['', ''],
])('a menu shows %s, and on a Mac %s', (shortcut, onMac) => {
  expect([shownShortcut(shortcut, 'win32'), shownShortcut(shortcut, 'darwin')]).toEqual([shortcut, onMac]);
});

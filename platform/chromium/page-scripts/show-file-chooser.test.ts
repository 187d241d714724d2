// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { showFileChooser } from './show-file-chooser.ts';
import { makeToolkit } from './toolkit.ts';

test('several files are chosen by the keyboard alone', async () => {
  Element.prototype.scrollIntoView = () => {};
  const answer = vi.fn();
  const names = ['a.pdf', 'b.pdf', 'c.pdf', 'd.pdf'];
  const listing = {
    folder: '/papers',
    parent: '/',
    places: [],
    entries: [
      { name: 'Taxes', isFolder: true, modified: 0 },
      ...names.map((name) => ({ name, isFolder: false, modified: 0 })),
    ],
  };
  showFileChooser(
    {
      kind: 'files',
      title: 'Choose files',
      buttonLabel: 'Open',
      multiple: true,
      folder: '/papers',
      name: '',
      filters: [],
    },
    { ...makeToolkit('none'), answer, ask: async () => listing },
  );
  const list = document.querySelector<HTMLElement>('[role=listbox]');
  await expect.poll(() => document.activeElement).toBe(list);
  const press = (key: string, more: KeyboardEventInit = {}) =>
    list?.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, ...more }));
  const chosenBy = (keys: () => void) => {
    keys();
    press('Enter');
    return answer.mock.lastCall?.[0].names;
  };

  const range = () => {
    press('Home');
    press('ArrowDown');
    for (let times = 0; times < 2; times += 1) press('ArrowDown', { shiftKey: true });
  };
  expect(chosenBy(range)).toEqual(['a.pdf', 'b.pdf', 'c.pdf']);
  expect(chosenBy(() => press('ArrowUp', { shiftKey: true }))).toEqual(['a.pdf', 'b.pdf']);
  expect(chosenBy(() => press('a', { ctrlKey: true }))).toEqual(names);
});

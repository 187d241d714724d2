import { afterEach, expect, test, vi } from 'vitest';
import { watchHand } from './watch-hand.ts';

const LOCK = { id: 7, key: 'l', control: true, shift: false, alt: false };

afterEach(() => vi.unstubAllGlobals());

/** Presses the keys one after another and lets go; tells what the page's own part in it is, and what the application hears. */
function press(isMac: boolean, keys: string) {
  const listeners: [type: string, listener: (event: object) => void][] = [];
  vi.stubGlobal('addEventListener', (...added: (typeof listeners)[number]) => listeners.push(added));
  const heard: string[] = [];
  vi.stubGlobal('told', (message: string) => {
    const { kind } = JSON.parse(message);
    if (kind !== 'input') heard.push(kind);
  });
  watchHand({
    binding: 'told',
    shortcuts: [LOCK],
    isMac,
    opensMenu: true,
    isLayer: false,
    developerTools: false,
    inputPause: 0,
    wheelStep: 1,
  });
  const held = new Set<string>();
  let isLeft = true;
  const send = (type: string, key: string) => {
    const event = {
      key,
      isTrusted: true,
      timeStamp: 0,
      ctrlKey: held.has('Control'),
      metaKey: held.has('Meta'),
      altKey: held.has('Alt'),
      shiftKey: held.has('Shift'),
      preventDefault: () => {
        isLeft = false;
      },
    };
    for (const [heardType, listener] of listeners) if (heardType === type) listener(event);
  };
  const order = keys.split(' ');
  for (const key of order) {
    held.add(key);
    send('keydown', key);
  }
  for (const key of order.toReversed()) {
    held.delete(key);
    send('keyup', key);
  }
  return [isLeft ? 'page' : 'nobody', ...heard].join(', ');
}

// On a Mac Ctrl and Option move and delete in a text and write its signs.
test.each([
  ['Control l', 'nobody, shortcut', 'page'],
  ['Meta l', 'nobody, shortcut', 'nobody, shortcut'],
  ['Control Meta f', 'nobody', 'page'],
  ['Control k', 'page', 'page'],
  ['Control d', 'nobody', 'page'],
  ['Control n', 'nobody', 'page'],
  ['Meta n', 'nobody', 'nobody'],
  ['Meta h', 'nobody', 'page'],
  ['Meta Shift h', 'nobody', 'nobody'],
  ['Meta ,', 'page', 'nobody'],
  ['Alt ArrowLeft', 'nobody', 'page'],
  ['Alt e', 'nobody', 'page'],
  ['Alt', 'page, menu', 'page'],
  ['F10', 'nobody, menu', 'nobody, menu'],
  ['Shift F10', 'page', 'page'],
  ['F5', 'nobody', 'nobody'],
])('%s goes to %s, on a Mac to %s', (keys, elsewhere, onMac) => {
  expect([press(false, keys), press(true, keys)]).toEqual([elsewhere, onMac]);
});

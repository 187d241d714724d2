import { runAfterTransition } from 'react-aria/private/utils/runAfterTransition';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createRouter } from './create-router.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  location.hash = '';
});

function tell(element: Element, type: 'transitionrun' | 'transitionend'): void {
  element.dispatchEvent(Object.assign(new Event(type, { bubbles: true }), { propertyName: 'opacity' }));
}

test('the component library forgets what left the page in mid-transition', async () => {
  const router = createRouter([{ path: '*' }]);
  const [leaving, staying] = [document.createElement('main'), document.createElement('nav')];
  document.body.append(leaving, staying);
  for (const element of [leaving, staying]) tell(element, 'transitionrun');
  // Called once the library remembers nothing that is in transition. It begins to wait with the next frame.
  const remembersNone = vi.fn();
  runAfterTransition(remembersNone);
  await vi.advanceTimersByTimeAsync(100);

  await router.navigate('/vault/doc/lease');
  leaving.remove();
  await vi.advanceTimersByTimeAsync(2_000);
  tell(staying, 'transitionend');
  expect(remembersNone).toHaveBeenCalledOnce();

  staying.remove();
  router.dispose();
});

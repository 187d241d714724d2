import { ToastContainer } from '@react-spectrum/s2/Toast';
import { act, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { dismissAllToasts, useToast } from './toasts.ts';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  act(dismissAllToasts);
  vi.useRealTimers();
});

test('a message with a button goes after half a minute, unless it is used or alone has the button', () => {
  render(<ToastContainer />);
  const { showToast } = useToast();
  const show = (text: string, isOnlyWay: boolean) =>
    act(() => {
      showToast(text, 'success', { label: 'Undo', run: () => {}, isOnlyWay });
    });
  const pass = (duration: number) =>
    act(() => {
      vi.advanceTimersByTime(duration);
    });
  const isShown = () => screen.queryByRole('button', { name: 'Undo' }) !== null;

  show('Moved "Lease.pdf" to Trash.', false);
  act(() => screen.getByRole('button', { name: 'Undo' }).focus());
  pass(60_000);
  expect(isShown()).toBe(true);
  act(() => screen.getByRole('button', { name: 'Undo' }).blur());
  pass(6_000);
  expect(isShown()).toBe(false);

  show('Filed under "Home".', true);
  pass(600_000);
  expect(isShown()).toBe(true);
});

test('a confirmation is not read late, from behind a later one; an error waits for its turn', () => {
  render(<ToastContainer />);
  const { showToast } = useToast();
  act(() => {
    showToast('"Fine.pdf" could not be opened.', 'error');
    showToast('"Fine.pdf" is paid.', 'success');
  });
  act(() => {
    vi.advanceTimersByTime(4_000);
  });
  act(() => {
    showToast('"Fine.pdf" is among your alerts again.', 'success');
  });
  act(() => {
    vi.advanceTimersByTime(5_500);
  });
  expect(screen.queryByText('"Fine.pdf" is paid.')).toBeNull();
  expect(screen.queryByText('"Fine.pdf" is among your alerts again.')).toBeNull();
  screen.getByText('"Fine.pdf" could not be opened.');
});

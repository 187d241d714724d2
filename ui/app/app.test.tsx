import { MissingPartError } from '@korvano/shared/bridge/missing-part.ts';
import { act, render, screen } from '@testing-library/react';
import { MemoryRouter } from 'react-router';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useToast } from '../features/shared/toasts.ts';
import { installBridge } from '../testing/install-bridge.ts';
import { ControlProvider } from './app.tsx';
import { AppErrorBoundary } from './app-error-boundary.tsx';
import { ThemeProvider, useTheme } from './theme.tsx';

const track = vi.fn(async () => ({ ok: true }));
const setNativeTheme = vi.fn(async () => ({ applied: true }));

beforeEach(() => {
  // The vault's state stays unknown, so that no screen is left for another.
  const auth = { getStatus: () => new Promise(() => {}) };
  installBridge({ auth, appearance: { setNativeTheme }, analytics: { track } });
});

afterEach(() => {
  globalThis.korvano = undefined;
  location.hash = '';
});

test('a chosen theme reaches the page and the frame of its window', () => {
  let choose: (theme: unknown) => void = () => {};
  const Chooser = () => {
    const { applyTheme, colorScheme } = useTheme();
    choose = applyTheme;
    return colorScheme;
  };
  render(
    <ThemeProvider>
      <Chooser />
    </ThemeProvider>,
  );
  act(() => choose('dark'));
  expect(screen.getByText('dark')).toBeDefined();
  expect(document.documentElement.dataset['colorScheme']).toBe('dark');
  expect(setNativeTheme).toHaveBeenLastCalledWith('dark');
  act(() => choose('mauve'));
  expect(setNativeTheme).toHaveBeenLastCalledWith('light');
});

test('a short message is read once: what stands around it tells nothing by itself', async () => {
  render(
    <MemoryRouter>
      <ThemeProvider>
        <ControlProvider>{null}</ControlProvider>
      </ThemeProvider>
    </MemoryRouter>,
  );
  act(() => void useToast().showToast('Copied.'));
  const message = screen.getByRole('alert');
  expect(message.textContent).toBe('Copied.');
  expect(message.closest('[aria-live]')?.getAttribute('aria-live')).toBe('off');
});

test.each([
  ['that cannot be drawn says so', new Error('No rows'), 'Something went wrong', 'No rows'],
  [
    'whose files are missing asks for a fresh copy of the program',
    new MissingPartError(new Error('No file')),
    'A part of Korvano could not be loaded.',
    'No file',
  ],
])('a page %s, and reports its screen without what the person typed', (_name, error, heading, reason) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  location.hash = '#/vault/search?q=passport';
  const Broken = () => {
    throw error;
  };
  render(
    <AppErrorBoundary>
      <Broken />
    </AppErrorBoundary>,
  );
  expect(screen.getByRole('heading', { name: heading })).toBeDefined();
  expect(screen.getByText(reason)).toBeDefined();
  expect(track).toHaveBeenCalledWith('ui_crashed', { route: '/vault/search' });
  vi.restoreAllMocks();
});

import type { PageMenuCommand } from '@korvano/shared/bridge/app.ts';
import { MAKER_WEBSITE_HOST } from '@korvano/shared/maker.ts';
import { useEffect } from 'react';
import type { NavigateFunction } from 'react-router';
import { getBridge } from '../../api/bridge.ts';
import { readEditState } from './menu-edit-state.ts';

type LockVault = () => Promise<void>;

const COMMANDS: Readonly<Record<PageMenuCommand, (lock: LockVault, navigate: NavigateFunction) => unknown>> =
  {
    'import-documents': (_lock, navigate) => navigate('/vault?import=1'),
    'lock-vault': (lock) => lock(),
    'open-help': () => window.open(`https://${MAKER_WEBSITE_HOST}/support`),
  };

const EDIT_EVENTS = ['focusin', 'focusout', 'selectionchange', 'input'];

/** Carries out what the application menu asks for, and tells it what its Edit menu can do now. */
export function useMenuBridge(handleLock: LockVault, navigate: NavigateFunction): void {
  useEffect(
    () => getBridge().app.onMenuCommand((command) => void COMMANDS[command](handleLock, navigate)),
    [handleLock, navigate],
  );
  useEffect(() => {
    let lastSent = '';
    let timer: number | undefined;
    const tell = () => {
      timer = undefined;
      const state = readEditState();
      const text = JSON.stringify(state);
      if (text === lastSent) return;
      lastSent = text;
      getBridge().app.setMenuEditState(state);
    };
    const tellSoon = () => {
      timer ??= window.setTimeout(tell);
    };
    tell();
    for (const name of EDIT_EVENTS) document.addEventListener(name, tellSoon, true);
    // The menu opens at once, with what is known by then. A masked text has given way to one that can be changed.
    document.addEventListener('contextmenu', tell);
    return () => {
      window.clearTimeout(timer);
      for (const name of EDIT_EVENTS) document.removeEventListener(name, tellSoon, true);
      document.removeEventListener('contextmenu', tell);
    };
  }, []);
}

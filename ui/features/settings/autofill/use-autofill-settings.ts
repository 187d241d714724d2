/*
 * Reads the autofill state through the bridge when the panel mounts, and offers the actions that
 * alter it. Each bridge action goes through change, which marks the hook busy, waits for the
 * answer and merges it into the state. The panel therefore shows what the bridge reported, not
 * what was clicked.
 */
import type { AutofillState, ExtensionBrowser } from '@korvano/shared/bridge/autofill.ts';
import { useCallback, useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';

export type AutofillSettings = ReturnType<typeof useAutofillSettings>;

/** Whether logins are filled into web pages, and what the browsers of this computer know of the application. */
export function useAutofillSettings() {
  const { showError } = useNotifier();
  const [autofill, setAutofill] = useState<AutofillState | null>(null);
  const [isOffered, setOffered] = useState(true);
  const [isBusy, setBusy] = useState(false);
  const [newId, setNewId] = useState('');

  useEffect(() => {
    getBridge()
      .autofill.getState()
      .then(setAutofill, (failure: { readonly code?: unknown }) => {
        // This code means that nothing answers for autofill here, so the panel says so instead of
        // showing an error. After any other failure isOffered stays true and autofill stays null.
        if (failure.code === 'no_handler') setOffered(false);
        else showError('Could not read how your browsers are set up.');
      });
  }, [showError]);

  /** Every change answers what holds afterwards. */
  const change = useCallback(
    (fallbackError: string, action: () => Promise<Partial<AutofillState>>) =>
      runAction({
        before: () => setBusy(true),
        action: async () => {
          const changed = await action();
          // An answer may be only a part of the state, so it is laid over the current one. If
          // nothing has been read yet the state stays null, since a part alone would lack fields
          // that the rows read.
          setAutofill((current) => current && { ...current, ...changed });
          // Tells addExtension that the change went through.
          return true;
        },
        fallbackError,
        setError: showError,
        clearError: false,
        after: () => setBusy(false),
      }),
    [showError],
  );

  const bridge = () => getBridge().autofill;
  return {
    state: { isBusy, newId },
    vm: { autofill, isOffered },
    actions: {
      setNewId,
      setEnabled: (isOn: boolean) =>
        change('Could not change whether logins are filled in.', () => bridge().setEnabled(isOn)),
      // The answer is a bare registration, so it is put under its key before the merge.
      repair: () =>
        change('Could not set up your browsers.', async () => ({ registration: await bridge().repair() })),
      async addExtension() {
        // Trimmed before browserOf looks at it: "x@y" goes to Firefox, letters alone to Chromium.
        const id = newId.trim();
        const isAdded = await change('Could not add the extension.', () =>
          bridge().addExtensionId(id, browserOf(id)),
        );
        // After a failure the text stays, so it can be corrected and sent again.
        if (isAdded) setNewId('');
      },
      removeExtension: (id: string, browser: ExtensionBrowser) =>
        change('Could not remove the extension.', () => bridge().removeExtensionId(id, browser)),
      unpair: (fingerprint: string) =>
        change('Could not take the approval back.', async () => {
          // Takes only the pairings from the answer, so nothing else in it reaches the state.
          const { pairings } = await bridge().unpair(fingerprint);
          return { pairings };
        }),
    },
  };
}

/** The ids of Firefox alone have an at sign or the form of a UUID. */
const browserOf = (id: string): ExtensionBrowser => (/[@-]/.test(id) ? 'firefox' : 'chromium');

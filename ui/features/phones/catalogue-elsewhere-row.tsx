/*
 * Shows a warning row with a button that makes phones follow this computer, for as long as the
 * bridge reports that they follow another. One flag, read on mount and cleared after a successful
 * takeover, decides whether the row is there at all.
 */
import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { Button } from '../../components/button.tsx';
import { SettingsRow, SettingsRowMain } from '../../components/settings-row.tsx';
import { runAction } from '../shared/run-action.ts';
import { useNotifier } from '../shared/toasts.ts';

const NOT_TAKEN_OVER =
  'Your phones still follow the other computer: this one could not take over. Lock Korvano, unlock it and try again.';

/** Shown in a vault that came from another computer, for as long as phones follow that one. */
export function CatalogueElsewhereRow() {
  const { showError, showToast } = useNotifier();
  const [isElsewhere, setElsewhere] = useState(false);
  const [isBusy, setBusy] = useState(false);
  // Runs once per mount. A failed read is dropped on purpose of the empty handler, so the row
  // stays hidden and no error appears.
  useEffect(() => {
    getBridge()
      .mobileSync.getStatus()
      .then(
        ({ catalogueElsewhere }) => setElsewhere(catalogueElsewhere),
        () => {},
      );
  }, []);
  // Stands after the hooks, since React needs them called in the same order on each render.
  if (!isElsewhere) return null;

  const takeOver = () =>
    runAction({
      before: () => setBusy(true),
      action: async () => {
        const { status } = await getBridge().pairing.replaceCatalogueAuthority();
        // The call can come back without having taken over. Throwing here skips the lines below,
        // so the row stays and no success is announced.
        if (!status.installed) throw new Error(NOT_TAKEN_OVER);
        setElsewhere(false);
        // Two blocked phones named Work and Home give "Work, Home" and a warning toast. With none
        // blocked the string is empty, which picks the plain success message.
        const names = status.blockedPhones.map(({ name }) => name).join(', ');
        showToast(
          names
            ? `Phones follow this computer now. Update Korvano on ${names} first.`
            : 'Phones follow this computer now.',
          names ? 'warning' : 'success',
        );
      },
      fallbackError: 'Could not change which computer your phones follow.',
      area: 'phones',
      // An empty message is passed over, so no blank error is shown.
      setError: (message) => message && showError(message),
      after: () => setBusy(false),
    });

  return (
    <SettingsRow>
      <SettingsRowMain
        icon="sync_problem"
        tone="warning"
        title="Your phones follow another computer"
        detail="This vault came from there. Have them follow the folders and collections of this one if you go on here."
      />
      <Button size="sm" variant="secondary" disabled={isBusy} onClick={() => void takeOver()}>
        Use this computer
      </Button>
    </SettingsRow>
  );
}

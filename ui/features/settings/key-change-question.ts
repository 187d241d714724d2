import { CHANGE, type Change } from '@korvano/shared/auth/key-change.ts';
import type { ChangeDialog } from '@korvano/shared/auth/key-change-messages.ts';
import { useCallback, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { libraryAreas } from '../session/library-areas.ts';

export interface KeyChangeCopy extends ChangeDialog {
  /** Null when the paired phones could not be counted. */
  readonly otherDeviceCount: number | null;
}

interface CopyOptions {
  /** Asks also when the change concerns nobody but this computer. */
  readonly neverSkip?: boolean;
}

const ABOUT_THIS_COMPUTER: ChangeDialog = {
  title: 'Replace your recovery key?',
  body: 'Your current recovery key will stop working, and the new one is shown only once.',
  confirmLabel: 'Replace recovery key',
};

const EARLIER_BACKUPS = 'Backups made until now still open with your current recovery key.';

/** What to ask before a key is replaced; null when there is nothing to ask. */
export async function loadKeyChangeCopy(
  change: Change,
  { neverSkip = false }: CopyOptions = {},
): Promise<KeyChangeCopy | null> {
  const otherDeviceCount = await countPairedPhones();
  const forPhones = otherDeviceCount === 0 ? null : await describeForPhones(change, otherDeviceCount);
  const copy = forPhones ?? (neverSkip ? ABOUT_THIS_COMPUTER : null);
  if (!copy) return null;
  const body = change === CHANGE.RECOVERY_KEY ? `${copy.body}\n\n${EARLIER_BACKUPS}` : copy.body;
  return { ...copy, body, otherDeviceCount };
}

function describeForPhones(change: Change, otherDeviceCount: number | null): Promise<ChangeDialog | null> {
  return getBridge()
    .auth.keyChangeCopy(change, { otherDeviceCount })
    .then(
      ({ pending }) => pending,
      () => null,
    );
}

/** Null when they can't be counted, which is not the same as none. */
async function countPairedPhones(): Promise<number | null> {
  const { pairing } = libraryAreas();
  if (!pairing) return 0;
  return pairing.listDevices().then(
    ({ devices }) => devices.filter((device) => device.activated_at).length,
    () => null,
  );
}

export interface OpenQuestion extends KeyChangeCopy {
  readonly answer: (isAgreed: boolean) => void;
}

/** Puts the question before a key change, when there is one. */
export function useKeyChangeQuestion() {
  const [question, setQuestion] = useState<OpenQuestion | null>(null);

  /** Resolves with whether the change may go on. */
  const confirmKeyChange = useCallback(async (change: Change): Promise<boolean> => {
    // The old recovery key ends for good, whoever else is concerned.
    const copy = await loadKeyChangeCopy(change, { neverSkip: change === CHANGE.RECOVERY_KEY });
    if (!copy) return true;
    return new Promise((resolve) => {
      const answer = (isAgreed: boolean) => {
        setQuestion(null);
        resolve(isAgreed);
      };
      setQuestion({ ...copy, answer });
    });
  }, []);

  return { question, confirmKeyChange };
}

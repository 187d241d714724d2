import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { readStored, writeStored } from '../../api/device-storage.ts';
import { Button } from '../../components/button.tsx';
import { Dialog } from '../../components/dialog.tsx';
import { Notice } from '../../components/notice.tsx';
import { ProgressBar } from '../../components/progress-bar.tsx';
import { useUpdateState } from '../shared/use-update-state.ts';
import { describeUpdateState } from './describe-update-state.ts';

const REMIND_AFTER_MS = 4 * 3_600_000;
/** When the dialog was put off. The next page knows it too: each lock begins one. */
const PUT_OFF_AT = 'korvano.updatePutOffAt';

/** Milliseconds until the person wants to be asked again. A clock that was set back makes it no longer. */
function timeLeft(): number {
  const age = Date.now() - Number(readStored(PUT_OFF_AT) ?? Number.NaN);
  return age >= 0 && age < REMIND_AFTER_MS ? REMIND_AFTER_MS - age : 0;
}

/** Asks for the restart that an update needs. It can be put off until the update is required. */
export function UpdatePrompt() {
  const state = useUpdateState();
  const [isPutOff, setIsPutOff] = useState(() => timeLeft() > 0);
  useEffect(() => {
    if (!isPutOff) return;
    const timer = setTimeout(() => setIsPutOff(false), timeLeft());
    return () => clearTimeout(timer);
  }, [isPutOff]);
  const putOff = () => {
    writeStored(PUT_OFF_AT, Date.now());
    setIsPutOff(true);
  };

  if (!state) return null;
  const { errorStep, installFailed, mandatory, percent, status, syncBlocked } = state;
  const hasAnswer = status === 'ready' || status === 'error';
  const asksSomething = syncBlocked || hasAnswer;
  const { title, body } = describeUpdateState(state);
  const { app } = getBridge();
  // What fails is told by the next state.
  const ask = (request: () => Promise<unknown>) => () => void request().catch(() => {});
  return (
    <Dialog
      open={asksSomething && (mandatory || !isPutOff)}
      size="sm"
      title={title}
      closeLabel="Remind me later"
      {...(!mandatory && { onClose: putOff })}
      footer={
        <>
          {mandatory ? null : (
            <Button variant="secondary" onClick={putOff}>
              {hasAnswer ? 'Later' : 'OK'}
            </Button>
          )}
          {status === 'ready' ? <Button onClick={ask(() => app.installUpdate())}>Restart now</Button> : null}
          {status === 'error' ? (
            <Button
              variant={installFailed ? 'primary' : 'secondary'}
              onClick={ask(() => app.openManualDownload())}
            >
              Download Korvano
            </Button>
          ) : null}
          {status === 'error' && !installFailed ? (
            <Button
              onClick={ask(() => (errorStep === 'install' ? app.installUpdate() : app.downloadUpdate()))}
            >
              Try again
            </Button>
          ) : null}
        </>
      }
    >
      {syncBlocked && (hasAnswer || status === 'downloading') ? (
        <Notice title="Phone sync is paused">
          Your phone needs this update on your computer before it can sync again.
        </Notice>
      ) : null}
      <p>{body}</p>
      {status === 'downloading' ? <ProgressBar label="Downloading" value={percent} /> : null}
    </Dialog>
  );
}

import { useEffect, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { Button } from '../../components/button.tsx';
import { Dialog } from '../../components/dialog.tsx';
import { Notice } from '../../components/notice.tsx';
import { ProgressBar } from '../../components/progress-bar.tsx';
import { useUpdateState } from '../shared/use-update-state.ts';
import { describeUpdateState } from './describe-update-state.ts';

const REMIND_AFTER_MS = 4 * 3_600_000;

/** Asks for the restart that an update needs. It can be put off until the update is required. */
export function UpdatePrompt() {
  const state = useUpdateState();
  const [isPutOff, setPutOff] = useState(false);
  useEffect(() => {
    if (!isPutOff) return;
    const timer = setTimeout(() => setPutOff(false), REMIND_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isPutOff]);

  if (!state) return null;
  const { errorStep, installFailed, mandatory, percent, status, syncBlocked } = state;
  const hasAnswer = status === 'ready' || status === 'error';
  const asksSomething = syncBlocked || hasAnswer || (mandatory && status === 'downloading');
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
      {...(!mandatory && { onClose: () => setPutOff(true) })}
      footer={
        <>
          {mandatory ? null : (
            <Button variant="secondary" onClick={() => setPutOff(true)}>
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

/*
 * Shows the lock screen, one form at a time. UnlockPage first waits out a page renewal, then
 * mounts UnlockScreen under a key taken from the time of the lock, so a new lock discards the old
 * presenter with its state. UnlockScreen holds the single presenter that all forms share, and its
 * current way selects the form.
 */
import './unlock-page.css';
import type { ReactNode } from 'react';
import { BrandMark } from '../../components/brand.tsx';
import { Steps } from '../../components/steps.tsx';
import { useSession } from '../session/session-context.ts';
import { BeginAnewHelp } from './begin-anew-help.tsx';
import { NewPasswordForm } from './new-password-form.tsx';
import { PasswordUnlockForm } from './password-unlock-form.tsx';
import { RecoveryUnlockForm } from './recovery-unlock-form.tsx';
import { usePageRenewal } from './use-page-renewal.ts';
import { type UnlockPresenter, type UnlockWay, useUnlockPresenter } from './use-unlock-presenter.ts';

/**
 * The Record type demands an entry for each UnlockWay, so a way added there fails to compile until
 * it has a form.
 */
const FORMS: Readonly<Record<UnlockWay, (presenter: UnlockPresenter) => ReactNode>> = {
  password: PasswordUnlockForm,
  'recovery-key': RecoveryUnlockForm,
  'new-password': NewPasswordForm,
  'begin-anew': BeginAnewHelp,
};

/** Each lock starts with an empty screen: nothing typed before it stays. */
export function UnlockPage() {
  const { lockedAt } = useSession().state.status;
  if (usePageRenewal()) return null;
  return <UnlockScreen key={lockedAt} />;
}

function UnlockScreen() {
  const presenter = useUnlockPresenter();
  return (
    <main className="unlockPage">
      <div className="unlockCard">
        <BrandMark size={56} />
        <Steps step={presenter.state.way}>
          {(way) => {
            const Form = FORMS[way];
            return <Form {...presenter} />;
          }}
        </Steps>
      </div>
    </main>
  );
}

import { useEffect, useId, useRef, useState } from 'react';
import { Button } from '../../components/button.tsx';
import { Dialog } from '../../components/dialog.tsx';
import { Notice } from '../../components/notice.tsx';
import { PasswordInput } from '../../components/password-input.tsx';
import type { StepUpPrompt } from './step-up-controller.ts';
import { REQUEST_DETAILS, TIER_TEXTS } from './step-up-texts.ts';

export interface StepUpDialogProps {
  prompt: StepUpPrompt | null;
  error: string;
  pending: boolean;
  /** A biometric unlock is enrolled for this vault. */
  biometricAvailable: boolean;
  /** This computer has the hardware for it. */
  biometricHardware: boolean;
  onSubmitPassword: (password: string) => void;
  onSubmitBiometric: () => void;
  onCancel: () => void;
}

/** Asks the person at an open vault to prove that it is still them. */
export function StepUpDialog({
  prompt,
  error,
  pending,
  biometricAvailable,
  biometricHardware,
  onSubmitPassword,
  onSubmitBiometric,
  onCancel,
}: StepUpDialogProps) {
  const formId = useId();
  const [password, setPassword] = useState('');
  const [promptOfPassword, setPromptOfPassword] = useState(prompt);
  if (prompt !== promptOfPassword) {
    setPromptOfPassword(prompt);
    setPassword('');
  }

  const input = useRef<HTMLInputElement>(null);
  // The field gave up the focus while the last try was checked.
  useEffect(() => {
    if (error && !pending) input.current?.select();
  }, [error, pending]);

  const texts = TIER_TEXTS[prompt?.tier ?? 'sensitive'] ?? TIER_TEXTS.sensitive;
  const takesBiometric = prompt?.allowBiometric === true && biometricAvailable;
  const unsupported = biometricHardware ? '' : texts.biometricUnsupportedNote;
  const note = biometricAvailable && !takesBiometric ? unsupported || texts.biometricNote : '';

  return (
    <Dialog
      open={prompt !== null}
      size="sm"
      title={texts.title}
      description={(prompt?.detail || REQUEST_DETAILS[prompt?.methodName ?? '']) ?? texts.detail}
      closeLabel="Cancel"
      onClose={onCancel}
      footer={
        <>
          <Button variant="ghost" onClick={onCancel}>
            Cancel
          </Button>
          {takesBiometric ? (
            <Button
              variant="secondary"
              leadingIcon="fingerprint"
              disabled={pending}
              onClick={onSubmitBiometric}
            >
              Use biometric
            </Button>
          ) : null}
          <Button type="submit" form={formId} isLoading={pending} disabled={password === ''}>
            Confirm
          </Button>
        </>
      }
    >
      {note ? <p>{note}</p> : null}
      {error ? <Notice tone="danger" role="alert" title="Not confirmed" detail={error} /> : null}
      <form
        id={formId}
        onSubmit={(event) => {
          event.preventDefault();
          if (password !== '' && !pending) onSubmitPassword(password);
        }}
      >
        <PasswordInput
          label="Master password"
          placeholder="Master password"
          toggleLabel="Show master password"
          autoComplete="current-password"
          autoFocus
          inputRef={input}
          disabled={pending}
          value={password}
          onChange={(change) => setPassword(change.target.value)}
        />
      </form>
    </Dialog>
  );
}

import type { FormEvent } from 'react';
import { Button } from '../../../components/button.tsx';
import { Dialog } from '../../../components/dialog.tsx';
import { PasswordInput } from '../../../components/password-input.tsx';

export interface DocumentPasswordDialogProps {
  open: boolean;
  password: string;
  passwordVisible: boolean;
  /** The document is being unlocked. */
  pending: boolean;
  errorMessage: string;
  onChange: (password: string) => void;
  onToggleVisible: () => void;
  onCancel: () => void;
  onSubmit: (event: FormEvent) => void;
}

/** Asks for the password of a protected PDF. */
export function DocumentPasswordDialog({
  open,
  password,
  passwordVisible,
  pending,
  errorMessage,
  onChange,
  onToggleVisible,
  onCancel,
  onSubmit,
}: DocumentPasswordDialogProps) {
  return (
    <Dialog
      open={open}
      size="sm"
      as="form"
      title="Unlock Document"
      description="The password is used locally for this processing attempt and is not saved."
      closeLabel="Close document password dialog"
      closeDisabled={pending}
      onClose={onCancel}
      onSubmit={onSubmit}
      footer={
        <>
          <Button variant="secondary" disabled={pending} onClick={onCancel}>
            Cancel
          </Button>
          <Button type="submit" leadingIcon="lock_open" disabled={password === ''} isLoading={pending}>
            Unlock and Process
          </Button>
        </>
      }
    >
      <PasswordInput
        label="Document password"
        placeholder="Enter PDF password"
        autoFocus
        autoComplete="off"
        value={password}
        visible={passwordVisible}
        onVisibilityChange={onToggleVisible}
        disabled={pending}
        onChange={({ target }) => onChange(target.value)}
        isInvalid={errorMessage !== ''}
        errorMessage={errorMessage}
      />
    </Dialog>
  );
}

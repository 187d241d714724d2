import { ToastQueue } from '@react-spectrum/s2/Toast';
import { useEffect, useState } from 'react';
import { Button } from '../components/button.tsx';
import { Dialog } from '../components/dialog.tsx';
import { Notice } from '../components/notice.tsx';
import { PasswordInput } from '../components/password-input.tsx';
import { Select } from '../components/select.tsx';

export function DialogSample() {
  const [isOpen, setOpen] = useState(true);
  const [password, setPassword] = useState('');
  useEffect(() => void ToastQueue.positive('Document renamed.', { timeout: 60_000 }), []);
  return (
    <>
      <Button onClick={() => setOpen(true)}>Open</Button>
      <Dialog
        open={isOpen}
        size="sm"
        as="form"
        title="Confirm it is you"
        description="Exporting writes readable copies outside the vault."
        onClose={() => setOpen(false)}
        onSubmit={(event) => event.preventDefault()}
        footer={
          <>
            <Button variant="ghost" onClick={() => setOpen(false)}>
              Cancel
            </Button>
            <Button type="submit" disabled={!password}>
              Confirm
            </Button>
          </>
        }
      >
        <Notice tone="danger" title="Not confirmed" detail="Invalid master password." role="alert" />
        <PasswordInput
          label="Master password"
          autoFocus
          value={password}
          onChange={(change) => setPassword(change.target.value)}
        />
        <Select label="Copy as" defaultValue="pdf">
          <option value="pdf">PDF</option>
          <option value="zip">Encrypted archive</option>
        </Select>
      </Dialog>
    </>
  );
}

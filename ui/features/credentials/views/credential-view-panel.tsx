import type { CredentialEntry } from '@korvano/shared/bridge/credentials.ts';
import { ONLY_ON_PHONE } from '@korvano/shared/credentials/item-fields.ts';
import { type ReactNode, useState } from 'react';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { Notice } from '../../../components/notice.tsx';
import { formatDate } from '../../shared/formats.ts';
import { useMarkedSecrets } from '../../shared/use-marked-secrets.ts';
import { type FieldDescriptor, fieldsOfType } from '../form/form-fields.ts';
import { issueLabelOf } from '../issue-labels.ts';
import type { CredentialPieces } from '../presenters/use-credential-vault.ts';
import type { LiveTotp } from '../presenters/use-live-totp.ts';
import { CopyButton, RevealButton } from './secret-fields.tsx';

const MASK = '••••••••••••';

/** The open item: what is secret stays masked until it is revealed. */
export function CredentialViewPanel({ state, vm, actions }: CredentialPieces) {
  const { form } = state;
  const { selectedEntry: entry } = vm;
  const details = useMarkedSecrets<HTMLDListElement>((text) => void actions.handleCopyText(text));
  if (!entry) return null;
  const rows = fieldsOfType(form.type).filter(({ key }) => key !== 'website' && form[key].trim() !== '');
  const customFields = form.customFields.flatMap((field, place) => {
    const value = typeof field.value === 'boolean' ? (field.value ? 'Yes' : 'No') : field.value;
    return field.name && value.trim() ? [{ ...field, value, place }] : [];
  });
  const websites = entry.uris.filter(Boolean);
  const notes = form.notes.trim();
  const copy = (field: string) => () => void actions.handleCopyField(field);

  if (rows.length + customFields.length + websites.length === 0 && !notes && !entry.isOnPhone)
    return (
      <EmptyState
        icon="info"
        title="No details saved yet"
        message="This item has no field values yet. Choose Edit to fill them in."
      />
    );
  return (
    <>
      <dl ref={details} className="credentialRows">
        {rows.map((field) =>
          field.key === 'totpSecret' ? (
            <TotpRow
              key={field.key}
              totp={vm.liveTotp}
              onCopy={copy('totp')}
              fallback={{ field, value: form.totpSecret, onCopy: copy('totpSecret') }}
            />
          ) : (
            <CredentialViewRow
              key={field.key}
              label={field.label}
              value={field.kind === 'date' ? formatDate(form[field.key]) : form[field.key]}
              secret={field.kind === 'secret' || field.kind === 'multiline-secret'}
              multiline={field.kind === 'multiline' || field.kind === 'multiline-secret'}
              onCopy={copy(field.key)}
            />
          ),
        )}
        {websites.length > 0 ? (
          <CredentialViewRow
            label={websites.length > 1 ? 'Websites' : 'Website'}
            value={websites.join('\n')}
            multiline
            onCopy={copy('uris')}
          />
        ) : null}
        {customFields.map((field) => (
          <CredentialViewRow
            key={field.id}
            label={field.name}
            value={field.value}
            secret={field.type === 'hidden'}
            multiline={field.value.includes('\n')}
            onCopy={copy(`customField:${field.place}`)}
          />
        ))}
        {notes ? <CredentialViewRow label="Notes" value={notes} multiline onCopy={copy('notes')} /> : null}
      </dl>
      <IssueList issues={vm.selectedIssues} />
    </>
  );
}

interface CredentialViewFooterProps extends CredentialPieces {
  /** The keyboard goes on where it left for the form. */
  readonly isAfterForm: boolean;
}

export function CredentialViewFooter({ state, vm, actions, isAfterForm }: CredentialViewFooterProps) {
  const refusal = vm.selectedEntry && editRefusal(vm.selectedEntry);
  return (
    <div className="credentialFooter">
      <Button
        variant="dangerSecondary"
        leadingIcon="delete"
        isLoading={state.busyAction === 'delete'}
        onClick={() => void actions.handleDeleteEntry()}
      >
        Move to Trash
      </Button>
      {refusal ? (
        <Notice tone="info">{refusal}</Notice>
      ) : (
        <>
          <Button
            variant="secondary"
            isLoading={state.busyAction === 'clone'}
            onClick={() => void actions.handleCloneEntry()}
          >
            Clone
          </Button>
          <Button leadingIcon="edit" autoFocus={isAfterForm} onClick={actions.handleEnterEditMode}>
            Edit
          </Button>
        </>
      )}
    </div>
  );
}

function editRefusal({ isOnPhone, tooNewToEdit }: CredentialEntry): string | null {
  if (isOnPhone) return ONLY_ON_PHONE;
  return tooNewToEdit
    ? 'This item was saved by a newer version of Korvano. Update the app to edit it.'
    : null;
}

interface ViewRowProps {
  readonly label: string;
  readonly value: string;
  readonly secret?: boolean;
  readonly multiline?: boolean;
  readonly onCopy: () => void;
}

export function CredentialViewRow({ label, value, secret = false, multiline = false, onCopy }: ViewRowProps) {
  const [isRevealed, setRevealed] = useState(false);
  return (
    <ViewRow
      label={label}
      buttons={
        <>
          {secret ? <RevealButton label={label} isRevealed={isRevealed} onToggle={setRevealed} /> : null}
          <CopyButton label={label} onCopy={onCopy} />
        </>
      }
    >
      {secret && !isRevealed ? (
        <span className="credentialMono credentialMask">{MASK}</span>
      ) : (
        <span className={secret ? 'credentialMono' : undefined} data-multiline={multiline || undefined}>
          {value}
        </span>
      )}
    </ViewRow>
  );
}

interface TotpRowProps {
  readonly totp: LiveTotp | null;
  readonly onCopy: () => void;
  /** Shown when the stored key gives no code. */
  readonly fallback: {
    readonly field: FieldDescriptor;
    readonly value: string;
    readonly onCopy: () => void;
  };
}

function TotpRow({ totp, onCopy, fallback }: TotpRowProps) {
  if (!totp)
    return (
      <CredentialViewRow
        label={fallback.field.label}
        value={fallback.value}
        secret
        onCopy={fallback.onCopy}
      />
    );
  const half = Math.ceil(totp.code.length / 2);
  return (
    <ViewRow label="One-time code" buttons={<CopyButton label="one-time code" onCopy={onCopy} />}>
      {totp.expired ? (
        <span className="credentialFaint">Expired — copy it for a fresh one.</span>
      ) : (
        <span className="credentialCode">
          <b>
            {totp.code.slice(0, half)} {totp.code.slice(half)}
          </b>
          <span className="credentialFaint">{totp.secondsRemaining} s</span>
        </span>
      )}
    </ViewRow>
  );
}

function ViewRow({
  label,
  buttons,
  children,
}: {
  readonly label: string;
  readonly buttons: ReactNode;
  readonly children: ReactNode;
}) {
  return (
    <div className="credentialRow">
      <dt>{label}</dt>
      <dd>{children}</dd>
      <dd className="credentialRowButtons">{buttons}</dd>
    </div>
  );
}

export function IssueList({ issues }: { readonly issues: readonly string[] }) {
  if (issues.length === 0) return null;
  return (
    <ul className="credentialIssues" aria-label="Vault item issues">
      {issues.map((issue) => (
        <li key={issue}>
          <Badge tone="warning" icon="warning">
            {issueLabelOf(issue)}
          </Badge>
        </li>
      ))}
    </ul>
  );
}

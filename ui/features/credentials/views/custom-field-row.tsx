import type { CustomField } from '@korvano/shared/bridge/credentials.ts';
import { type ClipboardEvent, useState } from 'react';
import { Checkbox } from '../../../components/checkbox.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { NativeSelect } from '../../../components/native-select.tsx';
import { TextAreaField } from '../../../components/text-area-field.tsx';
import { TextInput } from '../../../components/text-input.tsx';
import type { CredentialPieces } from '../presenters/use-credential-vault.ts';
import { LONG_MASK } from './secret-fields.tsx';

interface CustomFieldRowProps extends Pick<CredentialPieces, 'actions'> {
  readonly field: CustomField;
  readonly index: number;
}

export function CustomFieldRow({ field, index, actions }: CustomFieldRowProps) {
  const [isRevealed, setRevealed] = useState(false);
  const { handleCustomFieldChange: change } = actions;
  const value = typeof field.value === 'string' ? field.value : '';
  const isHidden = field.type === 'hidden';
  const isMasked = isHidden && !isRevealed;
  const [hasPastedLines, setPastedLines] = useState(false);
  const [hasLines, setLines] = useState(false);
  // It stays so while its lines are joined: another field would not have the keyboard's place.
  if (!hasLines && value.includes('\n')) setLines(true);

  /** A field of one line would make blanks of the others' ends, and no key or code works after that. */
  const takeLines = (event: ClipboardEvent<HTMLInputElement>) => {
    const pasted = event.clipboardData.getData('text/plain').replaceAll('\r\n', '\n').trim();
    if (!pasted.includes('\n')) return;
    event.preventDefault();
    const { selectionStart, selectionEnd } = event.currentTarget;
    change(
      index,
      'value',
      value.slice(0, selectionStart ?? value.length) + pasted + value.slice(selectionEnd ?? value.length),
    );
    setPastedLines(true);
    setRevealed(true);
  };
  const name = isRevealed ? 'Hide value' : 'Show value';
  return (
    <div className="credentialCustomField">
      <TextInput
        aria-label="Field name"
        placeholder="Field name"
        autoComplete="off"
        value={field.name}
        onChange={(changed) => change(index, 'name', changed.target.value)}
      />
      <NativeSelect
        aria-label="Field type"
        value={field.type}
        onChange={(event) => change(index, 'type', event.target.value as CustomField['type'])}
      >
        <option value="text">Text</option>
        <option value="hidden">Hidden</option>
        <option value="boolean">Boolean</option>
      </NativeSelect>
      {field.type === 'boolean' ? (
        <Checkbox checked={Boolean(field.value)} onChange={(isOn) => change(index, 'value', isOn)}>
          Enabled
        </Checkbox>
      ) : hasLines ? (
        <TextAreaField
          aria-label="Value"
          autoComplete="off"
          autoFocus={hasPastedLines}
          // One goes on at the end of what was pasted.
          onFocus={({ target }) => target.setSelectionRange(value.length, value.length)}
          spellCheck="false"
          value={isMasked ? LONG_MASK : value}
          isReadOnly={isMasked}
          onChange={(changed) => change(index, 'value', changed.target.value)}
        />
      ) : (
        <TextInput
          aria-label="Value"
          placeholder="Value"
          autoComplete="off"
          spellCheck="false"
          type={isMasked ? 'password' : 'text'}
          value={value}
          onPaste={takeLines}
          onChange={(changed) => change(index, 'value', changed.target.value)}
        />
      )}
      <span className="credentialRowButtons">
        {isHidden ? (
          <IconButton
            size="sm"
            icon={isRevealed ? 'visibility_off' : 'visibility'}
            label={name}
            tooltip={name}
            disabled={!value}
            onClick={() => setRevealed(!isRevealed)}
          />
        ) : null}
        <IconButton
          size="sm"
          icon="delete"
          label="Remove field"
          tooltip="Remove field"
          onClick={() => actions.handleRemoveCustomField(index)}
        />
      </span>
    </div>
  );
}

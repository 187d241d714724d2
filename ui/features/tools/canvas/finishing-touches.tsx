import { TARGET_SIZE_OPTIONS } from '@korvano/shared/document-ops/catalog/params.ts';
import { UNSEEN_TEXT_STAYS } from '@korvano/shared/document-ops/report-wording.ts';
import { PasswordInput } from '../../../components/password-input.tsx';
import { Select } from '../../../components/select.tsx';
import { Switch } from '../../../components/switch.tsx';
import type { PageCanvas } from './use-page-canvas.ts';

/** What happens to the whole document when it is saved. */
export function FinishingTouches({ state: { touches }, actions: { setTouches } }: PageCanvas) {
  return (
    <fieldset className="toolOptions">
      <legend>When it is saved</legend>
      <Switch
        label="Add page numbers"
        checked={touches.isNumbered}
        onChange={(isNumbered) => setTouches({ isNumbered })}
      />
      <Switch
        label="Remove hidden info"
        checked={touches.isScrubbed}
        onChange={(isScrubbed) => setTouches({ isScrubbed })}
      />
      {touches.isScrubbed ? <p>{UNSEEN_TEXT_STAYS}</p> : null}
      <Switch
        label="Keep it under a size limit"
        checked={touches.targetKb !== ''}
        onChange={(isOn) => setTouches({ targetKb: isOn ? '1024' : '' })}
      />
      {touches.targetKb ? (
        <Select
          aria-label="Size limit"
          value={touches.targetKb}
          onChange={({ target }) => setTouches({ targetKb: target.value })}
        >
          {TARGET_SIZE_OPTIONS.map(({ value, label }) => (
            <option key={value} value={value}>
              {label}
            </option>
          ))}
        </Select>
      ) : null}
      <Switch
        label="Add a password"
        checked={touches.newPassword !== null}
        onChange={(isOn) => setTouches({ newPassword: isOn ? '' : null })}
      />
      {touches.newPassword !== null ? (
        <PasswordInput
          label="New password"
          isRequired
          autoComplete="off"
          value={touches.newPassword}
          onChange={({ target }) => setTouches({ newPassword: target.value })}
        />
      ) : null}
    </fieldset>
  );
}

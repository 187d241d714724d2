import { useState } from 'react';
import { Button } from '../components/button.tsx';
import { ListRow } from '../components/list-row.tsx';
import { NativeSelect } from '../components/native-select.tsx';
import { Page } from '../components/page.tsx';
import { SettingsRow, SettingsRowMain } from '../components/settings-row.tsx';
import { StatusBadge } from '../components/status-badge.tsx';
import { SurfaceSection } from '../components/surface-section.tsx';
import { Switch } from '../components/switch.tsx';
import { TileMenu } from '../components/tile-menu.tsx';

export function SettingsSample() {
  const [isOn, setOn] = useState(true);
  return (
    <Page title="Settings" actions={<StatusBadge tone="success">Saved</StatusBadge>}>
      <SurfaceSection
        title="Unlock & auto-lock"
        description="How the vault opens, and when it closes by itself."
        rows
      >
        <SettingsRow>
          <SettingsRowMain icon="password" title="Password & recovery key" detail="Last changed in March." />
          <Button variant="secondary" size="sm">
            Change…
          </Button>
        </SettingsRow>
        <SettingsRow>
          <SettingsRowMain
            icon="lock_clock"
            title="Lock when idle"
            detail="After no key or mouse was used."
          />
          <NativeSelect aria-label="Lock when idle" defaultValue="15">
            <option value="5">5 minutes</option>
            <option value="15">15 minutes</option>
          </NativeSelect>
        </SettingsRow>
        <SettingsRow>
          <SettingsRowMain
            icon="blur_on"
            title="Privacy blur"
            detail="Blurs previews until you point at them."
            tone="warning"
          />
          <Switch hideLabel label="Privacy blur" checked={isOn} onChange={setOn} />
        </SettingsRow>
      </SurfaceSection>
      <SurfaceSection title="Paired phones" rows count={2}>
        <ListRow
          leading="smartphone"
          title="Ines’s phone"
          detail="Last connected today"
          onOpen={() => {}}
          badges={<StatusBadge tone="secure">Paired</StatusBadge>}
          actions={<TileMenu label="More" sections={[]} />}
        />
        <ListRow
          leading="smartphone"
          title="Old phone"
          detail="Last connected in May"
          selected
          onOpen={() => {}}
          actions={
            <Button variant="secondary" size="sm">
              Remove
            </Button>
          }
        />
      </SurfaceSection>
    </Page>
  );
}

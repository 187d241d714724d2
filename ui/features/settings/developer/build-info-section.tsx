/*
 * Shows the release channel and the update feed of the running app. Both rows are drawn at once
 * with fallback texts and change when the bridge has delivered the app info.
 */
import type { ReleaseManifest } from '@korvano/shared/updates-kit/release-version.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { SettingsRow, SettingsRowMain } from '../../../components/settings-row.tsx';
import { SettingsPanel } from '../settings-panel.tsx';

export function BuildInfoSection() {
  // Starts empty, so every field has to be read as possibly missing.
  const [release, setRelease] = useState<Partial<ReleaseManifest>>({});
  useEffect(() => {
    // Asked once, after the first render. A rejection is swallowed and the fallbacks simply stay.
    getBridge()
      .diagnostics.getAppInfo()
      .then(
        (info) => setRelease(info.release),
        () => {},
      );
  }, []);
  // The manifest's channel wins. Without one, a development build shows "dev" and any other build
  // "stable".
  const channel = release.releaseChannel ?? (getBridge().env.isDevBuild ? 'dev' : 'stable');
  return (
    <SettingsPanel
      id="settings.build-info"
      title="Build Info"
      description="Facts about this build. Nothing here is a setting."
    >
      <SettingsRow>
        <SettingsRowMain icon="alt_route" title="Release channel" detail={channel} />
      </SettingsRow>
      <SettingsRow>
        <SettingsRowMain
          icon="cloud_sync"
          title="Update feed"
          detail={release.updateFeed?.baseUrl ?? 'Channel feed will be resolved in packaged builds.'}
        />
      </SettingsRow>
    </SettingsPanel>
  );
}

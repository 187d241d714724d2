/*
 * Holds the state behind the developer settings: whether they are unlocked, which flags are
 * overridden and whether a restart is due. Taps on the avatar are counted in a ref until there are
 * enough, and the unlock is then stored on the device. A flag change is written to device storage
 * first, then to React state, and then passed to the bridge. Messages go out through the tell
 * function of the caller.
 */
import { useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { readStored, writeStored } from '../../../api/device-storage.ts';
import {
  devOverridesAllowed,
  FEATURE_FLAGS,
  type FeatureFlag,
  OVERRIDES_KEY,
  readOverrides,
} from '../../../config/feature-flags.ts';
import type { ToastTone } from '../../shared/toasts.ts';

const UNLOCKED_KEY = 'korvano.developerModeUnlocked';
const TAPS = 7;
/** So long the taps may take. */
const TAPS_WITHIN_MS = 5_000;
/**
 * Hints begin when this many taps are missing, so the first three taps within the time pass in
 * silence.
 */
const HINTED_TAPS = 3;

export type DeveloperFlags = ReturnType<typeof useDeveloperFlags>;

/** The settings for developers, which a person never meets by chance: seven taps on the avatar show them. */
export function useDeveloperFlags(tell: (message: string, tone?: ToastTone) => void) {
  // Read once, on the first render. A stored unlock counts only where overrides are allowed, and
  // only if it is exactly true.
  const [unlocked, setUnlocked] = useState(() => devOverridesAllowed() && readStored(UNLOCKED_KEY) === true);
  const [overrides, setOverrides] = useState(readOverrides);
  const [restartRequired, setRestartRequired] = useState(false);
  // A ref, because counting a tap needs no new render.
  const taps = useRef<readonly number[]>([]);

  const show = (isShown: boolean) => {
    writeStored(UNLOCKED_KEY, isShown);
    setUnlocked(isShown);
  };
  // Replaces the whole set of overrides, so callers must pass in the ones that are to remain.
  const keep = (next: Readonly<Record<string, boolean>>, message: string) => {
    writeStored(OVERRIDES_KEY, next);
    setOverrides(next);
    setRestartRequired(true);
    tell(message);
  };
  // Swallows a failed bridge call: keep has already stored the change and told the person about
  // it.
  const ignore = () => {
    // The page's own switch is kept all the same.
  };
  // An override of false still beats a default of true, because ?? falls back only when there is
  // no value.
  return {
    state: { unlocked, restartRequired },
    vm: {
      canUnlock: devOverridesAllowed(),
      hasOverrides: Object.keys(overrides).length > 0,
      flagRows: Object.entries(FEATURE_FLAGS).map(([key, { byDefault, description, label }]) => ({
        key: key as FeatureFlag,
        label,
        description,
        overridden: Object.hasOwn(overrides, key),
        effectiveValue: overrides[key] ?? byDefault,
      })),
    },
    actions: {
      handleUnlockTap() {
        if (unlocked || !devOverridesAllowed()) return;
        const now = Date.now();
        // Drops taps that are 5,000 ms old or older and adds this one, so the time window moves
        // along with the tapping.
        taps.current = [...taps.current.filter((time) => now - time < TAPS_WITHIN_MS), now];
        // The third tap leaves 4 missing and says nothing, the fourth leaves 3 and gives the first
        // hint, and the seventh leaves 0 and unlocks.
        const missing = TAPS - taps.current.length;
        if (missing > HINTED_TAPS) return;
        if (missing > 0) {
          tell(`${missing} more tap${missing === 1 ? '' : 's'} to unlock developer settings...`);
          return;
        }
        // Emptied so that, once the settings are hidden again, seven new taps are needed.
        taps.current = [];
        show(true);
        tell('Developer settings unlocked. Feature Flags panel is now available below.');
      },
      handleHideDeveloperSettings() {
        show(false);
        tell('Developer settings hidden. Tap the profile avatar 7 times to bring them back.');
      },
      // Storage gets all the overrides, while the bridge is sent just the changed one.
      handleToggleFlag(key: FeatureFlag, on: boolean) {
        keep({ ...overrides, [key]: on }, 'Feature flag saved. Restart Korvano to apply the change.');
        getBridge()
          .featureFlags.setOverrides({ [key]: on })
          .catch(ignore);
      },
      handleResetOverrides() {
        keep({}, 'Feature flag overrides cleared. Restart Korvano to return to defaults.');
        getBridge().featureFlags.clearOverrides().catch(ignore);
      },
      handleRestartApp() {
        getBridge()
          .featureFlags.relaunchApp()
          .catch(() => tell('Could not restart automatically. Please quit and reopen Korvano.', 'error'));
      },
    },
  };
}

import type { AppSettings, KnownSettings } from '@korvano/shared/bridge/settings.ts';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import { trackEvent } from '../../api/track-event.ts';
import { useNotifier, useToast } from '../shared/toasts.ts';
import { toUserMessage } from '../shared/user-message.ts';

export type SavePhase = 'idle' | 'saving' | 'saved' | 'error';
export type SettingsSection = keyof KnownSettings;
type Patch<Section extends SettingsSection> = Partial<KnownSettings[Section]>;

export interface SectionSaveOptions {
  /** What the person reads behind "Saved — ". */
  readonly note?: string;
  readonly after?: () => unknown;
  readonly fallbackError?: string;
}

export type SaveSettingsSection = <Section extends SettingsSection>(
  section: Section,
  patch: Patch<Section>,
  options?: SectionSaveOptions,
) => Promise<boolean>;

/** A save that is quicker than this is not announced while it runs. */
const ANNOUNCE_AFTER_MS = 300;
const SAVED_FOR_MS = 2_500;

export type SectionSave = ReturnType<typeof useSectionSave>;

/**
 * The page's copy of the settings, and the one way to change it: a change shows at once and is taken back when it
 * could not be saved. Each goes out at once, as a lock may follow; those of the section that may ask for a proof first wait for
 * one another, or the oldest could be stored last.
 */
export function useSectionSave() {
  const { showSuccess, showError } = useNotifier();
  const { dismissToast } = useToast();
  const [settings, setSettings] = useState<AppSettings | null>(null);
  const [phase, setPhase] = useState<SavePhase>('idle');
  const stored = useRef<AppSettings | null>(null);
  const queue = useRef<Promise<unknown>>(Promise.resolve());
  const lastSave = useRef(0);
  /** Which save changed a value last: an older one leaves it alone when it fails. */
  const lastSaveOfKey = useRef(new Map<string, number>());
  const timer = useRef(0);
  const failureToast = useRef<number | null>(null);
  const isShown = useRef(true);

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
      clearTimeout(timer.current);
    };
  }, []);

  const takeSettings = useCallback((next: AppSettings) => {
    stored.current = next;
    setSettings(next);
  }, []);

  const show = useCallback((section: SettingsSection, patch: object) => {
    setSettings((current) => current && { ...current, [section]: { ...current[section], ...patch } });
  }, []);

  const saveSettingsSection: SaveSettingsSection = useCallback(
    async (section, patch, { note = '', after, fallbackError = 'Could not save this setting.' } = {}) => {
      const number = ++lastSave.current;
      const keys = Object.keys(patch).sort();
      for (const key of keys) lastSaveOfKey.current.set(`${section}.${key}`, number);
      const announce = (next: SavePhase) => {
        if (isShown.current && number === lastSave.current) setPhase(next);
      };
      clearTimeout(timer.current);
      // What went wrong before would contradict what becomes of this change.
      if (failureToast.current !== null) dismissToast(failureToast.current);
      show(section, patch);
      setPhase('idle');
      const saving = window.setTimeout(() => announce('saving'), ANNOUNCE_AFTER_MS);
      timer.current = saving;

      const send = () => getBridge().settings.updateSection(section, patch);
      try {
        if (section === 'security') {
          const answer = queue.current.then(send);
          queue.current = answer.catch(() => {});
          await answer;
        } else await send();
      } catch (failure) {
        clearTimeout(saving);
        const untouched = keys.filter((key) => lastSaveOfKey.current.get(`${section}.${key}`) === number);
        const before = (stored.current?.[section] ?? {}) as Readonly<Record<string, unknown>>;
        show(section, Object.fromEntries(untouched.map((key) => [key, before[key]])));
        if (isShown.current) {
          setPhase('error');
          failureToast.current = showError(`Not saved — ${toUserMessage(failure, fallbackError)}`);
        }
        return false;
      }
      clearTimeout(saving);
      if (stored.current)
        stored.current = { ...stored.current, [section]: { ...stored.current[section], ...patch } };
      trackEvent('setting_changed', { section, keys: keys.join(',') });
      await Promise.resolve(after?.()).catch(() => {});
      if (!isShown.current || number !== lastSave.current) return true;
      setPhase('saved');
      if (note) showSuccess(`Saved — ${note}`);
      timer.current = window.setTimeout(
        () => setPhase((current) => (current === 'saved' ? 'idle' : current)),
        SAVED_FOR_MS,
      );
      return true;
    },
    [show, showSuccess, showError, dismissToast],
  );

  return {
    settings,
    phase,
    takeSettings,
    show,
    saveSettingsSection,
    /** What the vault holds now, whatever is shown. */
    storedSettings: useCallback(() => stored.current, []),
  };
}

import type { AppSettings } from '@korvano/shared/bridge/settings.ts';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';

/** Who owns the vault, as the screens show it; keys that other builds have added stay. */
export interface AppProfile {
  readonly fullName: string;
  readonly email: string;
  readonly phone: string;
  readonly memberSince: number | null;
  readonly [key: string]: unknown;
}

export interface ProfileContextValue {
  readonly profile: AppProfile;
  /** Reads the profile again; a failure reaches the caller. */
  readonly refreshProfile: () => Promise<AppProfile>;
  /** Takes over a profile section that has just been read or saved. */
  readonly setProfileFromSettings: (section: unknown) => AppProfile;
}

const OWNER_WITHOUT_NAME = 'Local Vault Owner';

export function normalizeAppProfile(section: unknown): AppProfile {
  const given = (section && typeof section === 'object' ? section : {}) as Partial<AppSettings['profile']>;
  const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');
  return {
    ...given,
    fullName: textOf(given.fullName) || OWNER_WITHOUT_NAME,
    email: textOf(given.email),
    phone: textOf(given.phone),
    memberSince: typeof given.memberSince === 'number' ? given.memberSince : null,
  };
}

const ProfileContext = createContext<ProfileContextValue | null>(null);

export function useAppProfile(): ProfileContextValue {
  const value = useContext(ProfileContext);
  if (!value) throw new Error('useAppProfile needs an AppProfileProvider above it.');
  return value;
}

export function AppProfileProvider({ children }: { children: ReactNode }) {
  const [profile, setProfile] = useState(() => normalizeAppProfile(undefined));

  const setProfileFromSettings = useCallback((section: unknown) => {
    const next = normalizeAppProfile(section);
    setProfile(next);
    return next;
  }, []);

  const refreshProfile = useCallback(
    async () => setProfileFromSettings((await getBridge().settings.getAll()).profile),
    [setProfileFromSettings],
  );

  useEffect(() => {
    getBridge()
      .settings.getAll()
      .then(
        (settings) => setProfileFromSettings(settings.profile),
        () => {},
      );
  }, [setProfileFromSettings]);

  const value = useMemo(
    () => ({ profile, refreshProfile, setProfileFromSettings }),
    [profile, refreshProfile, setProfileFromSettings],
  );
  return <ProfileContext value={value}>{children}</ProfileContext>;
}

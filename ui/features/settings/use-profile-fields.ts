import { useAppProfile } from '../shared/app-profile-provider.tsx';
import type { SectionSave } from './use-section-save.ts';

export type ProfileField = 'fullName' | 'email' | 'phone' | 'memberSince';

/** The owner's profile: typing changes the page alone, and leaving a field saves it. */
export function useProfileFields({ settings, storedSettings, show, saveSettingsSection }: SectionSave) {
  const { setProfileFromSettings } = useAppProfile();
  return {
    handleUpdateProfileField: (field: ProfileField, value: string | number) =>
      show('profile', { [field]: value }),

    commitProfileField: async (field: ProfileField) => {
      const stored = storedSettings()?.profile;
      if (!settings || !stored) return;
      const typed = settings.profile[field];
      const value = typeof typed === 'string' ? typed.trim() : typed;
      // A year that was only emptied stays the one it was.
      const isNew = value !== stored[field] && value !== 0;
      if (!isNew) return show('profile', { [field]: stored[field] });
      await saveSettingsSection(
        'profile',
        { [field]: value },
        { after: () => setProfileFromSettings(storedSettings()?.profile) },
      );
    },
  };
}

import type { PreferencesService } from '../../config/preferences/preferences-service.ts';
import { AUTOFILL_PREFERENCE } from '../../config/preferences/registry.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { SettingsService } from '../settings/settings-service.ts';

interface AutofillSwitchOptions {
  readonly settingsService: Pick<SettingsService, 'getAll' | 'updateSection'>;
  readonly documentStoreService: Pick<DocumentStoreService, 'isDatabaseReady'>;
  readonly preferencesService: Pick<PreferencesService, 'get' | 'set'>;
}

/**
 * Whether the person has their logins filled into web pages. The vault knows; until its first unlock in a run a copy on
 * this computer stands in, so that a fill asks for the unlock instead of being told that autofill is off.
 */
export class AutofillSwitch {
  readonly #options: AutofillSwitchOptions;

  constructor(options: AutofillSwitchOptions) {
    this.#options = options;
  }

  /** False when nobody can tell. */
  isOn(): boolean {
    const { documentStoreService, preferencesService, settingsService } = this.#options;
    try {
      if (!documentStoreService.isDatabaseReady())
        return preferencesService.get(AUTOFILL_PREFERENCE) === true;
      const { enabled } = settingsService.getAll().autofill;
      if (preferencesService.get(AUTOFILL_PREFERENCE) !== enabled)
        preferencesService.set(AUTOFILL_PREFERENCE, enabled);
      return enabled;
    } catch {
      return false;
    }
  }

  /** Throws while the vault can't be written. */
  set(enabled: boolean): void {
    this.#options.settingsService.updateSection('autofill', { enabled });
    this.isOn();
  }
}

/*
 * Declares two requests: one fetches all settings, the other updates a single named section.
 */
import type { SettingsApi } from '@korvano/shared/bridge/settings.ts';
import { defineNamespace, request } from './define-namespace.ts';

export const settings = defineNamespace<SettingsApi>()({
  getAll: request('settings:get-all'),
  updateSection: request('settings:update-section', 'section', 'payload'),
});

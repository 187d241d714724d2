import type { AppearanceApi } from '@korvano/shared/bridge/appearance.ts';
import { defineNamespace, request } from './define-namespace.ts';

export const appearance = defineNamespace<AppearanceApi>()({
  setNativeTheme: request('appearance:set-native-theme', 'theme'),
});

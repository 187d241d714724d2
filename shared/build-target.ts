/**
 * Compares a build target with two store names, once its text is trimmed and in lower case.
 */
const MAC_APP_STORE = 'mas';
const WINDOWS_STORE = 'windowsstore';

/** The build targets whose updates come from a store. */
export const STORE_BUILD_TARGETS: readonly string[] = Object.freeze([MAC_APP_STORE, WINDOWS_STORE]);

export const isStoreBuildTarget = (target: unknown): boolean =>
  STORE_BUILD_TARGETS.includes(normalize(target));
export const isMacAppStoreTarget = (target: unknown): boolean => normalize(target) === MAC_APP_STORE;
export const isWindowsStoreTarget = (target: unknown): boolean => normalize(target) === WINDOWS_STORE;

/**
 * Takes a value of any type: " MAS " becomes "mas", and undefined becomes "undefined", which
 * matches no store.
 */
function normalize(target: unknown): string {
  return String(target).trim().toLowerCase();
}

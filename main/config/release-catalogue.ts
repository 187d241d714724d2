/**
 * The keys that release catalogues are signed with, by their ids: Ed25519, as unpadded base64url. Without one a build
 * takes no updates at all. To change keys, ship a build that knows both before the new one signs.
 */
export const RELEASE_CATALOGUE_PUBLIC_KEYS: Readonly<Record<string, string>> = Object.freeze({});

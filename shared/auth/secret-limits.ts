// What the main process asks of a secret and the screens say while it is typed or shown.

export { MINIMUM_PASSPHRASE_LENGTH } from '@korvano/vault-core/backup/format.ts';
export { PAIRING_TTL_MS } from '@korvano/vault-core/pairing/pairing-code.ts';

/** The floor for every new master password, in UTF-16 code units. */
export const MINIMUM_PASSWORD_LENGTH = 10;

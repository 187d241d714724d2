/**
 * Items and their secrets are changed apart: a star here, a new password on a phone that is away. So the secrets have a stamp of
 * their own. It is NULL where it is that of the item.
 */
const [SEQUENCE, DEVICE] = [
  'COALESCE(secret_seq, device_seq)',
  'iif(secret_seq IS NULL, origin_device_id, secret_device)',
];

/** What a query reads the stamp of the secrets from. */
export const SECRET_STAMP = `${SEQUENCE} AS secret_seq, ${DEVICE} AS secret_device`;

/** Belongs into every UPDATE of an item that leaves its secrets as they are, before or with its new stamp. */
export const KEEP_SECRET_STAMP = `secret_seq = ${SEQUENCE}, secret_device = ${DEVICE}`;

/** The same for an upsert that may replace them. Without a stamp of their own, new ones then have that of the item. */
export const keepSecretStampUnless = (isReplaced: string): string => `
  secret_seq = iif(${isReplaced}, excluded.secret_seq, ${SEQUENCE}),
  secret_device = iif(${isReplaced}, excluded.secret_device, ${DEVICE})`;

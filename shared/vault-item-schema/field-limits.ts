/** The characters that each field takes. They bound what is typed; a longer value that is stored already stays whole. */
const FIELD_LIMITS: Readonly<Record<string, number>> = {
  title: 160,
  website: 300,
  username: 300,
  notes: 4_000,
  folderId: 80,
  cardholderName: 160,
  cardNumber: 80,
  brand: 80,
  expiryMonth: 2,
  expiryYear: 4,
  securityCode: 20,
  namePrefix: 20,
  firstName: 120,
  middleName: 120,
  lastName: 120,
  organization: 160,
  email: 200,
  phone: 80,
  address: 1_000,
  ssn: 40,
  passportNumber: 60,
  licenseNumber: 60,
  address1: 300,
  address2: 300,
  address3: 300,
  city: 120,
  state: 120,
  zipCode: 30,
  country: 120,
  sshHost: 300,
  sshUsername: 300,
  sshPort: 6,
  privateKey: 16_000,
  publicKey: 16_000,
  fingerprint: 200,
  comment: 300,
};

/** Taken whole, whatever their length. */
const UNLIMITED: ReadonlySet<string> = new Set(['password', 'pin', 'totpSecret', 'passphrase']);

export const GENERIC_FIELD_MAX = 16_000;
export const WEB_ADDRESS_MAX = 300;
export const WEB_ADDRESSES_MAX = 20;
export const CUSTOM_FIELD_NAME_MAX = 120;
export const CUSTOM_FIELD_VALUE_MAX = 2_000;
export const CUSTOM_FIELDS_MAX = 50;

/** None for a field that takes any length. */
export function fieldLimit(key: string): number | undefined {
  if (UNLIMITED.has(key)) return undefined;
  return Object.hasOwn(FIELD_LIMITS, key) ? FIELD_LIMITS[key] : GENERIC_FIELD_MAX;
}

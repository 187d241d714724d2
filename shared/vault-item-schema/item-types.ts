/*
 * Defines the kinds of item a vault can hold and the fields of each, as one constant table from
 * which lookups and types are derived. Each field is built by a helper that takes its secrecy and
 * control from the canonical field it is tied to, unless an override says otherwise. The order of
 * the table counts: forms follow it, and where types share a key, the first type's label is the
 * one used in sentences. Ids and keys are kept as literal types, so the unions at the end grow
 * with the table.
 */
import { CANONICAL_FIELDS, type CanonicalField, type CanonicalFieldId } from './canonical-fields.ts';

/** What a field's control is. */
export type FieldKind = 'text' | 'secret' | 'date';

/**
 * One input of an item type. `Key` carries the literal name of the property, from which
 * `ItemFieldKey` is made; a plain `string` would lose it.
 */
export interface ItemField<Key extends string = string> {
  /** The item's property that holds the value. */
  readonly key: Key;
  /** What this type calls it. */
  readonly label: string;
  /** None for what no web page asks for. */
  readonly canonical: CanonicalFieldId | null;
  /**
   * Follows the canonical field unless overridden, as the renewal date does with "date".
   */
  readonly kind: FieldKind;
  /** Sealed apart and read only after a check of the person. */
  readonly sensitive: boolean;
  /**
   * The opposite of `sensitive` unless overridden; the schema's test demands that opposite for
   * each field of each type.
   */
  readonly searchable: boolean;
  /** Where the field is customary: a hint, never a filter. */
  readonly region: readonly string[] | null;
  /**
   * False unless overridden, which only the two note fields do.
   */
  readonly multiline: boolean;
}

/**
 * Sorts whole types, unlike `FieldGroup`, which sorts single values. Some words occur in both,
 * such as "crypto", but neither follows from the other.
 */
export type ItemCategory = 'access' | 'finance' | 'crypto' | 'infrastructure' | 'identity' | 'other';

/**
 * The loose shape that the table is checked against. Its `id` is any string; the exact ids are in
 * `ItemTypeId`.
 */
export interface ItemType {
  /** As items store it. */
  readonly id: string;
  /**
   * What people see, which may differ from the id: "login" is shown as "Password".
   */
  readonly label: string;
  /** The screens say which picture each of these names stands for. */
  readonly icon: string;
  readonly category: ItemCategory;
  /** In the order of the form. Every item has a title besides. */
  readonly fields: readonly ItemField[];
}

/**
 * What a field may set against its defaults. Key, label and canonical id are missing because
 * `field` takes them as arguments of their own.
 */
type Overrides = Partial<Pick<ItemField, 'kind' | 'sensitive' | 'searchable' | 'region' | 'multiline'>>;

/**
 * An override comes first, then the canonical field's secrecy: cc_csc gives "secret", cc_name
 * "text", and cc_name with "date" gives "date". Null or an unknown id counts as not secret, so the
 * answer is "text".
 */
export function fieldKindFor(canonical: string | null | undefined, override?: FieldKind): FieldKind {
  return override ?? (canonicalField(canonical)?.sensitive ? 'secret' : 'text');
}

/**
 * Looks an id up without trusting it to be one: null, an empty string and unknown text all give
 * undefined.
 */
export function canonicalField(id: string | null | undefined): CanonicalField | undefined {
  // `Object.hasOwn` and not `in`, since "toString" would otherwise be found on the prototype. The
  // cast holds only because of this check.
  return id && Object.hasOwn(CANONICAL_FIELDS, id) ? CANONICAL_FIELDS[id as CanonicalFieldId] : undefined;
}

/**
 * Builds a field with everything derived that is not given. `const Key` keeps "username" as a
 * literal type instead of widening it to `string`.
 */
function field<const Key extends string>(
  key: Key,
  label: string,
  canonical: CanonicalFieldId | null = null,
  overrides: Overrides = {},
): ItemField<Key> {
  // The override, then the canonical field, then false. With "??" an explicit false in the
  // override would hold against a secret canonical field. It is worked out first because
  // `searchable` depends on it.
  const sensitive = overrides.sensitive ?? canonicalField(canonical)?.sensitive ?? false;
  // For "password" this gives kind "secret", sensitive true and searchable false; for "website",
  // which has no canonical id, it gives "text", false and true.
  return {
    key,
    label,
    canonical,
    kind: fieldKindFor(canonical, overrides.kind),
    sensitive,
    searchable: overrides.searchable ?? !sensitive,
    region: overrides.region ?? null,
    multiline: overrides.multiline ?? false,
  };
}

/** Key material that no web page asks for. */
const KEY_MATERIAL: Overrides = { sensitive: true };

/**
 * One object shared by all types except the secure note, whose text is under `note` instead. It is
 * not sensitive, so notes are searched.
 */
const NOTES = field('notes', 'Notes', null, { multiline: true });

/** Every kind of item, in the order in which they are offered. */
export const ITEM_TYPES = [
  {
    id: 'login',
    label: 'Password',
    icon: 'key',
    category: 'access',
    fields: [
      field('username', 'Username', 'username'),
      field('password', 'Password', 'password'),
      field('email', 'Email', 'email'),
      field('totpSecret', 'One-time code (TOTP)', 'totp'),
      field('website', 'Website'),
      NOTES,
    ],
  },
  {
    id: 'passkey',
    label: 'Passkey',
    icon: 'fingerprint',
    category: 'access',
    fields: [
      field('username', 'Username', 'username'),
      field('website', 'Website'),
      field('credentialId', 'Credential ID'),
      field('privateKey', 'Private key', null, KEY_MATERIAL),
      NOTES,
    ],
  },
  { id: 'pin', label: 'PIN', icon: 'lock', category: 'access', fields: [field('pin', 'PIN', 'pin'), NOTES] },
  {
    id: 'card',
    label: 'Card',
    icon: 'card',
    category: 'finance',
    fields: [
      field('cardholderName', 'Cardholder name', 'cc_name'),
      field('cardNumber', 'Card number', 'cc_number'),
      field('brand', 'Brand'),
      field('expiryMonth', 'Expiry month', 'cc_exp_month'),
      field('expiryYear', 'Expiry year', 'cc_exp_year'),
      field('securityCode', 'Security code', 'cc_csc'),
      field('pin', 'Card PIN', 'pin'),
      NOTES,
    ],
  },
  {
    id: 'bank_account',
    label: 'Bank Account',
    icon: 'bank',
    category: 'finance',
    fields: [
      field('accountHolder', 'Account holder', 'name'),
      field('bankName', 'Bank'),
      field('accountNumber', 'Account number', 'bank_account_number'),
      field('routing', 'Routing / IFSC / Sort code', 'bank_routing'),
      field('iban', 'IBAN', 'iban', { region: ['EU', 'GB'] }),
      field('swift', 'SWIFT / BIC', 'swift_bic'),
      field('accountType', 'Account type'),
      NOTES,
    ],
  },
  {
    id: 'investment',
    label: 'Investment',
    icon: 'chart',
    category: 'finance',
    fields: [
      field('institution', 'Institution / broker'),
      field('accountNumber', 'Account number', 'bank_account_number'),
      field('accountType', 'Account type'),
      field('username', 'Login username', 'username'),
      field('password', 'Login password', 'password'),
      NOTES,
    ],
  },
  {
    id: 'crypto_wallet',
    label: 'Crypto Wallet',
    icon: 'coin',
    category: 'crypto',
    fields: [
      field('walletName', 'Wallet'),
      field('walletAddress', 'Wallet address', 'wallet_address'),
      field('publicKey', 'Public key', 'wallet_public'),
      field('seedPhrase', 'Recovery phrase', 'wallet_seed'),
      field('privateKey', 'Private key', null, KEY_MATERIAL),
      NOTES,
    ],
  },
  {
    id: 'ssh_key',
    label: 'SSH Key',
    icon: 'terminal',
    category: 'infrastructure',
    fields: [
      field('sshHost', 'Host', 'hostname'),
      field('sshUsername', 'Username', 'username'),
      field('publicKey', 'Public key', 'ssh_public'),
      field('privateKey', 'Private key', 'ssh_private'),
      field('passphrase', 'Passphrase', null, KEY_MATERIAL),
      field('keyType', 'Key type'),
      NOTES,
    ],
  },
  {
    id: 'api_key',
    label: 'API Key',
    icon: 'code',
    category: 'infrastructure',
    fields: [
      field('service', 'Service'),
      field('keyId', 'Key ID', 'api_key'),
      field('secret', 'Secret', 'api_secret'),
      field('environment', 'Environment'),
      NOTES,
    ],
  },
  {
    id: 'server',
    label: 'Server',
    icon: 'server',
    category: 'infrastructure',
    fields: [
      field('label', 'Label'),
      field('hostname', 'Hostname', 'hostname'),
      field('ipAddress', 'IP address', 'ip_address'),
      field('port', 'Port', 'port'),
      field('username', 'Username', 'username'),
      field('password', 'Password', 'password'),
      NOTES,
    ],
  },
  {
    id: 'wifi',
    label: 'Wi-Fi',
    icon: 'wifi',
    category: 'infrastructure',
    fields: [
      field('ssid', 'Network name (SSID)', 'wifi_ssid'),
      field('password', 'Network password', 'wifi_password'),
      NOTES,
    ],
  },
  {
    id: 'domain',
    label: 'Domain',
    icon: 'globe',
    category: 'infrastructure',
    fields: [
      field('domainName', 'Domain', 'domain_name'),
      field('registrar', 'Registrar', 'registrar'),
      field('username', 'Registrar username', 'username'),
      field('password', 'Registrar password', 'password'),
      NOTES,
    ],
  },
  {
    id: 'subscription',
    label: 'Subscription',
    icon: 'refresh',
    category: 'finance',
    fields: [
      field('service', 'Service'),
      field('plan', 'Plan'),
      field('username', 'Account username', 'username'),
      field('password', 'Account password', 'password'),
      field('renewalDate', 'Renewal date', null, { kind: 'date' }),
      NOTES,
    ],
  },
  {
    id: 'identity',
    label: 'Identity',
    icon: 'id',
    category: 'identity',
    fields: [
      field('namePrefix', 'Prefix'),
      field('firstName', 'First name', 'given_name'),
      field('middleName', 'Middle name'),
      field('lastName', 'Last name', 'family_name'),
      field('organization', 'Organization'),
      field('email', 'Email', 'email'),
      field('phone', 'Phone', 'phone'),
      field('address1', 'Street address', 'street_address'),
      field('address2', 'Address line 2'),
      field('city', 'City', 'city'),
      field('state', 'State / region', 'state_region'),
      field('zipCode', 'Postal code', 'postal_code'),
      field('country', 'Country', 'country'),
      field('ssn', 'National ID / SSN', 'national_id'),
      field('passportNumber', 'Passport number', 'passport_number'),
      field('licenseNumber', "Driver's license", 'drivers_license'),
      NOTES,
    ],
  },
  {
    id: 'secure_note',
    label: 'Secure Note',
    icon: 'note',
    category: 'other',
    fields: [field('note', 'Note', null, { multiline: true })],
  },
] as const satisfies readonly ItemType[];

/**
 * The literal ids of the table, to which `isAllowedType` narrows a string.
 */
export type ItemTypeId = (typeof ITEM_TYPES)[number]['id'];
/**
 * The keys of all types together, not of one: `seedPhrase` fits this type even where the item is a
 * login. `canonicalToFieldKey` looks within a single type.
 */
export type ItemFieldKey = (typeof ITEM_TYPES)[number]['fields'][number]['key'];

import type { CredentialListItem, CredentialSummary } from '@korvano/shared/bridge/credentials.ts';
import { hostnameOf } from '@korvano/shared/vault-field-rules/hostname.ts';
import { getItemType, type ItemFieldKey, type ItemTypeId } from '@korvano/shared/vault-item-schema.ts';

/** How the screens show each type of item. */
export interface ItemTypeDisplay {
  readonly type: ItemTypeId;
  readonly plural: string;
  /** What the button says that begins one. */
  readonly newLabel: string;
  readonly icon: string;
  /** A colour variable of the style sheet. */
  readonly accentVar: string;
  /** What a row copies at one press. */
  readonly quickCopy?: {
    readonly field: ItemFieldKey;
    readonly label: string;
    readonly has: SecretFlag | null;
  };
}

type SecretFlag = 'hasPassword' | 'hasPin' | 'hasCardNumber' | 'hasPrivateKey' | 'hasNotes';

const PASSWORD = { field: 'password', label: 'Copy password', has: 'hasPassword' } as const;

/** In the order in which the screens offer them. */
export const ITEM_TYPE_DISPLAYS: readonly ItemTypeDisplay[] = [
  {
    type: 'login',
    plural: 'Passwords',
    newLabel: 'New password',
    icon: 'key',
    accentVar: '--kv-hue-blue',
    quickCopy: PASSWORD,
  },
  {
    type: 'card',
    plural: 'Cards',
    newLabel: 'New card',
    icon: 'credit_card',
    accentVar: '--kv-hue-purple',
    quickCopy: { field: 'cardNumber', label: 'Copy card number', has: 'hasCardNumber' },
  },
  {
    type: 'secure_note',
    plural: 'Secure notes',
    newLabel: 'New secure note',
    icon: 'sticky_note_2',
    accentVar: '--kv-hue-amber',
    quickCopy: { field: 'note', label: 'Copy note', has: 'hasNotes' },
  },
  {
    type: 'identity',
    plural: 'Identities',
    newLabel: 'New identity',
    icon: 'id_card',
    accentVar: '--kv-hue-teal',
  },
  {
    type: 'bank_account',
    plural: 'Bank accounts',
    newLabel: 'New bank account',
    icon: 'account_balance',
    accentVar: '--kv-hue-green',
    quickCopy: { field: 'accountNumber', label: 'Copy account number', has: null },
  },
  {
    type: 'pin',
    plural: 'PINs',
    newLabel: 'New PIN',
    icon: 'pin',
    accentVar: '--kv-hue-orange',
    quickCopy: { field: 'pin', label: 'Copy PIN', has: 'hasPin' },
  },
  {
    type: 'passkey',
    plural: 'Passkeys',
    newLabel: 'New passkey',
    icon: 'fingerprint',
    accentVar: '--kv-hue-blue',
  },
  {
    type: 'wifi',
    plural: 'Wi-Fi networks',
    newLabel: 'New Wi-Fi network',
    icon: 'wifi',
    accentVar: '--kv-hue-teal',
    quickCopy: PASSWORD,
  },
  {
    type: 'subscription',
    plural: 'Subscriptions',
    newLabel: 'New subscription',
    icon: 'autorenew',
    accentVar: '--kv-hue-pink',
    quickCopy: PASSWORD,
  },
  {
    type: 'investment',
    plural: 'Investments',
    newLabel: 'New investment',
    icon: 'monitoring',
    accentVar: '--kv-hue-green',
    quickCopy: { field: 'accountNumber', label: 'Copy account number', has: null },
  },
  {
    type: 'crypto_wallet',
    plural: 'Crypto wallets',
    newLabel: 'New crypto wallet',
    icon: 'toll',
    accentVar: '--kv-hue-olive',
    quickCopy: { field: 'walletAddress', label: 'Copy wallet address', has: null },
  },
  {
    type: 'ssh_key',
    plural: 'SSH keys',
    newLabel: 'New SSH key',
    icon: 'terminal',
    accentVar: '--kv-hue-slate',
    quickCopy: { field: 'publicKey', label: 'Copy public key', has: null },
  },
  {
    type: 'api_key',
    plural: 'API keys',
    newLabel: 'New API key',
    icon: 'code',
    accentVar: '--kv-hue-slate',
    quickCopy: { field: 'secret', label: 'Copy secret', has: null },
  },
  {
    type: 'server',
    plural: 'Servers',
    newLabel: 'New server',
    icon: 'dns',
    accentVar: '--kv-hue-slate',
    quickCopy: PASSWORD,
  },
  {
    type: 'domain',
    plural: 'Domains',
    newLabel: 'New domain',
    icon: 'language',
    accentVar: '--kv-hue-teal',
    quickCopy: PASSWORD,
  },
];

const DISPLAYS_BY_TYPE = new Map<string, ItemTypeDisplay>(
  ITEM_TYPE_DISPLAYS.map((each) => [each.type, each]),
);

export const displayOf = (type: string | null): ItemTypeDisplay | undefined =>
  DISPLAYS_BY_TYPE.get(type ?? '');

/** "Card" for `card`. */
export const typeLabelOf = (type: string): string => getItemType(type)?.label ?? type;

/** By what a person tells it from others with the same title. */
export function subtitleOf(entry: CredentialSummary): string {
  const site = hostnameOf(entry.website || entry.uris[0]);
  const parts: Partial<Record<ItemTypeId, readonly (string | undefined)[]>> = {
    ssh_key: [[entry.sshUsername, entry.sshHost].filter(Boolean).join('@'), entry.fingerprint],
    identity: [entry.organization, entry.email],
    card: [entry.brand, cardEndOf(entry), entry.cardholderName],
  };
  return (parts[entry.type] ?? [entry.username, site]).filter(Boolean).join(' · ');
}

/** "09/27", as the card itself says it. */
function cardEndOf({ expiryMonth, expiryYear }: CredentialSummary): string {
  return expiryMonth && expiryYear ? `${expiryMonth.padStart(2, '0')}/${expiryYear.slice(-2)}` : '';
}

export const isReadable = (entry: CredentialListItem): entry is CredentialSummary =>
  entry.unreadable !== true;

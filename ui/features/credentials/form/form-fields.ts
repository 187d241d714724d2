import { getItemType, type ItemFieldKey, type ItemTypeId } from '@korvano/shared/vault-item-schema.ts';
import type { TextKey } from './credential-form.ts';

export type FieldKind = 'text' | 'secret' | 'multiline' | 'multiline-secret' | 'date';

export interface FieldDescriptor {
  readonly key: TextKey;
  readonly label: string;
  readonly kind: FieldKind;
  /** Phones and older builds write it; nobody needs it empty. */
  readonly isOnlyKept?: true;
}

export interface FormGroup {
  readonly id: string;
  readonly icon: string;
  readonly title: string;
  /** A hint, behind the group's title. */
  readonly meta?: string;
  /** A group that is more than a list of fields. */
  readonly slot?: 'vaultOptions' | 'customFields';
  readonly fields: readonly FieldDescriptor[];
}

/** Secrets of several lines. */
const LONG_SECRETS: ReadonlySet<TextKey> = new Set<TextKey>(['privateKey', 'seedPhrase', 'secret', 'note']);

/** What items hold beside the fields of their type, and behind which of these it stands; else at the end. */
const FURTHER_FIELDS: Partial<
  Record<ItemTypeId, readonly (FieldDescriptor & { readonly after?: TextKey })[]>
> = {
  identity: [
    { key: 'address3', label: 'Address line 3', kind: 'text', after: 'address2' },
    { key: 'address', label: 'Address', kind: 'multiline', after: 'country', isOnlyKept: true },
  ],
  ssh_key: [
    { key: 'sshPort', label: 'Port', kind: 'text' },
    { key: 'fingerprint', label: 'Fingerprint', kind: 'text' },
    { key: 'comment', label: 'Comment', kind: 'text' },
  ],
};

/** The fields of a type but its notes, in the order of the form. */
export function fieldsOfType(type: ItemTypeId): readonly FieldDescriptor[] {
  const fields = (getItemType(type)?.fields ?? [])
    .filter(({ key }) => key !== 'notes')
    .map(({ key, label, sensitive, multiline, kind }): FieldDescriptor => {
      const textKey = key as ItemFieldKey;
      if (LONG_SECRETS.has(textKey)) return { key: textKey, label, kind: 'multiline-secret' };
      if (sensitive) return { key: textKey, label, kind: 'secret' };
      return { key: textKey, label, kind: kind === 'date' ? 'date' : multiline ? 'multiline' : 'text' };
    });
  return (FURTHER_FIELDS[type] ?? []).reduce((all, { after, ...field }) => {
    const place = all.findIndex(({ key }) => key === after);
    return all.toSpliced(place === -1 ? all.length : place + 1, 0, field);
  }, fields);
}

const WEBSITE_TYPES: ReadonlySet<ItemTypeId> = new Set<ItemTypeId>(['login', 'passkey']);
const ADDRESS_KEYS: ReadonlySet<string> = new Set([
  'address1',
  'address2',
  'address3',
  'city',
  'state',
  'zipCode',
  'country',
  'address',
]);
const PAPER_KEYS: ReadonlySet<string> = new Set(['ssn', 'passportNumber', 'licenseNumber']);

/** The groups of the editor for a type. */
export function formGroupsOf(type: ItemTypeId, icon: string): readonly FormGroup[] {
  const fields = fieldsOfType(type);
  const isElsewhere = ({ key }: FieldDescriptor) =>
    (type === 'identity' && (ADDRESS_KEYS.has(key) || PAPER_KEYS.has(key))) ||
    (WEBSITE_TYPES.has(type) && key === 'website');
  const groups: (FormGroup | false)[] = [
    { id: 'details', icon, title: 'Details', fields: fields.filter((field) => !isElsewhere(field)) },
    WEBSITE_TYPES.has(type) && {
      id: 'websites',
      icon: 'language',
      title: 'Websites',
      meta: 'The sites where this item is used.',
      fields: fields.filter(({ key }) => key === 'website'),
    },
    type === 'identity' && {
      id: 'address',
      icon: 'home',
      title: 'Address',
      fields: fields.filter(({ key }) => ADDRESS_KEYS.has(key)),
    },
    type === 'identity' && {
      id: 'papers',
      icon: 'id_card',
      title: 'Identity numbers',
      fields: fields.filter(({ key }) => PAPER_KEYS.has(key)),
    },
    type !== 'secure_note' && {
      id: 'notes',
      icon: 'notes',
      title: 'Notes',
      fields: [{ key: 'notes', label: 'Notes', kind: 'multiline' }],
    },
    {
      id: 'customFields',
      icon: 'playlist_add',
      title: 'Custom fields',
      meta: 'Anything else that belongs to this item. Hidden values stay masked.',
      slot: 'customFields',
      fields: [],
    },
    { id: 'vaultOptions', icon: 'tune', title: 'Options', slot: 'vaultOptions', fields: [] },
  ];
  return groups.filter((group) => group !== false);
}

export const PLACEHOLDERS: Partial<Record<TextKey, string>> = {
  website: 'https://',
  email: 'name@example.com',
  notes: 'Security questions, recovery hints, or account context.',
  expiryMonth: 'MM',
  expiryYear: 'YYYY',
  port: '443',
  sshPort: '22',
};

/** What people paste elsewhere: a copy button follows these fields. */
export const COPYABLE_PLAIN_FIELDS: ReadonlySet<TextKey> = new Set<TextKey>([
  'username',
  'email',
  'phone',
  'routing',
  'swift',
  'walletAddress',
  'publicKey',
  'hostname',
  'ipAddress',
  'sshHost',
  'sshUsername',
  'credentialId',
]);

export const NAME_PREFIXES = ['', 'Dr.', 'Miss', 'Mr.', 'Mrs.', 'Ms.', 'Mx.', 'Prof.'];

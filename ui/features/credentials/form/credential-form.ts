import type { CredentialEntry, CredentialTexts, CustomField } from '@korvano/shared/bridge/credentials.ts';
import { TEXT_FIELD_KEYS } from '@korvano/shared/credentials/item-fields.ts';
import { CUSTOM_FIELDS_MAX } from '@korvano/shared/vault-item-schema/field-limits.ts';
import type { ItemTypeId } from '@korvano/shared/vault-item-schema.ts';

export type TextKey = keyof CredentialTexts;

/** What the editor holds: every field of every type, so that a changed type loses nothing that was typed. */
export interface CredentialForm extends CredentialTexts {
  readonly title: string;
  readonly type: ItemTypeId;
  /** Those beside the website. */
  readonly uris: readonly string[];
  readonly favorite: boolean;
  readonly archived: boolean;
  readonly customFields: readonly CustomField[];
}

/** The form of a stored item, or an empty one. */
export function entryToForm(entry?: CredentialEntry | null): CredentialForm {
  const texts = Object.fromEntries(TEXT_FIELD_KEYS.map((key) => [key, entry?.[key] ?? '']));
  return {
    ...(texts as CredentialTexts),
    title: entry?.title ?? '',
    type: entry?.type ?? 'login',
    keyType: entry?.keyType || 'ed25519',
    uris: entry?.uris.filter((uri) => uri !== entry.website) ?? [],
    favorite: entry?.favorite ?? false,
    archived: entry?.archived ?? false,
    customFields: entry?.customFields ?? [],
  };
}

export type FormSetter = (change: (form: CredentialForm) => CredentialForm) => void;

/** What the editor's fields call. Each replaces the form. */
export function createFormFieldHandlers(setForm: FormSetter) {
  const set = (change: Partial<CredentialForm>) => setForm((form) => ({ ...form, ...change }));
  const setCustomFields = (change: (fields: readonly CustomField[]) => readonly CustomField[]) =>
    setForm((form) => ({ ...form, customFields: change(form.customFields) }));
  return {
    handleFieldChange: (key: TextKey | 'title', value: string) => set({ [key]: value }),
    handleBooleanFieldChange: (key: 'favorite' | 'archived', value: boolean) => set({ [key]: value }),
    handleUrisChange: (text: string) => set({ uris: text.split('\n') }),
    handleAddCustomField: () =>
      setCustomFields((fields) =>
        fields.length >= CUSTOM_FIELDS_MAX
          ? fields
          : [...fields, { id: `field-${Date.now()}`, name: '', type: 'text', value: '' }],
      ),
    handleCustomFieldChange: <Key extends 'name' | 'type' | 'value'>(
      index: number,
      key: Key,
      value: CustomField[Key],
    ) =>
      setCustomFields((fields) =>
        fields.map((field, place) => (place === index ? { ...field, [key]: value } : field)),
      ),
    handleRemoveCustomField: (index: number) =>
      setCustomFields((fields) => fields.filter((_, place) => place !== index)),
  };
}

/** What is sent: addresses without blanks and empty lines. */
export const formToPayload = (form: CredentialForm): CredentialForm => ({
  ...form,
  uris: form.uris.map((uri) => uri.trim()).filter(Boolean),
});

/** What the person must mend in the custom fields before they are saved; empty when there is nothing. */
export function customFieldProblem(fields: readonly CustomField[]): string {
  const isFilled = ({ value }: CustomField) => typeof value === 'boolean' || value.trim() !== '';
  if (fields.some((field) => field.name.trim() === '' && isFilled(field)))
    return 'Give each custom field a name, or remove it.';
  return '';
}

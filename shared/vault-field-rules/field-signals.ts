import { comparableText } from '../text/text-forms.ts';
import type { CanonicalFieldId, FieldGroup } from '../vault-item-schema/canonical-fields.ts';
import { getWebRules, type WebRule } from '../vault-item-schema.ts';

export { comparableText as normalizeText };

/** What a web page says about one of its fields. */
export interface FieldSignals {
  readonly type?: string | null;
  /** One token. */
  readonly autocomplete?: string | null;
  /** The field's name and id. */
  readonly nameId?: string | null;
  readonly label?: string | null;
}

export interface FieldClass {
  readonly canonical: CanonicalFieldId;
  readonly group: FieldGroup;
}

/** What the field is, by its autocomplete token, else by its type, else by the first rule with a phrase that it shows. */
export function classifyBySignals(
  signals: FieldSignals,
  rules: readonly WebRule[] = getWebRules(),
): FieldClass | null {
  const autocomplete = (signals.autocomplete ?? '').toLowerCase();
  const inputType = (signals.type ?? '').toLowerCase();
  const shown = ` ${comparableText(`${signals.nameId ?? ''} ${signals.label ?? ''}`)} `;
  const rule =
    rules.find((each) => autocomplete !== '' && each.autocomplete.includes(autocomplete)) ??
    rules.find((each) => each.inputType !== null && each.inputType === inputType) ??
    rules.find((each) => each.keywords.some((keyword) => holdsPhrase(shown, comparableText(keyword))));
  return rule ? { canonical: rule.canonical, group: rule.group } : null;
}

const holdsPhrase = (padded: string, phrase: string): boolean =>
  phrase !== '' && padded.includes(` ${phrase} `);

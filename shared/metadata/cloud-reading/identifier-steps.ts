import { identifierPriority } from '../../document-schema/document-catalogue.ts';
import { metadataFieldRegistry } from '../../metadata-field-registry.ts';
import { comparableText, isBlank } from '../../text/text-forms.ts';
import { canonicalizeIdentifier } from '../identifier-metadata/identifier-canonicalizer.ts';
import { extractIdentifierSignals } from '../identifier-metadata/identifier-signals.ts';
import { type ListedField, valueText } from './cloud-values.ts';
import type { ReadingDraft } from './reading-draft.ts';

/** The number by which the paper is known. Its label goes with it, and is a person's word when the number is. */

const VALUE = 'primaryIdentifierValue';
const LABEL = 'primaryIdentifierLabel';

/** Names that could be any number's. */
const GENERIC_IDENTIFIER_ALIASES = ['id', 'number', 'identifier', 'primary identifier', 'primaryidentifier'];

/** Blacked out in part, or the last four digits of a card. */
const MASKED = /[x*•]{3}|^\s*\d{4}\s*$/i;

export function takeIdentifierFromOwnField(draft: ReadingDraft): void {
  if (!draft.isOpen(VALUE)) return;
  const named = draft.listed.filter(
    (field) => !field.key && valueText(field.value) && [field.id, field.label].some(namesIdentifier),
  );
  const field = named.find(({ id }) => id === draft.identifierKind) ?? named[0];
  if (!field) return;
  draft.core[VALUE] = valueText(field.value);
  if (isBlank(draft.core[LABEL])) draft.core[LABEL] = field.label || 'Primary Identifier';
}

export function replaceMaskedIdentifier(draft: ReadingDraft): void {
  if (draft.isConfirmed(VALUE) || !MASKED.test(draft.textOf(VALUE))) return;
  const kinds = draft.candidates.flatMap(({ key }) => identifierPriority(key).slice(0, 1));
  const found = ownTexts(draft).find(({ fieldId, label, value }) => {
    const kind = MASKED.test(valueText(value)) ? undefined : identifierKindOf(label || fieldId, value);
    return kind && (kinds.length === 0 || kinds.includes(kind));
  });
  if (found) replaceIdentifier(draft, found);
}

/** A policy's certificate is known by the policy's number, not by the customer's. */
export function preferMainIdentifier(draft: ReadingDraft): void {
  const kind = draft.identifierKind;
  if (!kind || !draft.isCorrectable(VALUE)) return;
  if (identifierKindOf(draft.core[LABEL], draft.core[VALUE]) === kind) return;
  const found = ownTexts(draft).find(
    ({ fieldId, label, value }) =>
      identifierKindOf(label || valueText(fieldId).replaceAll('_', ' '), value) === kind,
  );
  if (found) replaceIdentifier(draft, found);
}

export function settleIdentifierForm(draft: ReadingDraft): void {
  if (!draft.isCorrectable(VALUE)) return;
  const { canonicalValue } = canonicalizeIdentifier(draft.core[VALUE], { label: draft.textOf(LABEL) });
  if (canonicalValue) draft.core[VALUE] = canonicalValue;
}

export function recordIdentifier(draft: ReadingDraft): void {
  const value = draft.textOf(VALUE);
  if (!value) return;
  const kind = draft.identifierKind ?? identifierKindOf(draft.core[LABEL], draft.core[VALUE]);
  draft.core.primaryIdentifier = {
    key: kind ?? null,
    label: draft.textOf(LABEL) || null,
    value,
  };
}

/** The texts that the model named itself. */
function ownTexts({ listed }: ReadingDraft): ListedField[] {
  return listed.filter(({ key, value }) => !key && typeof value === 'string');
}

function replaceIdentifier({ core }: ReadingDraft, { label, value }: ListedField): void {
  core[VALUE] = valueText(value);
  if (label) core[LABEL] = label;
}

function namesIdentifier(name: string): boolean {
  const words = comparableText(name);
  return (
    !GENERIC_IDENTIFIER_ALIASES.includes(words) &&
    metadataFieldRegistry.getCanonicalFieldGroup(words)?.key === 'primaryIdentifier'
  );
}

/** Which kind of number our own reader sees in the line. */
function identifierKindOf(label: unknown, value: unknown): string | undefined {
  const rawText = `${valueText(label) || 'Number'}: ${valueText(value)}`;
  return extractIdentifierSignals({ rawText }).items[0]?.key;
}

import { memberOf } from '@korvano/shared/json/records.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { Completeness, MissingField } from '@korvano/shared/metadata/records/metadata-preview.ts';
import type { DetailToCheck } from '../../../domain/review-decision.ts';
import { firstText } from '../display-rules.ts';
import { type CompletenessContext, hasIntent } from './completeness-context.ts';
import {
  type CompletenessRule,
  completenessRulesOf,
  guidanceFor,
  uiFieldLabel,
} from './completeness-rules.ts';
import { isFieldMarkedNotPresent, isFieldPresent } from './field-presence.ts';

const MAX_CANDIDATES = 5;

/** The details that this document should show: those of its profile that its own wording does not rule out. */
export function resolveRequiredFields(context: CompletenessContext): CompletenessRule[] {
  const profileId = firstText(context.documentProfile.id) || 'generic_document';
  return completenessRulesOf(profileId).filter(
    ({ condition }) => !condition || hasIntent(condition, context),
  );
}

export function buildMissingFields(context: CompletenessContext): MissingField[] {
  const { fieldQuality } = context.metadataCore;
  return resolveRequiredFields(context)
    .filter(({ key }) => !isFieldMarkedNotPresent(key, context) && !isFieldPresent(key, context))
    .map((rule) => toMissingField(rule, fieldQuality));
}

/** What a person is asked about and the document doesn't have, whatever papers of its kind have: it can be added. */
export function buildAskedFields(
  asked: readonly DetailToCheck[],
  { metadataCore }: CompletenessContext,
): MissingField[] {
  return asked.map(({ field, label }) => toMissingField({ key: field, label }, metadataCore.fieldQuality));
}

function toMissingField(rule: CompletenessRule, quality: MetadataCore['fieldQuality']): MissingField {
  const candidates = memberOf(quality, rule.key)?.candidates ?? [];
  return {
    id: `missing_${rule.key}`,
    label: uiFieldLabel(rule),
    reason: 'Not detected with reliable confidence',
    ...guidanceFor(rule.key),
    severity: 'medium',
    candidates: candidates.slice(0, MAX_CANDIDATES),
  };
}

/** How many of the details are there. One that is not on the document counts as settled. */
export function buildCompleteness(
  context: CompletenessContext,
  missingFields: readonly MissingField[],
): Completeness {
  const rules = resolveRequiredFields(context);
  const required = rules.length;
  const available = Math.max(0, required - missingFields.length);
  const missing = new Set(missingFields.map(({ id }) => id));
  return {
    required,
    available,
    score: required === 0 ? 0 : Math.round((available / required) * 100) / 100,
    profile: context.documentProfile,
    fields: rules.map((rule) => {
      const present = !missing.has(`missing_${rule.key}`);
      const isMarked = isFieldMarkedNotPresent(rule.key, context);
      const state = isMarked ? 'not_present' : present ? 'present' : 'missing';
      return { key: rule.key, label: uiFieldLabel(rule), present, state };
    }),
  };
}

/*
 * Builds date decisions for when nothing was found: each role gets a missing entry of its own that
 * carries the reason, so a reader finds an entry under every role.
 */
import { DATE_ROLES } from '@korvano/shared/metadata/date-metadata/date-roles.ts';
import type { DateDecision, DateFieldDecision } from '@korvano/shared/metadata/records/field-decision.ts';

export function createMissingDateDecision(reason = 'missing'): DateDecision {
  const fields = Object.fromEntries(DATE_ROLES.map((role) => [role, missingDate(reason)]));
  return {
    status: 'missing',
    source: 'none',
    reviewRequired: false,
    fields: fields as DateDecision['fields'],
  };
}

export function missingDate(reason = 'missing'): DateFieldDecision {
  return { status: 'missing', confidence: 0, reason, source: 'none', evidence: null, ambiguous: false };
}

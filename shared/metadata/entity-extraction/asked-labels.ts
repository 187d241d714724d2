import type { JsonRecord } from '../../json/records.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { EntityCandidate, EntityType } from '../records/entity-enrichment.ts';
import { findEvidenceRef } from './entity-normalizer.ts';
import { isAllowedRole } from './entity-schema.ts';
import { roleLabelsForProfile } from './labels/entity-label-policy.ts';
import { entityTypeForLabel, roleForLabel } from './labels/label-taxonomy.ts';

/** A label of a document's family that a model can be asked about, with what it stands for. */
export interface AskedLabel {
  readonly label: string;
  readonly type: EntityType;
  readonly role: string;
}

/** Who found an entity by asking a model about labels. */
export interface LabelProducer {
  readonly source: string;
  readonly provider: string;
  readonly family: string;
  /** Stands in the ids. */
  readonly mark: string;
  readonly confidence: number;
  /** The member of the metadata that names the label. */
  readonly labelKey: 'assignedLabel' | 'recoveredLabel';
}

/** The family's labels that say which role their value plays. */
export function askableLabels(profileId: string | null | undefined): AskedLabel[] {
  return roleLabelsForProfile(profileId).flatMap((label) => {
    const asked = askedLabel(label);
    return asked && asked.role !== 'other' ? [asked] : [];
  });
}

export function askedLabel(label: string): AskedLabel | null {
  const [type, role] = [entityTypeForLabel(label), roleForLabel(label)];
  return type && isAllowedRole(type, role) ? { label, type, role } : null;
}

/** The entity that the answer names, where the text prints it; null where the model invented it. */
export function entityOfAnswer(
  { label, type, role }: AskedLabel,
  answer: string,
  text: string,
  number: number,
  producer: LabelProducer,
): EntityCandidate | null {
  const value = cleanText(answer);
  const evidenceRef = findEvidenceRef(text, value, value, { requireEvidenceContainsValue: false });
  if (!evidenceRef) return null;
  const { source, provider, family, mark, confidence, labelKey } = producer;
  return {
    id: `${type}_${mark}_${number}`,
    type,
    value,
    sourceValue: value,
    // No caption stands beside it.
    label: null,
    suggestedRole: role,
    evidence: evidenceRef.quote,
    evidenceRef,
    confidence,
    source,
    grounded: true,
    rootCandidateId: `${mark}_${type}_${number}`,
    derivationFamily: family,
    groundingLevel: family,
    crossReaderConfirmed: false,
    metadata: {
      provider,
      deterministicCandidate: false,
      printedLabel: null,
      [labelKey]: label,
      layoutDerived: false,
    },
  };
}

/** A list under one name that has each of these items once: a model may otherwise name the same one without end. */
export function listSchema(name: string, items: readonly JsonRecord[]): JsonRecord {
  const prefixItems = items.map((properties) => ({
    type: 'object',
    properties,
    required: Object.keys(properties),
    additionalProperties: false,
  }));
  const list = { type: 'array', prefixItems, minItems: items.length, maxItems: items.length };
  return { type: 'object', properties: { [name]: list }, required: [name] };
}

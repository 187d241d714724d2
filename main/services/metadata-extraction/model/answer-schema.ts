import type { JsonRecord } from '@korvano/shared/json/records.ts';
import {
  DOCUMENT_PROFILE_IDS,
  type DocumentProfileId,
  PROFILE_DOC_TYPES,
} from '@korvano/shared/metadata/document-profile/document-profile-types.ts';
import { DOC_TYPES } from '@korvano/shared/metadata/document-type/document-types.ts';
import { PERSON_ROLES } from '@korvano/shared/metadata/entity-extraction/entity-schema.ts';
import { IDENTIFIER_KEYS } from '@korvano/shared/metadata/identifier-metadata/identifier-keys.ts';
import type { DocumentProfile } from '@korvano/shared/metadata/records/classification-records.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { type AskedField, LONGEST_MEMBERS, LONGEST_TEXTS } from './field-groups.ts';
import { PROFILE_EXTRACTION_GUIDANCE } from './profile-guidance.ts';
import { enumWithNull, objectSchema, orNull, requiredObjectSchema, textUpTo } from './schema-fragments.ts';

/** The closed lists from which the model chooses. */
interface Vocabulary {
  readonly docTypes: readonly string[];
  readonly profileIds: readonly string[];
  readonly partyRoles: readonly string[];
}

/** From here on a profile is settled, and with it what its papers can be. */
const SETTLED_CONFIDENCE = 0.72;
const ANY_PARTY = ['referenced_person', 'party', 'other', 'unknown'];
const FACT_CATEGORIES = [
  'identity',
  'date',
  'money',
  'party',
  'issuer',
  'coverage',
  'account',
  'property',
  'medical',
  'education',
  'employment',
  'legal',
  'vehicle',
  'travel',
  'tax',
  'utility',
  'investment',
  'other',
];
const DATE_OR_NULL = orNull({ type: 'string', format: 'date' });

/** The schema of an answer for these fields: each has to be answered, with null for what the document does not say. */
export function buildMetadataExtractionJsonSchema(
  fields: readonly AskedField[],
  profile: DocumentProfile | null,
): JsonRecord {
  const vocabulary = resolveVocabulary(profile);
  return requiredObjectSchema(
    Object.fromEntries(fields.map((field) => [field, buildFieldSchema(field, vocabulary)])),
  );
}

function resolveVocabulary(profile: DocumentProfile | null): Vocabulary {
  const id: DocumentProfileId = profile?.id ?? 'generic_document';
  const isSettled =
    id !== 'generic_document' && !profile?.ambiguous && (profile?.confidence ?? 0) >= SETTLED_CONFIDENCE;
  if (!isSettled)
    return {
      docTypes: DOC_TYPES,
      profileIds: DOCUMENT_PROFILE_IDS,
      partyRoles: [...new Set([...PERSON_ROLES, 'guardian', ...ANY_PARTY])],
    };
  return {
    docTypes: [...new Set([...PROFILE_DOC_TYPES[id], 'Other'])],
    profileIds: [id, 'generic_document'],
    partyRoles: [...PROFILE_EXTRACTION_GUIDANCE[id].partyRoles, ...ANY_PARTY],
  };
}

function buildFieldSchema(field: AskedField, { docTypes, profileIds, partyRoles }: Vocabulary): JsonRecord {
  switch (field) {
    case 'docType':
      return { enum: docTypes };
    case 'documentProfileId':
      return enumWithNull(profileIds);
    case 'primaryIdentifierKind':
      return enumWithNull(IDENTIFIER_KEYS);
    case 'issueDate':
    case 'expiryDate':
    case 'renewalDate':
    case 'eventDate':
    case 'registrationDate':
      return DATE_OR_NULL;
    case 'amount':
      return { type: ['number', 'null'] };
    case 'parties':
      return listOf(8, { name: textUpTo(LONGEST_MEMBERS.name), role: { enum: partyRoles } });
    case 'importantFacts':
      return listOf(12, {
        label: textUpTo(LONGEST_MEMBERS.label),
        value: textUpTo(LONGEST_MEMBERS.value),
        category: { enum: FACT_CATEGORIES },
      });
    case 'missingFieldAssessments':
      return listOf(16, {
        field: fieldNames(),
        state: { enum: ['missing', 'not_applicable', 'unreadable', 'found'] },
        reason: orNull(textUpTo(LONGEST_MEMBERS.reason)),
      });
    case 'consistencyIssues':
      return listOf(8, {
        field: fieldNames(),
        severity: { enum: ['low', 'medium', 'high'] },
        reason: textUpTo(LONGEST_MEMBERS.reason),
      });
    default:
      return orNull(textUpTo(LONGEST_TEXTS[field] ?? LONGEST_MEMBERS.value));
  }
}

function listOf(maxItems: number, members: JsonRecord): JsonRecord {
  return { type: 'array', items: objectSchema(members), minItems: 0, maxItems };
}

function fieldNames(): JsonRecord {
  return { enum: [...metadataFieldRegistry.grammarFieldKeys, 'other'] };
}

/*
 * Builds the JSON schema that a model's answer has to fit, with one property for each field asked
 * for. The document's profile is first turned into closed lists of types, profiles and roles:
 * narrow ones when the profile is settled, wide ones otherwise. Each field then gets its own
 * fragment, which draws on those lists, on the length limits kept with the field groups, or on
 * fixed lists. Only constants outlive a call.
 */
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import {
  DOCUMENT_PROFILE_IDS,
  type DocumentProfileId,
  PROFILE_DOC_TYPES,
} from '@korvano/shared/metadata/document-profile/document-profile-types.ts';
import { DOC_TYPES } from '@korvano/shared/metadata/document-type/document-types.ts';
import {
  IDENTIFIER_ROLES,
  LOCATION_ROLES,
  ORGANIZATION_ROLES,
  PERSON_ROLES,
} from '@korvano/shared/metadata/entity-extraction/entity-schema.ts';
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
  readonly identifierRoles: readonly string[];
  readonly issuerRoles: readonly string[];
  readonly locationRoles: readonly string[];
}

/** From here on a profile is settled, and with it what its papers can be. */
const SETTLED_CONFIDENCE = 0.72;
/**
 * These two end every list of roles, so that the model has a way out when none of the named roles
 * fits.
 */
const NO_ROLE = ['other', 'unknown'];
/** The roles of papers about which nothing is settled. */
const ANY_ROLE = {
  partyRoles: rolesFrom(PERSON_ROLES, 'guardian', 'party'),
  identifierRoles: rolesFrom(IDENTIFIER_ROLES, 'challan_number', 'card_number'),
  issuerRoles: rolesFrom(ORGANIZATION_ROLES, 'authority', 'office', 'institution'),
  locationRoles: rolesFrom(LOCATION_ROLES, 'property_address', 'office_address', 'registered_office'),
};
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
  // A profile with confidence 0.72 is settled, one with 0.71 is not. A null profile takes the
  // generic id and so stays open, as does an ambiguous one however confident it is: narrow lists
  // would shut out the right type if the profile were wrong.
  const isSettled =
    id !== 'generic_document' && !profile?.ambiguous && (profile?.confidence ?? 0) >= SETTLED_CONFIDENCE;
  if (!isSettled) return { docTypes: DOC_TYPES, profileIds: DOCUMENT_PROFILE_IDS, ...ANY_ROLE };
  const { partyRoles, identifierRoles, issuerRoles, locationRoles } = PROFILE_EXTRACTION_GUIDANCE[id];
  // The model may confirm the profile or retreat to the generic one, but cannot name a third.
  // 'Other' is added for papers that fit none of the profile's types, and the set drops it where
  // the profile lists it already. Guidance without location roles gets the wide list, since an
  // empty one would leave only 'other' and 'unknown'.
  return {
    docTypes: [...new Set([...PROFILE_DOC_TYPES[id], 'Other'])],
    profileIds: [id, 'generic_document'],
    partyRoles: rolesFrom(partyRoles, 'referenced_person', 'party'),
    identifierRoles: rolesFrom(identifierRoles),
    issuerRoles: rolesFrom(issuerRoles),
    locationRoles: locationRoles ? rolesFrom(locationRoles) : ANY_ROLE.locationRoles,
  };
}

function rolesFrom(known: readonly string[], ...others: readonly string[]): readonly string[] {
  // Both catch-all roles are taken out first and put back at the end, so each appears once and
  // last: ['buyer', 'other', 'party'] with the extra 'party' becomes ['buyer', 'party', 'other',
  // 'unknown'].
  return [...new Set([...known, ...others].filter((role) => !NO_ROLE.includes(role))), ...NO_ROLE];
}

function buildFieldSchema(field: AskedField, vocabulary: Vocabulary): JsonRecord {
  switch (field) {
    case 'docType':
      // The one single-valued field that may not be null: the model has to choose a type from the
      // list.
      return { enum: vocabulary.docTypes };
    case 'documentProfileId':
      return enumWithNull(vocabulary.profileIds);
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
      return listOf(8, { name: textUpTo(LONGEST_MEMBERS.name), role: { enum: vocabulary.partyRoles } });
    case 'identifiers':
      return listOf(8, {
        value: textUpTo(LONGEST_MEMBERS.value),
        role: { enum: vocabulary.identifierRoles },
      });
    case 'issuers':
      return listOf(6, { name: textUpTo(LONGEST_MEMBERS.name), role: { enum: vocabulary.issuerRoles } });
    case 'locations':
      return listOf(8, { value: textUpTo(LONGEST_MEMBERS.value), role: { enum: vocabulary.locationRoles } });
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
    // Unlike an assessment, whose reason may be null, an issue has to say what does not fit.
    case 'consistencyIssues':
      return listOf(8, {
        field: fieldNames(),
        severity: { enum: ['low', 'medium', 'high'] },
        reason: textUpTo(LONGEST_MEMBERS.reason),
      });
    default:
      // A text field without a limit of its own gets that of a list member's value, so no text
      // goes unbounded.
      return orNull(textUpTo(LONGEST_TEXTS[field] ?? LONGEST_MEMBERS.value));
  }
}

function listOf(maxItems: number, members: JsonRecord): JsonRecord {
  // An empty list is how the model says that there is nothing; the upper bound keeps it from
  // listing on without end.
  return { type: 'array', items: objectSchema(members), minItems: 0, maxItems };
}

function fieldNames(): JsonRecord {
  return { enum: [...metadataFieldRegistry.grammarFieldKeys, 'other'] };
}

import { memberOf } from '@korvano/shared/json/records.ts';
import { isClearedByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import { NO_NUMBER_PRINTED } from '@korvano/shared/metadata/field-resolution/identifier-resolution.ts';
import {
  enrichIdentifierFamily,
  identifierSatisfiesFamily,
} from '@korvano/shared/metadata/identifier-metadata/identifier-family-resolver.ts';
import { LAST_DAYS } from '@korvano/shared/metadata/last-days/last-day-fields.ts';
import type { Finding } from '@korvano/shared/metadata/notes.ts';
import type {
  PreviewDate,
  PreviewFact,
  PreviewIdentifier,
} from '@korvano/shared/metadata/records/metadata-preview.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { scoreOf } from '@korvano/shared/text/number-forms.ts';
import { comparableText } from '@korvano/shared/text/text-forms.ts';
import { firstText } from '../display-rules.ts';
import { type CompletenessContext, mentions, phrases } from './completeness-context.ts';

const SURE = 0.7;
const PERSON_FACTS = /^(?:(?:owner|patient|employee|student|taxpayer)_name|account_holder)$/;
const OWN_PARTY_FACT =
  /^party_(?!(?:parent_or_guardian|spouse|nominee|beneficiary|signer|referenced_person)$)/;
const PLACE_FACT = /^(?:primary_location|property_location)$/;
const PLACE_LABEL = /^(?:property location|property address)$/i;
const PATIENT_WORDS = phrases('patient|member');

/** What a person may call a detail among the fields that they added themselves. */
const CUSTOM_ALIASES: Readonly<Record<string, readonly string[]>> = {
  providerName: listed('provider|issuer|company|institution|employer|bank|insurer|hospital|authority'),
  ownerName: listed(
    'owner|subject|person|policyholder|insured|account holder|patient|student|employee|taxpayer|assessee|borrower',
    'tenant|buyer|customer',
  ),
  primaryLocation: listed(
    'primary location|property location|property address|schedule of property|premises|flat|plot|unit',
  ),
  documentTitle: listed('title|document title|document name'),
  generatedDate: listed('generated date|generated on|printed date|printed on|prepared date|created date'),
  statementPeriod: listed('statement period|period|period from|period to|statement start|statement end'),
  amount: listed('amount|premium|total amount|invoice total|sum insured|deduction amount|balance|salary'),
  policyIdentifier: listed('policy number|policy no|policy id'),
  identityIdentifier: listed('identity number|passport number|aadhaar|pan|license number|licence number'),
  referenceIdentifier: listed(
    'reference number|certificate number|registration number|application number|case number',
  ),
  accountIdentifier: listed('account number|uan|member id|customer id|client id'),
  primaryIdentifier: listed('identifier|primary identifier|document number|id number|reference number'),
};

/** A number of the family, or one whose label says so. Words are found inside others too. */
const IDENTIFIER_TESTS: Readonly<Record<string, readonly [family: string, label: RegExp]>> = {
  policyIdentifier: ['policy_reference', /policy/],
  identityIdentifier: ['identity_reference', /identity|document id|aadhaar|passport|pan|licen[sc]e/],
  referenceIdentifier: ['document_reference', /reference|document id|certificate|registration|application/],
  accountIdentifier: ['account_reference', /account|uan|member|customer|client/],
};

type Presence = (context: CompletenessContext) => boolean;

/** When a detail counts as found, besides among a person's own fields. */
const PRESENCE: Readonly<Record<string, Presence>> = {
  providerName: ({ document, metadataCore }) => hasText(document.providerName, metadataCore.providerName),
  ownerName: hasOwner,
  ownerOrProvider: (context) =>
    isFieldPresent('ownerName', context) || isFieldPresent('providerName', context),
  primaryLocation: hasLocation,
  documentTitle: ({ document, metadataCore }) => hasText(metadataCore.documentTitle, document.originalName),
  providerOrIdentifier: ({ document, identifiers }) =>
    hasText(document.providerName) || identifiers.length > 0,
  primaryIdentifier: ({ identifiers }) => identifiers.length > 0,
  patientOrIdentifier: (context) => context.identifiers.length > 0 || mentions(context, PATIENT_WORDS),
  issueDate: ({ document, importantDates }) =>
    hasText(document.issueDate) || hasDate(importantDates, ['issue_date']),
  generatedDate: ({ importantDates }) => hasDate(importantDates, ['generated_date', 'printed_date']),
  issueOrGeneratedDate: (context) =>
    isFieldPresent('issueDate', context) || isFieldPresent('generatedDate', context),
  // A notice of what has to be paid need not say until when the cover lasts.
  expiryDate: ({ document, importantDates }) =>
    hasText(document.expiryDate) || hasDate(importantDates, ['expiry_date', 'payment_due_date']),
  statementPeriod: ({ importantDates }) =>
    hasDate(importantDates, ['statement_period']) ||
    (hasDate(importantDates, ['statement_start_date']) && hasDate(importantDates, ['statement_end_date'])),
  amount: ({ financials }) => financials.length > 0,
};

/**
 * Whatever a person confirmed is there; a document has one number to confirm, of whichever family. Owner and location
 * are settled by their decisions, and no field of the person's own replaces them.
 */
export function isFieldPresent(fieldKey: string, context: CompletenessContext): boolean {
  const identifierTest = IDENTIFIER_TESTS[fieldKey];
  const isIdentifier = identifierTest !== undefined || fieldKey === 'primaryIdentifier';
  if (context.confirmedFields.has(isIdentifier ? 'primaryIdentifierValue' : fieldKey)) return true;
  const isDecided =
    (fieldKey === 'ownerName' && context.ownerDecision !== null) ||
    (fieldKey === 'primaryLocation' && Boolean(selectedLocation(context)));
  const isFound = identifierTest
    ? hasIdentifierFamily(context.identifiers, identifierTest[0]) ||
      hasIdentifier(context.identifiers, identifierTest[1])
    : Boolean(PRESENCE[fieldKey]?.(context));
  return isFound || (!isDecided && customMetadataSatisfies(fieldKey, context.facts));
}

/**
 * Whether a person said that the detail is not on the document, or the field that they would fill in for it, or the paper
 * surely prints no number. A last day that they took away is none.
 */
export function isFieldMarkedNotPresent(fieldKey: string, { metadataCore }: CompletenessContext): boolean {
  const key = fieldKey.trim().replace(/^missing_/, '');
  if (LAST_DAYS.some((day) => day === key) && isClearedByPerson(metadataCore, key)) return true;
  if (isNumberOfPaper(key) && metadataCore.identifierDecision?.reason === NO_NUMBER_PRINTED) return true;
  const input = metadataFieldRegistry.missingFieldInputMap[`missing_${key}`];
  return [key, input === 'primaryIdentifierValue' ? 'primaryIdentifier' : input].some(
    (name = '') => memberOf(metadataCore.fieldStates, name)?.state?.trim().toLowerCase() === 'not_present',
  );
}

/** Some payslips and letters have none; a passport always has one, whether or not it was read. */
function isNumberOfPaper(fieldKey: string): boolean {
  return (
    fieldKey === 'primaryIdentifier' || (fieldKey in IDENTIFIER_TESTS && fieldKey !== 'identityIdentifier')
  );
}

/** Whether a person added a field of their own that says the same. */
export function customMetadataSatisfies(fieldKey: string, facts: readonly PreviewFact[]): boolean {
  const aliases = CUSTOM_ALIASES[fieldKey] ?? [];
  return facts.some(({ category, factKey, label, value }) => {
    const name = comparableText(factKey) || comparableText(label);
    return category === 'manual' && value !== '' && aliases.some((alias) => name.includes(alias));
  });
}

export function hasIdentifier(identifiers: readonly PreviewIdentifier[], label: RegExp): boolean {
  return identifiers.some((item) =>
    label.test(`${comparableText(item.label)} ${comparableText(item.id || item.key)}`),
  );
}

export function hasIdentifierFamily(identifiers: readonly PreviewIdentifier[], family: string): boolean {
  return identifiers.some((item) => identifierSatisfiesFamily(enrichIdentifierFamily(item, item), family));
}

export function hasDate(dates: readonly PreviewDate[], ids: readonly string[]): boolean {
  return dates.some(({ id, value }) => ids.includes(id) && value !== '');
}

function hasOwner({ ownerDecision, ownerName, metadataCore, facts }: CompletenessContext): boolean {
  const known = firstText(ownerName, metadataCore.ownerName);
  if (ownerDecision) return Boolean(firstText(ownerDecision.value) || known) && isSure(ownerDecision);
  const parties = metadataCore.partyDecision;
  return (
    known !== '' ||
    (parties && hasText(parties.primaryDisplay) && isSure(parties)) ||
    facts.some(isPersonFact)
  );
}

function hasLocation(context: CompletenessContext): boolean {
  const selected = selectedLocation(context);
  if (selected) return isSure(selected);
  const { primaryLocation, metadataCore, facts } = context;
  return hasText(primaryLocation, metadataCore.primaryLocation) || facts.some(isPlaceFact);
}

/** The decision about the location, when it chose one. */
function selectedLocation({ locationDecision, metadataCore }: CompletenessContext) {
  const decisions = [locationDecision, metadataCore.locationDecision];
  return decisions.find((decision) => hasText(decision?.selected?.value));
}

function isSure({ reviewRequired, status, confidence }: Finding): boolean {
  return !reviewRequired && status !== 'needs_review' && (scoreOf(confidence) ?? 0) >= SURE;
}

function isPersonFact(fact: PreviewFact): boolean {
  const key = fact.factKey.toLowerCase();
  const isNamed =
    PERSON_FACTS.test(key) || OWN_PARTY_FACT.test(key) || /^owner \/ subject$/i.test(fact.label);
  return isNamed && isSureFact(fact);
}

function isPlaceFact(fact: PreviewFact): boolean {
  const isPlace =
    PLACE_FACT.test(fact.factKey) || PLACE_LABEL.test(fact.label) || fact.category === 'property';
  return isPlace && isSureFact(fact);
}

function isSureFact({ value, status, confidence }: PreviewFact): boolean {
  return value !== '' && status !== 'needs_review' && (confidence ?? 0) >= SURE;
}

function hasText(...values: readonly unknown[]): boolean {
  return firstText(...values) !== '';
}

function listed(...lists: readonly string[]): readonly string[] {
  return lists.flatMap((list) => list.split('|'));
}

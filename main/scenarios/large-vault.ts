/*
 * Fills a vault with any number of documents by going round a fixed list of templates and giving
 * each document its own running number. The number goes into id, file name, title and identifier,
 * while the position also spreads the dates. Nothing is random, so position and current day settle
 * the whole content. Text, metadata and facts are built from the same values and therefore agree.
 */
import { isoDateFromNow, isoTimestampFromNow } from './relative-dates.ts';
import { fact, type ScenarioDocument } from './scenario-document.ts';

/**
 * What differs from kind to kind; the rest is computed from the position or is the same for all.
 */
interface Template {
  readonly docType: string;
  readonly title: string;
  readonly providerName: string;
  readonly owner: string;
  readonly location: string;
  readonly identifierLabel: string;
  /** In US dollars. */
  readonly amount?: number;
}

/**
 * The order matters, since the position of a document picks its template: documents 1 and 9 are
 * both passport notices. An entry put in the middle would change the kind of most documents. With
 * eight entries, 1000 documents make 125 of each, and the two kinds without an amount account for
 * 250.
 */
const TEMPLATES: readonly Template[] = [
  {
    docType: 'Identity',
    title: 'Passport Renewal Notice',
    providerName: 'United States Department of State',
    owner: 'Maya Ellison',
    location: 'Seattle, WA',
    identifierLabel: 'Passport Reference',
  },
  {
    docType: 'Insurance',
    title: 'Home Insurance Policy',
    providerName: 'SecureLife Insurance',
    owner: 'Jonas Whitfield',
    location: 'Austin, TX',
    identifierLabel: 'Policy Number',
    amount: 1240.5,
  },
  {
    docType: 'Tax',
    title: 'Federal Tax Transcript',
    providerName: 'Internal Revenue Service',
    owner: 'Priya Raman',
    location: 'Chicago, IL',
    identifierLabel: 'Transcript Tracking Number',
    amount: 842.22,
  },
  {
    docType: 'Banking',
    title: 'Checking Account Statement',
    providerName: 'Northstar Bank',
    owner: 'Oliver Brandt',
    location: 'Denver, CO',
    identifierLabel: 'Account Number',
    amount: 3125.75,
  },
  {
    docType: 'Property',
    title: 'Property Tax Assessment',
    providerName: 'County Assessor Office',
    owner: 'Helen Okafor',
    location: 'Portland, OR',
    identifierLabel: 'Parcel Number',
    amount: 4560,
  },
  {
    docType: 'Medical',
    title: 'Medical Benefits Summary',
    providerName: 'CareBridge Health',
    owner: 'Samuel Ortega',
    location: 'Boston, MA',
    identifierLabel: 'Member ID',
  },
  {
    docType: 'Travel',
    title: 'Travel Itinerary',
    providerName: 'Korvano Travel',
    owner: 'Ines Moreau',
    location: 'San Francisco, CA',
    identifierLabel: 'Booking Reference',
    amount: 689.99,
  },
  {
    docType: 'Legal',
    title: 'Service Agreement',
    providerName: 'Northwind Legal LLP',
    owner: 'Daniel Kessler',
    location: 'New York, NY',
    identifierLabel: 'Agreement ID',
    amount: 2500,
  },
];

/** How the ids of all these documents begin. */
export const LARGE_VAULT_ID = 'e2e-large-doc-';

/** As many documents as asked for, the same at every call but for their dates. */
export function buildLargeVaultScenarioDocuments(count = 1000): ScenarioDocument[] {
  // A count of 0 gives an empty list. Positions start at 0, the visible numbers at 1.
  return Array.from({ length: count }, (_, index) => makeDocument(index));
}

function makeDocument(index: number): ScenarioDocument {
  // The remainder stays within the list, which is what the cast relies on.
  const template = TEMPLATES[index % TEMPLATES.length] as Template;
  // A missing amount becomes null here, so that the currency and the amount line below need only
  // one test.
  const { docType, providerName, owner, location, identifierLabel, amount = null } = template;
  // Position 0 gives '0001' and 999 gives '1000'. From 10000 on the number grows a digit: still
  // unique, but no longer in order when sorted as text.
  const number = String(index + 1).padStart(4, '0');
  const title = `${template.title} ${number}`;
  // Blanks go before the cut, so that four letters remain: 'Policy Number' at position 1 gives
  // 'POLI-0002-E2E'.
  const identifier = `${identifierLabel
    .replaceAll(/[^a-z]/gi, '')
    .toUpperCase()
    .slice(0, 4)}-${number}-E2E`;
  // Runs from 1 to 730 days back and then starts again, so no document is issued today or later.
  const issueDate = isoDateFromNow(-((index % 730) + 1));
  // Runs from 30 to 749 days ahead, so none has expired: position 719 gives 749 and 720 gives 30
  // again.
  const expiryDate = isoDateFromNow(30 + (index % 720));
  // The review date moves back one day per document, which makes the first the latest reviewed.
  // The amount gets a line in the text only if there is one, and it is not among the facts.
  return {
    id: `${LARGE_VAULT_ID}${number}`,
    originalName: `${docType.toLowerCase()}-${number}.pdf`,
    extension: '.pdf',
    title,
    docType,
    providerName,
    issueDate,
    expiryDate,
    amount,
    currency: amount === null ? null : 'USD',
    textSource: 'qwen_vision_ocr',
    ocrConfidence: 0.94,
    extractionConfidence: 0.93,
    reviewedAt: isoTimestampFromNow(-index, 11),
    status: 'ready',
    rawText: [
      title,
      `Provider: ${providerName}`,
      `Owner: ${owner}`,
      `Location: ${location}`,
      `${identifierLabel}: ${identifier}`,
      `Issue Date: ${issueDate}`,
      `Expiry Date: ${expiryDate}`,
      ...(amount === null ? [] : [`Amount: USD ${amount}`]),
    ].join('\n'),
    metadata: {
      documentTitle: title,
      titleConfidence: 0.95,
      documentSubtype: template.title,
      ownerName: owner,
      ownerConfidence: 0.92,
      primaryLocation: location,
      locationConfidence: 0.9,
      primaryIdentifier: { label: identifierLabel, value: identifier, confidence: 0.91 },
      issueDateConfidence: 0.91,
      expiryDateConfidence: 0.92,
      financialConfidence: 0.88,
    },
    facts: [
      fact('document_title', 'Document Title', title, 'classification', 0.95),
      fact('provider_name', 'Provider / Issuer', providerName, 'organization', 0.96),
      fact('owner_name', 'Owner / Subject', owner, 'person', 0.92),
      fact('primary_location', 'Primary Location', location, 'location', 0.9),
      fact('primary_identifier', identifierLabel, identifier, 'identifier', 0.91),
      fact('issue_date', 'Issue Date', issueDate, 'date', 0.91, 'date'),
      fact('expiry_date', 'Expiry Date', expiryDate, 'date', 0.92, 'date'),
    ],
  };
}

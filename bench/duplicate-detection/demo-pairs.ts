/*
 * Turns the demo documents into a vault that holds each of them twice, so the true pairs are known
 * from their ids alone. `openDemoVault` names the documents with `idOf` and fills them with
 * `entryOf`, which turns day offsets into dates counted from the given day.
 */
import {
  DEMO_DOCUMENT_PREFIX,
  DEMO_DOCUMENTS,
  type DemoDocument,
} from '@korvano/shared/demo-document-seed.ts';
import { type ExtractionEntry, type MeasuredVault, openVault } from './pipeline.ts';

const DAY_MS = 86_400_000;

/**
 * The demo documents, of which only what was read is known, each a second time as a paired phone would hold it: under
 * `idOf(key)` and `idOf(key, true)`.
 */
export function openDemoVault(today: Date): MeasuredVault {
  const documents = DEMO_DOCUMENTS.flatMap((document) =>
    [false, true].map((isCopy) => ({ document, id: idOf(document.key, isCopy) })),
  );
  // With the text empty, only metadata and facts can show a pair.
  return openVault(
    new Map(documents.map(({ id, document: { originalName } }) => [id, { id, originalName, rawText: '' }])),
    new Map(documents.map(({ id, document }) => [id, entryOf(document, today)])),
  );
}

export const idOf = (key: string, isCopy = false): string =>
  `${DEMO_DOCUMENT_PREFIX}${key}${isCopy ? '-again' : ''}`;

function entryOf(document: DemoDocument, today: Date): ExtractionEntry {
  // Compares with undefined because an offset of 0 is valid and means today. The day is the one in
  // UTC: noon on 1 March 2024 with offset -1 gives '2024-02-29'.
  const dayOf = (offset?: number) =>
    offset === undefined ? undefined : new Date(today.getTime() + offset * DAY_MS).toISOString().slice(0, 10);
  const { docType, documentSubtype, documentTitle, providerName, ownerName, amount } = document;
  return {
    metadataCore: {
      docType,
      documentSubtype,
      documentTitle,
      providerName,
      ownerName,
      amount,
      issueDate: dayOf(document.issueDateOffset),
      expiryDate: dayOf(document.expiryDateOffset),
      renewalDate: dayOf(document.renewalDateOffset),
      statementStartDate: dayOf(document.statementPeriodStartOffset),
      statementEndDate: dayOf(document.statementPeriodEndOffset),
    },
    reliability: {},
    facts: document.facts.map((fact) => ({ ...fact, normalizedValue: fact.value.toLowerCase() })),
  };
}

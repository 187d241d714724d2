import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildMetadataCoreAnnotation } from '@korvano/shared/metadata/metadata-core.ts';
import { classifyByRules } from '@korvano/shared/organization/rule-classification.ts';
import { expect, onTestFinished, test, vi } from 'vitest';
import { doesKindEnd } from '../document-metadata-preview/completeness/last-day-asked.ts';
import { DocumentMetadataPreviewService } from '../document-metadata-preview/document-metadata-preview-service.ts';
import { extractByRules } from '../metadata-extraction/testing/extract-by-rules.ts';
import { searchInProcess } from '../testing/search-in-process.ts';
import { VaultOnDisk } from '../testing/vault-on-disk.ts';
import { DocumentDetailService } from './document-detail-service.ts';

/** One record more in one family, and nothing else. */
vi.mock('@korvano/shared/document-schema/kinds/legal-record.ts', async (importOriginal) => {
  const { LEGAL_RECORD } = await importOriginal<{ readonly LEGAL_RECORD: { readonly kinds: object } }>();
  const beekeeping_permit = {
    label: 'Beekeeping Permit',
    names: ['Apiary Consent', 'Hive Warrant'],
    identifiers: ['license_number'],
    required: ['issueDate', 'expiryDate', 'primaryIdentifier'],
  };
  return { LEGAL_RECORD: { ...LEGAL_RECORD, kinds: { ...LEGAL_RECORD.kinds, beekeeping_permit } } };
});

const originalName = 'scan0042.txt';
const rawText = `Borough of Eastmere
APIARY CONSENT
Holder: Maya Holt
Licence No: BK-20417
Date of issue: 3 March 2026
Expires on: 2 March 2029
The holder may keep up to six colonies at the address above, and shows this paper on request.`;

test('a kind of paper that one record describes is read, named, filed, found and asked about', async () => {
  const reading = extractByRules(rawText, { originalName });
  const { docType, documentSubtype, expiryDate } = reading;
  expect(reading).toMatchObject({
    docType: 'Legal',
    documentSubtype: 'Beekeeping Permit',
    documentTitle: 'APIARY CONSENT',
    expiryDate: '2029-03-02',
    primaryIdentifier: { value: 'BK-20417' },
  });
  expect(doesKindEnd('Apiary Consent')).toBe(true);
  const filed = classifyByRules(
    { rawText, docType, documentSubtype, extractionConfidence: 0.9 },
    { now: new Date(), actionSlugs: [] },
  );
  expect(filed).toMatchObject({ category: 'legal', autoAccepted: true });

  const folder = mkdtempSync(join(tmpdir(), 'new-kind-'));
  const vault = new VaultOnDisk(folder);
  onTestFinished(() => {
    vault.close();
    rmSync(folder, { recursive: true });
  });
  const path = join(folder, originalName);
  writeFileSync(path, rawText);
  const id = (await vault.service.importService.importFiles([path])).imported[0]?.id ?? '';
  vault.store.updateDocumentStatus(id, 'ready', { rawText, docType, expiryDate });
  vault.store.upsertDocumentAnnotation(
    id,
    'metadata_core_v1',
    buildMetadataCoreAnnotation(reading, { now: new Date(), originalName }),
  );
  vault.store.reindexDocument(id);
  const search = searchInProcess(vault.store);
  const details = new DocumentDetailService({
    documentStoreService: vault.store,
    paths: vault.paths,
    metadataPreviewService: new DocumentMetadataPreviewService(),
    processingQueueService: { getDocumentWaitState: () => null },
    credentialVaultService: { listMetadataForAi: () => [] },
    ...search,
  });
  // By a name that the paper doesn't print.
  const { results } = await search.searchRankingService.searchDocuments({ query: 'hive warrant' });
  expect(results.map((result) => result.id)).toEqual([id]);
  const { answer } = await details.answerVaultQuestion({ question: 'When does my hive warrant expire?' });
  expect(answer).toContain('2029-03-02');
});

import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { ReaderSources } from '@korvano/shared/metadata/records/reader-sources.ts';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { UnifiedMultimodalLlamaService } from '../../local-models/unified-multimodal-llama-service.ts';
import { MetadataExtractionService } from '../metadata-extraction-service.ts';

const TEXT = `Southern Cross Super
Your Annual Summary
1 July 2024 - 30 June 2025
Nadine
Keller
Ausgestellt: 18.05.2026
Opening balance on 1 July 2024           $71,904.10
With Tom Keller
Employer contributions                    $8,120.44
Fees and insurance                       -$1,408.55
Closing balance on 30 June 2025          $84,220.17`;
const printed = (value: string) => ({ truth: [{ value, printed: value }] });
const FIELDS = {
  docType: { truth: [{ value: 'Insurance', printed: '' }] },
  ownerName: printed('Nadine Keller'),
  spouseName: printed('Tom Keller'),
  issueDate: { truth: [{ value: '2026-05-18', printed: '18.05.2026' }] },
};

const folder = mkdtempSync(join(tmpdir(), 'korvano-entities-'));
const modelPath = join(folder, 'model.json');
const script = (changes: object = {}) =>
  writeFileSync(modelPath, JSON.stringify({ papers: [{ text: TEXT, fields: FIELDS }], ...changes }));
const server = new UnifiedMultimodalLlamaService({
  modelPath,
  mmprojPath: '',
  binaryPath: resolve('main/services/local-models/testing/scripted-model-server.mjs'),
});
const service = new MetadataExtractionService({
  env: {},
  inProcessRuntimeAvailable: true,
  modelService: { getConfig: () => ({ activeModelPath: modelPath }) },
  complete: server.createCompletionProvider(),
});
const readerSources = {
  pdfjsPages: [],
  ocrPages: [],
  qwenPages: [],
  nativeOcrTextAllowed: true,
  layout: null,
  layoutAwareExtractionEnabled: false,
  ocrFieldPairs: [
    { label: 'Date of issue', value: '18.05.2026' },
    { label: 'Nadine Keller', value: 'Nadine Keller' },
  ],
} satisfies ReaderSources;

beforeEach(() => script());
afterAll(async () => {
  await server.shutdown();
  rmSync(folder, { recursive: true });
});

test('small questions settle the type, an unknown caption, and who is meant', async () => {
  const rulesOnly = await service.extract(TEXT, { forceHeuristic: true, readerSources });
  expect(rulesOnly).toMatchObject({ typeByRules: 'Other', docTypeDecision: { contested: true } });
  expect(rulesOnly.entityEnrichment?.diagnostics).toMatchObject({ reason: 'local_ai_runtime_unavailable' });

  const read = await service.extract(TEXT, { readerSources });
  expect(read).toMatchObject({
    docType: 'Insurance',
    docTypeDecision: { source: 'adjudicated' },
    semanticLabelInterpretation: { roles: { Ausgestellt: 'issue_date' } },
    issueDate: '2026-05-18',
    ownerName: 'Nadine Keller',
  });
  expect(read.entityEnrichment).toMatchObject({
    version: 'v3',
    diagnostics: {
      candidateProvider: { status: 'ok', provider: 'ocr_field_pairs' },
      llmRoleResolver: { status: 'ok', assigned: 1 },
      labelRecovery: { status: 'ok', recovered: 1 },
    },
  });
  expect(read.entityEnrichment?.candidates).toContainEqual(
    expect.objectContaining({ value: 'Nadine Keller', role: 'document_holder' }),
  );
});

test('without an answer the reading of the rules stands, and the record says why', async () => {
  script({ fault: 'http' });
  const rulesOnly = await service.extract(TEXT, { forceHeuristic: true });
  const read = await service.extract(TEXT);
  for (const field of ['docType', 'providerName', 'ownerName', 'issueDate', 'amount'] as const)
    expect(read[field], field).toBe(rulesOnly[field]);
  expect(read.entityEnrichment?.diagnostics).toMatchObject({
    candidateProvider: { status: 'skipped', reason: 'no_ocr_pairs_available' },
    llmRoleResolver: { status: 'skipped' },
    labelRecovery: { status: 'failed' },
  });
});

test('a stop ends a small question at once, and the next document is read', async () => {
  script({ delayMs: 60_000 });
  const stop = new AbortController();
  const reading = service.extract(TEXT, { signal: stop.signal });
  setTimeout(() => stop.abort(), 1000);
  const start = performance.now();
  await expect(reading).rejects.toMatchObject({ code: 'processing_cancelled' });
  expect(performance.now() - start).toBeLessThan(15_000);
  script();
  expect(await service.extract(TEXT)).toMatchObject({ docTypeDecision: { source: 'adjudicated' } });
});

import { expect, test } from 'vitest';
import { packJsonList } from '../json-columns.ts';
import { openTestStore } from '../testing/test-store.ts';
import { insertDocument } from '../testing/test-vault.ts';

test('what each reader made of a document is kept sealed, until others take its place', () => {
  const vault = openTestStore();
  const { store } = vault;
  insertDocument(store.db, 'a');
  const outputs = store.replaceDocumentReaderOutputs(' a ', [
    { id: 'ocr', fullText: ' words ', role: 'diagnostic', pageCount: 2 },
    { outputId: 'layout', pages: [{ page: 1 }], label: 'Layout' },
    { id: 'text', text: 'premium', role: 'primary', confidence: 0.5 },
    { id: 'blank', text: ' ' },
    { text: 'nobody' },
  ]);
  expect(outputs).toMatchObject([
    { id: 'text', label: 'text', hasText: true, hasPages: false, confidence: 0.5, pageCount: null },
    { id: 'layout', label: 'Layout', role: 'component', hasText: false, hasPages: true, textLength: 0 },
    { id: 'ocr', textLength: 7, pageCount: 2 },
  ]);
  expect(outputs[0]).not.toHaveProperty('rawText');
  const whole = { includeText: true, includePages: true };
  expect(store.getDocumentReaderOutput('a', 'ocr', whole)).toMatchObject({ rawText: ' words ', pages: [] });
  expect(store.getDocumentReaderOutput('a', 'layout', whole)?.pages).toEqual([{ page: 1 }]);
  expect(store.getDocumentReaderOutput('a', 'x')).toBeUndefined();

  vault.vaultKey = null;
  expect(store.getDocumentReaderOutput('a', 'ocr', whole)).toMatchObject({ rawText: '', hasText: true });
  const write = () => store.replaceDocumentReaderOutputs('a', [{ id: 'new', text: 'new' }]);
  expect(write).toThrow(expect.objectContaining({ code: 'vault_locked' }));
  expect(store.listDocumentReaderOutputs('a')).toEqual(outputs);
  expect(store.replaceDocumentReaderOutputs('a', [])).toEqual([]);
  expect(() => store.replaceDocumentReaderOutputs(' ', [])).toThrow('Document id is required.');
});

test('pages are the same however they were stored', () => {
  const { store } = openTestStore();
  insertDocument(store.db, 'a');
  const pages = [{ pageNumber: 1, text: 'premium' }];
  store.replaceDocumentReaderOutputs('a', [{ id: 'as records', pages }]);
  store.sealReaderOutput('a', { id: 'by a reader', packedPages: packJsonList(pages) })();
  store.sealReaderOutput('a', { id: 'with nothing', text: ' ' })();
  store.sealReaderOutput('a', { id: 'by an earlier build', pages })();
  store.db.run(
    "UPDATE document_reader_outputs SET pages_json = ? WHERE output_id = 'by an earlier build'",
    store.cipher.seal('reader_output_pages', ['a', 'by an earlier build'], JSON.stringify(pages)),
  );
  const found = store.listDocumentReaderOutputs('a', { includePages: true });
  expect(found.map((output) => output.pages)).toEqual([pages, pages, pages]);
});

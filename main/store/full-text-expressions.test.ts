import { afterAll, beforeAll, expect, test } from 'vitest';
import { expandOrdinalAliases } from '../domain/keyword-search/search-aliases.ts';
import { buildFtsExpression, type MatchMode } from '../domain/keyword-search/search-query.ts';
import { DatabaseHandle } from './db/database-handle.ts';
import { initializeSchema } from './schema/initialize-schema.ts';

/** What the domain's expressions find in the vault's own full-text table. */
const DOCUMENTS = {
  passport: 'Republic of India Passport. Date of expiry 12/04/2031',
  deposit: 'State Bank Fixed Deposit Receipt renewal advice',
  policy: 'Blue Cross health insurance card, member ID 123456',
  lab: 'Vitamin D test, City Pathology',
  marksheet: 'Class IXth Marksheet',
  school: 'ÉCOLE PRIMAIRE – bulletin scolaire',
  istanbul: 'İSTANBUL kira sözleşmesi',
  hindi: 'परिवार राशन कार्ड',
};
const db = new DatabaseHandle(':memory:');

beforeAll(() => {
  initializeSchema(db);
  for (const [id, text] of Object.entries(DOCUMENTS))
    db.run(
      'INSERT INTO documents_fts (doc_id, body) VALUES (?, ?)',
      id,
      [text, ...expandOrdinalAliases(text)].join(' '),
    );
});
afterAll(() => db.close());

test.each<[string, MatchMode, string[]]>([
  ['passport expiring', 'all', []],
  ['passport expire', 'all', ['passport']],
  ['fd renewal', 'all', ['deposit']],
  ['my fd', 'all', []],
  ['my fd', 'important', ['deposit']],
  ['mediclaim', 'all', ['policy']],
  ['where is the passport or the marksheet', 'any', ['marksheet', 'passport']],
  ['"blue cross" card', 'phrase', ['policy']],
  ['"cross blue"', 'phrase', []],
  ['"vitamin d test"', 'phrase', ['lab']],
  ['healthcard', 'compound', ['policy']],
  ['9th marksheet', 'all', ['marksheet']],
  ['ecole', 'all', ['school']],
  ['École', 'all', ['school']],
  ['İstanbul', 'all', ['istanbul']],
  ['राशन', 'all', ['hindi']],
  ['member AND 123456', 'important', ['policy']],
  ['body:passport* NEAR(', 'any', ['passport']],
])('%s in mode %s finds %j', (query, mode, ids) => {
  const { expression } = buildFtsExpression(query, mode);
  const rows = db.all<{ doc_id: string }>(
    'SELECT doc_id FROM documents_fts WHERE documents_fts MATCH ? ORDER BY doc_id',
    expression,
  );
  expect(rows.map((row) => row.doc_id)).toEqual(ids);
});

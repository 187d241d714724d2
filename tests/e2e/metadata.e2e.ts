/*
 * Imports a folder of printed documents and one made-up bill into a vault that runs in a child
 * process, and checks what is stored of them. The setup bundles that program, starts it and talks
 * to it by messages: open, import, wait until nothing is pending, then fetch each document. The
 * results go into one map by file name, which the tests only read, so they do not depend on each
 * other's order.
 */
import { execFileSync, fork } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { membersOf } from '@korvano/shared/json/records.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { build } from 'esbuild';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { BUNDLE_FOR_NODE } from '../../tools/bundle-for-node.mjs';
import { makeTemporaryFolder } from './start-application.ts';
import type { Tasks } from './vault-process.ts';

const PRINTED = join(import.meta.dirname, '../fixtures/printed-documents');
const COMPARED = ['british-bank-statement.txt', 'indian-passport.txt', 'us-car-insurance.txt'];
/**
 * The expiry date lies 41 days before the issue date, a contradiction that the last test relies
 * on.
 */
const BILL = `Northgate Energy Ltd
Electricity Bill
Customer Name: Asha Rao
Account Number: 4471-2093-88
Issue Date: 14 March 2026
Expiry Date: 1 February 2026
Total amount due: USD 1,234.50`;

type Stored = ReturnType<Tasks['stored']>;

/** Its own: another test may be building the same program at this moment. */
const PROGRAMS = '.cache/tests/metadata';

const stored = new Map<string, Stored>();
/**
 * Does nothing until the child process exists, so the cleanup also works when the build fails
 * before that.
 */
let stop = () => {};
afterAll(() => stop());

beforeAll(async () => {
  const entryPoints = [join(import.meta.dirname, 'vault-process.ts')];
  await build({ ...BUNDLE_FOR_NODE, entryPoints, outdir: PROGRAMS });
  const application = fork(join(PROGRAMS, 'vault-process.js'), [makeTemporaryFolder()], {
    env: { ...process.env, KORVANO_E2E: '1', KORVANO_E2E_SYSTEM_PRESSURE_STATE: 'normal' },
  });
  stop = () => application.kill('SIGKILL');
  // An answer does not say which question it belongs to; the next message is simply taken for it.
  // Each question must therefore be awaited before the next one is asked, or two of them would get
  // the same answer.
  const ask = async <Answer>(task: keyof Tasks, value?: unknown): Promise<Answer> => {
    application.send({ task, value });
    const [{ answer }] = await once(application, 'message');
    return answer;
  };

  const bill = join(makeTemporaryFolder(), 'bill.txt');
  writeFileSync(bill, BILL);
  await ask('open');
  const files = [...readdirSync(PRINTED).map((name) => join(PRINTED, name)), bill];
  const ids = await ask<string[]>('import', files);
  while ((await ask<number>('pending')) > 0) await setTimeout(100);
  for (const id of ids) {
    const document = await ask<Stored>('stored', id);
    // Two documents with the same name, or without one, would share an entry; the first test would
    // notice by the size of the map.
    stored.set(document.document?.originalName ?? '', document);
  }
});

test('every document ends with its metadata, its facts, a decision with its reason, and a preview', () => {
  expect(stored.size).toBe(readdirSync(PRINTED).length + 1);
  for (const [name, { document, facts, core, reliability, preview }] of stored) {
    expect(document?.status, name).toMatch(/^(?:ready|needs_review)$/);
    expect(facts.length, name).toBeGreaterThan(0);
    expect(core, name).toMatchObject({ version: 'v1', docType: document?.docType });
    expect(membersOf(reliability?.['policy'])['reason'], name).toMatch(
      /_(?:review|required|confidence|failed)$/,
    );
    expect(preview, name).toMatchObject({ version: 'v23', headline: name });
  }
});

test.each(COMPARED)('what is stored of %s is what reading it prints', (name) => {
  // The path of the tool is relative, so the tests have to run from the root of the repository.
  const output = execFileSync(process.execPath, ['tools/read.mjs', '--json', join(PRINTED, name)]);
  const printed = membersOf(JSON.parse(output.toString()));
  const { core, document, facts, preview } = stored.get(name) as Stored;
  // Fields of other types are passed over. A field that is missing on one side and null on the
  // other counts as equal.
  for (const { key, type } of metadataFieldRegistry.fields)
    if (['string', 'date', 'number'].includes(type))
      expect(core?.[key] ?? null, key).toEqual(printed[key] ?? null);
  expect(document).toMatchObject({
    providerName: printed['providerName'],
    expiryDate: printed['expiryDate'],
  });
  const owner = printed['ownerName'];
  expect(facts.map(({ value }) => value)).toContain(owner);
  expect(preview?.['aiSummaryFields']).toContainEqual(
    expect.objectContaining({ fieldKey: 'ownerName', value: owner }),
  );
});

test('a bill that expires before it was issued asks for review and says why', () => {
  const { document, reliability } = stored.get('bill.txt') as Stored;
  // The contradicting expiry date is not stored at all, and the reasons are kept at two levels:
  // the policy tells that a critical check failed, the date field tells which.
  expect(document).toMatchObject({ status: 'needs_review', reviewRequired: true, expiryDate: null });
  expect(reliability).toMatchObject({
    policy: { reason: 'critical_guardrail_failed' },
    dates: { fields: { expiryDate: { reason: 'issue_after_expiry' } } },
  });
});

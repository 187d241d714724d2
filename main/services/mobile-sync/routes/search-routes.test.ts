import { expect, it, onTestFinished } from 'vitest';
import { openVaultForPhones } from '../../../../tests/phone/vault-with-phones.ts';
import { storePaper } from '../../search-query-plan/testing/searched-vault.ts';

it('a phone finds papers, and gets an answer only where this computer gives them', async () => {
  const desktop = await openVaultForPhones(onTestFinished);
  const { store } = desktop.vault;
  storePaper(store, { id: 'lease', title: 'Lease of the flat', text: 'The secret flat is let for a year.' });
  storePaper(store, { id: 'bill', title: 'Phone bill', text: 'Nothing else.' });
  store.logAuditEvent('search_infrastructure_repaired', null, { scanned: 2, partial: true });
  const phone = await desktop.pairPhone();
  const search = async (asked: object) => (await phone.call('POST', '/search/query', asked)).json;

  const answer = await search({ query: ' flat ', filters: 'none', askAi: true });
  expect(answer).toMatchObject({
    ok: true,
    aiAnswersOff: true,
    total: 1,
    results: [{ id: 'lease', title: 'Lease of the flat' }],
    repairResult: { state: 'completed', scanned: 2, failed: 0, partial: true },
    answer: null,
  });
  expect(Object.keys((answer['results'] as object[])[0] ?? {})).toEqual([
    'id',
    'title',
    'snippet',
    'reasons',
    'score',
  ]);
  desktop.answers.areOn = true;
  expect(await search({ query: 'flat', askAi: true })).toMatchObject({ answer: { answer: 'In May.' } });
  expect(await search({ query: '  ' })).toEqual({ error: 'query is required.' });
});

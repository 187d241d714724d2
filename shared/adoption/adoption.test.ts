/*
 * Pins the rule that decides which vault survives a link, the words for what a vault holds, and
 * the limits on transfer requests. The cases pass plain report objects straight to the functions,
 * so nothing has to be set up or run in order.
 */
import { expect, it } from 'vitest';
import { applyChoice, decideAdoption, describeContent, type SideReport } from './adoption-decision.ts';
import { parseBeginRequest, parseChunkRequest } from './adoption-protocol.ts';

const vault = (documents: unknown, more: SideReport = {}): SideReport => ({
  hasVault: true,
  documents,
  items: 0,
  ...more,
});

// In the third row the phone's known zero is no content, while the uncounted desktop is treated as
// content, so the phone loses. The text '4' counts like a number.
it.each<[string, SideReport, SideReport, string, string | null, boolean]>([
  ['two empty sides', {}, {}, 'link_only', null, false],
  ['a phone beside an empty vault', vault(3), vault(0), 'push', 'desktop', false],
  [
    'a vault that can’t be counted',
    vault(0),
    vault(null, { items: null, countsKnown: false }),
    'pull',
    'phone',
    false,
  ],
  ['two vaults', vault('4'), vault(1), 'push', null, true],
])('%s', (_what, phone, desktop, direction, loser, requiresChoice) => {
  expect(decideAdoption({ phone, desktop })).toMatchObject({ direction, loser, requiresChoice });
});

it('overwrites a vault only by choice, and then after it was saved', () => {
  const open = decideAdoption({ phone: vault(1), desktop: vault(1) });
  expect(applyChoice(open, 'desktop')).toMatchObject({
    direction: 'pull',
    loser: 'phone',
    requiresExportFirst: true,
  });
  const settled = decideAdoption({ phone: vault(1), desktop: {} });
  // `toBe` asks for the same object: choosing the desktop must not turn a settled push into a
  // pull.
  expect(applyChoice(settled, 'desktop')).toBe(settled);
  expect(() => applyChoice(settled, 'both' as never)).toThrow('Choose which vault to keep');
});

it('says what a vault holds', () => {
  expect(describeContent(vault(2, { items: 1 }))).toBe('2 documents and 1 vault item');
  expect(describeContent(vault(5, { countsKnown: false }))).toMatch('could not be counted');
  // A count of -1 is read as null, so the vault is uncountable rather than empty.
  expect(describeContent(vault(-1))).toMatch('could not be counted');
});

it('takes only transfers that fit', () => {
  // 419430400 is exactly 400 * 1024 * 1024, the largest size accepted. The control character goes
  // before the cut to 64.
  expect(
    parseBeginRequest({ totalBytes: '419430400', deviceName: `\u0007${'x'.repeat(99)}`, items: 2.7 }),
  ).toEqual({
    totalBytes: 419_430_400,
    deviceName: 'x'.repeat(64),
    documents: 0,
    items: 2,
  });
  for (const totalBytes of [0, -1, 1.5, 419_430_401, undefined])
    expect(() => parseBeginRequest({ totalBytes })).toThrow();
  expect(() => parseChunkRequest({ offset: 5, data: 'AA' }, { totalBytes: 5 })).toThrow('past the end');
});

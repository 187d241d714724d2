import { execFileSync } from 'node:child_process';
import { chmodSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ScriptedExtension } from '@korvano/main/services/testing/scripted-extension.ts';
import { expect, test } from 'vitest';
import { filledIn, makeExtension, serveForm, startBrowser } from './browser-with-extension.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, lockedHeading, MASTER_PASSWORD, provePresence, tryPassword } from './vault-steps.ts';

test('a real browser fills in the login of its site, with the vault open and with it locked', async () => {
  const port = await serveForm();
  const extension = makeTemporaryFolder();
  const extensionId = await makeExtension(extension);
  const dialogs = join(makeTemporaryFolder(), 'dialogs');
  writeFileSync(dialogs, '1\n1\n');
  const home = makeTemporaryFolder();
  const application = await startApplication({
    env: {
      KORVANO_ENABLE_BROWSER_BRIDGE: '1',
      KORVANO_E2E_DIALOGS: dialogs,
      // Where its socket lies.
      HOME: home,
    },
  });
  const { page } = application;
  await createVault(page);
  await provePresence(page);
  await page.evaluate(
    (website) =>
      korvano.credentials.create({ title: 'Harbour', website, username: 'ada', password: 'velvet-otter' }),
    `http://localhost:${port}`,
  );
  await page.evaluate(() => {
    location.hash = '#/settings?section=autofill';
  });
  await page.getByText('Fill logins into web pages').waitFor();
  await page.getByRole('switch', { name: 'Fill logins into web pages' }).press('Space');
  await page.getByLabel('Extension ID').fill(extensionId);
  await page.getByRole('button', { name: 'Allow' }).click();
  await page.getByText(extensionId).waitFor();
  const { registration } = await page.evaluate(() => korvano.autofill.getState());
  await page.evaluate(() => korvano.e2e?.expireStepUp());

  const { sheet, fill } = await startBrowser(extension, extensionId, registration.wrapperPath);
  await sheet.goto(`http://localhost:${port}`);
  const whileOpen = fill();
  const question = page.getByRole('dialog');
  await question.getByText(`fill Password for http://localhost:${port}`).waitFor();
  await question.getByLabel('Master password', { exact: true }).fill(MASTER_PASSWORD);
  await question.getByRole('button', { name: 'Confirm' }).click();
  expect(await whileOpen).toBe('filled');
  expect(await filledIn(sheet)).toEqual(['ada', 'velvet-otter']);

  await sheet.goto(`http://127.0.0.1:${port}`);
  expect(await fill()).toMatchObject({ groups: [{ group: 'login', candidates: [], noSiteMatch: true }] });

  await page.evaluate(() => korvano.auth.lock('user'));
  await lockedHeading(page).waitFor();
  await sheet.goto(`http://localhost:${port}`);
  const whileLocked = fill();
  await tryPassword(page, MASTER_PASSWORD);
  // Nobody is asked a second time.
  expect(await whileLocked).toBe('filled');
  expect(await filledIn(sheet)).toEqual(['ada', 'velvet-otter']);

  // Another extension of this browser, in a hurry.
  await provePresence(page);
  const origin = `chrome-extension://${extensionId}/`;
  const identity = await ScriptedExtension.newIdentity();
  const connect = () => new ScriptedExtension(registration.wrapperPath, origin, identity);
  const hasty = connect();
  expect(await hasty.shakeHands()).toMatchObject({ paired: true, locked: false });
  const fields = ['password'];
  const fillFrom = async (extension: ScriptedExtension) => {
    const page = { origin: `http://localhost:${port}`, fields: [{ canonical: 'password' }] };
    const offer = await extension.ask({ type: 'detect-fields', ...page });
    const [{ candidates }] = offer['groups'] as [{ candidates: [{ id: string }] }];
    return extension.ask({ type: 'reveal-selection', id: candidates[0].id, fields });
  };
  const answers: unknown[] = [];
  for (let count = 1; count <= 21; count += 1) answers.push(await fillFrom(hasty));
  expect(answers.at(0)).toMatchObject({ values: { password: 'velvet-otter' } });
  expect(answers.at(-1)).toEqual({ type: 'reveal-selection', error: 'rate_limited' });

  if (process.platform === 'linux' && process.getuid?.() === 0)
    expect(askAsStranger(home, application.dataFolder)).toBe('');

  // The new run can't yet read in the vault that the person wants this.
  const { page: nextPage } = await application.restart();
  const early = connect();
  expect(await early.shakeHands()).toMatchObject({ paired: true, locked: true });
  const beforeFirstUnlock = fillFrom(early);
  await tryPassword(nextPage, MASTER_PASSWORD);
  expect(await beforeFirstUnlock).toMatchObject({ values: { password: 'velvet-otter' } });
});

/** What a program of another user hears that has found out the token and may reach the socket. */
function askAsStranger(home: string, dataFolder: string): string {
  const { token, endpoint } = JSON.parse(
    readFileSync(join(dataFolder, 'korvano/browser-bridge.token'), 'utf8'),
  );
  for (const path of [home, endpoint]) chmodSync(path, 0o777);
  const talk = `
    $SIG{PIPE} = 'IGNORE';
    my $socket = IO::Socket::UNIX->new(Peer => $ARGV[0]) or die 'The socket is out of reach.';
    print $socket "$ARGV[1]\\n"; $socket->flush;
    print <$socket>;`;
  const frame = JSON.stringify({ type: 'auth', token });
  return execFileSync('/usr/bin/perl', ['-MIO::Socket::UNIX', '-e', talk, endpoint, frame], {
    uid: 65_534,
    encoding: 'utf8',
  });
}

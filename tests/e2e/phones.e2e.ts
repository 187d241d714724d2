import { expect, test } from 'vitest';
import { Phone } from '../phone/phone.ts';
import { scanCode } from '../phone/scan-code.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, unlockVault } from './vault-steps.ts';

test('a phone is allowed, comes back after a lock, and is told to erase its papers when it is lost', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.getByRole('button', { name: 'Open mobile devices' }).click();
  await page.getByText('No phones paired yet.').waitFor();
  await page.getByRole('button', { name: 'Add a device' }).click();
  const picture = page.getByRole('img', { name: 'Pairing code' });
  await picture.waitFor();
  const phone = new Phone(await scanCode(await picture.screenshot({ scale: 'css' }), makeTemporaryFolder()));
  await phone.hello('Ada’s phone');
  await page.getByText('Phone connected — Ada’s phone').waitFor();
  expect((await phone.handshake()).json['code']).toBe('approval_required');
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await phone.waitForAllow();
  expect((await phone.handshake()).json).toMatchObject({ ok: true, code: 'OK' });
  await page.getByText('Connected — your phone is syncing.').waitFor();
  await page.getByRole('button', { name: 'Done' }).click();

  await page.getByRole('button', { name: 'Lock vault' }).click();
  await expect
    .poll(() =>
      phone.handshake().then(
        ({ status }) => status,
        () => 'nobody',
      ),
    )
    .toBe('nobody');
  await unlockVault(page);
  await expect
    .poll(() =>
      phone.handshake().then(
        ({ status }) => status,
        () => 'nobody',
      ),
    )
    .toBe(200);

  await page.getByRole('link', { name: 'Settings' }).click();
  await page.getByRole('link', { name: 'Phones' }).click();
  await page.getByText('Connected · not synced yet').waitFor();
  await page.getByRole('button', { name: 'Disconnect Ada’s phone' }).click();
  await page.getByRole('button', { name: 'Disconnect and erase' }).click();
  await page.getByText('No phones paired yet').waitFor();
  expect(await phone.handshake()).toMatchObject({ status: 403, json: { revoked: true } });
  expect((await phone.call('POST', '/revocation-ack')).json).toEqual({ ok: true });
  expect((await phone.handshake()).status).toBe(401);
});

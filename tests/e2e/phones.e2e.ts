/*
 * Lets a simulated phone pair with the application and call its sync routes while the window is
 * driven beside it. Pairing starts in the window, the phone then makes its calls directly, and the
 * tests check both its answers and what the window shows. They cover allowing and erasing a phone,
 * papers and passwords changed on either side, moving the vault to a new computer, an update that
 * sync demands, and a locked keyring. After a restart or a lock the phone has to find the computer
 * again before it goes on.
 */
import { chmodSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ReviewUpdates } from '@korvano/shared/bridge/document-review.ts';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { sendVault, takeVault } from '../phone/carry-vault.ts';
import { changeLife, findLife } from '../phone/catalogue-phone.ts';
import { FollowedPapers } from '../phone/followed-papers.ts';
import { findAgain, pairPhone, scanWithPhone } from '../phone/pair-phone.ts';
import { Phone } from '../phone/phone.ts';
import { openKeys, PhoneLogins } from '../phone/phone-logins.ts';
import { serve } from './recorder.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, dropFiles, MASTER_PASSWORD, provePresence, unlockVault } from './vault-steps.ts';

test('a phone is allowed, comes back after a lock, and is told to erase its papers when it is lost', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.getByRole('button', { name: 'Open mobile devices' }).click();
  await page.getByText('No phones paired yet.').waitFor();
  await page.getByRole('button', { name: 'Add a device' }).click();
  const phone = await scanWithPhone(page);
  await phone.hello('Ada’s phone');
  await page.getByText('Phone connected — Ada’s phone').waitFor();
  // Being connected isn't enough: until the person presses Allow, the same handshake is answered
  // with approval_required.
  expect((await phone.handshake()).json['code']).toBe('approval_required');
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await phone.waitForAllow();
  expect((await phone.handshake()).json).toMatchObject({ ok: true, code: 'OK' });
  await page.getByText('Connected — your phone is syncing.').waitFor();
  await page.getByRole('button', { name: 'Done' }).click();

  // After the lock, a handshake that fails and one answered without a seal count alike; the poll
  // ends as soon as no sealed answer comes back.
  await page.getByRole('button', { name: 'Lock vault' }).click();
  // Whoever else may listen there now can't answer as this computer does.
  await expect
    .poll(() =>
      phone.handshake().then(
        ({ isSealed }) => isSealed,
        () => false,
      ),
    )
    .toBe(false);
  await unlockVault(page);
  await findAgain(page, phone);
  // The application's clock is set back by 3,600,000 ms, one hour. The phone's handshake is then
  // refused with 401 until it has set its clock anew, and it sets it once more after the offset is
  // taken away.
  await page.evaluate(() => korvano.e2e?.setClock({ offsetMs: -3_600_000 }));
  expect((await phone.handshake()).status).toBe(401);
  await phone.setClock();
  expect((await phone.handshake()).status).toBe(200);
  await page.evaluate(() => korvano.e2e?.setClock({ offsetMs: 0 }));
  await phone.setClock();
  expect((await phone.handshake()).status).toBe(200);

  await page.getByRole('button', { name: 'Open mobile devices' }).click();
  await page.getByRole('button', { name: 'Manage devices' }).click();
  await page.getByText('Connected · not synced yet').waitFor();
  await page.getByRole('button', { name: 'Disconnect Ada’s phone' }).click();
  await page.getByRole('button', { name: 'Disconnect and erase' }).click();
  await page.getByText('No phones paired yet').waitFor();
  // The phone learns that it was disconnected from the 403 with revoked. Once it has sent its
  // acknowledgement, the next handshake gets a 401 instead, so the order of these three calls
  // matters.
  expect(await phone.handshake()).toMatchObject({ status: 403, json: { revoked: true } });
  expect((await phone.call('POST', '/revocation-ack')).json).toEqual({ ok: true });
  expect((await phone.handshake()).status).toBe(401);
});

test('a phone has the papers, and the window follows what is done there', async () => {
  const { page } = await startApplication();
  await createVault(page);
  const deed = join(makeTemporaryFolder(), 'deed.txt');
  writeFileSync(deed, 'The deed of the house.');
  await dropFiles(page, [deed]);
  await page.getByText('deed.txt').first().waitFor();
  await page.getByRole('button', { name: 'Open mobile devices' }).click();
  await page.getByRole('button', { name: 'Add a device' }).click();
  const phone = await pairPhone(page);
  await phone.handshake();
  await page.getByRole('button', { name: 'Done' }).click();

  const followed = new FollowedPapers();
  // It comes once it has been read.
  await expect.poll(() => followed.pull(phone).then(() => followed.papers.size), { timeout: 30_000 }).toBe(1);
  const [paper] = followed.papers.values();
  expect(paper).toMatchObject({ original_name: 'deed.txt' });
  await page.getByText('0 starred').waitFor();
  const star = { documentId: paper?.id, starred: true };
  expect((await phone.call('POST', '/documents/starred', star)).json).toEqual({ ok: true, accepted: true });
  await page.getByText('1 starred').waitFor();

  const documentId = paper?.id ?? '';
  const change = async (path: string, body: object) => (await phone.call('POST', path, body)).json;
  // The rename names the incarnation it is meant for, which findLife tells first. It gives the
  // name without its ending: House turns deed.txt into House.txt.
  const { life } = await findLife(phone, documentId);
  const rename = { documentId, basename: 'House', nameSeq: 900, operationId: 'r1' };
  const targetIncarnation = life.target.incarnationId;
  expect(await change('/documents/rename', { ...rename, targetIncarnation })).toMatchObject({
    accepted: true,
  });
  await page.getByText('House.txt').first().waitFor();
  const now = new Date().toISOString();
  expect(
    await change('/organization/tags', {
      items: [{ documentId, editedAt: now, tags: ['Kept at the bank'] }],
    }),
  ).toMatchObject({ accepted: 1 });
  // 86,400,000 ms are one day, so the reminder still lies ahead when listPending is asked below.
  const scheduledAt = new Date(Date.now() + 86_400_000).toISOString();
  const reminder = {
    id: 'r',
    documentId,
    scheduledAt,
    status: 'pending',
    editedAt: now,
    message: 'Call the notary',
  };
  expect(await change('/reminders/push', { items: [reminder] })).toMatchObject({ accepted: 1 });
  const confirmed = {
    id: documentId,
    updatedAt: now,
    device_seq: 900,
    origin_device_id: phone.code.id,
    reviewedAt: now,
    reviewRequired: 0,
    expiryDate: '2027-02-03',
  };
  expect(await change('/documents/metadata', { items: [confirmed] })).toMatchObject({ accepted: 1 });
  await page.getByText('House.txt').first().click();
  await page.getByText('Feb 3, 2027').first().waitFor();
  expect(await page.evaluate(() => korvano.documentReminders.listPending())).toMatchObject([
    { message: 'Call the notary' },
  ]);
  await page.getByRole('link', { name: 'Documents', exact: true }).click();

  // An upload takes three calls: init gives the id, chunk carries the bytes in base64 with their
  // offset, and commit returns the id of the new document. The 22 bytes of this text fit in one
  // chunk, so offset 0 is the sole one.
  const { uploadId } = (await phone.call('POST', '/upload/init', { originalName: 'lease.txt' })).json;
  const data = Buffer.from('The lease of the flat.').toString('base64');
  expect((await phone.call('POST', '/upload/chunk', { uploadId, offset: 0, data })).status).toBe(204);
  const { documentId: lease } = (await phone.call('POST', '/upload/commit', { uploadId })).json;
  await page.getByText('lease.txt').first().waitFor();
  await expect
    .poll(async () => (await phone.call('POST', '/search/query', { query: 'lease' })).json['results'])
    .toMatchObject([{ id: lease }]);
  // Trash, restore and purge go through the same call, and the window is awaited after each one,
  // so that a late update can't be taken for the next step's. The purge comes after a restore, so
  // it removes a paper that is back in the list.
  const changeLease = async (kind: 'trash' | 'restore' | 'purge') =>
    (await changeLife(phone, String(lease), kind)).json['results'];
  const accepted = [{ receipt: { outcome: 'accepted' } }];
  expect(await changeLease('trash')).toMatchObject(accepted);
  await page.getByText('lease.txt').first().waitFor({ state: 'detached' });
  expect(await changeLease('restore')).toMatchObject(accepted);
  await page.getByText('lease.txt').first().waitFor();
  expect(await changeLease('purge')).toMatchObject(accepted);
  await page.getByText('lease.txt').first().waitFor({ state: 'detached' });
});

test('of a password that was changed here and on a phone both are there, until the person has chosen', async () => {
  const { page } = await startApplication();
  await createVault(page);
  await page.getByRole('button', { name: 'Open mobile devices' }).click();
  await page.getByRole('button', { name: 'Add a device' }).click();
  const phone = await pairPhone(page);
  await phone.handshake();
  await page.getByRole('button', { name: 'Done' }).click();
  await provePresence(page);
  // Password and pin are changed apart below: the phone sets both, the computer the password
  // alone. That makes one field with two answers and one without dispute.
  const { id } = await page.evaluate(() =>
    korvano.credentials.create({ title: 'Harbour Bank', password: 'the first', pin: '4711' }),
  );
  const logins = new PhoneLogins('phone', await openKeys(phone, MASTER_PASSWORD));
  await logins.sync(phone);
  // Changed before the phone has heard of the update made at home, and sent with the next sync, so
  // both changes start from the same first password.
  logins.change(id, { password: 'set on the way', pin: '0815' });
  await page.evaluate((item) => korvano.credentials.update(item, { password: 'set at home' }), id);
  await logins.sync(phone);
  await provePresence(page);
  await logins.sync(phone);
  // Fields are settled one by one: password 'set at home' wins over 'set on the way', while pin
  // 0815, changed on the phone alone, replaces 4711.
  expect(logins.read(id)).toMatchObject({ password: 'set at home', pin: '0815' });

  await page.getByRole('radio', { name: 'Passwords & cards' }).click();
  await page.getByRole('button', { name: 'Open Harbour Bank', exact: true }).click();
  const item = page.getByRole('dialog');
  const kept = /^Show Other password, set on a phone on \w+ \d+, \d{4}$/;
  await item.getByRole('button', { name: kept }).click();
  await item.getByText('set on the way').waitFor();
  await item.getByRole('button', { name: 'Edit' }).click();
  await item.getByLabel('Password', { exact: true }).fill('set on the way');
  await item.getByRole('button', { name: 'Remove field' }).click();
  await item.getByRole('button', { name: 'Save' }).click();
  await item.getByRole('button', { name: 'Edit' }).waitFor();
  expect(await item.getByRole('button', { name: kept }).count()).toBe(0);
  await logins.sync(phone);
  expect(logins.read(id)).toMatchObject({ password: 'set on the way', pin: '0815', customFields: [] });

  // The form is open with unsaved text when the phone's change arrives. On saving, the typed
  // password stays, the phone's goes into a field of its own, and its pin 4711 is kept although
  // the form was opened while the pin was 0815.
  await item.getByRole('button', { name: 'Edit' }).click();
  await item.getByLabel('Password', { exact: true }).fill('typed meanwhile');
  logins.change(id, { password: 'set on the way again', pin: '4711' });
  await logins.sync(phone);
  await item.getByRole('button', { name: 'Save' }).click();
  await item.getByRole('button', { name: /^Show Other password, set while you edited/ }).click();
  await item.getByText('set on the way again').waitFor();
  await logins.sync(phone);
  expect(logins.read(id)).toMatchObject({
    password: 'typed meanwhile',
    pin: '4711',
    customFields: [{ value: 'set on the way again' }],
  });
});

test('whoever has the vault on a phone takes it over to a new computer', async () => {
  const programs = installKeyring();
  const deed = join(programs, 'deed.txt');
  writeFileSync(deed, 'The deed of the house.');
  // The first one was not paid, and the next one has come.
  const bills = [-9, 20].map((days) => writeBill(programs, days));
  const former = await startApplication();
  await createVault(former.page);
  const { imported } = await former.page.evaluate(
    (files) => korvano.vault.importFiles(files),
    [deed, ...bills],
  );
  const deedId = imported[0]?.id ?? '';
  const countUnread = async () => (await korvano.vault.getQueueStats()).pending;
  await expect.poll(() => former.page.evaluate(countUnread), { timeout: 60_000 }).toBe(0);
  // Due items and facts are kept from the former computer and compared with those of the new one
  // after the move.
  const due = await listDue(former.page);
  expect(due).toMatchObject([{ isPaymentDue: true }, { isPaymentDue: true }]);
  const customMetadata = [{ label: 'Cupboard', value: 'The red one', type: 'text' }];
  await correct(former.page, deedId, { customMetadata });
  const billId = imported[1]?.id ?? '';
  const facts = await listFacts(former.page, billId);
  expect(facts).toContain('amount: 58.4 GBP');
  await former.page.getByRole('button', { name: 'Open mobile devices' }).click();
  await former.page.getByRole('button', { name: 'Add a device' }).click();
  const vault = await takeVault(await pairPhone(former.page), MASTER_PASSWORD, programs);
  await former.quit();

  const application = await startApplication({ env: { KORVANO_E2E_PROGRAMS: programs } });
  const { page } = application;
  await page.getByRole('button', { name: 'Skip intro' }).click();
  await page.getByRole('button', { name: 'Already set up on your phone?' }).click();
  const phone = await pairPhone(page);
  await page.getByText('Continue on your phone.').waitFor();
  expect(await page.getByText('Not your phone?').count()).toBe(0);
  expect((await phone.openSession({ withIdentity: true })).status).toBe(200);
  // It holds the same code as the phone but has opened no session, and the code alone must not let
  // it begin an adoption. The status asked next shows that its try left nothing pending.
  const stranger = new Phone(JSON.stringify(phone.code), { installId: '' });
  expect((await stranger.call('POST', '/adopt/begin', { totalBytes: 5 })).json['code']).toBe(
    'session_expired',
  );
  expect((await phone.call('GET', '/adopt/status')).json).toMatchObject({
    hasVault: false,
    pendingAdoption: null,
  });
  expect(await sendVault(phone, vault)).toMatchObject({ ok: true, restartRequired: true });
  await page.getByText(/Your phone's vault has arrived/).waitFor();

  const { page: anew } = await application.restart();
  await unlockVault(anew);
  // Before anybody listens for phones.
  expect((await anew.evaluate(() => korvano.pairing.listDevices())).devices).toHaveLength(1);
  await anew.getByText('deed.txt').first().waitFor();
  expect(await listDue(anew)).toEqual(due);
  expect(await listFacts(anew, billId)).toEqual(facts);
  // A correction that names the title alone must leave the person's own detail from the former
  // computer as it was.
  await correct(anew, deedId, { documentTitle: 'Deed of the house' });
  expect((await anew.evaluate((id) => korvano.documents.getDetail(id), deedId)).customMetadata).toEqual(
    customMetadata,
  );
  // The phone goes on without a new code.
  await findAgain(anew, phone);
  expect((await phone.handshake()).json['code']).toBe('OK');
  // The stranger's code is a copy from before the restart, so it is given the port that the
  // phone's code has now. It is still refused, and the phone's own session opens after that as
  // before.
  stranger.followTo(phone.code.port);
  expect((await stranger.openSession({ withIdentity: true })).json['code']).toBe('identity_mismatch');
  expect((await stranger.call('GET', '/db')).json['code']).toBe('session_expired');
  expect((await phone.openSession({ withIdentity: true })).status).toBe(200);
  expect((await phone.call('GET', '/manifest')).json['vault_files']).toHaveLength(3);
});

test('a phone that this release is too old for has the computer look for an update', async () => {
  const feed = await serve((_request, response) => response.end("version: '2.0.0'\n"));
  const { page } = await startApplication({ env: { KORVANO_MOCK_BASE: feed } });
  await createVault(page);
  // With 7 as both the protocol and the lowest supported one, the handshake is answered with
  // SELF_UPDATE_REQUIRED. The update state is asked for after that answer, because the phone's
  // call is what sets off the search.
  await page.evaluate(() => korvano.e2e?.setSyncProtocol({ protocol: 7, minSupported: 7 }));
  await page.getByRole('button', { name: 'Open mobile devices' }).click();
  await page.getByRole('button', { name: 'Add a device' }).click();
  const phone = await pairPhone(page);
  expect((await phone.handshake()).json['code']).toBe('SELF_UPDATE_REQUIRED');
  await expect
    .poll(() => page.evaluate(() => korvano.app.getUpdateState()))
    .toMatchObject({ syncBlocked: true, status: 'downloading', version: '2.0.0' });
  await page.evaluate(() => korvano.e2e?.setSyncProtocol(null));
  expect((await phone.handshake()).json['code']).toBe('OK');
  expect(await page.evaluate(() => korvano.app.getUpdateState())).toMatchObject({ syncBlocked: false });
});

test('a keyring that is locked at the start keeps the phones waiting, and no longer', async () => {
  const programs = installKeyring();
  const application = await startApplication({ env: { KORVANO_E2E_PROGRAMS: programs } });
  const { page } = application;
  await createVault(page);
  await page.getByRole('button', { name: 'Open mobile devices' }).click();
  await page.getByRole('button', { name: 'Add a device' }).click();
  const phone = await pairPhone(page);
  expect((await phone.openSession({ withIdentity: true })).status).toBe(200);

  // The mere presence of this file makes the keyring answer as locked. The first run has gone with
  // the keyring open; the restarted one meets it locked.
  writeFileSync(join(programs, 'locked'), '');
  const { page: anew } = await application.restart();
  await unlockVault(anew);
  await findAgain(anew, phone);
  const open = async () => (await phone.openSession({ withIdentity: true })).status;
  // The phone can reach the computer, but its session is put off with 503 until the keyring opens.
  expect(await open()).toBe(503);
  await anew.getByRole('button', { name: 'Open mobile devices' }).click();
  const told = anew.getByText('Unlock your computer’s keychain to sync');
  await told.waitFor();
  await anew.getByRole('button', { name: 'Manage devices' }).click();
  await told.waitFor();
  // No restart and no click follows: the phone just asks again, for up to 30 seconds, until the
  // application has noticed the open keyring.
  rmSync(join(programs, 'locked'));
  await expect.poll(open, { timeout: 30_000 }).toBe(200);
  expect((await phone.call('GET', '/manifest')).status).toBe(200);
  await told.waitFor({ state: 'detached' });
});

/**
 * Writes each fact as one line, such as 'amount: 58.4 GBP', and sorts them, so that two computers
 * can be compared whatever order they answer in.
 */
const listFacts = async (page: Page, id: string) => {
  const detail = await page.evaluate((documentId) => korvano.documents.getDetail(documentId), id);
  return detail.documentFacts.map(({ factKey, value }) => `${factKey}: ${value}`).sort();
};

const listDue = (page: Page) => page.evaluate(async () => (await korvano.reminders.listUpcoming()).items);

/**
 * evaluate passes a single argument on, so id and updates travel as a pair, and as const keeps it
 * a tuple with two types.
 */
const correct = (page: Page, documentId: string, updates: ReviewUpdates) =>
  page.evaluate(([id, changes]) => korvano.vault.approveDocument(id, changes), [
    documentId,
    updates,
  ] as const);

/** A bill of always the same account, to be paid so many days from today. */
function writeBill(folder: string, days: number): string {
  // With days = -9 the bill is dated 23 days ago and was due nine days ago. The month is written
  // out, as in 4 May 2027.
  const dayAfter = (count: number) =>
    new Date(Date.now() + count * 86_400_000).toLocaleDateString('en-GB', { dateStyle: 'long' });
  const path = join(folder, `bill${days}.txt`);
  writeFileSync(
    path,
    `Harbour Energy Ltd\nElectricity bill\n\nAccount number: 8821 3307\nBill date: ${dayAfter(days - 14)}\n
Total amount due: £58.40\nPayment due date: ${dayAfter(days)}\n`,
  );
  return path;
}

/** As the system's own tool answers: a locked key is listed without its secret. */
function installKeyring(): string {
  const folder = makeTemporaryFolder();
  const keyring = join(folder, 'secret-tool');
  // While the file locked exists, search prints one entry with an empty secret and any other
  // command prints nothing; both exit with 1. Otherwise store copies its input to the file key, so
  // a second store replaces the first, and other commands print that file. Before anything is
  // stored, cat fails without a message, and the script ends with its failure.
  writeFileSync(
    keyring,
    `#!/bin/sh
    if [ -e ${folder}/locked ]; then [ "$1" = search ] && printf '[/1]\\nlabel = Korvano\\nsecret = \\n'; exit 1; fi
    if [ "$1" = store ]; then cat > ${folder}/key; else cat ${folder}/key 2>/dev/null; fi\n`,
  );
  chmodSync(keyring, 0o755);
  return folder;
}

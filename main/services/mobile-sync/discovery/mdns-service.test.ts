import { createSocket } from 'node:dgram';
import { once } from 'node:events';
import { expect, it, onTestFinished, vi } from 'vitest';
import type { Phone } from '../../../../tests/phone/phone.ts';
import { openVaultForPhones } from '../../../../tests/phone/vault-with-phones.ts';
import { PhoneLink } from '../phone-link.ts';
import type { Interfaces } from '../server/lan-address.ts';
import { parseQuery } from './dns-message.ts';
import { MdnsService } from './mdns-service.ts';

/** None that the system gives away by itself, nor that of the same test elsewhere on this computer. */
const PORT = 10_000 + (process.pid % 20_000);
const label = (text: string) => Buffer.concat([Buffer.of(text.length), Buffer.from(text)]);

function query(...labels: readonly string[]): Buffer {
  const header = Buffer.from([0x12, 0x34, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0]);
  return Buffer.concat([header, ...labels.map(label), Buffer.of(0, 0, 12, 0, 1)]);
}

async function phoneThatAsks() {
  const phone = createSocket('udp4');
  onTestFinished(() => void phone.close());
  phone.bind(0, '127.0.0.1');
  await once(phone, 'listening');
  const ask = async (...labels: readonly string[]) => {
    const answered = once(phone, 'message', { signal: AbortSignal.timeout(5_000) });
    phone.send(query(...labels), PORT, '127.0.0.1');
    return ((await answered) as [Buffer])[0];
  };
  return { phone, ask };
}

it('tells a phone that asks where this computer is now', async () => {
  let address = '10.0.0.5';
  const service = new MdnsService({ port: PORT, lanAddress: () => address });
  onTestFinished(() => service.stop());
  const { phone, ask } = await phoneThatAsks();

  service.start({
    port: 39_501,
    desktopId: 'desk',
    fingerprints: { awaited: ['a'.repeat(32)], others: ['b'.repeat(32)] },
  });
  // Another service is not answered, so the first answer is to the second question.
  await new Promise((resolve) => setTimeout(resolve, 100));
  phone.send(query('_printer', '_tcp', 'local'), PORT, '127.0.0.1');
  const answer = await ask('_korvano', '_tcp', 'local');
  expect(answer.readUInt16BE(0)).toBe(0x1234);
  expect(answer.readUInt16BE(6)).toBe(4);
  expect(answer.includes(label(`fp=${'a'.repeat(32)},${'b'.repeat(32)}`))).toBe(true);
  expect(answer.includes(label('id=desk'))).toBe(true);
  expect([...answer.subarray(-4)]).toEqual([10, 0, 0, 5]);

  address = '192.168.1.7';
  service.refreshFingerprints({ awaited: ['c'.repeat(32)], others: [] });
  const later = await ask('_korvano', '_tcp');
  expect(later.includes(label(`fp=${'c'.repeat(32)}`))).toBe(true);
  expect([...later.subarray(-4)]).toEqual([192, 168, 1, 7]);
});

it('names the phones that sync or are to erase their copy in every answer, and the others by turns', async () => {
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const { server, store, pairPhone } = await openVaultForPhones(onTestFinished);
  const mdnsService = new MdnsService({ port: PORT, lanAddress: () => '10.0.0.5' });
  const link = new PhoneLink({
    mobileSyncService: server,
    mdnsService,
    database: () => store.db,
    isUnlocked: () => true,
    diagnosticLog: console,
  });
  const { ask } = await phoneThatAsks();
  onTestFinished(() => mdnsService.stop());
  const names = async () => {
    const [, named = ''] =
      /fp=([0-9a-f,]*)/.exec((await ask('_korvano', '_tcp', 'local')).toString('latin1')) ?? [];
    return named.split(',');
  };

  const [lost, living] = [await pairPhone('lost'), await pairPhone('living')];
  const ended: Phone[] = [];
  for (let index = 0; index < 9; index++) ended.push(await pairPhone(`ended-${index}`));
  server.revokeDevice(lost.code.id);
  for (const { code } of ended) server.removeDevice(code.id);
  link.advertise();
  const answers = [await names(), await names()];
  for (const answer of answers)
    expect(answer).toEqual(expect.arrayContaining([lost.code.fp, living.code.fp]));
  expect(new Set(answers.flat()).size).toBe(11);
});

it('is found in a network that comes up after the vault was opened', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const found = { address: '127.0.0.1', family: 'IPv4', internal: false, netmask: '', mac: '', cidr: null };
  let interfaces: Interfaces = {};
  const service = new MdnsService({
    port: PORT,
    lanAddress: () => found.address,
    interfaces: () => interfaces,
  });
  const phone = createSocket('udp4');
  onTestFinished(() => {
    service.stop();
    phone.close();
    vi.useRealTimers();
  });
  phone.bind(0, '127.0.0.1');
  await once(phone, 'listening');
  phone.setMulticastInterface('127.0.0.1');
  service.start({ port: 39_501, desktopId: 'desk', fingerprints: { awaited: [], others: [] } });
  let answers = 0;
  phone.on('message', () => answers++);
  const ask = () => phone.send(query('_korvano', '_tcp', 'local'), PORT, '224.0.0.251');
  ask();
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(answers).toBe(0);
  interfaces = { wlan0: [{ ...found, family: 'IPv4' }] };
  // It stays there.
  for (const expected of [1, 2]) {
    vi.advanceTimersByTime(10_000);
    ask();
    await expect.poll(() => answers).toBe(expected);
  }
});

it.each([
  ['nothing', Buffer.alloc(0)],
  ['a name that leads to itself', Buffer.concat([query().subarray(0, 12), Buffer.of(0xc0, 12, 0, 12, 0, 1)])],
  ['a label longer than the packet', Buffer.concat([query().subarray(0, 12), Buffer.of(60, 1, 2)])],
  ['an answer', Buffer.from([0, 0, 0x84, 0, 0, 0, 0, 0, 0, 0, 0, 0])],
])('takes %s for no question', (_what, packet) => {
  expect(parseQuery(packet)).toBeNull();
});

import { expect, test } from 'vitest';
import { playDesktop } from '../../../testing/recorded-desktop.ts';
import { DesktopNotifications } from './desktop-notifications.ts';

/** Recorded between this and Plasma 6: what it is asked to show, its answer, and what it tells when that is clicked. */
const QUESTION =
  '6c010001c0000000030000009b00000001016f001e0000002f6f72672f667265656465736b746f702f4e6f74696669636174696f' +
  '6e730000020173001d0000006f72672e667265656465736b746f702e4e6f74696669636174696f6e730000000301730006000000' +
  '4e6f746966790000060173001d0000006f72672e667265656465736b746f702e4e6f74696669636174696f6e7300000008016700' +
  '0d73757373736173617b73767d69000000000000070000004b6f7276616e6f000000000000000000000000000800000050617373' +
  '706f72740000000027000000456e647320266c743b736f6f6e2667743b2026616d703b206d7573742062652072656e6577656400' +
  '150000000700000064656661756c7400040000004f70656e0000000044000000000000000d0000006465736b746f702d656e7472' +
  '7900017300000000070000006b6f7276616e6f00000000000e00000073757070726573732d736f756e6400016200000000000000' +
  'ffffffff';
const ANSWER =
  '6c020101040000001c0100002d00000006017300050000003a312e33360000000501750003000000080167000175000007017300' +
  '040000003a312e360000000009000000';
const CLICKED =
  '6c040101100000001e0100007d00000001016f001e0000002f6f72672f667265656465736b746f702f4e6f74696669636174696f' +
  '6e730000020173001d0000006f72672e667265656465736b746f702e4e6f74696669636174696f6e73000000030173000d000000' +
  '416374696f6e496e766f6b6564000000080167000275730007017300040000003a312e3600000000090000000700000064656661' +
  '756c7400';
const CLOSED =
  '6c040101080000001f0100008500000001016f001e0000002f6f72672f667265656465736b746f702f4e6f74696669636174696f' +
  '6e730000020173001d0000006f72672e667265656465736b746f702e4e6f74696669636174696f6e730000000301730012000000' +
  '4e6f74696669636174696f6e436c6f736564000000000000080167000275750007017300040000003a312e360000000009000000' +
  '03000000';

test('the desktop shows notifications under our name and tells of clicks, and the browser has those that it refuses', async () => {
  const desktop = playDesktop();
  const told: string[] = [];
  const notifications = new DesktopNotifications(
    desktop.path,
    { name: 'Korvano', windowClass: 'korvano' },
    { isSupported: () => true, show: ({ title }) => told.push(`${title} left to the browser`) },
  );
  const show = (title: string) =>
    notifications.show({
      id: title,
      title,
      body: 'Ends <soon> & must be renewed',
      onShow: () => told.push(`${title} shown`),
      onClick: () => told.push(`${title} clicked`),
    });
  show('Passport');
  await expect.poll(desktop.questions).toContain(QUESTION);
  desktop.say(Buffer.from('OK 6a8b\r\n').toString('hex'));
  desktop.say(ANSWER.slice(0, 90));
  desktop.say(ANSWER.slice(90) + CLICKED + CLOSED + CLICKED);
  await expect.poll(() => told).toEqual(['Passport shown', 'Passport clicked']);
  show('Visa');
  desktop.end();
  await expect.poll(() => told.slice(2)).toEqual(['Visa left to the browser']);
});

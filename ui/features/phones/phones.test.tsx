/*
 * Tests the pairing of phones at two levels. The first tests call the pure functions with fixed
 * input and a fixed time; the others render a component over a stubbed bridge and use it by its
 * visible labels. A test gives installBridge the calls it needs, and plays incoming events through
 * the emit that comes back. Labels and messages are matched as text, so rewording one in the
 * components breaks tests here.
 */
import { ToastQueue } from '@react-spectrum/s2/Toast';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { MemoryRouter } from 'react-router';
import { expect, test, vi } from 'vitest';
import { installBridge } from '../../testing/install-bridge.ts';
import { AddDeviceDialog } from './add-device-dialog.tsx';
import { CatalogueElsewhereRow } from './catalogue-elsewhere-row.tsx';
import { DevicesPanel } from './devices-panel.tsx';
import { DisconnectDialog } from './disconnect-dialog.tsx';
import { mergePairingProgress, type PairingProgress } from './pairing-progress.ts';
import { phoneStatusLine } from './phone-status.ts';
import { qrSquares } from './qr-code.ts';

test('a code is what cameras read as its text', () => {
  // Each row is read as a binary number, its leftmost square the highest bit, and written in hex
  // without leading zeros. Seven bytes fit version 1, hence 21 rows: 1fca7f begins and ends with
  // the seven dark squares of a finder's edge.
  const rows = qrSquares('Korvano').map((row) => Number.parseInt(row.map(Number).join(''), 2).toString(16));
  // Pins the chosen mask too: the same text under another mask would be just as readable, yet fail
  // here.
  expect(rows.join(' ')).toBe(
    '1fca7f 104941 17525d 175a5d 17595d 105e41 1fd57f 1c00 17ce7c 1317e9 4d16a 1dabdf 1a6919 1134 1fc682 10503f 175a9a 1753fc 175940 1047cc 1fd922',
  );
});

// Each case gives the events in the order they arrive and the fields expected at the end. In the
// first, the late connected has a lower rank and no name, so syncing and Pixel stay; approved
// follows from syncing alone.
test.each<[Parameters<typeof mergePairingProgress>[1][], Partial<PairingProgress>]>([
  [
    [{ stage: 'connected', deviceName: 'Pixel' }, { stage: 'syncing' }, { stage: 'connected' }],
    { stage: 'syncing', approved: true, deviceName: 'Pixel' },
  ],
  [[{ stage: 'receiving', percent: 40 }, { stage: 'syncing' }], { stage: 'syncing', percent: null }],
  [[{ stage: 'received', replaced: true }, { stage: 'receiving' }], { stage: 'received', replaced: true }],
  [[{ stage: 'connected' }, { stage: 'approved' }], { stage: 'connected', approved: true }],
])('a phone only comes further: %j', (events, expected) => {
  const progress = events.reduce<PairingProgress | null>(mergePairingProgress, null);
  expect(progress).toMatchObject(expected);
});

test('a phone is out of reach two minutes after its last word', () => {
  const now = Date.parse('2026-12-25T12:00:00.000Z');
  // Only some fields are given, hence the cast. The missing second_device and waits_for_keyring
  // are undefined and count as no refusal.
  const phone = { last_handshake_outcome: 'OK', last_doc_sync_at: null, last_vault_sync_at: null } as never;
  const line = (last_seen_at: string, change = {}) =>
    phoneStatusLine(Object.assign({}, phone, { last_seen_at }, change), now);
  // Exactly 120,000 ms ago still counts as connected; one millisecond more, in the next check,
  // doesn't.
  expect(line('2026-12-25T11:58:00.000Z')).toBe('Connected · not synced yet');
  expect(line('2026-12-25T11:57:59.999Z')).toBe('Not reachable · not synced yet');
  // An empty time would read as checking, so this shows that a refusal is settled before the time
  // is looked at.
  expect(line('', { last_handshake_outcome: 'PEER_UPDATE_REQUIRED' })).toMatch(
    /^Update Korvano on this phone/,
  );
  // Heard within the window, and still not shown as connected: the locked keychain goes first.
  expect(line('2026-12-25T11:58:00.000Z', { waits_for_keyring: true })).toMatch(
    /^Unlock your computer’s keychain/,
  );
});

test('a phone whose code was used twice is paired again by a new one, and keeps its papers', async () => {
  const device = { id: 'p1', device_name: 'Pixel', activated_at: '2026-12-25T12:00:00.000Z' };
  const removeDevice = vi.fn(async () => ({ ok: true }));
  installBridge({
    mobileSync: { start: async () => ({ ok: true }) },
    pairing: {
      // second_device is what makes the settings offer the button for a new code.
      listDevices: async () => ({ ok: true, devices: [{ ...device, second_device: 'undecided' }] }),
      generateQr: async () => ({ ok: true, qr: '{"id":"p2"}' }),
      removeDevice,
    },
  });
  // The async act lets the promises started by mounting settle before the first query.
  await act(async () =>
    render(
      <MemoryRouter>
        <DevicesPanel />
      </MemoryRouter>,
    ),
  );
  await userEvent.click(screen.getByRole('button', { name: 'Open mobile devices' }));
  await screen.findByText(/second device used this phone’s code/);
  await userEvent.click(screen.getByRole('button', { name: 'Remove and show a new code' }));
  expect(removeDevice).toHaveBeenCalledWith('p1');
  // The new code has to appear without a further click, once the removal has gone through.
  await screen.findByRole('img', { name: 'Pairing code' });
});

test('a phone that is let go can take along the address for alerts that it may have set', async () => {
  const device = { id: 'p1', device_name: 'Pixel', activated_at: '2026-12-25T12:00:00.000Z' };
  const [revokeDevice, forget] = [vi.fn(async () => ({ ok: true })), vi.fn(async () => {})];
  installBridge({
    pairing: { revokeDevice },
    emailAlerts: { getStatus: async () => ({ email: 'eve@example.com' }), forget },
  });
  const onClose = vi.fn();
  await act(async () => render(<DisconnectDialog device={device as never} onClose={onClose} />));
  screen.getByText(/eve@example\.com/);
  await userEvent.click(screen.getByRole('checkbox', { name: 'Also remove this address' }));
  await userEvent.click(screen.getByRole('button', { name: 'Disconnect and erase' }));
  expect(revokeDevice).toHaveBeenCalledWith('p1');
  // One click leads to two separate calls: the phone is revoked, and the address is forgotten
  // because the box was ticked.
  expect(forget).toHaveBeenCalledOnce();
  expect(onClose).toHaveBeenCalled();
});

test('a phone that is too old to sync is not shown as syncing', async () => {
  const device = {
    id: 'p1',
    activated_at: '2026-12-25T12:00:00.000Z',
    last_handshake_outcome: 'PEER_UPDATE_REQUIRED',
  };
  // The stub reads this variable at every call, so the phone can join the list while the dialog is
  // open.
  let devices: object[] = [];
  const { emit } = installBridge({
    mobileSync: { start: async () => ({ ok: true }) },
    pairing: {
      // The id inside the text is the one that the progress event below carries.
      generateQr: async () => ({ ok: true, qr: '{"id":"p1"}' }),
      listDevices: async () => ({ ok: true, devices }),
    },
  });
  await act(async () => render(<AddDeviceDialog onClose={() => {}} />));
  await screen.findByRole('img', { name: 'Pairing code' });
  await act(async () =>
    emit('onDataChanged', { kind: 'pairing-progress', pairingId: 'p1', stage: 'syncing' }),
  );
  screen.getByText('Connected — your phone is syncing.');
  // The refusal reaches the dialog by the device list, not by a progress event. The list has to
  // change before the event that makes the dialog read it again.
  devices = [device];
  await act(async () => emit('onDataChanged', { kind: 'devices' }));
  await screen.findByText(/^Update Korvano on this phone/);
  expect(screen.queryByText('Connected — your phone is syncing.')).toBeNull();
});

test('nothing moves before the person has allowed the phone, and a stranger’s is turned away', async () => {
  const approve = vi.fn(async () => ({ ok: true }));
  const deny = vi.fn(async () => ({ ok: true, removed: true }));
  const generateQr = vi.fn(async () => ({ ok: true, qr: '{"id":"p1"}' }));
  const { emit } = installBridge({
    mobileSync: { start: async () => ({ ok: true }) },
    pairing: { generateQr, approve, deny },
  });
  const onClose = vi.fn();
  await act(async () => render(<AddDeviceDialog onClose={onClose} />));
  await screen.findByRole('img', { name: 'Pairing code' });
  const tell = (pairingId: string, change: object) =>
    act(async () => emit('onDataChanged', { kind: 'pairing-progress', pairingId, ...change }));
  // An event of another pairing must not raise the question in this dialog.
  await tell('another', { stage: 'connected' });
  expect(screen.queryByRole('button', { name: 'Allow' })).toBeNull();
  await tell('p1', { stage: 'connected', deviceName: 'Pixel' });
  await userEvent.click(screen.getByRole('button', { name: 'Allow' }));
  expect(approve).toHaveBeenCalledWith('p1');
  // The approve stub sends no event, so the dialog still asks and the same rendering can serve for
  // the refusal.
  await userEvent.click(screen.getByRole('button', { name: "Don't allow" }));
  expect(deny).toHaveBeenCalledWith('p1');
  expect(onClose).toHaveBeenCalled();
  // Neither the answers nor the events may ask for a second code.
  expect(generateQr).toHaveBeenCalledOnce();
});

test('a vault that another computer decides about is taken over, and phones that are too old are named', async () => {
  const status = { installed: true, active: true, blockedPhones: [{ id: 'p1', name: 'Pixel' }] };
  // The first answer says that the takeover isn't in force, each later one that it is.
  const replaceCatalogueAuthority = vi
    .fn(async () => ({ ok: true, status }))
    .mockResolvedValueOnce({ ok: true, status: { ...status, installed: false, active: false } });
  installBridge({
    mobileSync: { getStatus: async () => ({ running: true, catalogueElsewhere: true }) },
    pairing: { replaceCatalogueAuthority },
  });
  const told = vi.spyOn(ToastQueue, 'neutral');
  await act(async () => render(<CatalogueElsewhereRow />));
  const failed = vi.spyOn(ToastQueue, 'negative');
  await userEvent.click(await screen.findByRole('button', { name: 'Use this computer' }));
  // A resolved call with ok isn't enough: as installed and active are false, the row reports a
  // failure and keeps its button for another try.
  expect(failed.mock.lastCall?.[0]).toContain('still follow the other computer');
  expect(told).not.toHaveBeenCalled();
  await userEvent.click(screen.getByRole('button', { name: 'Use this computer' }));
  expect(replaceCatalogueAuthority).toHaveBeenCalledTimes(2);
  // The takeover succeeds although a phone is blocked; the message names that phone.
  expect(told.mock.lastCall?.[0]).toContain('Update Korvano on Pixel');
  expect(screen.queryByText('Your phones follow another computer')).toBeNull();
});

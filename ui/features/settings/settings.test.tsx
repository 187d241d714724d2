/*
 * Tests the settings screen from the outside: clicks and typing go in, and the visible text and
 * the calls on a fake bridge are checked. Most tests start with `openSettings`, which installs the
 * bridge, sets the route and renders the whole app, in that order. The e-mail code test renders
 * its section alone, and the initials are checked by calling the function directly. The location
 * hash is shared between the tests and emptied after each one.
 */
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, test, vi } from 'vitest';
import { App } from '../../app/app.tsx';
import { installBridge } from '../../testing/install-bridge.ts';
import { initialsOf } from './initials.ts';
import { EmailAlertsSection } from './notifications/email-alerts-section.tsx';

// The hash outlives the rendered app, so without this the route of one test would still stand when
// the next begins.
afterEach(() => {
  location.hash = '';
});

/**
 * The stored values that tests start from. Several expectations depend on them: the full name is
 * typed onto, and the year 2023 is what an emptied field returns to.
 */
const SETTINGS = {
  appearance: { theme: 'light' },
  security: { autoLockMinutes: 15, biometricEnabled: false, privacyBlur: false },
  profile: { fullName: 'Ada Lovelace', email: '', phone: '', memberSince: 2023 },
  search: { recentQueries: [] },
  vaultSearch: { savedViews: [] },
  telemetry: { consentPromptShown: false },
  backup: { autoBackupEnabled: false },
};

async function openSettings(
  areas: Parameters<typeof installBridge>[0] = {},
  route = '/settings?section=unlock-auto-lock',
) {
  // `settings` is merged on its own after the other areas. A test that passes only `updateSection`
  // thereby keeps the default `getAll`, and one that passes its own `getAll` replaces it.
  const bridge = installBridge({
    ...areas,
    settings: { getAll: async () => SETTINGS, ...areas['settings'] },
  });
  // Set before rendering, so that the app already finds the route when it mounts.
  location.hash = `#${route}`;
  await act(async () => render(<App />));
  await screen.findByRole('heading', { name: 'Settings' });
  // Handed back for tests that send events into the page with `emit`.
  return bridge;
}

/** Leaves the repetition as given, and answers the button that saves. */
async function fillPasswordForm(again: string): Promise<HTMLElement> {
  await userEvent.click(await screen.findByRole('button', { name: 'Change…' }));
  await userEvent.click(await screen.findByRole('button', { name: /With your current password$/ }));
  await userEvent.type(await screen.findByLabelText('Current master password'), 'four grey herons');
  await userEvent.type(screen.getByLabelText('New master password'), 'five white storks');
  await userEvent.type(screen.getByLabelText('New master password again'), again);
  const save = screen.getByRole('button', { name: 'Save new password' });
  // The form has been submitted once when this helper returns. Tests that expect a refusal or a
  // question go on from there and use the returned button to submit again.
  await userEvent.click(save);
  return save;
}

/**
 * Looked up anew on each call, so an assertion reads the element that is on the page at that
 * moment.
 */
const autoLock = () => screen.getByLabelText<HTMLSelectElement>('Automatic lock');
const choose = (minutes: number) => fireEvent.change(autoLock(), { target: { value: String(minutes) } });

test('a refused change is taken back, but never over a newer one', async () => {
  // Keeps the reject function of the first save, so the test decides when that save fails. The
  // second save succeeds and the third fails at once.
  const refusals: ((failure: Error) => void)[] = [];
  const updateSection = vi
    .fn()
    .mockImplementationOnce(() => new Promise((_resolve, reject) => refusals.push(reject)))
    .mockResolvedValueOnce({})
    .mockRejectedValueOnce(new Error('The disk is full.'));
  await openSettings({ settings: { updateSection } });

  choose(0);
  await waitFor(() => expect(updateSection).toHaveBeenCalledWith('security', { autoLockMinutes: 0 }));
  // The newer choice is made while the save of 0 is still open. When that save is then refused,
  // the field must stay at 5 and not fall back to the 15 it started with.
  choose(5);
  await act(async () => refusals[0]?.(new Error('No.')));
  await waitFor(() => expect(updateSection).toHaveBeenCalledTimes(2));
  expect(autoLock().value).toBe('5');

  choose(30);
  // The choice shows before its save is answered. After the refusal the field returns to 5, the
  // last value that was accepted, and the reason is displayed.
  expect(autoLock().value).toBe('30');
  await waitFor(() => expect(autoLock().value).toBe('5'));
  await screen.findByText('Not saved — The disk is full.');

  // The next save that succeeds must also take the old failure message away.
  updateSection.mockResolvedValue({});
  choose(10);
  await waitFor(() => expect(screen.queryByText('Not saved — The disk is full.')).toBeNull());
});

test('whoever replaces their recovery key waits for the new one, and can’t ask for another', async () => {
  // This promise never settles, which holds the dialog in its waiting state for the checks that
  // follow.
  const rotateRecoveryKey = vi.fn(() => new Promise(() => {}));
  await openSettings({ auth: { rotateRecoveryKey } });
  await userEvent.click(await screen.findByRole('button', { name: 'Change…' }));
  await userEvent.click(
    await screen.findByRole('button', { name: /^Replace your recovery key: With your master/ }),
  );
  await userEvent.click(await screen.findByRole('button', { name: 'Replace recovery key' }));
  expect(rotateRecoveryKey).toHaveBeenCalledOnce();
  // Escape must not close the dialog during the wait; the lookup on the next line would throw if
  // it had.
  await userEvent.keyboard('{Escape}');
  const dialog = screen.getByRole('dialog', { name: 'Making a new recovery key…' });
  // `getAllByRole` throws when it finds nothing, so this loop cannot pass merely because there are
  // no buttons.
  for (const button of within(dialog).getAllByRole('button')) expect(button).toHaveProperty('disabled', true);
});

test('a computer with a biometric enrols it before the setting is stored', async () => {
  // Both fakes write to this one list, so it shows their order and not just that each was called.
  const order: string[] = [];
  await openSettings({
    auth: {
      biometricStatus: async () => ({ available: true, enrolled: false, hardwareBacked: true }),
      enableBiometric: async () => order.push('enrolled'),
    },
    settings: { updateSection: async () => order.push('stored') },
  });
  const toggle = await screen.findByRole('button', { name: 'Turn on biometrics' });
  // A click on a disabled button would have no effect, so the test waits until the button can be
  // used.
  await waitFor(() => expect(toggle).toHaveProperty('disabled', false));
  await userEvent.click(toggle);
  await screen.findByText('Turn off');
  // The same element is expected to hold the focus after its label has changed to `Turn off`, so
  // the button must be kept and not replaced by another.
  await waitFor(() => expect(document.activeElement).toBe(toggle));
  expect(order).toEqual(['enrolled', 'stored']);
});

test('passwords that differ are sent nowhere, and a refusal stands in the form', async () => {
  const changeMasterPassword = vi.fn(async () => {
    throw new Error('That is not your current master password.');
  });
  await openSettings({ auth: { changeMasterPassword } });
  // One letter short of the new password, `five white storks`, so the two fields differ.
  const save = await fillPasswordForm('five white stork');
  await screen.findByText('Those two passwords do not match.');
  expect(changeMasterPassword).not.toHaveBeenCalled();
  // The keys go to whatever has the focus. The form must therefore have moved it to the repetition
  // and let the typing replace the old text; otherwise the passwords would still differ and the
  // second save would not reach the bridge.
  await userEvent.keyboard('five white storks');
  await userEvent.click(save);
  await screen.findByText('That is not your current master password.');
  // A refused password also sends the focus to the field that has to be corrected.
  expect(document.activeElement).toBe(screen.getByLabelText('Current master password'));
});

// Of the two listed phones only the one with an `activated_at` date counts, which gives 1. When
// the list cannot be read the count is null and not 0, so that unknown is kept apart from none.
test.each([
  ['one phone', async () => ({ devices: [{ activated_at: '2026-01-05' }, { activated_at: null }] }), 1],
  [
    'phones that cannot be counted',
    async () => {
      throw new Error('The phones could not be read.');
    },
    null,
  ],
])(
  'with %s, a new password waits for an answer to what it does to them',
  async (_case, listDevices, otherDeviceCount) => {
    const pending = {
      title: 'Change your master password?',
      body: 'One.\n\nTwo.',
      confirmLabel: 'Change password',
    };
    // An answer with `pending` set is what makes the form ask before it changes anything.
    const keyChangeCopy = vi.fn(async () => ({ pending }));
    const changeMasterPassword = vi.fn(async () => ({ changed: true, pairedDevicesNeedRepair: true }));
    await openSettings({ pairing: { listDevices }, auth: { keyChangeCopy, changeMasterPassword } });
    const save = await fillPasswordForm('five white storks');
    // Cancelling must leave the password alone, and saving again must bring the same question
    // back.
    await userEvent.click(await screen.findByRole('button', { name: 'Cancel' }));
    expect(keyChangeCopy).toHaveBeenCalledWith('password', { otherDeviceCount });
    expect(changeMasterPassword).not.toHaveBeenCalled();
    await userEvent.click(save);
    await userEvent.click(await screen.findByRole('button', { name: 'Change password' }));
    expect(changeMasterPassword).toHaveBeenCalledWith('four grey herons', 'five white storks');
    await screen.findByText(/^Your phones are disconnected/);
  },
);

test('a code is taken as the e-mail shows it, in two halves', async () => {
  const confirmVerification = vi.fn(async () => ({ ok: true }));
  // An address that is pending and not yet verified: the state in which the code field is
  // expected.
  const status = {
    isOffered: true,
    verified: false,
    email: null,
    pendingEmail: 'ada@a.example',
    lastError: null,
  };
  installBridge({ emailAlerts: { getStatus: async () => status, confirmVerification } });
  render(<EmailAlertsSection />);
  // The click puts the focus into the field, which is where `paste` then inserts its text.
  await userEvent.click(await screen.findByLabelText('Verification code'));
  await userEvent.paste('123 456');
  await userEvent.click(screen.getByRole('button', { name: 'Confirm' }));
  // The space between the halves is dropped: `123 456` is sent as `123456`.
  expect(confirmVerification).toHaveBeenCalledWith('123456');
});

test('a link leads to its panel, and the profile is saved when a field is left', async () => {
  const updateSection = vi.fn(async () => ({}));
  const scrollIntoView = vi.fn();
  Element.prototype.scrollIntoView = scrollIntoView;
  await openSettings({ settings: { updateSection } }, '/settings?section=profile-details');
  const name = await screen.findByLabelText('Full Name');
  // `contexts` holds the `this` of each call, here the element that was scrolled to. The list must
  // have exactly one entry, so scrolling to a second panel would fail the test too.
  const shown = scrollIntoView.mock.contexts.map((element) => (element as HTMLElement).dataset['sectionId']);
  expect(shown).toEqual(['settings.profile-details']);

  await userEvent.type(name, ' King ');
  // Typing alone saves nothing. Leaving the field does, with the outer spaces removed: `Ada
  // Lovelace` plus ` King ` is stored as `Ada Lovelace King`.
  expect(updateSection).not.toHaveBeenCalled();
  await userEvent.tab();
  expect(updateSection).toHaveBeenCalledWith('profile', { fullName: 'Ada Lovelace King' });
  // Neither the unfinished address nor the emptied year may be saved, so the count of calls stays
  // at one. The year shows its stored value again once the field is left.
  await userEvent.type(screen.getByLabelText('Email'), 'ada@');
  await userEvent.clear(screen.getByLabelText('Member Since'));
  await userEvent.tab();
  expect(screen.getByLabelText<HTMLInputElement>('Member Since').value).toBe('2023');
  expect(updateSection).toHaveBeenCalledTimes(1);
});

// The first characters of the first and the last word, in capitals. One word gives one letter, and
// a blank name gives `KV`. The duck takes two UTF-16 units, so cutting by unit instead of by
// character would break it in half.
test.each([
  ['Ada Lovelace King', 'AK'],
  ['ādam', 'Ā'],
  ['  ', 'KV'],
  ['<img> 🦆', '<🦆'],
])('the initials of "%s" are %s', (name, initials) => {
  expect(initialsOf(name)).toBe(initials);
});

test('a folder that no backup may lie in is refused when it is chosen for the automatic ones', async () => {
  const backup = { pickDestination: () => Promise.reject(new Error('This folder belongs to Korvano.')) };
  await openSettings({ backup }, '/settings?section=backup-recovery');
  await userEvent.click(await screen.findByRole('button', { name: /^Automatic backups/ }));
  await userEvent.click(await screen.findByRole('switch', { name: 'Back up automatically' }));
  await userEvent.click(screen.getByRole('button', { name: 'Choose Folder…' }));
  await screen.findByText('This folder belongs to Korvano.');
  // The refused folder must not count as a choice, so there is nothing to save yet.
  expect(screen.getByRole('button', { name: 'Save' })).toHaveProperty('disabled', true);
});

test('a backup made by hand is read back, and one that cannot be is told as none', async () => {
  // `create` succeeds both times and only `verify` differs: it fails on the first backup and
  // passes on the second.
  const backup = {
    pickDestination: async () => '/drive',
    create: async () => ({ backupPath: '/drive/korvano-backup-1', databaseSnapshotWarning: null }),
    inspectSource: async () => ({ sourceType: 'folder', fileCount: 3 }),
    verify: vi
      .fn()
      .mockRejectedValueOnce(new Error('A file is damaged.'))
      .mockResolvedValueOnce({ unlisted: [] }),
  };
  await openSettings({ backup }, '/settings?section=backup-recovery');
  await userEvent.click(await screen.findByRole('button', { name: /^Folder backup/ }));
  const create = await screen.findByRole('button', { name: 'Choose Folder & Create' });
  await userEvent.click(create);
  await screen.findByText(/could not be read back: A file is damaged\./);
  // The files were written, but a backup that fails its reading back must not be announced as
  // saved.
  expect(screen.queryByText(/^Backup saved/)).toBeNull();

  await userEvent.click(create);
  // The name shown is the last part of `backupPath`.
  await screen.findByText('Backup saved as korvano-backup-1 and verified.');
  expect(backup.verify).toHaveBeenCalledTimes(2);
});

test('an open page tells that the automatic backup failed meanwhile', async () => {
  // `getHealth` reads this variable at each call, so assigning to it later changes what the page
  // gets when it asks again.
  let failedAutomatic: object | null = null;
  const backup = { getHealth: async () => ({ latestBackup: null, runs: [], failedAutomatic }) };
  const chosen = { ...SETTINGS, backup: { autoBackupEnabled: true, autoBackupDir: '/stick' } };
  const { emit } = await openSettings(
    { backup, settings: { getAll: async () => chosen } },
    '/settings?section=backup-recovery',
  );
  await screen.findByText(/The next one comes in a few minutes/);
  failedAutomatic = { errorCode: 'The drive with /stick is full.' };
  // Tells the page that the backups have changed; the new failure has to appear without opening
  // the page again.
  await act(async () => emit('onDataChanged', { kind: 'backups' }));
  await screen.findByText(/The last one failed: The drive with \/stick is full/);
});

test('a backup that was verified earlier is not called unchecked when it is chosen again', async () => {
  // The earlier check is recorded under a file name, `new.kvbak`, while the picker returns whole
  // paths. `/drive/new.kvbak` has to be matched to this run, and `/drive/old.kvbak` has none.
  const verified = { operation: 'verify', status: 'completed', destinationLabel: 'new.kvbak' };
  const backup = {
    getHealth: async () => ({
      healthy: true,
      latestBackup: null,
      latestVerification: null,
      runs: [verified],
    }),
    pickSource: vi.fn().mockResolvedValueOnce('/drive/old.kvbak').mockResolvedValueOnce('/drive/new.kvbak'),
    inspectSource: async () => ({ sourceType: 'archive', fileCount: 3, isUnproven: false }),
  };
  await openSettings({ backup }, '/settings?section=backup-recovery');
  await userEvent.click(await screen.findByRole('button', { name: /^Restore from a backup/ }));
  const choose = await screen.findByRole('button', { name: 'Choose File…' });
  await userEvent.click(choose);
  await screen.findByText(/This backup has not been checked here/);
  await userEvent.click(choose);
  // Waits for the second choice to be on the page before looking for the notice, so its absence is
  // judged for the right file.
  await screen.findByText(/new\.kvbak/);
  expect(screen.queryByText(/has not been checked here/)).toBeNull();
});

test('a restore tells which of the kept vaults it removes for good', async () => {
  const createdAt = '2026-06-30T12:00:00';
  // Only the third entry carries `goesNext`, and its date is the one the warning has to name.
  const backup = { listSafetySnapshots: async () => [{}, {}, { createdAt, goesNext: true }] };
  await openSettings({ backup }, '/settings?section=backup-recovery');
  await userEvent.click(await screen.findByRole('button', { name: /^Restore from a backup/ }));
  await screen.findByText(/^Your vault from Jun 30, 2026.* goes for good\./);
});

test('of a folder with the backups of two vaults the other one can be chosen', async () => {
  // Both backups get the same date, so the paper count and the fingerprint are what tell them
  // apart.
  const found = [
    { path: '/drive/theirs', paperCount: 3, recoveryFingerprint: '1111', isOwn: false },
    { path: '/drive/own', paperCount: 12, recoveryFingerprint: '2222', isOwn: true },
  ].map((backup) => ({ ...backup, createdAt: '2026-06-30T12:00:00' }));
  const backup = {
    pickSource: async () => '/drive/own',
    listVaultBackups: async () => found,
    inspectSource: vi.fn(async () => ({ sourceType: 'folder', fileCount: 3, isUnproven: false })),
  };
  await openSettings({ backup }, '/settings?section=backup-recovery');
  await userEvent.click(await screen.findByRole('button', { name: /^Restore from a backup/ }));
  await userEvent.click(await screen.findByRole('button', { name: 'Choose Folder…' }));
  await screen.findByText('12 papers · Fingerprint 2222');
  // `getByRole` throws on more than one match. Although both backups are dated Jun 30, only the
  // one not yet chosen may therefore have such a button.
  await userEvent.click(screen.getByRole('button', { name: /^Choose the backup of Jun 30/ }));
  expect(backup.inspectSource).toHaveBeenLastCalledWith('/drive/theirs');
  await screen.findByText('theirs');
});

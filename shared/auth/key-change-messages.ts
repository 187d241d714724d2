/*
 * Holds the texts that explain credentials and announce a change to them, before and after it is
 * made. `describeChange` picks a dialog by the kind of change, and for password and recovery key
 * changes fits its paragraphs to the number of other devices. `describeOutcome` picks the closing
 * line by kind alone. The functions only build strings: they neither make a change nor check that
 * it is allowed, and they keep no state between calls.
 */
import { CHANGE } from './key-change.ts';

/** The explanations that stand where a person first meets each idea. */
export const ONBOARDING = Object.freeze({
  MASTER_PASSWORD: Object.freeze({
    title: 'Your master password',
    body: 'This password unlocks your documents on this device. We never see it and cannot reset it for you. If you use Korvano on another device, you will enter the same password there.',
  }),
  RECOVERY_KEY: Object.freeze({
    title: 'Your recovery key',
    body: 'If you forget your master password, this key is the only way back into your documents. Save it somewhere separate from this device — a password manager, a printout, a safe. We cannot recover it for you, and we will not show it again.',
  }),
  MULTI_DEVICE: Object.freeze({
    title: 'How your devices stay in step',
    body: 'Your devices share one vault. Change your password on any of them and the others will ask for the new one the next time they connect. Your documents stay where they are — nothing is deleted and nothing is downloaded again.',
  }),
});

export interface ChangeDialog {
  readonly title: string;
  /** Paragraphs with an empty line between them. */
  readonly body: string;
  readonly confirmLabel: string;
}

/**
 * The dialog that asks before a change. Without a number of other devices it warns as if there were some: not
 * knowing is not zero.
 */
export function describeChange(
  change: string,
  { otherDeviceCount }: { otherDeviceCount?: number | null } = {},
): ChangeDialog {
  // `change` is a plain string, so the compiler does not ask for a case for each kind. A new kind
  // without one here and in `describeOutcome` quietly gets the default text.
  switch (change) {
    // How the person proved their right makes no difference to what happens on the other devices,
    // so both password kinds share one dialog.
    case CHANGE.PASSWORD:
    case CHANGE.PASSWORD_VIA_RECOVERY:
      return {
        title: 'Change your master password?',
        body: paragraphs(passwordChange(otherDeviceCount)),
        confirmLabel: 'Change password',
      };
    case CHANGE.RECOVERY_KEY:
      return {
        title: 'Replace your recovery key?',
        body: paragraphs(recoveryKeyChange(otherDeviceCount)),
        confirmLabel: 'Replace recovery key',
      };
    case CHANGE.VAULT_KEY:
      return {
        title: 'Re-encrypt this vault?',
        body: paragraphs([
          'This rebuilds every document with a new key. Your other devices will not be able to read their copies afterwards and will each have to be set up again from scratch.',
          'This cannot be undone.',
        ]),
        confirmLabel: 'Re-encrypt everything',
      };
    default:
      return {
        title: 'Confirm this change?',
        body: 'Your documents are not affected.',
        confirmLabel: 'Continue',
      };
  }
}

/** The line on the device that has just made the change. */
export function describeOutcome(change: string): string {
  switch (change) {
    case CHANGE.PASSWORD:
    case CHANGE.PASSWORD_VIA_RECOVERY:
      return 'Password changed. Your other devices will ask for the new one when they next connect.';
    case CHANGE.RECOVERY_KEY:
      return 'Recovery key replaced. Your other devices will pick it up automatically.';
    case CHANGE.VAULT_KEY:
      return 'This vault has been re-encrypted. Your other devices must be set up again.';
    default:
      return 'Saved.';
  }
}

type DeviceCount = number | null | undefined;

/**
 * The blank line is the only mark between paragraphs, so a text passed in must not contain one
 * itself, or it would show as two.
 */
const paragraphs = (texts: readonly string[]): string => texts.join('\n\n');

/**
 * Gives one paragraph when there are no other devices, otherwise five. A null or undefined count
 * takes the plural wording without a number.
 */
function passwordChange(count: DeviceCount): string[] {
  const unaffected =
    'Your documents are not affected — nothing is deleted and nothing has to be downloaded again.';
  // The comparison is strict so that null and undefined go on to the full warning. A test such as
  // `!count` would drop it for them too.
  if (count === 0) return [unaffected];
  const one = count === 1;
  // With 7 the second paragraph speaks of "Your other 7 devices" and ends with "each of them";
  // with 1 it speaks of "Your other device" and ends with "it". `one` switches the later sentences
  // in the same way, so singular and plural have to be edited together.
  return [
    unaffected,
    `This device becomes the one the others pair back to. ${otherDevices(count)} will be disconnected and will not sync again until you scan the pairing code on ${one ? 'it' : 'each of them'}.`,
    one
      ? 'It keeps everything already saved there. When it pairs back, anything that had not reached this device yet is still on it, and you will be asked which copy to keep — so sync first if you would rather not have to choose.'
      : 'They keep everything already saved there. When they pair back, anything that had not reached this device yet is still on them, and you will be asked which copy to keep — so sync first if you would rather not have to choose.',
    'If this is not your main device, change the password there instead.',
    `This does not lock anyone out. Whatever is already on ${one ? 'that device' : 'those devices'} stays readable there. To stop a device you no longer trust, remove it from Devices — that erases its copy.`,
  ];
}

/**
 * The password itself is untouched here, so this text asks for no new pairing. The last paragraph
 * matters when the old key may be known to someone else, since it keeps working on a device until
 * that device connects.
 */
function recoveryKeyChange(count: DeviceCount): string[] {
  return [
    'Your password and your documents are not affected.',
    `Your new key works on this device straight away. ${otherDevices(count)} pick it up automatically the next time ${count === 1 ? 'it connects' : 'they connect'} — no password needed.`,
    'Until then, your OLD recovery key still works on those devices. If you are replacing this key because someone may have seen it, connect your other devices now.',
  ];
}

/**
 * Opens a sentence, hence the capital letter. The number is named only from 2 upwards; null and
 * undefined stop at the first half of the condition and get the phrase without a number.
 */
function otherDevices(count: DeviceCount): string {
  if (count === 1) return 'Your other device';
  return count && count > 1 ? `Your other ${count} devices` : 'Your other devices';
}

import type { CredentialPayload } from '@korvano/shared/bridge/credentials.ts';
import { generateSshKeypair } from '../services/credentials/ssh-keypair.ts';

export interface ScenarioCredential {
  readonly id: string;
  /** Days before now. */
  readonly createdAgo: number;
  readonly updatedAgo: number;
  readonly payload: CredentialPayload;
}

const INTRANET = {
  type: 'login',
  website: 'https://intranet.quayside.example',
  username: 'c.winslow',
  password: 'Harbour-Gull-Tide-4417',
};

/**
 * Invented items of every common type. Together they give the health report something of each kind to tell: a weak, an old,
 * a reused and a missing password, an insecure site, two logins for one account, an expired card and a key without a
 * passphrase.
 */
export function buildScenarioCredentials(): ScenarioCredential[] {
  return [
    item('login-google', 180, 3, {
      title: 'Family mail',
      type: 'login',
      website: 'paperbird.example',
      username: 'clara.winslow@paperbird.example',
      password: 'Kettle7&Moth!Drum42x',
      totpSecret: 'JBSWY3DPEHPK3PXP',
      notes: 'Also opens the shared calendar.',
      customFields: [
        { id: 'recovery', name: 'Recovery address', type: 'text', value: 'clara@winslow.example' },
      ],
      favorite: true,
    }),
    item('login-github', 150, 20, {
      title: 'Code repository',
      type: 'login',
      website: 'codeharbor.example',
      username: 'cwinslow',
      password: 'Anchor~Braces{52}Velvet-Owl',
      totpSecret: 'MFRGGZDFMZTWQ2LKNNWG',
      favorite: true,
    }),
    item('login-oldforum', 760, 760, {
      title: 'Model railway forum',
      type: 'login',
      website: 'http://forum.smallrails.example',
      username: 'clara_trains',
      password: 'sunshine1',
      notes: 'Not used for years.',
    }),
    item('login-intranet-a', 400, 400, { title: 'Quayside intranet', ...INTRANET }),
    item('login-intranet-b', 60, 60, { title: 'Quayside intranet (backup)', ...INTRANET }),
    item('login-wifi-router', 10, 10, {
      title: 'Home router',
      type: 'login',
      website: '192.168.1.1',
      username: 'admin',
    }),
    item('pin-alarm', 90, 90, { title: 'Home alarm', type: 'pin', pin: '5813' }),
    item('pin-debit', 45, 45, { title: 'PIN of the debit card', type: 'pin', pin: '4826', favorite: true }),
    item('pin-locker', 500, 500, {
      title: 'Gym locker',
      type: 'pin',
      pin: '7092',
      notes: 'Second row, on the left.',
    }),
    item('card-visa', 200, 15, {
      title: 'Personal card',
      type: 'card',
      cardholderName: 'CLARA WINSLOW',
      cardNumber: '4111111111111111',
      brand: 'Visa',
      expiryMonth: '09',
      expiryYear: '2028',
      securityCode: '123',
      favorite: true,
    }),
    item('card-amex', 120, 30, {
      title: 'Work charge card',
      type: 'card',
      cardholderName: 'CLARA WINSLOW',
      cardNumber: '378282246310005',
      brand: 'American Express',
      expiryMonth: '12',
      expiryYear: '2027',
      securityCode: '1234',
      notes: 'Travel only.',
    }),
    item('card-store', 600, 600, {
      title: 'Old store card',
      type: 'card',
      cardholderName: 'CLARA WINSLOW',
      cardNumber: '5555555555554444',
      brand: 'Mastercard',
      expiryMonth: '04',
      expiryYear: '2022',
      securityCode: '456',
      archived: true,
    }),
    item('identity-personal', 220, 5, {
      title: 'Personal identity',
      type: 'identity',
      namePrefix: 'Ms',
      firstName: 'Clara',
      middleName: 'June',
      lastName: 'Winslow',
      username: 'cwinslow',
      organization: 'Quayside Studio',
      ssn: '000-12-3456',
      passportNumber: 'C0381654',
      licenseNumber: 'W524-1688-4120',
      email: 'clara.winslow@paperbird.example',
      phone: '+1 555 010 0199',
      address1: '220 Cottonwood Street',
      address2: 'Flat 3',
      city: 'Springfield',
      state: 'Illinois',
      zipCode: '62701',
      country: 'US',
      favorite: true,
    }),
    item('identity-work', 80, 80, {
      title: 'Work identity',
      type: 'identity',
      firstName: 'Clara',
      lastName: 'Winslow',
      organization: 'Quayside Studio India',
      email: 'clara@quayside.example',
      phone: '+91 98765 43210',
      address1: '14 Palm Grove Road',
      city: 'Bengaluru',
      state: 'Karnataka',
      zipCode: '560001',
      country: 'IN',
    }),
    item('note-wifi', 140, 140, {
      title: 'Guest Wi-Fi',
      type: 'secure_note',
      notes: 'Network: Cottonwood Guests\nPassword: kettle-drum-Fox-77\nBand: 5 GHz',
    }),
    item('note-recovery-codes', 30, 30, {
      title: 'Code repository recovery codes',
      type: 'secure_note',
      notes: 'k4f8-2mzq\n9xwt-71bn\nr3hd-p6cv\n5yju-e8sa\nt2gk-w9lf',
      customFields: [{ id: 'made', name: 'Generated on', type: 'text', value: '2026-11-25' }],
      favorite: true,
    }),
    item('ssh-prod', 75, 75, {
      title: 'Production server',
      type: 'ssh_key',
      sshHost: 'app.quayside.internal',
      sshPort: '22',
      sshUsername: 'deploy',
      ...generateSshKeypair(),
      passphrase: 'Copper-Heron-Lamp-3391',
      comment: 'clara@quayside',
      favorite: true,
    }),
    item('ssh-staging', 20, 20, {
      title: 'Staging server',
      type: 'ssh_key',
      sshHost: 'staging.quayside.internal',
      sshPort: '22',
      sshUsername: 'deploy',
      ...generateSshKeypair(),
      comment: 'clara@quayside',
    }),
  ];
}

const item = (
  name: string,
  createdAgo: number,
  updatedAgo: number,
  payload: CredentialPayload,
): ScenarioCredential => ({ id: `e2e-cred-${name}`, createdAgo, updatedAgo, payload });

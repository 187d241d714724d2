/*
 * Pins down, in tables of inputs and expected results, the pure rules by which page fields are
 * recognised, sites compared, values masked and typed values checked. Each block calls the
 * functions directly with plain values, so no state passes from one case to the next. Several rows
 * differ from a neighbour in one detail, and that detail is the rule being held.
 */
import { describe, expect, it } from 'vitest';
import { canonicalTotpValue, parseTotp } from './authenticator-key.ts';
import { classifyBySignals } from './field-signals.ts';
import { validateVaultItemFields } from './field-validation.ts';
import { hostnameOf } from './hostname.ts';
import { maskCardNumber, maskEmailOrUsername, maskIdentifier } from './masks.ts';
import { isSameSite, registrableDomain } from './sites.ts';

describe('what a page asks for', () => {
  // "PAN card number" contains both "pan card" (priority 13) and "card number" (30), and the lower
  // number wins. "shipping" contains "pin", but not as a whole word. The label "Address: city"
  // also fits street_address, so there the autocomplete token has to decide.
  it.each([
    [{ label: 'PAN card number' }, 'tax_id'],
    [{ label: 'Cardholder name' }, 'cc_name'],
    [{ label: 'Username or email' }, 'username'],
    [{ label: 'PIN code' }, 'postal_code'],
    [{ label: 'Security PIN' }, 'pin'],
    [{ nameId: 'shipping' }, undefined],
    [{ autocomplete: 'Given-Name' }, 'given_name'],
    [{ autocomplete: 'name' }, 'name'],
    [{ autocomplete: 'address-level2', label: 'Address: city' }, 'city'],
    [{ type: 'password', label: 'PIN' }, 'password'],
    [{}, undefined],
  ])('%o is %s', (signals, canonical) => {
    expect(classifyBySignals(signals)?.canonical).toBe(canonical);
  });
});

describe('sites', () => {
  it.each([
    ['www.Example.com/login', 'example.com'],
    ['HTTPS://user@WWW.example.com:8443/x', 'example.com'],
    ['http://[::1]:80/', '[::1]'],
    ['file:///etc/passwd', ''],
    ['not a host', 'not a host'],
    ['  ', ''],
  ])('the host of %s is "%s"', (address, host) => {
    expect(hostnameOf(address)).toBe(host);
  });

  it.each([
    ['login.bank.example.com', 'example.com'],
    ['a.b.shop.co.uk', 'shop.co.uk'],
    ['alice.github.io', 'alice.github.io'],
    // Known to the public list alone: a third-level suffix, and tenants below a region.
    ['www.city.kawasaki.jp', 'city.kawasaki.jp'],
    ['x.bucket.s3.eu-west-1.amazonaws.com', 'bucket.s3.eu-west-1.amazonaws.com'],
    ['a.b.wordpress.com', 'b.wordpress.com'],
    ['github.io', 'github.io'],
    ['nas.home.lan.', 'home.lan'],
    ['localhost', 'localhost'],
    ['192.168.1.20', '192.168.1.20'],
    ['[2001:db8::1]', '[2001:db8::1]'],
  ])('%s belongs to %s', (host, site) => {
    expect(registrableDomain(host)).toBe(site);
  });

  // Both 10.x addresses end in "1.2", so cutting them like names would make them one site. Two
  // empty hosts are equal and still no match.
  it.each([
    ['www.example.com', 'accounts.example.com', true],
    ['https://alice.netlify.app', 'mallory.netlify.app', false],
    ['https://alice.github.io', 'github.io', false],
    ['10.0.1.2', '10.9.1.2', false],
    ['', '', false],
    ['example.com', '', false],
  ])('an item of "%s" on "%s": %s', (stored, page, isSame) => {
    expect(isSameSite(stored, page)).toBe(isSame);
  });
});

describe('masks', () => {
  it('show enough to recognise a value', () => {
    // A part of two characters before the "@" still gets one star, "j*o". With a single character
    // there, the whole text is masked as a user name: seven characters give five stars.
    expect(['anna@x.org', 'jo@x.org', 'a@x.org', 'jo', 'a', ''].map(maskEmailOrUsername)).toEqual([
      'a**a@x.org',
      'j*o@x.org',
      'a*****g',
      'j*',
      'a*',
      '',
    ]);
    expect(['4111 1111 1111 1234', '12', 'none'].map(maskCardNumber)).toEqual(['•••• 1234', '•••• 12', '']);
    expect(['GB29-5678', '5678'].map(maskIdentifier)).toEqual(['•••• 5678', '••••']);
  });
});

describe('authenticator keys', () => {
  it.each([
    [' jbsw y3dp ehpk 3pxp== ', 'JBSWY3DPEHPK3PXP'],
    ['JBSW-Y3DP–EHPK-3PXP', 'JBSWY3DPEHPK3PXP'],
    ['otpauth://totp/Shop:anna?secret=jbswy3dp&issuer=Shop&digits=6', 'JBSWY3DP'],
    [
      'OTPAUTH://TOTP/x?SECRET=JBSW%59+3DP&algorithm=sha256&digits=8#x',
      'otpauth://totp/?secret=JBSWY3DP&algorithm=SHA256&digits=8&period=30',
    ],
  ])('%s is stored as %s', (typed, stored) => {
    expect(canonicalTotpValue(typed)).toBe(stored);
    // Shortening must lose nothing: the stored form has to yield the same parameters as what was
    // typed.
    expect(parseTotp(stored)).toEqual(parseTotp(typed));
  });

  it.each([
    'JBSW0189',
    'A',
    '',
    'otpauth://hotp/x?secret=JBSWY3DP',
    'otpauth://totp/x',
    'otpauth://totp/x?secret=JBSWY3DP&digits=10',
    'otpauth://totp/x?secret=JBSWY3DP&period=0',
    'otpauth://totp/x?secret=JBSWY3DP&algorithm=MD5',
    'otpauth://totp/x?secret=JBSWY3DP&issuer=%zz',
  ])('"%s" gives no code and is kept as typed', (typed) => {
    expect(parseTotp(typed)).toBeNull();
    // Only the surrounding spaces go, so a mistyped key stays there to be corrected.
    expect(canonicalTotpValue(` ${typed} `)).toBe(typed);
  });
});

describe('what a field can hold', () => {
  // 41111 passes the Luhn sum (1+2+1+2+4 = 10), so a card refuses it for its length; a login takes
  // it.
  it.each([
    [
      'card',
      'cardNumber',
      ['4111-1111 1111 1111', '378282246310005', ' '],
      ['4111111111111112', '41111', 'none'],
    ],
    ['login', 'cardNumber', ['41111'], []],
    ['card', 'expiryMonth', ['01', '1', '12'], ['0', '13', '1a']],
    ['card', 'expiryYear', ['27', '2027'], ['202']],
    ['card', 'securityCode', ['123', '1234'], ['12']],
    ['server', 'port', ['00443', '65535'], ['0', '65536', '80a']],
    ['ssh_key', 'sshPort', ['22'], ['0']],
    ['identity', 'email', ['a@b.c'], ['a@b', 'a b@c.d', '@b.c']],
    ['login', 'totpSecret', ['JBSWY3DP'], ['JBSW0189']],
    ['subscription', 'renewalDate', ['2028-02-29'], ['2027-02-29', '2027-13-01', '1/2/2027']],
  ])('of a %s, %s', (type, key, accepted, refused) => {
    for (const value of accepted) expect(validateVaultItemFields(type, { [key]: value })).toEqual([]);
    // Exactly one error, under the field's own key; its wording is left free.
    for (const value of refused)
      expect(validateVaultItemFields(type, { [key]: value })).toEqual([{ key, message: expect.any(String) }]);
  });
});

/**
 * What a value is, whatever item holds it and whatever a country calls it: a page's field takes it from any item that
 * can supply it.
 */
export type FieldGroup =
  'login' | 'identity' | 'bank' | 'contact' | 'card' | 'address' | 'pin' | 'crypto' | 'infra';

/**
 * The shape that each entry of the table below is checked against. What is optional has a meaning
 * when absent: no `sensitive` means an ordinary, searchable value, and web rules read missing
 * tokens or keywords as empty lists and a missing input type as null.
 */
export interface CanonicalField {
  /**
   * The general name of the value. Item types bring their own labels, so the two may differ:
   * cc_name is "Name on card" here and "Cardholder name" in a card.
   */
  readonly label: string;
  /**
   * Follows the value and not the item that holds it: a server's user name is in "login" although
   * the server is infrastructure. An id that is not in the table is reported as "other" by
   * `groupForCanonical`.
   */
  readonly group: FieldGroup;
  /** Whether it can be recognised on a web page. */
  readonly web: boolean;
  /** The order in which web pages are searched for it: the specific before the generic. */
  readonly priority?: number;
  /** Sealed apart, never searched, and filled into encrypted pages alone. */
  readonly sensitive?: boolean;
  /** HTML autocomplete tokens that say it. */
  readonly autocomplete?: readonly string[];
  /** Phrases that say it, as whole words of a page field's name, id or label. */
  readonly keywords?: readonly string[];
  /** The input type that says it. */
  readonly type?: 'password' | 'tel';
}

/**
 * Makes an entry that pages are searched for. A lower priority is compared earlier, and the first
 * fit decides, so a field whose phrases contain those of another needs the smaller number: "expiry
 * month" (32) comes before the plain "expiry" (34), and "pin code" of the postal code (74) before
 * "pin" (90). With those swapped, a field for the expiry month would be taken for the whole date.
 * `web` and `priority` stand after the spread, so the arguments win over anything of that name in
 * the field.
 */
const onPages = <const Field extends Omit<CanonicalField, 'web'>>(priority: number, field: Field) => ({
  ...field,
  web: true,
  priority,
});

/**
 * Makes an entry that only items use. `web: false` keeps it out of `WEB_CANONICAL_ORDER`, so it
 * needs no priority, and keywords given here would never reach a web rule. It can still be looked
 * up by id: "hostname" leads to `sshHost` in an SSH key and to `hostname` in a server.
 */
const inItems = <const Field extends Omit<CanonicalField, 'web'>>(field: Field) => ({ ...field, web: false });

/**
 * Spread into an entry to mark its value as secret. The mark reaches the item types through
 * `field`, which derives from it the secret control, the sealing and the exclusion from search.
 * Without it in `iban`, for example, a bank account's IBAN would become plain, searchable text.
 */
const secret = { sensitive: true } as const;

/** The browser extension carries a copy of what is recognised on pages: both change together. */
export const CANONICAL_FIELDS = {
  password: onPages(10, {
    label: 'Password',
    group: 'login',
    autocomplete: ['current-password', 'new-password'],
    keywords: ['password', 'passwd', 'pwd'],
    type: 'password',
    ...secret,
  }),
  national_id: onPages(12, {
    label: 'National ID',
    group: 'identity',
    keywords: [
      'aadhaar',
      'aadhar',
      'uidai',
      'ssn',
      'social security',
      'national id',
      'nino',
      'national insurance',
    ],
    ...secret,
  }),
  tax_id: onPages(13, {
    label: 'Tax ID',
    group: 'identity',
    keywords: ['pan number', 'pan card', 'permanent account number', 'tax id', 'tin', 'ein', 'utr'],
    ...secret,
  }),
  passport_number: onPages(14, {
    label: 'Passport number',
    group: 'identity',
    keywords: ['passport'],
    ...secret,
  }),
  drivers_license: onPages(15, {
    label: "Driver's license",
    group: 'identity',
    keywords: ['driver', 'driving licence', 'driving license', 'dl number'],
    ...secret,
  }),
  voter_id: onPages(16, {
    label: 'Voter ID',
    group: 'identity',
    keywords: ['voter id', 'epic', 'elector'],
    ...secret,
  }),
  bank_account_number: onPages(18, {
    label: 'Account number',
    group: 'bank',
    keywords: ['account number', 'account no', 'acct number'],
    ...secret,
  }),
  iban: onPages(19, { label: 'IBAN', group: 'bank', keywords: ['iban'], ...secret }),
  username: onPages(20, {
    label: 'Username',
    group: 'login',
    autocomplete: ['username'],
    keywords: ['username', 'user id', 'userid', 'login id', 'loginid', 'user name'],
  }),
  totp: onPages(21, {
    label: 'One-time code',
    group: 'login',
    autocomplete: ['one-time-code'],
    keywords: ['one time code', 'otp', 'authenticator code', '2fa code'],
    ...secret,
  }),
  email: onPages(22, {
    label: 'Email',
    group: 'contact',
    autocomplete: ['email'],
    keywords: ['email', 'e-mail'],
  }),
  cc_number: onPages(30, {
    label: 'Card number',
    group: 'card',
    autocomplete: ['cc-number'],
    keywords: ['card number', 'cardnumber', 'ccnum', 'card no'],
    ...secret,
  }),
  cc_name: onPages(31, {
    label: 'Name on card',
    group: 'card',
    autocomplete: ['cc-name'],
    keywords: ['cardholder', 'name on card'],
  }),
  cc_exp_month: onPages(32, {
    label: 'Card expiry month',
    group: 'card',
    autocomplete: ['cc-exp-month'],
    keywords: ['expiry month', 'exp month'],
  }),
  cc_exp_year: onPages(33, {
    label: 'Card expiry year',
    group: 'card',
    autocomplete: ['cc-exp-year'],
    keywords: ['expiry year', 'exp year'],
  }),
  cc_exp: onPages(34, {
    label: 'Card expiry',
    group: 'card',
    autocomplete: ['cc-exp'],
    keywords: ['expiry', 'exp date', 'expiration', 'mm/yy', 'mm / yy'],
  }),
  cc_csc: onPages(35, {
    label: 'Card security code',
    group: 'card',
    autocomplete: ['cc-csc'],
    keywords: ['cvv', 'cvc', 'security code', 'card verification'],
    ...secret,
  }),
  bank_routing: onPages(54, {
    label: 'Routing / IFSC / Sort code',
    group: 'bank',
    keywords: ['ifsc', 'routing number', 'routing no', 'sort code', 'aba'],
  }),
  swift_bic: onPages(55, { label: 'SWIFT / BIC', group: 'bank', keywords: ['swift', 'bic'] }),
  name: onPages(60, {
    label: 'Full name',
    group: 'identity',
    autocomplete: ['name'],
    keywords: ['full name'],
  }),
  given_name: onPages(61, {
    label: 'First name',
    group: 'identity',
    autocomplete: ['given-name'],
    keywords: ['first name', 'given name'],
  }),
  family_name: onPages(62, {
    label: 'Last name',
    group: 'identity',
    autocomplete: ['family-name'],
    keywords: ['last name', 'surname', 'family name'],
  }),
  phone: onPages(70, {
    label: 'Phone',
    group: 'contact',
    autocomplete: ['tel'],
    keywords: ['phone', 'mobile', 'telephone'],
    type: 'tel',
  }),
  street_address: onPages(71, {
    label: 'Street address',
    group: 'address',
    autocomplete: ['street-address', 'address-line1'],
    keywords: ['street', 'address line', 'address'],
  }),
  city: onPages(72, {
    label: 'City',
    group: 'address',
    autocomplete: ['address-level2'],
    keywords: ['city', 'town'],
  }),
  state_region: onPages(73, {
    label: 'State / region',
    group: 'address',
    autocomplete: ['address-level1'],
    keywords: ['state', 'province', 'region'],
  }),
  postal_code: onPages(74, {
    label: 'Postal code',
    group: 'address',
    autocomplete: ['postal-code'],
    keywords: ['postal code', 'postcode', 'zip', 'pin code', 'pincode'],
  }),
  country: onPages(75, {
    label: 'Country',
    group: 'address',
    autocomplete: ['country', 'country-name'],
    keywords: ['country'],
  }),
  pin: onPages(90, {
    label: 'PIN',
    group: 'pin',
    keywords: ['pin', 'security pin'],
    type: 'password',
    ...secret,
  }),

  wallet_address: inItems({ label: 'Wallet address', group: 'crypto' }),
  wallet_seed: inItems({ label: 'Recovery phrase', group: 'crypto', ...secret }),
  wallet_public: inItems({ label: 'Public key', group: 'crypto' }),
  ssh_public: inItems({ label: 'Public key', group: 'infra' }),
  ssh_private: inItems({ label: 'Private key', group: 'infra', ...secret }),
  api_key: inItems({ label: 'API key', group: 'infra', ...secret }),
  api_secret: inItems({ label: 'API secret', group: 'infra', ...secret }),
  hostname: inItems({ label: 'Host', group: 'infra' }),
  ip_address: inItems({ label: 'IP address', group: 'infra' }),
  port: inItems({ label: 'Port', group: 'infra' }),
  wifi_ssid: inItems({ label: 'Network name', group: 'infra' }),
  wifi_password: inItems({ label: 'Network password', group: 'infra', ...secret }),
  domain_name: inItems({ label: 'Domain', group: 'infra' }),
  registrar: inItems({ label: 'Registrar', group: 'infra' }),
} as const satisfies Readonly<Record<string, CanonicalField>>;

/**
 * The exact ids, not just `string`: `satisfies` checks the table without widening its keys, so a
 * mistyped id in an item type does not compile. A new entry joins the union by itself. An id need
 * not have a field in any type: no item keeps `voter_id` or `cc_exp`, and `canonicalToFieldKey`
 * answers null for them. Text that comes from elsewhere should go through `canonicalField` instead
 * of a cast.
 */
export type CanonicalFieldId = keyof typeof CANONICAL_FIELDS;

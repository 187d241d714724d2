/** What else a person may mean by a word of a query: each word with the ones that are tried after it. */
const RELATED: Readonly<Record<string, string>> = {
  bank: 'banking finance financial payment card credit debit',
  banking: 'bank finance financial payment',
  finance: 'bank banking financial payment card',
  financial: 'bank banking finance payment',
  account: 'login credential website app',
  accounts: 'login credential website app',
  credential: 'login account website app',
  credentials: 'login account website app',
  card: 'credit debit payment bank travel',
  credit: 'card payment bank',
  travel: 'airline hotel trip booking card',
  work: 'company office business organization employee',
  business: 'work company organization',
  email: 'mail inbox account login',
  mail: 'email inbox account',
  shopping: 'store retail ecommerce order',
  social: 'network profile community',
  government: 'gov identity tax benefits',
  health: 'medical doctor insurance pharmacy',
  insurance: 'policy health medical',
  tax: 'government finance irs',
  school: 'education student university',
  developer: 'code github gitlab cloud api',
  code: 'developer github gitlab',
  recovery: 'backup restore notes secure_note',
  backup: 'recovery restore notes',
  authenticator: 'totp otp 2fa mfa',
  totp: 'authenticator otp 2fa mfa',
  otp: 'totp authenticator 2fa mfa',
  pin: 'code number login',
  identity: 'profile contact address person',
  note: 'secure_note notes recovery',
  notes: 'secure_note note recovery',
  ssh: 'server terminal key host',
  server: 'ssh host terminal',
  terminal: 'ssh server shell',
};

/** "cards" is "card"; "access" stays. */
export function singularOf(word: string): string {
  if (word.length > 4 && word.endsWith('ies')) return `${word.slice(0, -3)}y`;
  if (word.length > 3 && word.endsWith('s') && !word.endsWith('ss')) return word.slice(0, -1);
  return word;
}

const relatedTo = (word: string): readonly string[] =>
  Object.hasOwn(RELATED, word) ? (RELATED[word] as string).split(' ') : [];

/** The query's words, then for each of them its singular and what is related to either. */
export function expandSemanticTokens(tokens: readonly string[]): string[] {
  const further = tokens.flatMap((token) => {
    const singular = singularOf(token);
    return [singular, ...relatedTo(token), ...relatedTo(singular)];
  });
  return [...new Set([...tokens, ...further])];
}

/** What is tried for one word of the query, in the order of the expanded list. */
export function semanticCandidates(token: string, expanded: readonly string[]): string[] {
  const singular = singularOf(token);
  const related = new Set([token, ...relatedTo(token), ...relatedTo(singular)]);
  return [...new Set([token, singular, ...expanded.filter((word) => related.has(word))])];
}

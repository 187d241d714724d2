import type { HealthIssue } from '@korvano/shared/bridge/credentials.ts';

interface IssueWords {
  /** On an item. */
  readonly label: string;
  /** On the chip that lists the items with it. */
  readonly chip: (count: number) => string;
}

const counted =
  (one: string, several = `${one}s`) =>
  (count: number) =>
    `${count} ${count === 1 ? one : several}`;

/** The most urgent first. */
const ISSUES: Readonly<Record<HealthIssue, IssueWords>> = {
  reused_password: { label: 'Password used elsewhere too', chip: counted('reused password') },
  weak_password: { label: 'Weak password', chip: counted('weak password') },
  expiring_card: { label: 'Card has expired or expires soon', chip: counted('expiring card') },
  insecure_uri: {
    label: 'Address without encryption',
    chip: counted('insecure address', 'insecure addresses'),
  },
  unprotected_private_key: { label: 'Key without a passphrase', chip: counted('unprotected key') },
  duplicate_login: { label: 'Same account stored twice', chip: counted('duplicate login') },
  missing_password: { label: 'No password', chip: counted('missing password') },
  missing_username: { label: 'No username', chip: counted('missing username') },
  stale: { label: 'Unchanged for over a year', chip: (count) => `${count} unchanged for a year` },
};

export const ISSUE_CODES = Object.keys(ISSUES) as readonly HealthIssue[];

export const issueLabelOf = (issue: string): string =>
  Object.hasOwn(ISSUES, issue) ? ISSUES[issue as HealthIssue].label : issue;

/** What is wrong with an item, in one line. */
export const issueLineOf = (issues: readonly HealthIssue[]): string =>
  ISSUE_CODES.filter((issue) => issues.includes(issue))
    .map(issueLabelOf)
    .join(' · ');

export const issueChipOf = (issue: HealthIssue, count: number): string => ISSUES[issue].chip(count);

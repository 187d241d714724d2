/*
 * Turns the problems of a registration into the one finding that the panel shows. findingOf goes
 * through FINDINGS in the order of that table, not in the order of the problems, so moving an
 * entry changes which text wins. For 'no_browser_registered' and 'no_extension_ids' together, it
 * gives the text about the missing extension.
 */
import type { BridgeRegistration, RegistrationProblem } from '@korvano/shared/bridge/autofill.ts';

interface Finding {
  readonly title: string;
  readonly detail: string;
  /** Telling the browsers anew may mend it. */
  readonly isMendable?: true;
}

/**
 * Shared by both host script problems. It isn't mendable, so the panel offers no "Set up" button
 * with it.
 */
const INCOMPLETE: Finding = {
  title: 'A part of Korvano is missing',
  detail: 'Without it, no browser can reach your vault. Install Korvano again.',
};
/**
 * Shared by the wrapper problems and the missing browser registration, which all get the "Set up"
 * button.
 */
const NOT_SET_UP: Finding = {
  title: 'Your browsers are not set up yet',
  detail: 'They need to know where to find Korvano on this computer.',
  isMendable: true,
};

/** What has to be put right first stands first. */
const FINDINGS: readonly (readonly [RegistrationProblem, Finding])[] = [
  [
    'platform_unsupported',
    {
      title: "Korvano can't reach the browsers of this system",
      detail: 'Logins are filled in on macOS and Windows. Here you can copy them from Passwords & cards.',
    },
  ],
  ['host_script_missing', INCOMPLETE],
  ['host_script_in_asar', INCOMPLETE],
  [
    'no_extension_ids',
    {
      title: 'No extension is allowed yet',
      detail: 'Install the Korvano extension in your browser, and add its ID below.',
    },
  ],
  ['wrapper_missing', NOT_SET_UP],
  ['wrapper_not_executable', NOT_SET_UP],
  ['no_browser_registered', NOT_SET_UP],
];

/** What keeps logins from being filled in; none when nothing does. */
export const findingOf = ({ problems }: BridgeRegistration): Finding | undefined =>
  FINDINGS.find(([problem]) => problems.includes(problem))?.[1];

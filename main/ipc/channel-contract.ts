/** Whether a channel answers on a locked vault, or before there is one. Only what shows and changes no papers may. */
const ANSWERS_WHILE_LOCKED = {
  'requires-unlocked-vault': false,
  'unlocked-ui-expected': false,
  'allowed-while-unlocked-ui': false,
  'requires-unlocked-vault-then-locks': false,
  'requires-unlocked-vault-then-locks, or locked when undoing a restore not yet unlocked (restore-undo marker)': true,
  'allowed-while-locked': true,
  'setup-or-locked-session': true,
  any: true,
  'developer-only': true,
  'test-only': true,
} as const;

export type VaultState = keyof typeof ANSWERS_WHILE_LOCKED;

export const answersWhileLocked = ({ vaultState }: Pick<ChannelContract, 'vaultState'>): boolean =>
  ANSWERS_WHILE_LOCKED[vaultState];

/** What a reviewer must know of one request channel. It records; only the state of the vault is enforced by it. */
export interface ChannelContract {
  readonly channel: string;
  readonly area: string;
  readonly operation: string;
  /** The most sensitive class of data that the channel reads, writes or reveals. */
  readonly sensitivity: string;
  /** The state of the vault in which the channel answers; every other one is refused. */
  readonly vaultState: VaultState;
  /** The step-up tier, or what stands in for it. */
  readonly stepUp: string;
  readonly inputValidation: string;
  readonly fileSystem: string;
  /** What leaves the computer. */
  readonly network: string;
  readonly externalSurface: string;
  /** What must hold for the channel to exist or to work. */
  readonly runtimeGate: string;
  readonly notes: string;
}

export const REQUIRED_IPC_SECURITY_FIELDS = Object.freeze([
  'area',
  'operation',
  'sensitivity',
  'vaultState',
  'stepUp',
  'inputValidation',
  'fileSystem',
  'network',
  'externalSurface',
  'runtimeGate',
  'notes',
] as const satisfies readonly Exclude<keyof ChannelContract, 'channel'>[]);

/** Channels whose contracts differ in nothing but the name. */
export interface ContractGroup<Channel extends string = string> extends Omit<ChannelContract, 'channel'> {
  readonly channels: readonly Channel[];
  /** Given on a locked vault in place of a refusal. */
  readonly lockedAnswer?: unknown;
}

/** Most channels read or write the open vault's database and touch nothing else: spread this and state the rest. */
export const ORDINARY_CHANNEL = {
  vaultState: 'unlocked-ui-expected',
  stepUp: 'none',
  inputValidation: 'service-level',
  fileSystem: 'encrypted-db',
  network: 'none',
  externalSurface: 'none',
  runtimeGate: 'always',
} as const;

/** For channels that only tests of the running application use. */
export const TEST_CHANNEL = {
  ...ORDINARY_CHANNEL,
  area: 'e2e',
  operation: 'test-only',
  sensitivity: 'test-vault-data',
  vaultState: 'test-only',
  stepUp: 'test-only',
  inputValidation: 'test-harness',
  fileSystem: 'test-userdata-only',
  runtimeGate: 'KORVANO_E2E-in-dev-only',
  notes: 'Registered for the developer harness only; never active in a shipped build.',
} as const;

/** Builds the read-only table. Throws when two groups name the same channel. */
export function buildContractTable(
  groups: readonly ContractGroup[],
): Readonly<Record<string, ChannelContract>> {
  const table: Record<string, ChannelContract> = Object.create(null);
  for (const { channels, lockedAnswer: _, ...fields } of groups)
    for (const channel of channels) {
      if (table[channel]) throw new Error(`Duplicate IPC security contract for ${channel}`);
      table[channel] = Object.freeze({ channel, ...fields });
    }
  return Object.freeze(table);
}

import { buildContractTable, type ChannelContract } from './channel-contract.ts';
import { REGISTRARS } from './registrars.ts';

/** Every request channel's contract: the bridge's review record. */
export const IPC_SECURITY_CONTRACTS = buildContractTable(
  Object.values(REGISTRARS).flatMap(({ contracts }) => contracts),
);

/** None for anything but the exact name of a channel in the table. */
export function getIpcSecurityContract(channel: string): ChannelContract | null {
  return IPC_SECURITY_CONTRACTS[channel] ?? null;
}

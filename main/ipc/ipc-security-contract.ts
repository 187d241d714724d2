import { buildContractTable, type ChannelContract, type ContractGroup } from './channel-contract.ts';
import { REGISTRARS } from './registrars.ts';
import { USES } from './report-uses.ts';

/** Every request channel's contract: the bridge's review record. */
export const IPC_SECURITY_CONTRACTS = buildContractTable(
  Object.values(REGISTRARS).flatMap(({ contracts }) => contracts.flatMap(withUsageEvents)),
);

/** None for anything but the exact name of a channel in the table. */
export function getIpcSecurityContract(channel: string): ChannelContract | null {
  return IPC_SECURITY_CONTRACTS[channel] ?? null;
}

/** Whose use is reported sends that much, though its handler sends nothing. */
function withUsageEvents(group: ContractGroup): ContractGroup[] {
  return group.channels.map((channel) => ({
    ...group,
    channels: [channel],
    network: group.network === 'none' && channel in USES ? 'analytics-metadata-only' : group.network,
  }));
}

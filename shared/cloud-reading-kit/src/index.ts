import { type ClientOptions, type CloudClient, createClient } from './client.ts';
import { type Consent, type ConsentOptions, createConsent } from './consent.ts';
import { createReader, type Reader } from './reader.ts';

export * from './answer.ts';
export * from './client.ts';
export * from './consent.ts';
export * from './contract.ts';
export * from './errors.ts';
export * from './reader.ts';
export * from './refusals.ts';
export * from './region.ts';
export * from './tokens.ts';

/** Everything that a phone needs to have documents read in the cloud. This computer never calls the service. */
export interface CloudReading
  extends Pick<CloudClient, 'capabilities' | 'forgetSession'>,
    Pick<Consent, 'consent' | 'withdrawConsent' | 'deleteCloudData' | 'flushWithdrawals'>,
    Reader {
  readonly client: CloudClient;
}

/** Fails at once when the host wired it wrongly. */
export function createCloudReading(options: ClientOptions & Omit<ConsentOptions, 'client'>): CloudReading {
  const client = createClient(options);
  const lifecycle = createConsent({ ...options, client });
  return {
    client,
    capabilities: (...values) => client.capabilities(...values),
    forgetSession: () => client.forgetSession(),
    consent: (...values) => lifecycle.consent(...values),
    withdrawConsent: () => lifecycle.withdrawConsent(),
    deleteCloudData: (...values) => lifecycle.deleteCloudData(...values),
    flushWithdrawals: () => lifecycle.flushWithdrawals(),
    ...createReader({ client, consent: lifecycle }),
  };
}

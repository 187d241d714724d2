import type { DatabaseHandle } from '../db/database-handle.ts';
import type { CatalogCrypto } from './catalog-crypto.ts';

/** What every decision of the catalogue works with, for as long as one vault is unlocked. */
export interface CatalogContext {
  readonly db: DatabaseHandle;
  readonly catalogCrypto: CatalogCrypto;
  /** This installation, which decides. */
  readonly authorityDeviceId: string;
  readonly newUuid: () => string;
  /** In milliseconds. */
  readonly now: () => number;
}

/** The catalogue's one row of state. */
export interface CatalogMeta {
  readonly vaultId: string;
  readonly generation: string;
  readonly authorityDeviceId: string;
  readonly commitSeq: number;
  readonly logicalCounter: number;
  readonly digestKeyId: string;
  /** Whether commands of this desktop are decided. */
  readonly acceptIntent: 0 | 1;
  /** Whether commands of phones are decided. */
  readonly drainWrites: 0 | 1;
  /** Whether phones are given the catalogue. */
  readonly publishReads: 0 | 1;
}

const SELECT_META = `
  SELECT vault_id AS vaultId, authority_generation AS generation, authority_device_id AS authorityDeviceId,
    commit_seq AS commitSeq, logical_counter AS logicalCounter, digest_key_id AS digestKeyId,
    accept_intent AS acceptIntent, drain_writes AS drainWrites, publish_reads AS publishReads
  FROM catalog_meta WHERE singleton = 1`;

/** Nothing while the catalogue isn't installed. */
export function readCatalogMeta(db: DatabaseHandle): CatalogMeta | undefined {
  try {
    return db.get<CatalogMeta>(SELECT_META);
  } catch (error) {
    if ((error as Error).message.startsWith('no such table')) return undefined;
    throw error;
  }
}

/** Whether phones follow the catalogue and send its commands, so that nothing else from them may change what it keeps. */
export function isCataloguePublished(db: DatabaseHandle): boolean {
  const meta = readCatalogMeta(db);
  return meta?.acceptIntent === 1 && meta.drainWrites === 1 && meta.publishReads === 1;
}

/** The same inside a decision, which only an installed catalogue makes. */
export function installedMeta(db: DatabaseHandle): CatalogMeta {
  const meta = readCatalogMeta(db);
  if (!meta) throw new Error('The catalogue is not installed.');
  return meta;
}

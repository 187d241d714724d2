import { localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { SmartOrganizationService } from './smart-organization-service.ts';

const BATCH_SIZE = 100;
const MOST_DOCUMENTS = 10_000;

/** The day for which the whole vault was filed, by its open database: a restore brings another one. */
const filedFor = new WeakMap<object, string>();
let isFiling = false;

/**
 * Files the whole vault anew: what is due soon changes with the days, and rules change with the application. Once a day;
 * what a lock interrupts begins again after the next unlock.
 */
export async function fileVault({
  documentStoreService,
  smartOrganizationService,
}: {
  readonly documentStoreService: Pick<DocumentStoreService, 'db'>;
  readonly smartOrganizationService: Pick<SmartOrganizationService, 'classifyAll'>;
}): Promise<void> {
  const { db } = documentStoreService;
  const today = localIsoDate(new Date());
  if (isFiling || filedFor.get(db) === today) return;
  isFiling = true;
  try {
    await smartOrganizationService.classifyAll({
      all: true,
      batchSize: BATCH_SIZE,
      maxDocuments: MOST_DOCUMENTS,
    });
    filedFor.set(db, today);
    // By now its cache is full of what nobody asks for soon.
    db.emptyCache();
  } finally {
    isFiling = false;
  }
}

import { localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import type { SmartOrganizationService } from './smart-organization-service.ts';

const BATCH_SIZE = 100;
const MOST_DOCUMENTS = 10_000;

/** The day for which the whole vault was filed, and whether that is under way. */
let filedFor = '';
let isFiling = false;

/**
 * Files the whole vault anew: what is due soon changes with the days, and rules change with the application. Once a day;
 * what a lock interrupts begins again after the next unlock.
 */
export async function fileVault(
  organization: Pick<SmartOrganizationService, 'classifyAll'>,
  today = localIsoDate(new Date()),
): Promise<void> {
  if (isFiling || filedFor === today) return;
  isFiling = true;
  try {
    await organization.classifyAll({ all: true, batchSize: BATCH_SIZE, maxDocuments: MOST_DOCUMENTS });
    filedFor = today;
  } finally {
    isFiling = false;
  }
}

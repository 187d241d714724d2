import { RenewalService, RenewalTrackingService } from '../../services/renewal/renewal-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export function buildRenewal({ documentStoreService }: { documentStoreService: DocumentStoreService }) {
  return {
    renewalService: new RenewalService(documentStoreService),
    renewalTrackingService: new RenewalTrackingService(documentStoreService),
  };
}

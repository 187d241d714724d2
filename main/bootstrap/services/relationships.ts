import { DocumentRelationshipService } from '../../services/organization/document-relationship-service.ts';
import { attachRelationshipRecompute } from '../../services/organization/relationship-recompute.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export function buildRelationships({ documentStoreService }: { documentStoreService: DocumentStoreService }) {
  const documentRelationshipService = new DocumentRelationshipService({ documentStoreService });
  attachRelationshipRecompute({ documentStoreService, documentRelationshipService });
  return { documentRelationshipService };
}

import { CollectionService } from '../../services/organization/collection-service.ts';
import type { DocumentRelationshipService } from '../../services/organization/document-relationship-service.ts';
import { SmartOrganizationService } from '../../services/organization/smart-organization-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export function buildOrganization({
  documentStoreService,
  documentRelationshipService,
}: {
  documentStoreService: DocumentStoreService;
  documentRelationshipService: DocumentRelationshipService;
}) {
  const collectionService = new CollectionService({ documentStoreService });
  return {
    smartOrganizationService: new SmartOrganizationService({
      documentStoreService,
      collectionService,
      relationshipService: documentRelationshipService,
    }),
  };
}

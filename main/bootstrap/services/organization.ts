import type { EmbeddingService } from '../../services/local-models/embedding-service.ts';
import { CollectionService } from '../../services/organization/collection-service.ts';
import { CollectionSuggestionService } from '../../services/organization/collection-suggestion-service.ts';
import {
  createCollectionDescriptionVectors,
  createDescriptionVectorStore,
} from '../../services/organization/description-vectors.ts';
import type { DocumentRelationshipService } from '../../services/organization/document-relationship-service.ts';
import { SmartOrganizationService } from '../../services/organization/smart-organization-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export function buildOrganization({
  documentStoreService,
  documentRelationshipService: relationshipService,
  embeddingService,
}: {
  documentStoreService: DocumentStoreService;
  documentRelationshipService: DocumentRelationshipService;
  embeddingService: EmbeddingService;
}) {
  const descriptionVectors = createCollectionDescriptionVectors({
    embeddingService,
    store: createDescriptionVectorStore(documentStoreService),
  });
  return {
    smartOrganizationService: new SmartOrganizationService({
      documentStoreService,
      relationshipService,
      collectionService: new CollectionService({ documentStoreService }),
      suggestionService: new CollectionSuggestionService({
        documentStoreService,
        relationshipService,
        descriptionVectors,
      }),
    }),
  };
}

import type { AuthService } from '../../services/auth/auth-service.ts';
import { DocumentRelationshipService } from '../../services/organization/document-relationship-service.ts';
import { LastDecision } from '../../services/organization/last-decision.ts';
import { attachRelationshipRecompute } from '../../services/organization/relationship-recompute.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export function buildRelationships({
  documentStoreService,
  authService,
}: {
  documentStoreService: DocumentStoreService;
  authService: AuthService;
}) {
  const documentRelationshipService = new DocumentRelationshipService({ documentStoreService });
  attachRelationshipRecompute({ documentStoreService, documentRelationshipService });
  const lastDecision = new LastDecision();
  authService.onLock(() => {
    lastDecision.forget();
    documentRelationshipService.forgetListed();
  });
  return { documentRelationshipService, lastDecision };
}

import { personRegion } from '../../config/person-locale.ts';
import { DocumentMetadataPreviewService } from '../../services/document-metadata-preview/document-metadata-preview-service.ts';
import { FamilyGraphService } from '../../services/family-graph/family-graph-service.ts';
import type { CompletionProvider } from '../../services/local-models/completion-types.ts';
import type { ExtractionModelService } from '../../services/local-models/extraction-model-service.ts';
import { MetadataExtractionService } from '../../services/metadata-extraction/metadata-extraction-service.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export function buildMetadata({
  completeForExtraction,
  documentStoreService,
  extractionModelService,
  settingsService,
}: {
  completeForExtraction: CompletionProvider;
  documentStoreService: DocumentStoreService;
  extractionModelService: ExtractionModelService;
  settingsService: SettingsService;
}) {
  const familyGraphService = new FamilyGraphService(documentStoreService);
  return {
    familyGraphService,
    metadataExtractionService: new MetadataExtractionService({
      modelService: extractionModelService,
      familyGraphService,
      complete: completeForExtraction,
      readRegion: () => settingsService.getAll().documents.region,
      computerRegion: personRegion(),
    }),
    metadataPreviewService: new DocumentMetadataPreviewService(),
  };
}

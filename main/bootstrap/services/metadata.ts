import { DocumentMetadataPreviewService } from '../../services/document-metadata-preview/document-metadata-preview-service.ts';
import type { ExtractionModelService } from '../../services/local-models/extraction-model-service.ts';
import { MetadataExtractionService } from '../../services/metadata-extraction/metadata-extraction-service.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';

export function buildMetadata({
  extractionModelService,
  settingsService,
}: {
  extractionModelService: ExtractionModelService;
  settingsService: SettingsService;
}) {
  return {
    metadataExtractionService: new MetadataExtractionService({
      modelService: extractionModelService,
      readRegion: () => settingsService.getAll().documents.region,
    }),
    metadataPreviewService: new DocumentMetadataPreviewService(),
  };
}

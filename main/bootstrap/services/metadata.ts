import { DocumentMetadataPreviewService } from '../../services/document-metadata-preview/document-metadata-preview-service.ts';
import { MetadataExtractionService } from '../../services/metadata-extraction/metadata-extraction-service.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';

export function buildMetadata({ settingsService }: { settingsService: SettingsService }) {
  return {
    metadataExtractionService: new MetadataExtractionService({
      readRegion: () => settingsService.getAll().documents.region,
    }),
    metadataPreviewService: new DocumentMetadataPreviewService(),
  };
}

import { makePdfOfLargePictures } from '@korvano/main/services/document-parsing/testing/make-hostile-documents.ts';
import { DocumentProcessingService } from '@korvano/main/services/document-processing-service.ts';
import { NativeOcrService } from '@korvano/main/services/native-ocr/native-ocr-service.ts';
import { createShell } from '@korvano/platform/chromium/create-shell.ts';

// Has the text of a scan recognised, by way of the private folder that the application makes for it.

const { application } = createShell({
  name: 'Korvano',
  version: '0',
  isPackaged: true,
  installFolder: process.cwd(),
  bridgeScript: '',
  takeFileLock: () => 'unknown',
  replaceFile: () => {},
});
const nativeOcrService = new NativeOcrService({ tempDir: application.makePrivateFolder() });
const plaintext = await makePdfOfLargePictures(6, 60);
await new DocumentProcessingService({ nativeOcrService }).process({ extension: '.pdf', plaintext });

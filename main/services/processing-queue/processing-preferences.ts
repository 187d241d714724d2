import {
  normalizeProcessingPreference,
  PROCESSING_PREFERENCE_ANNOTATION,
  type ProcessingPreference,
} from '@korvano/shared/documents/processing-preference.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { messageOf } from './processing-errors.ts';

/** A person's wish that the document goes on whatever the computer does. It lasts for one run. */
const PROCESSING_PRESSURE_OVERRIDE_ANNOTATION = 'processing_pressure_override_v1';

/** How the document is processed now: a person's wish to go on at once wins over what was chosen before. */
export function resolveProcessingPreference(
  store: DocumentStoreService,
  documentId: string,
  requested?: ProcessingPreference,
): ProcessingPreference {
  if (read(store, documentId, PROCESSING_PRESSURE_OVERRIDE_ANNOTATION)?.['active'] === true)
    return 'manual_override';
  return (
    requested ??
    normalizeProcessingPreference(read(store, documentId, PROCESSING_PREFERENCE_ANNOTATION)?.['preference'])
  );
}

export function storePressureOverride(store: DocumentStoreService, documentId: string): void {
  store.upsertDocumentAnnotation(documentId, PROCESSING_PRESSURE_OVERRIDE_ANNOTATION, {
    active: true,
    selectedAt: new Date().toISOString(),
    source: 'document_detail',
  });
}

/** Never throws. */
export function clearManualPressureOverride(store: DocumentStoreService, documentId: string): void {
  try {
    store.deleteDocumentAnnotationByType(documentId, PROCESSING_PRESSURE_OVERRIDE_ANNOTATION);
  } catch (error) {
    console.warn('[processing-queue] could not clear pressure override:', messageOf(error));
  }
}

function read(store: DocumentStoreService, documentId: string, type: string) {
  try {
    return store.annotationOf(documentId, type);
  } catch {
    return undefined;
  }
}

/*
 * Declares a single request, without arguments, that asks for the document types.
 */
import type { MetadataApi } from '@korvano/shared/bridge/metadata.ts';
import { defineNamespace, request } from './define-namespace.ts';

export const metadata = defineNamespace<MetadataApi>()({
  getDocTypes: request('metadata:get-doc-types'),
});

import type { DateDecision, MetadataCore } from '../notes.ts';
import type { MetadataExtractionResult } from './extraction-result.ts';

type Others = Omit<MetadataExtractionResult, keyof MetadataCore | 'dateDecision' | 'facts'>;
/** What was read of a document, by whichever reader, with as much of it as that one finds. */
export type Reading = MetadataCore &
  Partial<Others> & { readonly dateDecision?: DateDecision; readonly originalName?: string | null };

import type { DocType } from '../document-types.ts';
import { extractIdentifierSignals } from '../identifier-metadata/identifier-signals.ts';
import { extractLayoutIdentifierSignals } from '../layout-aware-extraction/layout-identifier-signals.ts';
import type { MrzMetadata } from '../mrz-metadata.ts';
import type { IdentifierDecision } from '../records/field-decision.ts';
import type { DocumentPairs } from './document-pairs.ts';
import type { DocumentTexts } from './document-texts.ts';
import { createIdentifierDecisionFromSignals } from './identifier-decision.ts';
import { mergeIdentifierSignals } from './identifier-merge.ts';
import { extractMrzIdentifierSignals } from './mrz-signals.ts';

/** The identifiers that the text, the layout and a passport's machine-readable zone give, the best first. */
export function readDocumentIdentifiers(
  { metadata, comparison, everything, originalName }: DocumentTexts,
  { merged, layout, isLayoutRead }: DocumentPairs,
  docType: DocType,
  mrz: MrzMetadata | null,
): IdentifierDecision {
  const document = { docType, originalName, comparisonText: comparison };
  const signals = mergeIdentifierSignals(
    extractIdentifierSignals({ ...document, rawText: metadata }),
    isLayoutRead
      ? extractLayoutIdentifierSignals(everything, { ...document, labelValueSignals: merged, layout })
      : null,
    createIdentifierDecisionFromSignals(
      { items: extractMrzIdentifierSignals(mrz) },
      { strategy: 'mrz_document_structure' },
    ),
  );
  return createIdentifierDecisionFromSignals(signals, { strategy: 'heuristic' });
}

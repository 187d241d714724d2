import type { DocType } from '../../document-type/document-types.ts';
import { extractIdentifierSignals } from '../../identifier-metadata/identifier-signals.ts';
import { compactIdentifierValue } from '../../identifier-metadata/identifier-text.ts';
import type { IdentityPaper } from '../../identity-papers/identity-paper.ts';
import { extractLayoutIdentifierSignals } from '../../layout-aware-extraction/layout-identifier-signals.ts';
import type { IdentifierDecision } from '../../records/field-decision.ts';
import type { IdentifierItem } from '../../records/identifier-records.ts';
import type { DocumentPairs } from '../captions/document-pairs.ts';
import type { DocumentTexts } from '../text/document-texts.ts';
import { createIdentifierDecisionFromSignals } from './identifier-decision.ts';
import { mergeIdentifierSignals } from './identifier-merge.ts';
import { identityPaperNumbers } from './identity-paper-signals.ts';

/** The identifiers that the text, the layout and the form of an identity paper give, the best first. */
export function readDocumentIdentifiers(
  { metadata, comparison, everything, originalName }: DocumentTexts,
  { merged, layout, isLayoutRead }: DocumentPairs,
  docType: DocType,
  paper: IdentityPaper | null,
): IdentifierDecision {
  const document = { docType, originalName, comparisonText: comparison };
  const signals = mergeIdentifierSignals(
    extractIdentifierSignals({ ...document, rawText: metadata }),
    isLayoutRead
      ? extractLayoutIdentifierSignals(everything, { ...document, labelValueSignals: merged, layout })
      : null,
    createIdentifierDecisionFromSignals({ items: identityPaperNumbers(paper) }, { strategy: paper?.source }),
  );
  const items = paper?.number ? withoutNeighbours(signals.items, paper.number.value) : signals.items;
  return createIdentifierDecisionFromSignals({ ...signals, items }, { strategy: 'heuristic' });
}

/** Where the paper's own number is known, a longer one around it is the number with the word that stands beside it. */
function withoutNeighbours(items: readonly IdentifierItem[], number: string): readonly IdentifierItem[] {
  return items.filter(({ value }) => {
    const compact = compactIdentifierValue(value);
    return compact === number || !compact.includes(number);
  });
}

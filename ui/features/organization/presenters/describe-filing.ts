import type { DocumentOrganization } from '@korvano/shared/bridge/collections.ts';
import { listOf, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

const MOST_PLACES = 4;
const MOST_ALTERNATIVES = 3;

export interface Filing {
  readonly places: readonly { readonly id: string; readonly name: string; readonly source: string }[];
  /** What decided it, in a sentence; may be empty. */
  readonly decision: string;
  /** What would have made it surer. */
  readonly missingSignals: readonly string[];
  readonly alternatives: readonly string[];
}

const SOURCES: Readonly<Record<string, string>> = { user: 'Filed by you', rule: 'Filed by Korvano' };

/** Where a document lies, and what speaks for it. */
export function describeFiling({ labels, collections }: DocumentOrganization): Filing {
  const reason = membersOf(labels[0]?.reason ?? collections[0]?.reason);
  const [firstRule] = textsOf(reason['matchedRules']);
  return {
    places: collections.slice(0, MOST_PLACES).map(({ collectionId, collection, source }) => ({
      id: collectionId,
      name: collection.name || 'Unknown collection',
      source: SOURCES[source] ?? source,
    })),
    decision: textOf(reason['decisionSummary']) || (firstRule ?? ''),
    missingSignals: textsOf(reason['missingSignals']),
    alternatives: listOf(reason['alternatives'])
      .slice(0, MOST_ALTERNATIVES)
      .map(membersOf)
      .map(({ labelName, labelKey, confidence }) =>
        [textOf(labelName) || textOf(labelKey) || 'Alternative', percentOf(confidence)]
          .filter(Boolean)
          .join(' '),
      ),
  };
}

const textsOf = (value: unknown): readonly string[] => listOf(value).map(textOf).filter(Boolean);
const percentOf = (confidence: unknown): string =>
  typeof confidence === 'number' ? `${Math.round(confidence * 100)}%` : '';

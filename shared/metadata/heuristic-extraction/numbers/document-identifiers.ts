import type { DocType } from '../../document-type/document-types.ts';
import { NO_NUMBER_PRINTED } from '../../field-resolution/identifier-resolution.ts';
import { readIdentifiers } from '../../identifier-metadata/identifier-signals.ts';
import { compactIdentifierValue } from '../../identifier-metadata/identifier-text.ts';
import type { IdentityPaper } from '../../identity-papers/identity-paper.ts';
import type { PageSigns } from '../../judged-values/page-signs.ts';
import type { IdentifierDecision } from '../../records/field-decision.ts';
import type { IdentifierItem } from '../../records/identifier-records.ts';
import type { DocumentTexts } from '../text/document-texts.ts';
import { createIdentifierDecisionFromSignals } from './identifier-decision.ts';
import { identityPaperNumbers } from './identity-paper-signals.ts';

/** Two characters with the same check value: of these the print tells which one it is. */
const ALIKE_IN_CHECK = /^(?:1L|L1|6G|G6)$/;
/** What recognisers take for digits, and digits for it. */
const LIKE_DIGITS: Readonly<Record<string, string>> = {
  O: '0',
  Q: '0',
  D: '0',
  I: '1',
  L: '1',
  S: '5',
  B: '8',
  Z: '2',
  G: '6',
  T: '7',
};

/** The numbers of the text and of the form of an identity paper, the paper's own one first. */
export function readDocumentIdentifiers(
  { metadata, comparison }: DocumentTexts,
  page: PageSigns,
  docType: DocType,
  paper: IdentityPaper | null,
): IdentifierDecision {
  const signals = readIdentifiers(page, comparison, { docType });
  const number = paper?.number && asPrinted(paper.number.value, signals.items, metadata);
  if (!paper?.number || !number) {
    const decision = createIdentifierDecisionFromSignals(signals, { strategy: 'heuristic' });
    return signals.isWithout ? { ...decision, reason: NO_NUMBER_PRINTED } : decision;
  }
  const own = identityPaperNumbers({ ...paper, number: { ...paper.number, value: number } });
  // A longer number around the paper's own one is that with the word beside it.
  const others = signals.items
    .filter(({ value }) => !asDigits(value).includes(asDigits(number)))
    .map((item) => ({ ...item, isPrimaryDocumentId: false, rank: null }));
  return createIdentifierDecisionFromSignals(
    { ...signals, items: [...own, ...others] },
    { strategy: 'heuristic' },
  );
}

/** A check digit proves the number, but for the characters that have the same value there. */
function asPrinted(proven: string, items: readonly IdentifierItem[], text: string): string {
  const words = text.toUpperCase().match(/(?<![A-Z\d<])[A-Z\d]+(?![A-Z\d<])/g) ?? [];
  const printed = [...items.map(({ value }) => compactIdentifierValue(value).toUpperCase()), ...words].find(
    (one) => one.length === proven.length && asDigits(one) === asDigits(proven),
  );
  return Array.from(proven, (character, index) => {
    const other = printed?.charAt(index) ?? '';
    return ALIKE_IN_CHECK.test(character + other) ? other : character;
  }).join('');
}

function asDigits(value: string): string {
  return compactIdentifierValue(value)
    .toUpperCase()
    .replace(/[A-Z]/g, (letter) => LIKE_DIGITS[letter] ?? letter);
}

import type { Finding, MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type {
  PreviewAmount,
  PreviewDate,
  PreviewFact,
  PreviewIdentifier,
} from '@korvano/shared/metadata/records/metadata-preview.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { findFactValue, firstText } from '../display-rules.ts';
import type { PreviewedDocument } from '../preview-options.ts';
import type { Intent } from './completeness-rules.ts';

/** What a preview has settled when its completeness is judged. */
export interface CompletenessInput {
  readonly document: PreviewedDocument;
  readonly metadataCore: MetadataCore;
  readonly ownerName: string;
  readonly ownerDecision: Finding | null;
  readonly primaryLocation: string;
  readonly locationDecision: MetadataCore['locationDecision'];
  readonly facts: readonly PreviewFact[];
  /** The primary one alone: further identifiers belong to other things. */
  readonly identifiers: readonly PreviewIdentifier[];
  readonly financials: readonly PreviewAmount[];
  readonly importantDates: readonly PreviewDate[];
  readonly documentProfile: MetadataCore['documentProfile'];
  /** The fields that hold a person's value. */
  readonly confirmedFields: ReadonlySet<string>;
}

export interface CompletenessContext extends CompletenessInput {
  readonly documentProfile: NonNullable<MetadataCore['documentProfile']>;
  /** Everything that the document says of itself. */
  readonly texts: readonly string[];
}

const GENERIC_PROFILE = { id: 'generic_document', label: 'General Document' };

const INTENT_WORDS: Readonly<Record<Intent, RegExp>> = {
  financialIntent: phrases(
    'amount|total|premium|invoice|receipt|bill|fee|payment|tax paid|deduction|contribution|challan',
  ),
  issueDateIntent: phrases(
    'issue date|issued on|date of issue|effective from|generated on|printed on|printed from|prepared on|signed date',
    'signed on|filed on|filed date|dated',
  ),
  expiryDateIntent: phrases(
    'expiry|expires|expiration|valid till|valid until|valid through|renew by|renewal due',
  ),
};

export function buildCompletenessContext(input: CompletenessInput): CompletenessContext {
  const { document, metadataCore: core, locationDecision, facts, identifiers } = input;
  const ownerName =
    input.ownerName ||
    firstText(core.ownerName) ||
    findFactValue(facts, ['owner_name', 'person_name', 'owner / subject', 'person name']);
  const texts = [
    document.rawText,
    document.docType,
    core.documentTitle,
    core.documentSubtype,
    document.providerName,
    core.ownerName,
    ownerName,
    input.primaryLocation,
    locationDecision?.selected?.value,
    ...identifiers.map(({ label, value }) => `${label} ${value}`),
    ...facts.map(({ factKey, label, value }) => `${factKey} ${label} ${value}`),
  ];
  return {
    ...input,
    ownerName,
    documentProfile: input.documentProfile ?? GENERIC_PROFILE,
    texts: texts.map(textOf).filter(Boolean),
  };
}

/** Whether the document's own wording speaks of money, of an issue or of an expiry. */
export function hasIntent(intent: Intent, context: CompletenessContext): boolean {
  const hasAmount = intent === 'financialIntent' && context.financials.some(({ value }) => value);
  return hasAmount || mentions(context, INTENT_WORDS[intent]);
}

export function mentions({ texts }: CompletenessContext, words: RegExp): boolean {
  return texts.some((text) => words.test(text));
}

/** Whole words, whatever stands between those of one phrase. */
export function phrases(...lists: readonly string[]): RegExp {
  const words = lists.join('|').replaceAll(' ', '[^a-z0-9]+');
  return new RegExp(`(?<![a-z0-9])(?:${words})(?![a-z0-9])`, 'i');
}

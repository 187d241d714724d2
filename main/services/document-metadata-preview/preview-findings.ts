import type {
  Finding,
  LocationDecision,
  MetadataCore,
  PartyDecision,
} from '@korvano/shared/metadata/notes.ts';
import type { PreviewIdentifier } from '@korvano/shared/metadata/records/metadata-preview.ts';
import type { StoredTitleResolution } from '@korvano/shared/metadata/titles/stored-title.ts';
import type { PreviewedDocument } from './preview-options.ts';

/** What a preview settled about one document, from which its rows are written. Texts are empty where nothing is known. */
export interface PreviewFindings {
  readonly document: PreviewedDocument;
  readonly core: MetadataCore;
  readonly title: StoredTitleResolution;
  readonly subtype: string;
  readonly docType: string;
  readonly providerName: string;
  readonly authorName: string;
  readonly fileType: string;
  readonly people: PeopleFindings;
  readonly identifier: PreviewIdentifier | null;
  readonly identifierValue: string;
  readonly location: string;
  readonly locationDecision: LocationDecision;
  readonly profileId: string;
  /** What proves the value, given the names that its fact may have. */
  readonly evidenceFor: (value: string, ...names: readonly string[]) => string;
}

export interface PeopleFindings {
  readonly ownerName: string;
  readonly ownerDecision: Finding | null;
  readonly partyDecision: PartyDecision;
  readonly partyDisplay: string;
  /** The document's own parties. */
  readonly displayed: readonly Finding[];
  /** Relatives, nominees and beneficiaries, each with a field of their own. */
  readonly relatives: readonly Finding[];
}

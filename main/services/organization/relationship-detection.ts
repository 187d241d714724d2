import { judgeDocumentPair, type PairJudgement } from '@korvano/shared/duplicates/document-comparison.ts';
import { UNMEASURED_VERSION_SCORE } from '@korvano/shared/duplicates/duplicate-groups.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { OrganizationRepository } from '../../store/organization-repository.ts';
import { ComparedDocument } from './compared-document.ts';
import type { DocumentJudge, StoredSide } from './document-judge.ts';
import type { DiscoveryOptions, IdentifierDiscovery } from './identifier-discovery.ts';
import { refreshIdentifierHints } from './identifier-hints.ts';
import {
  hasUserDecision,
  isUserConfirmedRelationship,
  type Relation,
  relationTypeForVerdict,
  removeAutomaticRelationships,
  symmetricRelation,
  versionRelation,
} from './relationship-rules.ts';
import { recordWithheldDuplicates, type WithheldPair } from './withheld-duplicates.ts';

export interface DetectionParts {
  readonly store: DocumentStoreService;
  readonly judge: DocumentJudge;
  readonly discovery: IdentifierDiscovery;
}

/** How a pair was found. */
type Signal = 'shared_identifier' | 'doc_type_and_provider';

const VERSION_CANDIDATES = 40;
const MAX_RELATIONSHIPS = 10_000;

/**
 * Finds the copies and versions of one document and stores them. A pair that a person decided is passed over. Nothing
 * written here asks for relationships to be worked out again.
 */
export class RelationshipDetection {
  readonly #parts: DetectionParts;

  constructor(parts: DetectionParts) {
    this.#parts = parts;
  }

  /** Joins the documents whose files are the same byte by byte, and parts those whose files no longer are. */
  detectExactDuplicates(documentId: string): void {
    const { store } = this.#parts;
    const sha256 = store.getListedDocument(documentId)?.sha256 ?? '';
    const outdated = this.#repository
      .listDocumentRelationships(documentId, MAX_RELATIONSHIPS)
      .filter(
        (row) =>
          row.relationType === 'duplicate_exact' &&
          !isUserConfirmedRelationship(row) &&
          store.getListedDocument(row.relatedDocument.id)?.sha256 !== sha256,
      );
    if (outdated.length > 0) this.#repository.removeRelationships(outdated.map(({ id }) => id));
    for (const { id } of store.listDocumentsBySha(sha256, documentId))
      if (!hasUserDecision(this.#repository, documentId, id))
        this.#repository.upsertDocumentRelationship({
          ...symmetricRelation(documentId, id, 'duplicate_exact'),
          score: 1,
          reasonJson: { reason: 'matching_sha256', sha256 },
        });
  }

  /** Judges the documents that may be the same record, and notes down which were found to be others. */
  async detectDuplicatesByIdentifier(
    documentId: string,
    limit: number,
    options: DiscoveryOptions = {},
  ): Promise<void> {
    const { store, discovery } = this.#parts;
    const subject = this.#subject(documentId);
    const document = (await subject.now())?.document;
    if (!document) return;
    if (!options.cursor) refreshIdentifierHints(store, document);
    const withheld: WithheldPair[] = [];
    const joined: string[] = [];
    for (const candidateId of discovery.identifierCandidates(documentId, limit, options)) {
      const source = await subject.now();
      if (!source) return;
      if (hasUserDecision(this.#repository, documentId, candidateId)) {
        discovery.counters.userDecided += 1;
        continue;
      }
      const judgement = this.#judge(source, candidateId);
      if (!judgement) continue;
      const { verdict, reason } = judgement;
      if (verdict === 'duplicate' || verdict === 'version') {
        this.#join(documentId, candidateId, judgement, 'shared_identifier');
        joined.push(candidateId);
      } else {
        this.#keepApart(documentId, candidateId);
        withheld.push({ otherDocumentId: candidateId, verdict, reason });
      }
    }
    if (await subject.now()) recordWithheldDuplicates(store, documentId, withheld, joined);
  }

  /** Versions without a number in common: papers of one type from one issuer. */
  async detectVersionCandidates(documentId: string): Promise<void> {
    const subject = this.#subject(documentId);
    const document = (await subject.now())?.document;
    if (!document) return;
    const candidates = this.#repository.listDocumentsByDocTypeProvider(
      document.docType ?? '',
      document.providerName ?? '',
      documentId,
      VERSION_CANDIDATES,
    );
    for (const { id: candidateId } of candidates) {
      const source = await subject.now();
      if (!source) return;
      if (hasUserDecision(this.#repository, documentId, candidateId)) continue;
      const judgement = this.#judge(source, candidateId);
      if (judgement?.verdict === 'version')
        this.#write(documentId, candidateId, judgement, 'doc_type_and_provider');
      else removeAutomaticRelationships(this.#repository, documentId, candidateId, ['version_of']);
    }
  }

  /** A restore replaces it: taken at each use. */
  get #repository(): OrganizationRepository {
    return this.#parts.store.getOrganizationRepository();
  }

  #subject(documentId: string): ComparedDocument {
    return new ComparedDocument(this.#parts.store, this.#parts.judge, documentId);
  }

  /** Nothing when the candidate is gone. */
  #judge(source: StoredSide, candidateId: string): PairJudgement | null {
    const candidate = this.#parts.store.getDocument(candidateId);
    return candidate && judgeDocumentPair(source, this.#parts.judge.pairSide(candidate));
  }

  #join(documentId: string, candidateId: string, judgement: PairJudgement, signal: Signal): void {
    const { counters } = this.#parts.discovery;
    const earlier = this.#repository
      .listRelationshipsBetween(documentId, candidateId)
      .find(({ relationType }) => relationType === 'duplicate_near' || relationType === 'version_of');
    const relation = this.#write(documentId, candidateId, judgement, signal);
    counters.written += 1;
    if (!earlier) counters.added += 1;
    else if (
      earlier.relationType !== relation.relationType ||
      earlier.sourceDocumentId !== relation.sourceDocumentId
    )
      counters.changed += 1;
  }

  #keepApart(documentId: string, candidateId: string): void {
    const { counters } = this.#parts.discovery;
    counters.rejected += 1;
    counters.removed += removeAutomaticRelationships(this.#repository, documentId, candidateId, [
      'duplicate_near',
      'version_of',
    ]);
  }

  #write(documentId: string, candidateId: string, judgement: PairJudgement, signal: Signal): Relation {
    const { verdict, reason, anchor, contentSimilarity, newer } = judgement;
    const isVersion = relationTypeForVerdict(verdict) === 'version_of';
    const { directionKnown, ...relation } = isVersion
      ? versionRelation(documentId, candidateId, newer)
      : { ...symmetricRelation(documentId, candidateId, 'duplicate_near'), directionKnown: true };
    const { sourceDocumentId, targetDocumentId, relationType } = relation;
    const repository = this.#repository;
    repository.runInTransaction(() => {
      if (isVersion) repository.removeReverseRelationship(sourceDocumentId, targetDocumentId, relationType);
      repository.upsertDocumentRelationship({
        ...relation,
        score: isVersion ? (contentSimilarity ?? UNMEASURED_VERSION_SCORE) : 1,
        reasonJson: {
          reason,
          confirmingAnchor: anchor ?? reason,
          contentSimilarity,
          directionKnown,
          signal,
        },
      });
    });
    return relation;
  }
}

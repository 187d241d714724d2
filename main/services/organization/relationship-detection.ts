import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import {
  comparedTextOf,
  judgeDocumentPair,
  type PairJudgement,
} from '@korvano/shared/duplicates/document-comparison.ts';
import { versionScore } from '@korvano/shared/duplicates/duplicate-groups.ts';
import { takeInTurns, WorkInTurns } from '../../background/work-in-turns.ts';
import { vaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { OrganizationRepository } from '../../store/organization-repository.ts';
import { startComparing } from './compare-long-texts.ts';
import type { DocumentJudge } from './document-judge.ts';
import { type ComparedPaper, noteHeldBills } from './held-bills.ts';
import type { DiscoveryOptions, IdentifierDiscovery } from './identifier-discovery.ts';
import { refreshIdentifierHints } from './identifier-hints.ts';
import { pairMatch } from './pair-match.ts';
import { readRepeatedly } from './read-repeatedly.ts';
import {
  hasUserDecision,
  isUserConfirmedRelationship,
  type Relation,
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
/** A file may be held thousands of times: each copy is joined to the first ones, and by them to all the others. */
const JOINED_COPIES = 10;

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
    const repository = this.#repository;
    const sha256 = store.getListedDocument(documentId)?.sha256;
    if (!sha256) return;
    repository.runInPassing(() => {
      const outdated = repository
        .listOutdatedCopies(documentId)
        .filter((row) => !isUserConfirmedRelationship(row));
      if (outdated.length > 0) repository.removeRelationships(outdated.map(({ id }) => id));
      for (const id of repository.listFirstCopyIds(sha256, documentId, JOINED_COPIES))
        if (!hasUserDecision(repository, documentId, id))
          repository.upsertDocumentRelationship({
            ...symmetricRelation(documentId, id, 'duplicate_exact'),
            score: 1,
            reasonJson: { reason: 'matching_sha256', sha256 },
          });
    });
  }

  /** Judges the documents that may be the same record, and notes down which were found to be others. */
  async detectDuplicatesByIdentifier(
    documentId: string,
    limit: number,
    options: DiscoveryOptions = {},
  ): Promise<void> {
    const { store, discovery } = this.#parts;
    if (!options.cursor) await this.#makeFindable(documentId);
    const withheld: WithheldPair[] = [];
    const joined: string[] = [];
    const compared: ComparedPaper[] = [];
    const isDone = await this.#judgeEach(
      documentId,
      discovery.identifierCandidates(documentId, limit, options),
      (candidateId, judgement) => {
        const isCopy = judgement !== 'decided' && judgement.verdict === 'duplicate';
        compared.push({
          id: candidateId,
          partId: isCopy ? partOf(judgement, documentId, candidateId) : null,
        });
        if (judgement === 'decided') discovery.counters.userDecided += 1;
        else if (judgement.verdict === 'duplicate' || judgement.verdict === 'version') {
          this.#join(documentId, candidateId, judgement);
          joined.push(candidateId);
        } else {
          this.#keepApart(documentId, candidateId);
          const { verdict, reason } = judgement;
          const partDocumentId = partOf(judgement, documentId, candidateId);
          withheld.push({ otherDocumentId: candidateId, verdict, reason, partDocumentId });
        }
      },
    );
    if (!isDone) return;
    this.#repository.runInPassing(() => recordWithheldDuplicates(store, documentId, withheld, joined));
    await noteHeldBills(store, documentId, compared);
  }

  /** Versions without a number in common: renewed papers, and those of one type from one issuer. */
  async detectVersionCandidates(documentId: string): Promise<void> {
    const document = this.#parts.store.getListedDocument(documentId);
    if (!document) return;
    const { docType, providerName } = document;
    const ofIssuer = providerName
      ? this.#repository.listMatchingIds(documentId, 'type and issuer', VERSION_CANDIDATES)
      : this.#repository.listLatestIdsOfType(docType ?? '', documentId, VERSION_CANDIDATES);
    const candidates = new Set([...this.#repository.listRenewalIds(documentId), ...ofIssuer]);
    await this.#judgeEach(documentId, candidates.values(), (candidateId, judgement) => {
      if (judgement === 'decided') return;
      if (judgement.verdict === 'version')
        this.#write(documentId, candidateId, judgement, 'doc_type_and_provider');
      else removeAutomaticRelationships(this.#repository, documentId, candidateId, ['version_of']);
    });
  }

  /** A restore replaces it: taken at each use. */
  get #repository(): OrganizationRepository {
    return this.#parts.store.getOrganizationRepository();
  }

  /** So that documents which come later find this one. The keys are made of the hints too. */
  async #makeFindable(documentId: string): Promise<void> {
    const { store } = this.#parts;
    const steps: readonly ((document: DocumentRecord) => void)[] = [
      (document) => refreshIdentifierHints(store, document),
      ({ rawText }) => this.#repository.indexMatchKeys(documentId, rawText),
    ];
    const turns = new WorkInTurns();
    const readDocument = readRepeatedly(store);
    for (const step of steps) {
      await turns.pause();
      if (!store.hasVaultKey()) throw vaultLockedError();
      const document = readDocument(documentId);
      if (document) this.#repository.runInPassing(() => step(document));
    }
  }

  /**
   * Hands each candidate that is still there to `settle`, with the judgement of the pair as both are now. Tells whether all
   * were handed over; otherwise the document itself is gone.
   */
  #judgeEach(
    documentId: string,
    candidateIds: Iterator<string | null>,
    settle: (candidateId: string, judgement: PairJudgement | 'decided') => void,
  ): Promise<boolean> {
    const { store, judge } = this.#parts;
    const readDocument = readRepeatedly(store);
    const compareTexts = startComparing();
    return takeInTurns(afterPreparing(candidateIds), {
      inTransaction: (work) => this.#repository.runInPassing(work),
      prepare: () => {
        const document = readDocument(documentId);
        return document && { sha256: document.sha256, source: judge.pairSide(document) };
      },
      step: ({ source, sha256 }, candidateId, isLate) => {
        const document = candidateId && readDocument(candidateId);
        if (!document) return undefined;
        if (sha256 && document.sha256 === sha256 && !isJoined(this.#repository, documentId, candidateId))
          return undefined;
        if (isLate()) return 'later';
        const candidate = judge.pairSide(document);
        if (isLate()) return 'later';
        if (hasUserDecision(this.#repository, documentId, candidateId)) return settle(candidateId, 'decided');
        const comparison = compareTexts(comparedTextOf(source), comparedTextOf(candidate));
        if (comparison instanceof Promise) return comparison;
        return settle(candidateId, judgeDocumentPair(source, candidate, comparison));
      },
    });
  }

  #join(documentId: string, candidateId: string, judgement: PairJudgement): void {
    const { counters } = this.#parts.discovery;
    const earlier = this.#repository
      .listRelationshipsBetween(documentId, candidateId)
      .find(({ relationType }) => relationType === 'duplicate_near' || relationType === 'version_of');
    const relation = this.#write(documentId, candidateId, judgement, 'shared_identifier');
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
    const { verdict, reason, anchor, contentSimilarity, newer, successor, leftFields, rightFields } =
      judgement;
    const isVersion = verdict === 'version';
    const { directionKnown, ...relation } = isVersion
      ? versionRelation(documentId, candidateId, newer)
      : { ...symmetricRelation(documentId, candidateId, 'duplicate_near'), directionKnown: true };
    const { sourceDocumentId, targetDocumentId, relationType } = relation;
    const targetSide = targetDocumentId === documentId ? 'left' : 'right';
    if (isVersion)
      this.#repository.removeReverseRelationship(sourceDocumentId, targetDocumentId, relationType);
    this.#repository.upsertDocumentRelationship({
      ...relation,
      score: isVersion ? versionScore(judgement) : 1,
      reasonJson: {
        reason,
        confirmingAnchor: anchor ?? reason,
        contentSimilarity,
        directionKnown,
        signal,
        partDocumentId: partOf(judgement, documentId, candidateId),
        ...(isVersion && { succeeds: successor === targetSide }),
      },
    });
    // Whoever lists them need not read them again.
    this.#repository.keepVerdict(relationType, [sourceDocumentId, targetDocumentId], {
      anchor: anchor ?? (isVersion ? null : reason),
    });
    pairMatch(this.#repository, [documentId, candidateId], (id) => ({
      fields: id === documentId ? leftFields : rightFields,
      name: this.#parts.store.getListedDocument(id)?.originalName ?? '',
    }));
    return relation;
  }
}

function partOf({ part }: PairJudgement, leftId: string, rightId: string): string | null {
  return part && (part === 'left' ? leftId : rightId);
}

/** What is compared with the candidates may have to come from the disk: a turn may end with that. */
function* afterPreparing(candidateIds: Iterator<string | null>): Generator<string | null> {
  yield null;
  for (let next = candidateIds.next(); !next.done; next = candidateIds.next()) yield next.value;
}

function isJoined(repository: OrganizationRepository, oneId: string, otherId: string): boolean {
  return repository.listRelationshipsBetween(oneId, otherId).length > 0;
}

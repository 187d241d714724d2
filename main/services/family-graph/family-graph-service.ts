import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { memberOf } from '@korvano/shared/json/records.ts';
import { normalizeTrustedMetadataContent } from '@korvano/shared/metadata/trusted-metadata.ts';
import type { FamilyRoleHint, FamilyRoles } from '../../domain/family-graph-metadata-context.ts';
import {
  comparableName,
  type FamilyRelation,
  normalizeName,
  RELATION_FIELDS,
} from '../../domain/family-names.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { FamilyPerson, FamilyRelationship, FamilyRepository } from '../../store/family-repository.ts';

export interface PersonNetwork {
  readonly people: readonly Pick<FamilyPerson, 'id' | 'displayName'>[];
  readonly relationships: readonly FamilyRelationship[];
}

const OWNER = 'ownerName';
const MAX_RELATIONSHIPS = 500;
const MAX_PEOPLE = 500;
const RELATIONSHIPS_OF_ONE = 200;
const MAX_DEPTH = 3;

/**
 * The people whom documents name and how they are related, as a person confirmed it on each document. A relationship holds
 * as long as its document still says so; a corrected name ends it.
 */
export class FamilyGraphService implements FamilyRoles {
  readonly #store: DocumentStoreService;

  constructor(documentStoreService: DocumentStoreService) {
    this.#store = documentStoreService;
  }

  /** What other documents tell of an owner and somebody of these names. Nothing when the pair is too common to tell. */
  suggestRoles({
    ownerCandidate,
    relatedCandidate,
    excludeDocumentId,
  }: Parameters<FamilyRoles['suggestRoles']>[0]): FamilyRoleHint[] {
    const [owner, related] = [comparableName(ownerCandidate), comparableName(relatedCandidate)];
    if (!owner || !related) return [];
    const found = this.#family.listRelationshipsByNames(
      owner,
      related,
      excludeDocumentId,
      MAX_RELATIONSHIPS + 1,
    );
    if (found.length > MAX_RELATIONSHIPS) return [];
    return found
      .filter((relationship) => this.#isInForce(relationship))
      .map(({ relation, sourceDocumentId }) => ({
        relation: relation as FamilyRelation,
        sourceDocumentId,
        source: 'confirmed_family_graph',
        evidenceOnly: false,
        requiresDocumentEvidence: true,
      }));
  }

  /** Keeps the relationship that a reviewed document shows. The same one is kept once. */
  confirmFromReviewedDocument({
    documentId,
    relation,
  }: {
    readonly documentId: string;
    readonly relation: string;
  }): FamilyRelationship {
    const role = Object.hasOwn(RELATION_FIELDS, relation)
      ? RELATION_FIELDS[relation as FamilyRelation]
      : null;
    if (!role || role === 'childName') throw new Error('Unsupported relationship.');
    const family = this.#family;
    if (!this.#store.getListedDocument(documentId)?.reviewedAt)
      throw new Error('Review the document before confirming a relationship.');
    const owner = this.confirmedField(documentId, OWNER);
    const related = this.confirmedField(documentId, role);
    if (!owner || !related || comparableName(owner) === comparableName(related))
      throw new Error('Confirm two distinct people in the reviewed document first.');
    const id = family.runInTransaction(() => {
      const now = new Date().toISOString();
      const relationship = {
        relation,
        sourceDocumentId: documentId,
        subjectId: this.#personFor(documentId, OWNER, owner, now),
        objectId: this.#personFor(documentId, role, related, now),
      };
      return family.findRelationship(relationship) ?? family.addRelationship(relationship, now);
    });
    return family.getRelationship(id) as FamilyRelationship;
  }

  getRelationship(id: string): FamilyRelationship | null {
    return this.#family.getRelationship(id) ?? null;
  }

  /** Of live documents, newest first; only those that hold unless the revoked ones are asked for. */
  listRelationships({
    documentId = null,
    includeRevoked = false,
  }: {
    readonly documentId?: string | null;
    readonly includeRevoked?: boolean;
  } = {}): FamilyRelationship[] {
    const listed = this.#family.listRelationships(MAX_RELATIONSHIPS, documentId, includeRevoked);
    return includeRevoked ? listed : listed.filter((relationship) => this.#isInForce(relationship));
  }

  /** Makes one person of two who were named on different documents. */
  confirmSamePerson({
    personId,
    samePersonId,
  }: {
    readonly personId: string;
    readonly samePersonId: string;
  }): string {
    if (!personId || !samePersonId || personId === samePersonId)
      throw new Error('Choose two distinct people.');
    const family = this.#family;
    family.runInTransaction(() => {
      if (!family.getPerson(personId) || !family.getPerson(samePersonId))
        throw new Error('Person not found.');
      if (family.areRelated(personId, samePersonId))
        throw new Error(
          'These people have a recorded relationship; correct that relationship before merging.',
        );
      family.mergePeople(personId, samePersonId, new Date().toISOString());
    });
    return personId;
  }

  revokeRelationship(id: string): boolean {
    return this.#family.revokeRelationship(id, new Date().toISOString());
  }

  listPeople(limit = 100): FamilyPerson[] {
    return this.#family.listPeople(limitWithin(limit, 100, MAX_PEOPLE));
  }

  /** Everybody within so many steps of the person; null for somebody whom no live document names. */
  getPersonNetwork(personId: string, depth = 2): PersonNetwork | null {
    const family = this.#family;
    if (!family.isNamedByLiveDocument(personId)) return null;
    const people = new Set([personId]);
    const relationships = new Map<string, FamilyRelationship>();
    let level = [personId];
    for (let step = limitWithin(depth, 2, MAX_DEPTH); step > 0 && level.length > 0; step--) {
      const known = people.size;
      for (const relationship of level
        .flatMap((id) => family.listRelationshipsOf(id, RELATIONSHIPS_OF_ONE))
        .filter((found) => this.#isInForce(found))) {
        relationships.set(relationship.id, relationship);
        for (const id of [relationship.subjectId, relationship.objectId])
          if (people.size < MAX_PEOPLE) people.add(id);
      }
      level = [...people].slice(known);
    }
    return {
      people: [...people].flatMap((id) => {
        const person = family.getPerson(id);
        return person ? [{ id, displayName: person.displayName }] : [];
      }),
      relationships: [...relationships.values()],
    };
  }

  deletePerson(personId: string): boolean {
    return this.#family.deletePerson(personId);
  }

  clearGraph(): void {
    this.#family.clear();
  }

  /** The name that a person confirmed for the field of the document; empty when there is none. */
  confirmedField(documentId: string, field: string): string {
    const stored = this.#store.annotationOf(documentId, 'trusted_metadata_v1');
    const trusted = normalizeTrustedMetadataContent(stored, new Date());
    return trusted?.active ? normalizeName(memberOf(trusted.fields, field)?.value) : '';
  }

  get #family(): FamilyRepository {
    if (!this.#store.isDatabaseReady())
      throw new Error('Unlock the vault before accessing family relationships.');
    return this.#store.repositories.family;
  }

  /** Whoever fills the role already, while the name is the same; else somebody new, and what was shown of the other ends. */
  #personFor(documentId: string, role: string, confirmedName: string, now: string): string {
    const nameKey = comparableName(confirmedName);
    const earlier = this.#family.getRole(documentId, role);
    if (earlier && comparableName(earlier.confirmedName) === nameKey) return earlier.personId;
    const personId = this.#family.addPerson(confirmedName, now);
    this.#family.setRole({ documentId, role, personId, confirmedName, nameKey }, now);
    if (earlier) this.#family.revokeShownBy(documentId, earlier.personId, now);
    return personId;
  }

  #isInForce({
    relation,
    sourceDocumentId,
    subjectName,
    objectName,
    revokedAt,
  }: FamilyRelationship): boolean {
    const role = RELATION_FIELDS[relation as FamilyRelation];
    return (
      revokedAt === null &&
      comparableName(this.confirmedField(sourceDocumentId, OWNER)) === comparableName(subjectName) &&
      comparableName(this.confirmedField(sourceDocumentId, role)) === comparableName(objectName)
    );
  }
}

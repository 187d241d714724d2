/*
 * Stores people, the roles in which documents name them, and the relationships that documents show
 * between them. A role ties a person to a document under the name confirmed there; a relationship
 * ties two people to its source document. Reads of relationships share one SELECT, which takes the
 * names from the roles of that document. Lists show live documents only, and revoking sets a date
 * instead of deleting the row. Most writes are single statements, so a caller that combines them,
 * as for a merge, wraps them in `runInTransaction`.
 */
import { randomUUID } from 'node:crypto';
import type { DatabaseHandle } from './db/database-handle.ts';

/** A relation between two people as a document showed it, with their names as they were confirmed there. */
export interface FamilyRelationship {
  readonly id: string;
  readonly relation: string;
  readonly sourceDocumentId: string;
  readonly subjectId: string;
  readonly subjectName: string;
  readonly objectId: string;
  readonly objectName: string;
  readonly confirmedAt: string;
  /**
   * Null while the relationship holds. A revoked one keeps its row and can still be read by id.
   */
  readonly revokedAt: string | null;
}

export interface FamilyPerson {
  readonly id: string;
  readonly displayName: string;
  readonly createdAt: string;
}

export interface DocumentRole {
  readonly documentId: string;
  readonly role: string;
  readonly personId: string;
  readonly confirmedName: string;
  /**
   * Compared for equality by `listRelationshipsByNames`, so keys must be made the same way when
   * storing and when searching.
   */
  readonly nameKey: string;
}

type NewRelationship = Pick<FamilyRelationship, 'relation' | 'sourceDocumentId' | 'subjectId' | 'objectId'>;

/**
 * The subject's name comes from the document's 'ownerName' role. The object's comes from
 * 'spouseName' for the relation 'spouse' and from 'parentGuardianName' for any other. Where the
 * document lacks that role, the LEFT JOIN gives null and the person's display name is shown.
 * Trashed documents are not filtered here: each list adds that condition itself.
 */
const SELECT = `
  SELECT link.id, link.relation, link.source_document_id AS sourceDocumentId, link.subject_id AS subjectId,
    COALESCE(owner.confirmed_name, subject.display_name) AS subjectName, link.object_id AS objectId,
    COALESCE(related.confirmed_name, object.display_name) AS objectName, link.confirmed_at AS confirmedAt,
    link.revoked_at AS revokedAt
  FROM family_relationships link
  JOIN documents d ON d.id = link.source_document_id
  JOIN family_people subject ON subject.id = link.subject_id
  JOIN family_people object ON object.id = link.object_id
  LEFT JOIN family_document_roles owner
    ON owner.document_id = link.source_document_id AND owner.role = 'ownerName'
  LEFT JOIN family_document_roles related ON related.document_id = link.source_document_id
    AND related.role = CASE link.relation WHEN 'spouse' THEN 'spouseName' ELSE 'parentGuardianName' END`;
/**
 * The row id settles the order of relationships confirmed at the same moment. The limit is the
 * last placeholder, so it must be bound last.
 */
const NEWEST_FIRST = 'ORDER BY link.confirmed_at DESC, link.rowid DESC LIMIT ?';

/** The people whom documents name and how they are related, as a person confirmed it. */
export class FamilyRepository {
  readonly #db: DatabaseHandle;

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  runInTransaction<Result>(work: () => Result): Result {
    return this.#db.transaction(work);
  }

  getRelationship(id: string): FamilyRelationship | undefined {
    return this.#db.get(`${SELECT} WHERE link.id = ?`, id);
  }

  /** Of live documents, or of one of them; without those that were revoked unless told otherwise. */
  listRelationships(limit: number, documentId: string | null, includeRevoked: boolean): FamilyRelationship[] {
    // A 1 in the first placeholder lets revoked rows through; the flag becomes a number because
    // SQLite has no boolean type. A null document id makes COALESCE compare the column with
    // itself, which is true for every row.
    return this.#db.all(
      `${SELECT} WHERE d.deleted_at IS NULL AND (? OR link.revoked_at IS NULL)
         AND COALESCE(?, link.source_document_id) = link.source_document_id ${NEWEST_FIRST}`,
      Number(includeRevoked),
      documentId,
      limit,
    );
  }

  /** Those in which the person stands on either side. */
  listRelationshipsOf(personId: string, limit: number): FamilyRelationship[] {
    return this.#db.all(
      `${SELECT} WHERE d.deleted_at IS NULL AND link.revoked_at IS NULL AND ? IN (link.subject_id, link.object_id)
       ${NEWEST_FIRST}`,
      personId,
      limit,
    );
  }

  /** Those that other documents show between an owner and somebody of these names. */
  listRelationshipsByNames(
    ownerKey: string,
    relatedKey: string,
    exceptDocumentId: string | null,
    limit: number,
  ): FamilyRelationship[] {
    // Comparing the name keys drops relationships whose document lacks one of the two roles, since
    // null equals nothing: the display name does not stand in here. COALESCE is needed for a null
    // exception, because `<> NULL` is never true and would empty the list.
    return this.#db.all(
      `${SELECT} WHERE d.deleted_at IS NULL AND link.revoked_at IS NULL AND owner.name_key = ?
         AND related.name_key = ? AND link.source_document_id <> COALESCE(?, '') ${NEWEST_FIRST}`,
      ownerKey,
      relatedKey,
      exceptDocumentId,
      limit,
    );
  }

  /**
   * Direction counts: the same two people with subject and object swapped are not a match. Revoked
   * rows are passed over, so a relationship that was revoked and is confirmed again is not found
   * here.
   */
  findRelationship({ relation, sourceDocumentId, subjectId, objectId }: NewRelationship): string | undefined {
    return this.#db.value(
      `SELECT id FROM family_relationships WHERE source_document_id = ? AND subject_id = ? AND object_id = ?
         AND relation = ? AND revoked_at IS NULL`,
      sourceDocumentId,
      subjectId,
      objectId,
      relation,
    );
  }

  /**
   * Does not look for an equal relationship first; `findRelationship` answers that.
   */
  addRelationship({ relation, sourceDocumentId, subjectId, objectId }: NewRelationship, now: string): string {
    const id = randomUUID();
    this.#db.run(
      `INSERT INTO family_relationships (id, subject_id, object_id, relation, source_document_id, confirmed_at)
       VALUES (?, ?, ?, ?, ?, ?)`,
      id,
      subjectId,
      objectId,
      relation,
      sourceDocumentId,
      now,
    );
    return id;
  }

  /** False when there was nothing left to revoke. */
  revokeRelationship(id: string, now: string): boolean {
    // The condition on `revoked_at` keeps the date of the first revocation: a second call changes
    // no row and gives false.
    const revoked = this.#db.run(
      'UPDATE family_relationships SET revoked_at = ? WHERE id = ? AND revoked_at IS NULL',
      now,
      id,
    );
    return revoked.changes > 0;
  }

  /** What the document showed of a person whom it no longer names. */
  revokeShownBy(documentId: string, personId: string, now: string): void {
    // Limited to one document: the same relationship shown by another document stays in force.
    this.#db.run(
      `UPDATE family_relationships SET revoked_at = ?
       WHERE source_document_id = ? AND ? IN (subject_id, object_id) AND revoked_at IS NULL`,
      now,
      documentId,
      personId,
    );
  }

  getRole(documentId: string, role: string): DocumentRole | undefined {
    return this.#db.get(
      `SELECT document_id AS documentId, role, person_id AS personId, confirmed_name AS confirmedName,
         name_key AS nameKey FROM family_document_roles WHERE document_id = ? AND role = ?`,
      documentId,
      role,
    );
  }

  /** One person for each role of a document: another one takes the place. */
  setRole({ documentId, role, personId, confirmedName, nameKey }: DocumentRole, now: string): void {
    // REPLACE removes the row that conflicts on a unique key before it inserts, so the whole role
    // is written anew, including its date.
    this.#db.run(
      `INSERT OR REPLACE INTO family_document_roles (document_id, role, person_id, confirmed_name, name_key, confirmed_at)
       VALUES (?, ?, ?, ?, ?, ?)`,
      documentId,
      role,
      personId,
      confirmedName,
      nameKey,
      now,
    );
  }

  /**
   * Makes a new person each time, even for a display name that is already there.
   */
  addPerson(displayName: string, now: string): string {
    const id = randomUUID();
    this.#db.run(
      'INSERT INTO family_people (id, display_name, created_at, updated_at) VALUES (?, ?, ?, ?)',
      id,
      displayName,
      now,
      now,
    );
    return id;
  }

  getPerson(id: string): FamilyPerson | undefined {
    return this.#db.get(
      'SELECT id, display_name AS displayName, created_at AS createdAt FROM family_people WHERE id = ?',
      id,
    );
  }

  /** Those whom live documents name, newest first. */
  listPeople(limit: number): FamilyPerson[] {
    // EXISTS rather than a join lists a person once, however many roles or documents name them.
    return this.#db.all(
      `SELECT person.id, person.display_name AS displayName, person.created_at AS createdAt FROM family_people person
       WHERE EXISTS (SELECT 1 FROM family_document_roles role JOIN documents d ON d.id = role.document_id
         WHERE role.person_id = person.id AND d.deleted_at IS NULL)
       ORDER BY person.created_at DESC, person.rowid DESC LIMIT ?`,
      limit,
    );
  }

  isNamedByLiveDocument(personId: string): boolean {
    return (
      this.#db.get(
        `SELECT 1 FROM family_document_roles role JOIN documents d ON d.id = role.document_id
         WHERE role.person_id = ? AND d.deleted_at IS NULL`,
        personId,
      ) !== undefined
    );
  }

  /** Whether a relationship joins the two, revoked or not. */
  areRelated(oneId: string, otherId: string): boolean {
    // Each id must be on one side of the same row: a row joining x and z does not relate x and y.
    // After a merge such a row would join a person to themselves, and that holds for a revoked one
    // too.
    return (
      this.#db.get(
        'SELECT 1 FROM family_relationships WHERE ? IN (subject_id, object_id) AND ? IN (subject_id, object_id)',
        oneId,
        otherId,
      ) !== undefined
    );
  }

  /** Makes one person of two, who keeps the first one's name. */
  mergePeople(keptId: string, mergedId: string, now: string): void {
    // The ids must differ, or the last statement deletes the person to be kept. Roles and
    // relationships move first, because deleting a person takes along those that still point to
    // them. There is no transaction here: a failure between the statements would leave the merge
    // half done unless the caller runs it in one.
    this.#db.run('UPDATE family_document_roles SET person_id = ? WHERE person_id = ?', keptId, mergedId);
    this.#db.run('UPDATE family_relationships SET subject_id = ? WHERE subject_id = ?', keptId, mergedId);
    this.#db.run('UPDATE family_relationships SET object_id = ? WHERE object_id = ?', keptId, mergedId);
    this.#db.run('UPDATE family_people SET updated_at = ? WHERE id = ?', now, keptId);
    this.#db.run('DELETE FROM family_people WHERE id = ?', mergedId);
  }

  /** The person's roles and relationships go too. */
  deletePerson(id: string): boolean {
    // The statement names only the people table; what goes with the person is left to the rules of
    // the schema.
    return this.#db.run('DELETE FROM family_people WHERE id = ?', id).changes > 0;
  }

  clear(): void {
    this.#db.transaction(() => {
      // Rows that refer to people go before the people themselves.
      for (const table of ['family_relationships', 'family_document_roles', 'family_people'])
        this.#db.run(`DELETE FROM ${table}`);
    });
  }
}

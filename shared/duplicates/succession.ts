import type { DocumentFieldMap } from './document-fields.ts';
import { issuersConflict, valuesAgree } from './identifying-values.ts';

/**
 * Whether a version took the other's place, so that nobody need renew that one any more: a paper of the same kind for the
 * same holder from the same issuer that ends later. What can't be told of either is no succession.
 */
export function succeeds(newer: DocumentFieldMap, older: DocumentFieldMap): boolean {
  const [ends, ended] = [newer.get('expiryDate')?.[0], older.get('expiryDate')?.[0]];
  const [issuer, otherIssuer] = [newer.get('providerName'), older.get('providerName')];
  return (
    Boolean(ends && ended && ends > ended) &&
    Boolean(issuer && otherIssuer) &&
    !issuersConflict(issuer, otherIssuer) &&
    valuesAgree(newer.get('ownerName'), older.get('ownerName')) === true &&
    valuesAgree(kindOf(newer), kindOf(older)) === true
  );
}

const kindOf = (fields: DocumentFieldMap) => fields.get('documentSubtype') ?? fields.get('docType');

import { rememberLongTexts } from '../../../text/remember-long-texts.ts';
import { docTypesOfProfile } from '../../document-profile/document-profile-types.ts';
import { type DocTypeCandidate, decideDocumentType } from '../../document-type/document-type-decision.ts';
import type { DocType } from '../../document-type/document-types.ts';
import type { DocTypeDecision } from '../../records/classification-records.ts';
import { Page } from '../text/page-tests.ts';
import { docTypeEvidenceTerms } from './doc-type-evidence-terms.ts';
import { DOC_TYPE_RULES } from './doc-type-rules.ts';
import { docTypeForSpecificDocumentSubtype } from './implied-doc-type.ts';

const pageOf = rememberLongTexts((text) => new Page(text));

/** Everything on one page that speaks for a type, in the order of the rules. */
export function collectDocTypeCandidates(text: string, pageNumber = 1): DocTypeCandidate[] {
  const page = pageOf(text);
  const termsOf = new Map<DocType, readonly string[]>();
  const candidates = DOC_TYPE_RULES.flatMap(({ signal, implies, holds }, index): DocTypeCandidate[] => {
    const implied = page.holds(holds) && (implies ?? impliedByHeading(page));
    if (!implied) return [];
    const [type, profileId] = implied;
    const matchedTerms = termsOf.get(type) ?? docTypeEvidenceTerms(page.text, type);
    termsOf.set(type, matchedTerms);
    return [{ type, profileId, signal, index, page: pageNumber, matchedTerms }];
  });
  return isOnlyOpenHeading(candidates) ? [] : candidates;
}

/** The type of a document, read page by page when its pages are given. */
export function classifyDocType(
  text: string,
  options: { readonly pages?: readonly string[] } = {},
): DocTypeDecision {
  const pages = options.pages?.length ? options.pages : [text];
  return decideDocumentType(pages.flatMap((page, index) => collectDocTypeCandidates(page, index + 1)));
}

function impliedByHeading({ heading }: Page) {
  if (!heading) return null;
  const docType = docTypeForSpecificDocumentSubtype(heading.label) ?? heading.docType;
  return [docType, heading.profileId] as const;
}

/** A heading types nothing by itself when documents of its profile may be of any type. */
function isOnlyOpenHeading([first, ...others]: readonly DocTypeCandidate[]): boolean {
  return (
    first?.signal === 'catalogue_heading' &&
    others.length === 0 &&
    docTypesOfProfile(first.profileId ?? '').includes('Other')
  );
}

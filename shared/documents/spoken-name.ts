/** What tells a document from others where its file's name says nothing. */
export interface KnownDocument {
  readonly documentTitle?: string | null | undefined;
  readonly docType?: string | null | undefined;
  /** What it is more precisely than its type, where that is certain. */
  readonly kind?: string | null | undefined;
  readonly ownerName?: string | null | undefined;
  readonly providerName?: string | null | undefined;
}

/** Issued by the state: a family has several passports by one issuer, who tells nothing of them. */
const isOfState = ({ docType, kind }: KnownDocument): boolean =>
  docType === 'Identity' || (docType === 'Legal' && /\bcertificate\b/i.test(kind ?? ''));

const isAboutPerson = (document: KnownDocument): boolean =>
  isOfState(document) || document.docType === 'Medical' || document.docType === 'Education';

/** Who tells the document from others, the first the most: who issued it, or whose it is. */
function whoOf(document: KnownDocument): readonly string[] {
  const { ownerName, providerName } = document;
  return (isOfState(document) && ownerName ? [ownerName] : [providerName, ownerName]).flatMap(
    (who) => who || [],
  );
}

/** The same for a document that is already shown under a name: nobody is told twice. */
export const whoBeside = (name: string, document: KnownDocument): string | undefined =>
  whoOf(document).find((who) => !name.toLowerCase().includes(who.toLowerCase()));

/**
 * What a document is called whose file's name says nothing: "Passport, Orla Selden", "Payslip, Fernhill Gas" or its title. Empty
 * where nothing is known of it.
 */
export function spokenNameOf(document: KnownDocument): string {
  const { documentTitle, docType, kind, ownerName, providerName } = document;
  const whose = (isAboutPerson(document) && ownerName) || '';
  const title = documentTitle?.trim() ?? '';
  // Of "Orla Mae Selden Passport" a narrow list would show the name alone.
  const ownTitle = whose && title.startsWith(`${whose} `) ? title.slice(whose.length + 1) : title;
  const what = ownTitle || kind || (docType !== 'Other' && docType) || '';
  // Whose it is alone doesn't say what it is.
  if (!what) return providerName ?? '';
  // "Payslip" alone is no more than its kind.
  const isTelling = title !== '' && title.toLowerCase() !== kind?.toLowerCase();
  const who = whose || (isTelling ? '' : whoOf(document)[0]) || '';
  return what.toLowerCase().includes(who.toLowerCase()) ? what : `${what}, ${who}`;
}

import { readDrivingLicence } from './driving-licence.ts';
import type { IdentityPaper } from './identity-paper.ts';
import { readMachineZone } from './machine-zone.ts';

/** Longer texts are of papers that something is bound to, as a lease with a copy of the tenant's passport. */
const LONGEST_PAPER = 5000;

/** What the document says where the form of an identity paper fixes its place; null for any other document. */
export function readIdentityPaper(
  { metadata, everything }: { readonly metadata: string; readonly everything: string },
  options: { readonly currentYear: number },
): IdentityPaper | null {
  if (metadata.length > LONGEST_PAPER) return null;
  return readMachineZone(everything, options) ?? readDrivingLicence(metadata);
}

import { comparableAnyScript } from '../text/text-forms.ts';
import { PARENTS, SPOUSES } from './relatives.ts';

/** What papers call those who take part in them. */
const ROLES: ReadonlySet<string> = new Set(
  [
    'landlord landlady lessor licensor tenant lessee licensee sublessee subtenant occupant resident',
    'owner coowner buyer purchaser vendee transferee allottee seller vendor transferor mortgagor mortgagee',
    'borrower coborrower lender creditor debtor guarantor surety payer payor payee drawer drawee',
    'insured insurer assured policyholder proposer beneficiary nominee dependent dependant claimant',
    'holder accountholder cardholder depositor subscriber customer client consumer member investor taxpayer assessee',
    'employer employee worker contractor subcontractor consultant company bank agent broker supplier provider merchant',
    'patient student pupil applicant recipient participant passenger guest user',
    'grantor grantee donor donee settlor trustee trustor testator testatrix executor executrix heir',
    'plaintiff defendant petitioner respondent appellant deponent principal attorney witness signatory undersigned',
    'superintendent registrar director manager president secretary treasurer dean headteacher headmaster',
    `${SPOUSES}|${PARENTS}`,
    'party parties person',
  ].flatMap((line) => line.split(/[ |]/)),
);

/** What stands beside such a word without naming anybody. */
const AROUND_ROLES: ReadonlySet<string> = new Set(
  [
    'the a an and or of by to both each all any either said named above s',
    'first second third joint primary lead additional co sub sole registered authorized authorised legal life',
    'account policy plan card property vehicle unit name',
  ].flatMap((line) => line.split(' ')),
);

/** Whether the text only says what somebody is on the paper, as "the landlord and the tenant" does, and not who. */
export function namesOnlyRoles(text: unknown): boolean {
  const words = comparableAnyScript(text).split(' ');
  const isRole = (word: string) => ROLES.has(word) || ROLES.has(word.replace(/s$/, ''));
  return words.every((word) => isRole(word) || AROUND_ROLES.has(word));
}

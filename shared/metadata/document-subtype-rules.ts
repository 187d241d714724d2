/*
 * Ties the wording of a document to a subtype label through an ordered table of rules, each with a
 * label, the document types it applies to and its text tests. The table is built once, while the
 * module loads: small helpers turn phrases into regular expressions or into combined tests, and a
 * last helper packs them into a rule. Specific wordings stand before general ones, so moving an
 * entry can change the label of a document that both entries fit. No pattern carries the g or y
 * flag, so the tests remember no position and can be run on any number of texts.
 */
import type { SubtypeLabel } from './document-subtype-labels.ts';
import type { DocType } from './document-types.ts';

/**
 * A RegExp fits this shape as it is, and so does the plain object that unless builds, which is why
 * both can stand in one pattern list. An implementation should give the same answer for the same
 * text each time; a RegExp with the g flag would not, since it resumes from its last match.
 */
export interface TextTest {
  test(text: string): boolean;
}

/** When one of its tests finds something in a document's context, a document of one of the types has the label. */
export interface SubtypeRule {
  /**
   * Not unique in the table: Tax Notice, Medical Bill and Property Record, for instance, each have
   * a second rule with looser wording for fewer types.
   */
  readonly label: SubtypeLabel;
  /**
   * Limits the rule before wording counts: "diagnosis" alone makes a Medical Record of a document
   * typed Medical, but not of one typed Other.
   */
  readonly docTypes: readonly DocType[];
  /**
   * Alternatives, of which one is enough. Adding a pattern can therefore only widen a rule; to
   * narrow it, wrap the pattern concerned in unless.
   */
  readonly patterns: readonly TextTest[];
}

/**
 * Deeds, leases and mutation papers may be typed as Property or as Legal, so their rules accept
 * both. Like the seven lists below it, this one includes Other, which lets clear wording still
 * yield a label when the document has no narrower type.
 */
const LEGAL: readonly DocType[] = ['Property', 'Legal', 'Other'];
/**
 * Rules for papers that also turn up under further types, such as the voter cards, spell out their
 * own list instead.
 */
const IDENTITY: readonly DocType[] = ['Identity', 'Other'];
/**
 * The rules for challan receipts and challan statements add Property to these types and stand
 * before the plain "challan" rule. A Tax document reading "challan receipt" thus becomes a Challan
 * Receipt, not a Tax Challan.
 */
const TAX: readonly DocType[] = ['Tax', 'Other'];
/**
 * Health cover is left out of this list's use, because its rules accept Medical too. Among the
 * rules that do use it, the one looking for "policy number" comes last, so "life insurance, policy
 * number 12" gives Life Insurance Policy.
 */
const INSURANCE: readonly DocType[] = ['Insurance', 'Other'];
/**
 * Fund wording is tried before the general statement wording: "mutual fund account statement,
 * folio 12" gives Mutual Fund Statement, although "account statement" would also satisfy the Bank
 * Statement rule.
 */
const BANKING: readonly DocType[] = ['Banking', 'Other'];
/**
 * Only wording that points to medicine by itself, such as "hospital bill", is used with this list.
 * Phrases like "final bill" could come from any trade, so their rule names Medical alone.
 */
const MEDICAL: readonly DocType[] = ['Medical', 'Other'];
/**
 * Payslips, provident fund records and Form 16 are not bound to this list, as their rules accept
 * Tax as well.
 */
const EMPLOYMENT: readonly DocType[] = ['Employment', 'Other'];
/**
 * Within these types "diploma" is tried last, so a paper that says both "bachelor of" and
 * "diploma" becomes a Degree Certificate.
 */
const EDUCATION: readonly DocType[] = ['Education', 'Other'];

/** Who keeps a tenant's deposit names both parties of the lease. */
const DEPOSIT_PAPER = /\bdeposit (?:protection )?(?:certificate|scheme)\b|\bdeposit is protected\b/i;

/** Within one document type the first rule that matches decides, so the order counts. */
export const SUBTYPE_RULES: readonly SubtypeRule[] = [
  rule(
    'Marriage Certificate',
    ['Legal', 'Identity', 'Other'],
    words('marriage certificate|registration of marriage|marriage registration|marriage of'),
  ),
  rule(
    'Death Certificate',
    ['Legal', 'Medical', 'Identity', 'Other'],
    // Births are entered at the same office and under the same act.
    words('death certificate|certificate of death|registration of death|name of deceased|date of death'),
  ),
  rule(
    'Vaccine Certificate',
    ['Medical', 'Identity', 'Other'],
    words('(?:vaccine|vaccination) (?:certificate|record|card)|immuni[sz]ation (?:record|certificate|card)'),
    /\bcovid[\s-]*19\s+vaccin/i,
    words('cowin|beneficiary reference id|vaccinated by|vaccination at'),
  ),
  rule('Form 16', ['Tax', 'Employment', 'Other'], words(String.raw`form\s*16|form no\.?\s*16`)),
  rule(
    'Payslip',
    ['Employment', 'Other', 'Tax'],
    words('pay ?slip|salary slip|pay ?stub|earnings statement|salary statement'),
  ),
  rule(
    'Provident Fund Record',
    ['Employment', 'Tax', 'Banking', 'Other'],
    words('epfo|provident fund|universal account number|uan'),
  ),
  rule(
    'Tax Deduction Certificate',
    ['Tax', 'Medical', 'Insurance', 'Other'],
    words(String.raw`section\s*80\s*d|80d|tax deduction certificate`),
    near('certificate', 80, 'deduction under section'),
    near('deduction under section', 40, 'certificate'),
  ),
  rule('Challan Receipt', ['Tax', 'Property', 'Other'], words('challan receipt')),
  rule(
    'Challan Statement',
    ['Tax', 'Property', 'Other'],
    words(String.raw`challan[\s-]*cum[\s-]*statement|challan statement|form\s*26qb|tds on sale of property`),
  ),
  rule('Tax Challan', TAX, words('challan')),
  rule(
    'Form 1040',
    TAX,
    // A notice about a return names the return's form too.
    unless(words(String.raw`form\s*1040(?:-?(?:sr|nr|x))?`), /\bnotice(?:\s*cp\s*\d|\s+(?:number|date)\b)/i),
    words(String.raw`u\.?\s*s\.? individual income tax return`),
  ),
  rule(
    'Tax Return',
    TAX,
    // A wage statement says with which return it is filed.
    unless(words('itr|tax return'), /\bwage and tax statement\b|\bform\s*(?:w-?2|1099|1098)\b/i),
  ),
  rule('Tax Certificate', ['Tax'], words('tax certificate')),
  rule('Tax Notice', TAX, words('irs notice'), near('internal revenue service', 120, 'notice')),
  rule('Tax Notice', ['Tax'], words('notice number')),
  rule(
    'W-2 Wage Statement',
    ['Tax', 'Employment', 'Other'],
    words(String.raw`form\s*w-?2|wage and tax statement`),
  ),
  rule('1099 Tax Statement', TAX, words(String.raw`form\s*1099|1099[\s-]?(?:int|misc|nec|div|r)`)),
  rule('Tax Document', TAX, words(String.raw`form\s*1098|w-?2|mortgage interest statement`)),
  rule('Tax Invoice', TAX, words('(?:tax|vat|gst) invoice')),
  rule('Receipt', ['Other', 'Insurance'], words('premium (?:paid )?(?:receipt|acknowledge?ment)')),
  rule('Policy Schedule', INSURANCE, words('policy schedule|schedule of benefits')),
  rule(
    'Health Insurance Policy',
    ['Insurance', 'Medical', 'Other'],
    words('(?<!pet )health insurance(?! card)|medical insurance|mediclaim'),
  ),
  rule('Explanation of Benefits', ['Insurance', 'Medical', 'Other'], words('explanation of benefits|eob')),
  rule(
    'Motor Insurance Policy',
    INSURANCE,
    words(String.raw`(?:motor|vehicle|car) insurance|two[\s-]wheeler (?:package )?(?:insurance|policy)`),
    words('(?:auto|automobile) (?:insurance|policy)'),
    words(
      'kfz-(?:haftpflicht)?versicherung|kraftfahrt-?versicherung|autoversicherung|assurance auto(?:mobile)?',
    ),
  ),
  rule('Life Insurance Policy', INSURANCE, words('life insurance|term plan')),
  rule(
    'Insurance Policy',
    INSURANCE,
    // Who reports an accident names the policies of the cars.
    unless(
      words('insurance policy|policy no|policy number|sum insured'),
      words('(?:police|accident|incident|crash) report|police department'),
    ),
  ),
  rule('Social Security Card', IDENTITY, words('social security card|this number has been established for')),
  rule(
    'Voter ID Card',
    ['Identity', 'Other', 'Property'],
    /\bepic\s*(?:no|number)/i,
    words(`elector(?:['’]s|s|['’])? photo identity|election commission of india`),
  ),
  rule(
    'Voter Registration Card',
    ['Identity', 'Other', 'Property'],
    words('voter (?:registration|information|notification) card|registrar of voters|registered to vote'),
  ),
  rule(
    'Ayushman Bharat Card',
    ['Insurance', 'Identity', 'Medical', 'Banking', 'Other'],
    words('ayushman bharat|abha (?:number|card|address)|pm-?jay'),
  ),
  rule(
    'Health Insurance Card',
    ['Insurance', 'Medical', 'Other'],
    words('insurance card|health plan id card'),
    near('member id', 400, 'copay|rx ?bin|rx ?pcn|ppo|hmo'),
    near('member card', 240, 'copays?|rx bin|group no|ppo|hmo'),
    near('ppo|hmo|epo|health plan', 120, 'member card'),
  ),
  rule('Aadhaar Card', IDENTITY, words('aadhaar|aadhar|uidai'), /आधार/),
  rule('PAN Card', ['Identity', 'Tax', 'Other'], words('pan card|permanent account number')),
  rule(
    'Residence Card',
    IDENTITY,
    words('residence card|permanent resident card|green card|resident since'),
    wholePiece('permanent resident'),
  ),
  rule('Residence Permit', IDENTITY, words('residence permit|permit number')),
  rule(
    'Visa',
    IDENTITY,
    words('visa (?:type|number|class|category)|(?:non)?immigrant visa|entry permit|issuing post'),
  ),
  rule('USCIS Notice', IDENTITY, words('uscis|i-?797|alien registration number')),
  rule('I-94 Arrival Record', IDENTITY, words('i-?94|arrival/departure record|admission record number')),
  rule('Passport', IDENTITY, /passport/i, words('mrz')),
  rule(
    'Travel Itinerary',
    IDENTITY,
    words('(?:travel|flight) itinerary|boarding pass|pnr|trip confirmation|e-?ticket|reservation slip'),
    // A room is booked too, and nobody travels in it.
    unless(
      words('booking (?:reference|confirmation)|confirmation code'),
      words(String.raw`\d+ nights?|check-?in (?:from|after)|guests?`),
    ),
  ),
  rule(
    'Driver License',
    IDENTITY,
    // Whoever insures a car asks for it.
    unless(/\b(?:driver|driving).{0,8}?\blicen[cs]e\b/i, words('(?:motor|car|vehicle|auto) insurance')),
    words(String.raw`dl\s*no`),
  ),
  rule('National Identity Card', ['Identity'], words('identity card|national id(?:entification)? card')),
  rule(
    'Investment Statement',
    BANKING,
    words('brokerage (?:account )?statement|(?:investment|portfolio|securities account) statement'),
  ),
  rule(
    'Mutual Fund Statement',
    BANKING,
    words('mutual fund statement'),
    near('mutual fund', 400, 'folio|nav'),
  ),
  rule(
    'Bank Statement',
    BANKING,
    // A pension plan sends statements of its accounts too.
    unless(
      words('(?:bank|account|transaction) statement|statement (?:period|of account|from)'),
      words('vested|employer (?:match|contributions?)'),
    ),
    words('kontoauszug|relev. de compte|extracto bancario'),
  ),
  rule(
    'Transaction Record',
    BANKING,
    words('confirm transaction|transfer within the bank|third party funds transfer|processing successful'),
    near('acknowledg?ement', 80, 'reference no|amount|status'),
    words('transaction (?:id|reference|details|record)|upi (?:ref|reference|transaction)'),
  ),
  rule('Passbook', BANKING, words('passbook')),
  rule('Account Record', BANKING, words('account record|account details|customer id|client id')),
  rule(
    'Loan Statement',
    BANKING,
    unless(
      words('loan statement|mortgage statement|loan account|outstanding (?:loan|principal)'),
      /\bno (?:objection|dues)\b|\brepaid in full\b/i,
    ),
  ),
  rule(
    'Credit Card Statement',
    BANKING,
    words('credit card statement|minimum amount due|card number|kreditkartenabrechnung'),
  ),
  rule('Demat Statement', BANKING, words('demat|depository|isin')),
  rule(
    'Medical Bill',
    MEDICAL,
    words('(?:opd|pharmacy|clinic|hospital|medical|patient|dental) (?:bill|receipt|invoice)'),
  ),
  rule('Prescription', MEDICAL, words('prescription|rx')),
  rule('Lab Report', MEDICAL, words('lab report|pathology|test report|diagnostic report')),
  rule('Medical Bill', ['Medical'], words('final bill|net amount payable')),
  rule('Discharge Summary', MEDICAL, words('discharge summary')),
  rule('Medical Record', MEDICAL, words('medical record|patient name')),
  rule('Medical Record', ['Medical'], words('diagnosis')),
  rule(
    'Mutation Record',
    LEGAL,
    words('mutation (?:entry|record|certificate|register)|register of mutations|dakhil kharij'),
  ),
  rule(
    'Transfer Deed',
    LEGAL,
    words('transfer deed|transfer of lease|lease hold rights|transferor|transferee'),
  ),
  rule(
    'Transfer Memorandum',
    LEGAL,
    // Two misreadings of "transfer" are common enough to be listed.
    words(String.raw`trans(?:f|e)?er[\s-]+memorandum|memorandum of transfer`),
  ),
  rule('Lease Deed', LEGAL, words('lease deed|deed of lease')),
  rule('Sale Deed', LEGAL, words('sale deed|deed of sale')),
  rule('No Dues Certificate', LEGAL, words('no dues|dues cleared')),
  rule(
    'Lease Agreement',
    LEGAL,
    words('lease agreement|residential lease|rent(?:al)? agreement|tenancy (?:agreement|contract)'),
    words('leave and licen[cs]e agreement|licensed premises'),
    unless(near('landlord|lessor', 400, 'tenant|lessee'), DEPOSIT_PAPER),
    unless(near('tenant|lessee', 400, 'landlord|lessor'), DEPOSIT_PAPER),
  ),
  rule(
    'Property Tax Receipt',
    ['Property', 'Tax', 'Other'],
    words('property tax|tax parcel|parcel number|apn'),
  ),
  rule(
    'Property Record',
    ['Property', 'Other'],
    words(
      'land registry|sub-?registrar|mutation|allottee|allotment letter|khasra|stamp duty|county recorder',
    ),
  ),
  rule('Property Record', ['Property'], words('registry|registrar')),
  rule(
    'Vehicle Registration Certificate',
    ['Other', 'Property'],
    words(String.raw`vehicle registration(?! renewal)|rc\s*no|registration card`),
    // People, firms and taxpayers are registered too.
    near('registration certificate', 400, 'vehicle|chassis|engine|vin|make|model'),
    unless(near('registration', 120, 'vin'), words('registration renewal|renewal notice')),
  ),
  rule('Vehicle Fitness Certificate', ['Other'], words('fitness certificate|certificate of fitness')),
  rule('Offer Letter', EMPLOYMENT, words('offer letter')),
  rule('Employment Letter', EMPLOYMENT, words('appointment letter|employment letter')),
  rule('Employment Certificate', EMPLOYMENT, words('(?:employment|experience|employee) certificate')),
  rule(
    'Birth Certificate',
    ['Legal', 'Identity', 'Other'],
    words(
      'birth certificate|certificate of (?:live )?birth|entry of birth|births and deaths registration act',
    ),
    words('entry in (?:the )?register of births'),
  ),
  rule('Transcript', EDUCATION, words('transcript')),
  rule('Marksheet', EDUCATION, words('mark ?sheet|score card|marks statement|statement of marks')),
  rule(
    'Passing Certificate',
    EDUCATION,
    words(
      'passing certificate|certificate of passing|secondary school certificate|senior school certificate',
    ),
    words('board of secondary education'),
  ),
  rule(
    'Degree Certificate',
    EDUCATION,
    words('degree of|bachelor of|master of|doctor of philosophy|degree certificate'),
  ),
  rule('Education Certificate', EDUCATION, words('education certificate|diploma')),
  rule(
    'Court Order',
    ['Legal', 'Other'],
    words('court order|it is (?:hereby )?ordered|order of the court'),
    wholePiece('order'),
  ),
  rule('Legal Notice', ['Legal', 'Other'], words('legal notice|notice of demand|show cause notice')),
  rule('Affidavit', ['Legal', 'Other'], words('affidavit')),
  rule('Agreement', ['Legal', 'Property'], words('agreement|contract')),
  rule(
    'Utility Bill',
    ['Other', 'Property'],
    words('(?:utility|electricity|water|gas|energy|power) bill|consumer no|meter no'),
  ),
  rule('Address Proof', ['Other', 'Identity'], words('address proof|proof of address')),
  rule(
    'Telecom Bill',
    ['Other', 'Banking'],
    words(
      '(?:mobile|phone|telephone|broadband|internet|telecom|wireless|cellular) (?:bill|statement|invoice)',
    ),
    near('wireless|cellular|telecom|broadband', 400, 'bill|amount due|total due'),
  ),
  rule(
    'Vehicle Service Record',
    ['Property', 'Other'],
    words('repair order|vehicle service|service history'),
    near('job card', 200, 'vehicle|registration|odometer|mileage'),
  ),
  rule('Invoice', ['Other', 'Tax', 'Medical', 'Banking'], words('invoice|bill to')),
  rule(
    'Payment Record',
    ['Other', 'Tax', 'Property', 'Banking'],
    words('online payment receipt|payment (?:detail|list|record)|transaction id|debited from|credited to'),
    words(
      String.raw`upi (?:ref|reference|transaction)|payment transaction\s*(?:no|number)|payment received at`,
    ),
  ),
  rule(
    'Receipt',
    ['Other', 'Tax', 'Medical', 'Property'],
    // A bill is due upon receipt.
    words(String.raw`(?<!\b(?:up)?on\s+)receipt|payment received|paid on`),
  ),
  rule('Warranty', ['Other'], words('warranty|guarantee card')),
];

/** Labels so telling that their first rule is tried before all others, in this order. */
export const PRIORITY_SUBTYPE_LABELS: readonly SubtypeLabel[] = [
  'Travel Itinerary',
  'Payment Record',
  'Visa',
  'Driver License',
  'Aadhaar Card',
  'Vehicle Registration Certificate',
  'Vehicle Fitness Certificate',
  'No Dues Certificate',
  'Marksheet',
  'Passing Certificate',
];

/**
 * The table above calls this and the other helpers before their text is reached, which works
 * because function declarations are hoisted. Rewritten as const arrow functions they would throw a
 * ReferenceError on import, unless moved above the table. The rest parameter lets an entry list
 * its tests without brackets; an entry with none still compiles but has nothing that could match.
 */
function rule(
  label: SubtypeLabel,
  docTypes: readonly DocType[],
  ...patterns: readonly TextTest[]
): SubtypeRule {
  // The type list is kept by reference, so entries given the same constant share one array, and
  // changing it in place would change them all.
  return { label, docTypes, patterns };
}

/** Finds one of the phrases as whole words. A space stands for any white space. */
function words(phrases: string): RegExp {
  // The phrases are regular expression source, not plain text: "|" separates alternatives and a
  // literal dot needs a backslash. Phrases with backslashes are passed through String.raw, since
  // an ordinary string would turn "\s" into "s". A malformed phrase throws while the module loads,
  // not when a document is read.
  return new RegExp(wholeWords(phrases), 'i');
}

/** Finds the second phrase behind the first, with at most so many characters between them. */
function near(first: string, distance: number, second: string): RegExp {
  // The order is fixed, so wording that may come either way round needs two calls, as with
  // landlord and tenant. The gap is counted from the end of the first phrase to the start of the
  // second: "lessor and lessee" has 5 characters between, well within 400. [^] also matches line
  // breaks, which a dot would not, so the phrases may stand on different lines.
  return new RegExp(`${wholeWords(first)}[^]{0,${distance}}?${wholeWords(second)}`, 'i');
}

/** Finds a title, file name or other piece of the context that reads exactly so. */
function wholePiece(text: string): RegExp {
  // The m flag lets ^ and $ match at line breaks, so a piece has to fill a line of its own:
  // "Order" passes, "Order no. 5" does not. The text skips wholeWords, so a space here means
  // exactly one space, and stray blanks at either end of the line prevent a match.
  return new RegExp(`^${text}$`, 'im');
}

/**
 * The contradiction counts wherever it stands in the text, however far from the match. It cancels
 * this one test, not the rule: a paper naming landlord, tenant and "deposit is protected" fails
 * both party tests of Lease Agreement, yet "tenancy agreement" in the same text still earns the
 * label through another pattern.
 */
function unless(found: TextTest, contradicted: TextTest): TextTest {
  return { test: (text) => found.test(text) && !contradicted.test(text) };
}

/**
 * Gives back source text rather than a RegExp, so that near can join two of them. Without the u
 * flag, \b knows only ASCII letters, digits and the underscore as word characters, so Hindi words
 * cannot be found this way; the Aadhaar rule uses a bare pattern for its Hindi word.
 */
function wholeWords(phrases: string): string {
  // "pay ?slip|salary slip" becomes "pay\s*slip|salary\s+slip", which finds "payslip", "pay slip"
  // and a "salary slip" broken across lines, but not "payslips". The lookahead leaves " ?" for the
  // second replacement; otherwise it would turn into "\s+?", which demands a space and misses
  // "payslip". The group keeps both \b around every alternative, and keeps "|" from splitting the
  // longer pattern in near.
  return String.raw`\b(?:${phrases.replace(/ (?!\?)/g, String.raw`\s+`).replaceAll(' ?', String.raw`\s*`)})\b`;
}

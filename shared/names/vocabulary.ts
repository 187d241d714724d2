/*
 * The words by which names are told from what stands around them on papers. Each entry is a part of an expression, and
 * matches whole words in any case unless something else is said.
 */

/** The forms in which companies are registered. */
export const LEGAL_FORMS: readonly string[] = [
  'limited|ltd|llc|llp|lllp|inc|incorporated|corp|corporation|plc|plt|pvt|pte|pty|cic',
  String.raw`s[do]n\.? ?bhd|sdn|bhd|berhad|s\.?/?b|co(?=\W*$|\.? ?(?:kg|ltd|limited|inc|llc)\b)`,
  String.raw`gmbh|mbh|e\.k|e\.v|sarl|sàrl|sasu|eurl|srl|s\.r\.l|s\.p\.a|(?<!\.)s\.a(?:\.s)?|a\.g|aktiengesellschaft|aps|oyj`,
];

/** The same where only capitals tell them from other words. */
export const SHORT_LEGAL_FORMS: readonly string[] = [
  'AG|KG|OHG|UG|SE|SA|SAS|AB|BV|NV|Oy|SpA|eG|eV|AS|ASA|ApS',
];

/** What people are addressed by. */
export const TITLES: readonly string[] = [
  'mrs?|ms|miss|mx|shri|sri|smt|shrimati|kum|kumari|herrn?|frau|monsieur|madame|mme|mlle|señora?|signora?|dhr|mevr|mej|mnr|thiru|thirumathi',
];

/** What doctors and teachers are called, also where they sign or treat somebody. */
export const PROFESSIONAL_TITLES: readonly string[] = ['dr|prof|professor|rev|late'];

/** What companies call themselves by. */
export const COMPANY_WORDS: readonly string[] = [
  'company|bank|banque|banco|bancorp|sparkasse|insurance|assurance|assurances|versicherung(?:en)?|mutual|underwriters',
  'associates|partners|partnership|group|holdings?|enterprises?|industries|solutions|technologies|services?|management',
  'loans?|lending|finance|financial|credit|capital|securities|investments?|realty|realtors?|properties|lettings|estates',
  'diagnostics|laborator(?:y|ies)|labs|dental|surgery|practice|pharmacy|electric|energy|utilities|airlines?|airways',
  'agency|agcy|agy|brokers?|lender|employer|consult(?:ing|ants|ancy)|logistics|freight|traders|trading|solicitors|attorneys',
  '[a-zäöüß]*(?:bank|kasse|versicherung(?:en|sverein)?|werke?|verwaltung|gesellschaft|stiftung|verband|praxis)',
];

/** Bodies that serve the public, whoever owns them. */
export const INSTITUTION_WORDS: readonly string[] = [
  'hospital|clinic|medical cent(?:er|re)|health cent(?:er|re)|university|college|school|academy|institute|institution',
  'trust|society|foundation|association|federation|union|organi[sz]ations?|fund|scheme|klinik|universität|hochschule|verein',
];

/** Bodies that govern. */
export const AUTHORITY_WORDS: readonly string[] = [
  'department|authority|ministry|government|govt|officer|registrar|registry|commissioner|commission|council|board|bureau|court',
  'directorate|secretariat|treasury|municipality|consulate|embassy|office|dmv|epfo|provident|police|gemeinde|kommune|[a-zäöüß]*amt',
];

/** Words of trades, which a company's name may hold in place of those above, and so may what it sells. */
export const TRADE_WORDS: readonly string[] = [
  'air|railways?|rail|wireless|telecom|communications|mobile|chemists?|care|health|healthcare|plans?|protection|servicing',
  'appliances|electronics|motors?|auto|automotive|county|city|borough|municipal|cent(?:er|re)|travels?|tours|hotels?|inn',
  'resorts?|fitness|gym|studios?|works|stores?|mart|retail|systems|medical|eye|vision|optical|hospitals?|clinics?',
  'workshop|garage|dealers?|showroom|building society|electricity|water|gas|power|roofing|plumbing|builders|construction',
  'decks|cycles|foods?|bakery|restaurant|cafe|hardware|supplies|marketing',
];

/** A part of an organisation, which stands above its address and signs its letters. */
export const DESK_WORDS: readonly string[] = [
  'team|desk|unit|section|division|dept|branch|headquarters|collections?|billing|admissions|recovery|enquiries|inquiries',
  'complaints|claims|handling|processing|correspondence|mail|mailroom|site|helpdesk|helpline|reception|payroll|support|operations',
];

/** What papers are. No person's name holds one. */
export const PAPER_WORDS: readonly string[] = [
  'power of attorney|evidence|proof|affidavits?|questionnaires?|itinerar(?:y|ies)|prescriptions?|statements?|certificat(?:e|ion)s?|notices?|notifications?|receipts?|invoices?|letters?|polic(?:y|ies)|reports?|records?|summar(?:y|ies)',
  'confirmations?|schedules?|disclosures?|passbooks?|agreements?|contracts?|deeds?|slips?|declarations?|estimates?',
  'directives?|applications?|assessments?|checklists?|consents?|waivers?|vouchers?|tickets?|warrant(?:y|ies)|quotations?|quotes?',
  'memorandum|minutes|handbooks?|manuals?|newsletters?|brochures?|valuations?|appraisals?|inspections?|surveys?|transcripts?',
];

/** The shorter words for papers, which are names too. */
export const SHORT_PAPER_WORDS: readonly string[] = ['card|bill|form|award|order|licen[cs]e|passport'];

/** The words that captions are built from. None of them is part of a name. */
export const CAPTION_WORDS: readonly string[] = [
  'your|sex|dob|details?|names?|reference|ref|ids?|nos?|numbers?|information|info|particulars|address|dates?|types?|status',
  'signature|photo|photograph|code|remarks|description|category|gender|age|mobile|phone|email|contact',
  'verification|verified|declaration|summary|section|part|field|value|data|records?|entry|entries|list|and|of',
  'the|or|issuing|issued|issuer|provider|employer|employee|notes?|to|by|for|from|in|at|on|with|telefon|telefax|telephone|fax',
];

/** Words that head parts of a page. A line with one of them is a heading, a caption or a product, wherever it stands. */
export const HEADING_WORDS: readonly string[] = [
  'additional|appointment|reminder|miscellaneous|copy|employed|full[- ]time|part[- ]time|drivers?|vehicles?',
  'immigrant|visa|billed|shipping|shipped|delivery|delivered|ship|bill|sold|remit|total|subtotal|quantity|items?|products?|price',
  'terms|conditions|payment|payable|paid|cash|debit|discount|hours|rate|tax|customer|deposit|confidential|renewal|renewed',
  'your|our|important|dear|net|gross|pay|balance|account|page|amount|original|duplicate|final',
  'identity|permit|levy|cooperative|party|parties|interested|added|respondent|petitioner|plaintiff|defendant|current|previous|next|opening|closing|annual|monthly',
  'usage|charges?|fees?|due|overview|income|expenses?|benefits?|coverage|premium|allowance|deductions?|earnings|results?|findings',
  'diagnosis|discharge|treatment|history|symptoms|medications?|instructions?|questions?|options|plan|steps|introduction',
  'registered (?:post|mail)|recorded|certified mail|courier|by hand|software|telecom|manufacturing|wholesale',
];

/** What offices call their forms and reports. */
export const FORM_WORDS: readonly string[] = [
  'cover sheet|facsimile|telefax|form|report|request|requisition|specification|authorization|budget|study',
  'proposal|quality improvement|suggestion|solution',
];

/** People are called so too: such a word speaks against a name only where every other word does. */
export const WORDS_OF_NAMES: readonly string[] = [
  'price|cash|gross|page|fields?|house|park|hall|lane|way|bill|card|power|new|levy|pet|street|general|late|may',
];

/** Many names of companies, offices and countries begin so, and nobody's own. */
export const OPENINGS_OF_BODIES: readonly string[] = [
  'national|republic|united|states|general|new|community|village|federal|central|royal|international',
];

/** Words of places, which stand where an addressee's name might. */
export const PLACE_WORDS: readonly string[] = [
  'plaza|street|st|road|rd|avenue|ave|lane|drive|dr|boulevard|blvd|way|court|ct|center|centre|park|towers?|heights',
  'building|complex|mall|square|apartments?|society|nagar|colony|sector|market|campus|hall|floor|suite|office',
  'officer|station|terminal|vitamin',
];

/** What is sold under the same words by everybody. */
export const PRODUCT_WORDS: readonly string[] = [
  'home|house|household|homeowners?|property|contents|car|motor|auto|vehicle|travel|pet|life|health|medical|dental|term|group',
  'cover|plan|care|electric|electricity|gas|water|internet|broadband|mobile|personal|business|commercial|private',
];

/** Pieces of sentences and of tables, which recognisers set beside a name's caption. */
export const FRAGMENTS: readonly string[] = [
  'either at|at inception|at renewal|for the period|member wise|premium break up|issued to|not admissible|in case of',
  'shall be|can be opted|is available|are available',
];

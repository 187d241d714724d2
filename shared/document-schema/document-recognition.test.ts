/*
 * Printed sample texts are run through document recognition, with the expected answer beside each.
 * DOCUMENTS_AS_PRINTED feeds two tests: one narrows the catalogue to a label's documents and lets
 * the text choose among them, the other gives the heading search the text alone and checks that it
 * doesn't point to another kind of paper. A second, inline table pairs texts with the exact label
 * that the heading search must return, or with undefined where it must find nothing. A new row in
 * the first table therefore has to satisfy both the choice among regions and the heading search.
 */
import { expect, test } from 'vitest';
import { findCatalogueHeadingDocument } from '../metadata/document-type/document-subtype.ts';
import { findDocumentsByTerm, getDocument } from './document-catalogue.ts';
import { resolveSchemaCandidates } from './schema-candidate-resolver.ts';

/** The subtype a document was given, what it prints, and which of the documents of that name it is. */
const DOCUMENTS_AS_PRINTED: readonly (readonly [label: string, key: string, text: string])[] = [
  [
    'Passport',
    'in_passport',
    `भारत गणराज्य REPUBLIC OF INDIA
     टाइप / Type P  राष्ट्र कोड / Country Code IND  पासपोर्ट न. / Passport No. K1234567
     उपनाम / Surname RAO  दिया गया नाम / Given Name(s) MEERA
     P<INDRAO<<MEERA<<<<<<<<<<<<<<<<<<<<<<<<<<<<<`,
  ],
  [
    'Passport',
    'us_passport',
    `PASSPORT PASSEPORT PASAPORTE
     UNITED STATES OF AMERICA
     Type / Type / Tipo P  Code / Code / Código USA  Passport No. / No. du Passeport / No. de Pasaporte 512345678
     Surname / Nom / Apellidos HOLLOWAY`,
  ],
  [
    'Passport',
    'eu_passport',
    `REISEPASS PASSPORT PASSEPORT
     BUNDESREPUBLIK DEUTSCHLAND FEDERAL REPUBLIC OF GERMANY RÉPUBLIQUE FÉDÉRALE D'ALLEMAGNE
     Typ/Type/Type P  Kode/Code/Code D  Pass-Nr./Passport No./Passeport No. C01X00T47`,
  ],
  [
    'Passport',
    'eu_passport',
    `UNION EUROPÉENNE
     RÉPUBLIQUE FRANÇAISE
     PASSEPORT
     Nom/Surname (1) MOREL  Prénoms/Given names (2) CLAIRE`,
  ],
  [
    'Passport',
    'gb_passport',
    `UNITED KINGDOM OF GREAT BRITAIN AND NORTHERN IRELAND
     PASSPORT PASSEPORT
     Type/Type P  Code/Code GBR  Passport No./Passeport No. 925665416
     Surname/Nom (1) ASHWORTH  Nationality/Nationalité (3) BRITISH CITIZEN`,
  ],
  [
    'Passport',
    'ch_passport',
    `Schweizer Pass  Passeport suisse  Passaporto svizzero  Passaport svizzer  Swiss passport
     Name · Nom · Cognome · Num · Surname AEBI`,
  ],
  [
    'Passport',
    'jp_passport',
    `日本国 旅券 JAPAN PASSPORT
     型/Type P  発行国/Issuing country JPN  旅券番号/Passport No. TK1234567
     姓/Surname SATO  名/Given name HARUKA`,
  ],
  [
    'Passport',
    'au_passport',
    'AUSTRALIA\nPASSPORT\nType P  Code of issuing State AUS  Document No. PA1234567\nName KELLER',
  ],
  [
    'Passport',
    'nz_passport',
    'NEW ZEALAND / AOTEAROA\nPASSPORT / URUWHENUA\nPassport No./Tau Uruwhenua LH123456',
  ],
  [
    'Passport',
    'af_passport',
    'ECOWAS CEDEAO\nFEDERAL REPUBLIC OF NIGERIA\nPASSPORT PASSEPORT\nPassport No. A01234567',
  ],
  [
    'Passport',
    'passport',
    '中华人民共和国\n护照\nPASSPORT\n类型/Type P  国家码/Country Code CHN  护照号/Passport No. E12345678',
  ],
  [
    'National Identity Card',
    'de_identity_card',
    `BUNDESREPUBLIK DEUTSCHLAND
     PERSONALAUSWEIS IDENTITY CARD / CARTE D'IDENTITÉ
     L01X00T47  Name/Surname/Nom BECKMANN`,
  ],
  [
    'National Identity Card',
    'fr_identity_card',
    `RÉPUBLIQUE FRANÇAISE
     CARTE NATIONALE D'IDENTITÉ / IDENTITY CARD
     NOM / Surname MOREL  N° DU DOCUMENT / Document No D2H6862M2`,
  ],
  [
    'National Identity Card',
    'es_identity_card',
    `ESPAÑA
     DOCUMENTO NACIONAL DE IDENTIDAD
     DNI 99999999R  APELLIDOS / SURNAMES IBARRA SOLER`,
  ],
  [
    'National Identity Card',
    'it_identity_card',
    `REPUBBLICA ITALIANA
     MINISTERO DELL'INTERNO
     CARTA DI IDENTITÀ / IDENTITY CARD
     COGNOME / SURNAME FERRANTE`,
  ],
  [
    'National Identity Card',
    'za_identity_card',
    `REPUBLIC OF SOUTH AFRICA
     NATIONAL IDENTITY CARD
     Surname NAIDOO  Identity Number 9001015009087`,
  ],
  ['National Identity Card', 'eg_identity_card', 'جمهورية مصر العربية\nبطاقة تحقيق الشخصية\n٢٩٠٠١٠١٢١٠٠٠٠٠'],
  [
    'Driver License',
    'in_driver_license',
    `Indian Union Driving Licence
     Issued by Government of Maharashtra
     MH12 20190012345  Issue Date 12-03-2019  Validity (NT) 11-03-2039
     Name: MEERA RAO  Son/Daughter/Wife of: ANIL RAO`,
  ],
  [
    'Driver License',
    'us_driver_license',
    `CALIFORNIA USA DRIVER LICENSE
     DL I1234568  EXP 08/31/2028  CLASS C
     LN HOLLOWAY  FN JUNE  2570 24TH STREET SACRAMENTO, CA 95818`,
  ],
  [
    'Driver License',
    'eu_driver_license',
    'FÜHRERSCHEIN BUNDESREPUBLIK DEUTSCHLAND\n1. BECKMANN 2. JONAS\n4a. 19.01.13 4b. 18.01.28 4c. Stadt Köln',
  ],
  [
    'Driver License',
    'gb_driver_license',
    'DRIVING LICENCE UK\n1. ASHWORTH 2. MISS ROSE\n4a. 01.02.2021 4c. DVLA\n5. ASHWO753116R99IJ',
  ],
  [
    'Driver License',
    'jp_driver_license',
    '氏名 佐藤 遥 平成2年5月1日生\n住所 東京都千代田区霞が関2-1-2\n運転免許証\n第 301234567890 号',
  ],
  [
    'Residence Card',
    'us_permanent_resident_card',
    `UNITED STATES OF AMERICA
     PERMANENT RESIDENT
     Surname OKAFOR  USCIS# 000-001-234  Resident Since 06/10/2019`,
  ],
  [
    'Residence Card',
    'jp_residence_card',
    '日本国政府 GOVERNMENT OF JAPAN\n在留カード RESIDENCE CARD\n番号 No. AB12345678CD\n氏名 NAME OKAFOR ADA',
  ],
  [
    'Visa',
    'us_visa',
    `VISA UNITED STATES OF AMERICA
     Issuing Post Name MUMBAI  Control Number 20190551230002
     Surname RAO  Visa Type /Class R B1/B2  Entries M`,
  ],
  [
    'Visa',
    'eu_visa',
    'VISUM\nGÜLTIG FÜR SCHENGENER STAATEN\nVON 01-06-24 BIS 20-06-24\nART DES VISUMS C  ANZAHL DER EINREISEN MULT',
  ],
  [
    'Visa',
    'au_visa',
    `Australian Government Department of Home Affairs
     IMMI Grant Notification
     Visitor (Subclass 600)  Visa grant number 0123456789012`,
  ],
  [
    'Residence Permit',
    'eu_residence_permit',
    'AUFENTHALTSTITEL\nName OKAFOR ADA\nKARTE GÜLTIG BIS 14.05.2027\nART DES TITELS AUFENTHALTSERLAUBNIS',
  ],
  [
    'Residence Permit',
    'gb_residence_permit',
    'RESIDENCE PERMIT\nUK\nBIOMETRIC RESIDENCE PERMIT\nTYPE OF PERMIT INDEFINITE LEAVE TO REMAIN',
  ],
  [
    'Birth Certificate',
    'in_birth_certificate',
    `GOVERNMENT OF KARNATAKA  जन्म प्रमाण पत्र
     BIRTH CERTIFICATE
     (Issued under Section 12/17 of the Registration of Births and Deaths Act, 1969)
     NAME OF MOTHER: LATA RAO  REGISTRATION NUMBER: B-2019:29-90271-000123`,
  ],
  [
    'Birth Certificate',
    'us_birth_certificate',
    `STATE OF OREGON
     CERTIFICATE OF LIVE BIRTH
     STATE FILE NUMBER 136-91-012345  CITY, TOWN OR LOCATION OF BIRTH SALEM  UNITED STATES`,
  ],
  [
    'Birth Certificate',
    'eu_birth_certificate',
    'Geburtsurkunde\nStandesamt Köln  Registernummer G 1234/1991\nGeburtsname Beckmann',
  ],
  [
    'Birth Certificate',
    'gb_birth_certificate',
    `CERTIFIED COPY OF AN ENTRY
     BIRTH  Entry No. 112
     Registration district Leeds  Administrative area Metropolitan District of Leeds`,
  ],
  [
    'Marriage Certificate',
    'marriage_certificate',
    'ESTADOS UNIDOS MEXICANOS\nACTA DE MATRIMONIO\nOficialía 0001  Libro 3  Acta 00214',
  ],
  [
    'Tax Return',
    'in_tax_return',
    `INDIAN INCOME TAX RETURN ACKNOWLEDGEMENT
     Assessment Year 2024-25
     PAN ABCPE1234F  e-Filing Acknowledgement Number 123456789012345`,
  ],
  [
    'Tax Return',
    'jp_tax_return',
    '令和５年分の 所得税及び復興特別所得税の申告書\n麹町税務署長 殿  氏名 佐藤 遥',
  ],
  [
    'Tax Return',
    'gb_tax_return',
    'HM Revenue & Customs\nSelf Assessment Tax Return 2024\nTax year 6 April 2023 to 5 April 2024\nUTR 1234567890',
  ],
  [
    'Tax Notice',
    'us_tax_notice',
    'Department of the Treasury Internal Revenue Service\nNotice CP14\nTax year 2023  Notice date June 3, 2024',
  ],
  [
    'Tax Assessment',
    'eu_tax_assessment',
    'Finanzamt Köln-Mitte\nBescheid für 2023 über Einkommensteuer und Solidaritätszuschlag\nSteuerbescheid\nIdNr. 12 345 678 901',
  ],
  [
    'Payslip',
    'eu_payslip',
    'BULLETIN DE PAIE\nPériode du 01/05/2024 au 31/05/2024\nMatricule 00321  Net à payer avant impôt sur le revenu 2 314,20',
  ],
  [
    'Payslip',
    'us_pay_stub',
    'Earnings Statement\nPeriod Beginning: 05/05/2024  Period Ending: 05/18/2024  Pay Date: 05/24/2024\nFederal Income Tax -88.10',
  ],
  ['Payslip', 'jp_payslip', '給与明細書\n2024年 5月分\n社員番号 00321  差引支給額 231,420'],
  [
    'Bank Statement',
    'eu_bank_statement',
    'Kontoauszug\nNr. 5/2024  IBAN DE89 3704 0044 0532 0130 00\nAlter Kontostand 1.204,22 EUR',
  ],
  [
    'Health Insurance Card',
    'jp_health_insurance_card',
    '健康保険被保険者証\n本人（被保険者） 平成31年4月1日交付\n記号 21700023 番号 21',
  ],
  ['Health Insurance Card', 'eu_national_health_card', 'Carte Vitale\nMOREL CLAIRE\n2 91 05 75 116 004 21'],
  [
    'Vehicle Registration Certificate',
    'in_vehicle_registration',
    `Indian Union Vehicle Registration Certificate
     Issued by Government of Delhi
     Regn. Number DL3CAB1234  Chassis Number MA3EWDE1S00123456  Owner Name MEERA RAO`,
  ],
  [
    'Vehicle Registration Certificate',
    'eu_vehicle_registration',
    "CERTIFICAT D'IMMATRICULATION\nA. Numéro d'immatriculation AB-123-CD\nC.1 MOREL CLAIRE",
  ],
  [
    'Vehicle Registration Certificate',
    'gb_v5c',
    'V5C Registration Certificate\nRegistration number AB12 CDE\nThis document is not proof of ownership\nDVLA Swansea UK',
  ],
  [
    'Vehicle Registration Certificate',
    'jp_vehicle_inspection',
    '自動車検査証\n自動車登録番号又は車両番号 品川 300 さ 1234\n初度登録年月 令和2年3月',
  ],
  [
    'Emission Test Certificate',
    'in_puc_certificate',
    'Pollution Under Control Certificate\nAuthorised By: Government of NCT of Delhi\nCertificate SL. No. DL00301230012345',
  ],
  [
    'Utility Bill',
    'jp_utility_bill',
    '電気ご使用量のお知らせ\nご使用期間 5月2日～6月2日\nお客さま番号 12345-67890',
  ],
  [
    'Lease Agreement',
    'in_lease_agreement',
    'LEAVE AND LICENSE AGREEMENT\nThis Agreement is made and executed on 1st June 2024 at Pune, Maharashtra, India',
  ],
  [
    'Lease Agreement',
    'eu_lease_agreement',
    'Mietvertrag\nzwischen Jonas Beckmann (Vermieter) und Ada Okafor (Mieter)\nKaltmiete 740,00 EUR',
  ],
  [
    'Lease Agreement',
    'gb_lease_agreement',
    'ASSURED SHORTHOLD TENANCY AGREEMENT\nfor letting a residential dwelling\nDeposit £1,150',
  ],
  [
    'Vaccine Certificate',
    'in_vaccine_certificate',
    'Ministry of Health & Family Welfare, Government of India\nCertificate for COVID-19 Vaccination\nBeneficiary Reference ID 12345678901234',
  ],
  [
    'Medicare Card',
    'au_medicare_card',
    'medicare\n2123 45670 1\n1 JOHN A KELLER\nVALID TO 06/2028\nServices Australia',
  ],
  [
    'Voter ID Card',
    'in_voter_id_card',
    "ELECTION COMMISSION OF INDIA\nELECTOR'S PHOTO IDENTITY CARD\nABC1234567\nFather's Name: ANIL RAO",
  ],
  [
    'Voter ID Card',
    'af_voter_card',
    "FEDERAL REPUBLIC OF NIGERIA\nINDEPENDENT NATIONAL ELECTORAL COMMISSION\nVOTER'S CARD\nCODE: 24-11-05-015",
  ],
  [
    'School Leaving Certificate',
    'eu_school_leaving',
    'Zeugnis der allgemeinen Hochschulreife\nJonas Beckmann, geboren am 5. Mai 2001 in Köln',
  ],
  [
    'Driver License',
    'driver_license',
    "ONTARIO\nDRIVER'S LICENCE  PERMIS DE CONDUIRE\n1,2 NAME/NOM TREMBLAY, LOU\n4d A1234-56789-01234",
  ],
  [
    'Bank Statement',
    'in_bank_statement',
    'Sahyadri Bank\nStatement of account from 01/04/2024 to 30/06/2024\nA/c No 50100012345678  RTGS/NEFT IFSC: SHYB0000123  MICR: 411999002',
  ],
  [
    'Bank Statement',
    'us_bank_statement',
    'Cascade Community Bank\nStatement period May 1 - May 31, 2024\nChecking account ending 4410  Member FDIC',
  ],
  [
    'Payslip',
    'in_payslip',
    'Kaveri Textiles Pvt Ltd\nPay Slip for May 2024\nEmp Code 0321  UAN 100123456789  Provident Fund 1,800  Professional Tax 200',
  ],
  [
    'Payslip',
    'gb_payslip',
    'Harrow & Pike Ltd  Payslip\nTax Code 1257L  NI Number QQ 12 34 56 C\nPAYE Tax 212.40  National Insurance 134.18  Net Pay 1,931.22',
  ],
  [
    'Health Insurance Card',
    'us_health_insurance_card',
    'Columbia Health Plan PPO\nMember JUNE HOLLOWAY  ID XYZ123456789  Group 00321\nRxBIN 610014  Office visit copay $25',
  ],
  [
    'Loan Statement',
    'us_mortgage_statement',
    'Mortgage Statement\nStatement date 06/01/2024  Account number 0012345678\nOutstanding principal $214,331.08  Escrow balance $1,204.11',
  ],
  [
    'Life Insurance Policy',
    'in_life_insurance_policy',
    'Policy Schedule\nPlan: Endowment  Sum Assured Rs. 10,00,000  Nominee: ANIL RAO\nDate of Maturity 28/03/2044',
  ],
];

// Each row is spread over the three parameters by position, and the title takes the first two.
// Many rows share a label, such as the eleven for Passport, so only the text can lead to the right
// key. Two of those expect eu_passport, one from a German text and one from a French one, because
// one entry has to cover several countries. The Chinese passport, the Mexican marriage record and
// the Ontario licence expect keys without a region prefix: for them no regional entry may win,
// even though the label offers some.
test.each(DOCUMENTS_AS_PRINTED)('%s: %s is told by what it prints', (label, key, text) => {
  // The label settles which documents compete before the text is looked at, so this checks the
  // choice within a name and not the recognition of the name itself. A row whose label doesn't
  // lead to its own key among the candidates can't pass, whatever its text says. The text is the
  // only evidence handed over: no file name, country or earlier type helps, so each sample must
  // itself hold the wording that sets its region apart.
  const resolution = resolveSchemaCandidates(findDocumentsByTerm(label), { text });
  // Each ranked candidate is cut down to its key and its evidence, because whole catalogue entries
  // would bury the reason for a wrong choice. The mapping keeps the order of the ranking, which
  // the message below relies on when it takes the first three. The assertion itself doesn't look
  // at these pairs.
  const scores = resolution.ranked.map(({ candidate, evidence }) => [candidate.key, evidence]);

  // The second argument of expect is the message shown on failure, here the three leading keys
  // with their evidence, so a lost row tells which entry beat it or came close. With fewer than
  // three candidates slice returns what there is, and an empty ranking prints as []. The
  // comparison is strict: for the German identity card only de_identity_card passes, while
  // fr_identity_card fails although its label is the same, and so does a resolution that selects
  // nothing.
  expect(resolution.selectedKey, JSON.stringify(scores.slice(0, 3))).toBe(key);
});

// The same rows serve again, now without the help of the label. It keeps its place as the first
// parameter because key and text are assigned by position, and the title still prints it. Wording
// added to a row to win the test above is also read here, so a phrase that heads some other paper
// can make this one fail.
test.each(DOCUMENTS_AS_PRINTED)('%s: the heading of %s names no other kind of paper', (_label, key, text) => {
  // Only the text goes in, so headings of all kinds compete and not just those of one label. The
  // samples written as template literals keep the indentation of their later lines, and the search
  // therefore meets headings with blanks before them. A result isn't required: some papers are
  // told by wording or numbers further down.
  const heading = findCatalogueHeadingDocument(text);
  // The expected side is looked up by key so that the table needn't repeat type and profile for
  // each row. If the key isn't in the catalogue, both expected values below become undefined, and
  // a heading that was found then fails the match, since it has a type and a profile. If no
  // heading was found either, this test stays silent about the key, and the one above is what
  // compares it.
  const entry = getDocument(key);

  // A text without a recognised heading passes with no assertion made, since silence misleads
  // nobody while a wrong heading would. Where there is one, only type and profile must agree,
  // because toMatchObject ignores the other properties. The heading of the French passport may
  // thus lead to any passport entry of the same type and profile: finding the region is the task
  // of the candidate resolver. Comparing keys here would demand more than a heading such as
  // PASSPORT can tell.
  if (heading) expect(heading).toMatchObject({ docType: entry?.docType, profileId: entry?.profileId });
});

/** Papers whose first lines also carry the words of another paper. */
test.each([
  ['Westmere University\nOfficial Transcript\nDegree: Bachelor of Science\nStudent No 0032', 'Transcript'],
  ['Board of Secondary Education\nSenior School Certificate Examination 2015\nMarks Statement', 'Marksheet'],
  [
    'INDIA NON JUDICIAL\nGovernment of Uttar Pradesh\ne-Stamp\nCertificate No. IN-UP123\nConveyance Deed',
    'Sale Deed',
  ],
  ['Sahyadri Bank\nAccount Details\nCustomer ID 123\nLoan Account Statement', 'Loan Statement'],
  ['City Hospital\nPatient Record No 12\nHospital Discharge Summary', 'Discharge Summary'],
  ['Acme Annual Report 2023\nStatement of results', undefined],
  ['Request for Copy of Birth Certificate\nFee', undefined],
  ['AVIS D’IMPOT 2025\nDirection générale des Finances publiques', 'Tax Assessment'],
  ['Nordbank\nKontoauszug Nummer 2 vom 05.01.2026', 'Bank Statement'],
  ['Certificado de estudios\nCédula de ciudadanía 1.234.567', undefined],
  ['Telefonía Sur\nEstado de cuenta', undefined],
  ['BRAMBLE SCHOOL          REPORT CARD\nSpring term', 'Report Card'],
  ['Delta Tours\nNAME          PASSPORT          SEAT', undefined],
  ['Delta Tours\nPASSPORT          P4471882', undefined],
  ['SALE AND PURCHASE AGREEMENT - USED VEHICLE', undefined],
  // Names that other things bear too.
  ['Your boiler care plan\nServiced once a year', undefined],
  ['Care plan\nNHS number 943 476 5919\nCarers come twice a day', 'Care Plan'],
  ['Bharat Telecom\nTransfer Certificate\nThe connection 020 4412 8890 is transferred', undefined],
  [
    'Transfer Certificate\nName of pupil: Asha Rao\nDate of leaving 31 March 2026',
    'School Leaving Certificate',
  ],
  ['Whiskers Cattery\nBoarding card\nFood: twice a day', undefined],
  // What an invoice is for.
  ['Keane Property Services\nInvoice 2027/27\nParking permit €50.00', undefined],
  ['Keane Property Services\nInvoice 2027/27\nParking permit 50,00 €', undefined],
  ['Keane Property Services\nInvoice 2027/27\nParking permit    1.050,00', undefined],
  ['Nordbank\nKontoauszug vom 31.12.26', 'Bank Statement'],
  // And what has its own sum beside it.
  ['Harrow Vale Council\nCouncil Tax Bill   £1,240.00', 'Council Tax Bill'],
  ['Harrow Vale Council\nResident Parking Permit £50.00', 'Parking Permit'],
])('the heading of %j is %s', (text, label) => {
  // Optional chaining turns a search without result into undefined, which is what the rows without
  // a label expect, so a false find fails as surely as a missed one. Several rows are counterparts
  // and should be changed together. "Care plan" counts beside an NHS number but not for a boiler,
  // and a parking permit with its price counts under a council's name but not below an invoice
  // heading. A wide gap may part a school from REPORT CARD, yet PASSPORT with a gap and a number
  // after it is a field and no heading.
  expect(findCatalogueHeadingDocument(text)?.label).toBe(label);
});

import { comparableText } from '../../../text/text-forms.ts';
import { wholeWords } from '../../../text/word-patterns.ts';
import { speaksOf } from '../text/kind-tests.ts';
import { allOf, anyOf, says } from '../text/page-tests.ts';
import { hasWageForm } from './document-contexts.ts';

const OFFICE_FORMS = wholeWords(
  'fax cover sheet|facsimile|telefax|quality improvement suggestion solution form|product specification',
  'service request|marketing research authorization|summary of mrd budget|monthly organization employer report',
  'purchase requisition|progress report|research request|clearance sheet',
);
const FORM_WORDS = wholeWords('form|report|request|specification|cover sheet|authorization|requisition');
const MEMO_CAPTIONS = wholeWords(
  'subject|from|to|cc|date|brand|style|company|country|supplier|requested by|description|cost|comments?',
);

/** Whether the text reads as an office form: a fax cover sheet, a requisition, a report with a memo's captions. */
export function hasGenericBusinessFormContext(text: string): boolean {
  const words = comparableText(text);
  return OFFICE_FORMS.test(words) || (FORM_WORDS.test(words) && MEMO_CAPTIONS.test(words));
}

const LANDLORD = 'landlord|lessor|licensor';
const TENANT = 'tenant|lessee|licensee';

const concernsProperty = anyOf(
  says(
    'registered deed|transfer deed|sale deed|lease deed|lease hold rights|deed of sale|transferor|transferee',
  ),
  allOf(
    says('property|flat|plot|land|lease|deed|mortgage|premises|parcel|apn|property tax|county recorder'),
    says(
      String.raw`sub[\s-]*registrar|sro office|registry|registrar|registration|registered|stamp duty|first party`,
      'second party|parcel number|tax parcel|county tax',
    ),
  ),
  says(
    'lease agreement|residential lease|tenancy agreement|leave and license agreement|rental agreement',
    'licensed premises|leased premises|premises address|rental property',
  ),
  allOf(
    says(`(?:${LANDLORD})\\b[^]{0,240}?\\b(?:${TENANT})`, `(?:${TENANT})\\b[^]{0,240}?\\b(?:${LANDLORD})`),
    says('agreement|lease|rent|rental|premises|property'),
  ),
);

const concernsIdentity = says(
  'pan card|permanent account number card|residence card|residence permit|aadhaa?r|passport|visa',
  "driver'?s license|national id|social security card|uscis|i-?797|i-?94",
);

const concernsTax = anyOf(
  says(
    '(?:tax|vat|gst) invoice|form~?(?:1098|1099|w-?2)|wage and tax statement|income tax|tds|itr|irs',
    'internal revenue service|challan',
  ),
  hasWageForm,
);

const concernsHealth = says('hospital|medical|clinic|diagnosis|patient|prescription|uhid|doctor|pharmacy');

const concernsInsurance = says(
  'insurance policy|policy number|claim number|member id|group number|premium|sum insured|insured name',
  'explanation of benefits|period of insurance',
);

const concernsBanking = says(
  'bank statement|account statement|statement period|swift code|ifsc|routing number|aba number',
  String.raw`transactions?\b[^\n]{0,200}\b(?:debit|credit)`,
);

const concernsEmployment = anyOf(
  speaksOf('payslip', 'offer_letter', 'employment_letter'),
  says('payroll|uan|provident fund|epfo|employee id|employee number'),
);

const isLegalInstrument = allOf(
  says('agreement|contract|affidavit|petition|case number'),
  says('party|parties|executed|court|notary|signed|between'),
);

/** Whether something more particular than an office form shows through. */
export const hasSpecificDomainContext = anyOf(
  concernsProperty,
  concernsIdentity,
  concernsTax,
  concernsHealth,
  concernsInsurance,
  concernsBanking,
  concernsEmployment,
  isLegalInstrument,
);

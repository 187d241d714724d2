import { localDay } from '@korvano/shared/time/calendar-days.ts';
import { resolveExtractionSettings } from '../extraction-settings.ts';
import { extractByRules } from '../rules-extraction.ts';
import type { ExtractionRuntimeConfig } from '../runtime-config.ts';
import { DEFAULT_METADATA_FOCUS } from '../texts/metadata-focus.ts';

/** Something for most of the rules to look at. */
const PAGE = `
Northwind Utilities Ltd
Electricity bill and statement of account
Invoice number: NW-2041-77   Account number: 4471 0093
Bill date: 14 March 2026     Payment due date: 2 April 2026
Customer: Asha Rao, 12 Mill Lane, Pune 411001
Policy holder, insured, patient, employee, landlord and tenant are named in the agreement.
Passport no. K1234567, date of birth 3 May 1984, place of issue Pune, valid until 2 May 2031
Total amount due: USD 184.20  Tax: 12.40  Notice period: 30 days
`;
/** As long as a text must be for the steps that only long ones take. */
const TEXT = PAGE.repeat(40);

const RULES_ONLY: ExtractionRuntimeConfig = {
  mode: 'heuristic',
  forceHeuristic: true,
  activeModelPath: null,
  inProcessRuntimeAvailable: false,
  startupIssue: null,
  writing: {},
};

/**
 * The first document that a thread reads takes it twice as long as the next one, since only then the expressions of the
 * rules are compiled. So it reads this one while its first is on the way.
 */
export function readSpecimen(): void {
  const now = new Date();
  extractByRules({
    rawText: TEXT,
    originalName: 'bill.pdf',
    focusLimits: DEFAULT_METADATA_FOCUS,
    today: localDay(now),
    runtime: RULES_ONLY,
    settings: resolveExtractionSettings({}, {}),
    finalization: { now, subtypeShadow: 'recorded', region: null, usesCatalogue: true },
  });
}

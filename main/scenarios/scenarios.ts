import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  CORE,
  DUPLICATES,
  EPFO_REGRESSION,
  EXPIRED,
  LOCATION_HEAVY_AGREEMENT,
  LOW_CONFIDENCE_TITLE,
  NEEDS_REVIEW,
  PASSWORD_PROTECTED,
  RENEWED_PASSPORT,
} from './document-plans.ts';
import { buildLargeVaultScenarioDocuments } from './large-vault.ts';
import { makeDocuments, makeProtectedDocuments } from './make-documents.ts';
import { buildScenarioCredentials, type ScenarioCredential } from './scenario-credentials.ts';
import type { ScenarioDocument } from './scenario-document.ts';

/** Where the source folder keeps the documents that look like real ones. */
export const WALKTHROUGH_FOLDER = 'tests/fixtures/site-walkthrough';
const WALKTHROUGH = 'site-walkthrough';

const SCENARIOS: Readonly<Record<string, () => ScenarioDocument[]>> = {
  core: () => makeDocuments(CORE),
  'low-confidence-title': () => makeDocuments(LOW_CONFIDENCE_TITLE),
  'epfo-regression': () => makeDocuments(EPFO_REGRESSION),
  'location-heavy-agreement': () => makeDocuments(LOCATION_HEAVY_AGREEMENT),
  'duplicate-documents': () => makeDocuments(DUPLICATES),
  'renewed-passport': () => makeDocuments(RENEWED_PASSPORT),
  'expired-documents': () => makeDocuments(EXPIRED),
  'needs-review-documents': () => makeDocuments(NEEDS_REVIEW),
  'password-protected-documents': () => makeProtectedDocuments(PASSWORD_PROTECTED),
  'large-vault-1000': () => buildLargeVaultScenarioDocuments(),
};

/** The documents of a scenario, made anew at each call. */
export function buildScenarioDocuments(scenario: string, installFolder: string): ScenarioDocument[] {
  const name = scenario.trim();
  if (name === WALKTHROUGH) return readWalkthrough(installFolder, 'documents.json');
  const build = Object.hasOwn(SCENARIOS, name) ? SCENARIOS[name] : undefined;
  if (!build) throw new Error(`Unknown E2E seed scenario: ${name}`);
  return build();
}

/** Its passwords, cards, notes and keys. */
export function buildScenarioItems(scenario: string, installFolder: string): readonly ScenarioCredential[] {
  return scenario.trim() === WALKTHROUGH
    ? readWalkthrough(installFolder, 'credentials.json')
    : buildScenarioCredentials();
}

const readWalkthrough = (installFolder: string, name: string) =>
  JSON.parse(readFileSync(join(installFolder, WALKTHROUGH_FOLDER, name), 'utf8'));

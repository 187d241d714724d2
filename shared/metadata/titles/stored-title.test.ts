/*
 * Pins which title a stored document shows: the one that was read, one made from its kind, or its
 * file name. The first tests check single choices, the last two run the resolution on its own
 * result, which must neither lose a title set aside nor change one made from the kind.
 */
import { expect, test } from 'vitest';
import {
  applyStoredDocumentTitleResolution,
  deriveTitleFromOriginalName,
  hasStoredDocumentTitleChange,
  resolveStoredDocumentTitle,
} from './stored-title.ts';

// Only the last extension goes, and only up to eight letters or digits: "markdown1" has nine and
// stays.
test.each([
  ['passport_scan-2024.PDF', 'passport scan 2024'],
  ['archive.tar.gz', 'archive.tar'],
  ['.pdf', ''],
  ['notes.markdown1', 'notes.markdown1'],
  ['Scan__2024 -- final.pdf', 'Scan 2024 final'],
])('%s is titled "%s"', (name, title) => {
  expect(deriveTitleFromOriginalName(name)).toBe(title);
});

const TRUSTED = {
  documentTitle: 'Home Insurance Policy Schedule',
  documentTitleSource: 'layout_heading',
  documentTitleEvidence: ['explicit_title_label'],
};
/**
 * Without a basis the stricter bound of 0.85 applies, so 0.9 passes and the 0.7 used below does
 * not.
 */
const SCHEMA_TITLE = {
  value: 'Northgate Home Insurance',
  source: 'schema_display_fallback',
  schemaKey: 'home_insurance',
  schemaConfidence: 0.9,
};
const FILE = { originalName: 'scan_0001.pdf' };
const BY_SERVICE = { documentTitle: 'Comprehensive Motor Policy Schedule', extractionSource: 'cloud_ai' };

// The first two rows lie on either side of the 0.92 that a read title needs to hold against the
// file's name.
test.each([
  ['a sure title stays', { ...TRUSTED, documentTitleConfidence: 0.95 }, FILE, TRUSTED.documentTitle],
  ['a doubtful one gives way to the file', { ...TRUSTED, documentTitleConfidence: 0.91 }, FILE, 'scan 0001'],
  ['without a file it stays', { documentTitle: 'Page 1 of 3' }, {}, 'Page 1 of 3'],
  [
    'the kind of document names what nothing else does',
    { schemaDisplayTitle: SCHEMA_TITLE },
    FILE,
    SCHEMA_TITLE.value,
  ],
  [
    'a doubtful kind does not',
    { schemaDisplayTitle: { ...SCHEMA_TITLE, schemaConfidence: 0.7 } },
    FILE,
    'scan 0001',
  ],
  ['what the cloud service read names a photograph', BY_SERVICE, FILE, BY_SERVICE.documentTitle],
  [
    'also one that an earlier build has called by its file',
    {
      ...BY_SERVICE,
      documentTitle: 'scan 0001',
      documentTitleSource: 'filename_fallback',
      documentTitleReplacedValue: BY_SERVICE.documentTitle,
      documentTitleReplacedSource: 'cloud_ai',
    },
    FILE,
    BY_SERVICE.documentTitle,
  ],
  ['a name that a person gave wins', BY_SERVICE, { originalName: 'Ada’s car.jpg' }, 'Ada’s car'],
  ['nothing at all', {}, {}, null],
])('%s', (_name, core, document, title) => {
  expect(resolveStoredDocumentTitle(core, document).value).toBe(title);
});

test('a title set aside is remembered, also when the core is resolved again', () => {
  // The evidence makes the title trusted, which bars the title of the kind; 0.91 then makes it
  // yield to the file's name.
  const core = { ...TRUSTED, documentTitleConfidence: 0.91, schemaDisplayTitle: SCHEMA_TITLE, kept: 1 };
  const once = applyStoredDocumentTitleResolution(core, FILE);
  expect(once).toMatchObject({
    documentTitle: 'scan 0001',
    documentTitleReplacedValue: TRUSTED.documentTitle,
    documentTitleReplacedConfidence: 0.91,
    kept: 1,
  });
  expect(hasStoredDocumentTitleChange(core, once)).toBe(true);
  // The title read now is the file's own name. It must not be set aside in turn, or it would
  // overwrite the title remembered from the first pass.
  const twice = applyStoredDocumentTitleResolution(once, FILE);
  expect(twice.documentTitleReplacedValue).toBe(TRUSTED.documentTitle);
});

test('a title made of the kind of paper stays at the next look', () => {
  // No title was read, so the first pass takes the kind. The evidence stays in the core and can
  // make that title look trusted at the second pass, where its source alone keeps the file's name
  // from replacing it.
  const core = { documentTitleEvidence: TRUSTED.documentTitleEvidence, schemaDisplayTitle: SCHEMA_TITLE };
  const once = applyStoredDocumentTitleResolution(core, FILE);
  expect(applyStoredDocumentTitleResolution(once, FILE).documentTitle).toBe(SCHEMA_TITLE.value);
});

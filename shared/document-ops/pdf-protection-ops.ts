import { PDFDict, PDFName, type PDFPage } from '@cantoo/pdf-lib';
import type { Typefaces } from './host-adapters.ts';
import { assertHasPages, flattenForm } from './pdf/flatten-form.ts';
import { removeActiveContent, removeSignatures, removeTraces, removeUnseen } from './pdf/hidden-info.ts';
import { openDocument, saveDocument } from './pdf/open-document.ts';
import { pictureOfPage } from './pdf/page-picture.ts';
import { nameFrom } from './pdf-ops.ts';
import { type Operation, onlyInput, opsError, passwordOf } from './tool-file.ts';

export interface ProtectionOptions {
  readonly typefaces?: Typefaces | undefined;
  /** A text that nobody can guess. */
  readonly makeSecret: () => string;
}

/** Tools that change what a copy reveals. */
export function createProtectionOps({
  typefaces,
  makeSecret,
}: ProtectionOptions): Readonly<Record<string, Operation>> {
  return {
    async flatten(inputs, options) {
      const input = onlyInput(inputs);
      const document = await openDocument(input, options);
      assertHasPages(document, input);
      const fields = await flattenForm(document, typefaces);
      return { outputs: [await saveDocument(document, nameFrom(input, 'locked'))], report: { fields } };
    },

    async protect(inputs, options) {
      const { newPassword, allowPrinting, allowCopying } = options;
      const password = passwordOf({ password: newPassword });
      if (!password) throw opsError('missing_option', 'Choose a password for the protected copy.');
      const input = onlyInput(inputs);
      const document = await openDocument(input, options);
      // A document for archives says that it is not encrypted, and the library takes its word for it.
      document.catalog.delete(PDFName.of('Metadata'));
      document.encrypt({
        userPassword: password,
        // Whoever knew this one could lift the limits, so nobody does.
        ownerPassword: makeSecret(),
        permissions: {
          printing: allowPrinting === false ? false : 'highResolution',
          copying: allowCopying === true,
          modifying: false,
          annotating: false,
          fillingForms: true,
          contentAccessibility: true,
          documentAssembly: false,
        },
      });
      return { outputs: [await saveDocument(document, nameFrom(input, 'protected'))], report: {} };
    },

    async unlock(inputs, options) {
      const input = onlyInput(inputs);
      if (!passwordOf(options, input))
        throw opsError('password_required', 'Enter the password this file opens with.');
      // Saved as it was opened, it is no longer encrypted and has all that it had.
      const document = await openDocument(input, options);
      const report = { pages: document.getPageCount() };
      return { outputs: [await saveDocument(document, nameFrom(input, 'unlocked'))], report };
    },

    async 'clean-up'(inputs, options) {
      const input = onlyInput(inputs);
      const document = await openDocument(input, options);
      removeActiveContent(document);
      return { outputs: [await saveDocument(document, nameFrom(input, 'clean'))], report: {} };
    },

    async 'scrub-metadata'(inputs, options) {
      const input = onlyInput(inputs);
      const document = await openDocument(input, options);
      assertHasPages(document, input);
      removeActiveContent(document);
      removeUnseen(document);
      removeSignatures(document);
      removeTraces(document);
      const output = await saveDocument(document, nameFrom(input, 'private'));
      return { outputs: [output], report: { keepsUnseenText: !document.getPages().every(isPhoto) } };
    },
  };
}

/** On which no word can be hidden. */
const isPhoto = (page: PDFPage): boolean =>
  !page.node.Resources()?.lookupMaybe(PDFName.of('Font'), PDFDict)?.keys().length &&
  pictureOfPage(page) !== null;

import { opsError } from './tool-file.ts';

/** The most files that a person can choose at once, and that one run takes. */
export const MOST_FILES = 100;
/** The most pages that can be put together at once. */
export const MOST_PAGES = 2000;

export const tooManyFiles = () =>
  opsError('too_many_inputs', `A tool takes ${MOST_FILES} files at most. Choose fewer at a time.`);

export const tooManyPages = () =>
  opsError(
    'too_many_pages',
    `${MOST_PAGES.toLocaleString('en')} pages at most can be put together. Take fewer at a time.`,
  );

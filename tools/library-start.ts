import type { Plugin } from 'vite';

const SLOW = 'Intl.DateTimeFormat.supportedLocalesOf(';

/**
 * The design library checks the browser's language as it is loaded, by asking which languages dates can be written in. For
 * that the browser goes through all that it knows, which takes half as long as all the code of the first screen. A check of
 * the tag refuses the same.
 */
export function libraryStart(): Plugin {
  return {
    name: 'library-start',
    enforce: 'pre',
    transform: {
      filter: { id: /react-aria\/.*\/useDefaultLocale\.mjs/ },
      handler(code) {
        if (!code.includes(SLOW)) this.error('The design library checks the language in another way now.');
        return { code: code.replace(SLOW, 'Intl.getCanonicalLocales('), map: null };
      },
    },
  };
}

import { nfkc, produceDisplayName, storedNameEqualityKey } from '@korvano/shared/sync/catalog/kv-name-v1.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import { foldCase } from '@korvano/shared/text/fold-case.ts';

const LONE_SURROGATES = /[\uD800-\uDFFF]/gu;

/**
 * What a person typed as the name of a folder or collection, in the form in which every device keeps it: on one line, with
 * blanks for slashes, which part folders, and without characters that nobody sees. Empty when nothing is left.
 */
export function keptName(typed: string, maxLength = 255): string {
  const characters = Array.from(nfkc(typed.replace(LONE_SURROGATES, '')), (character) => {
    if (produceDisplayName(`a${character}a`).ok) return character;
    return character === '/' || character === '\\' ? ' ' : '';
  });
  let name = cutText(characters.join('').replace(/\s+/g, ' ').trim(), maxLength);
  for (;;) {
    const produced = produceDisplayName(name);
    if (produced.ok) return produced.value;
    if (produced.reason !== 'too_long') return '';
    name = cutText(name, name.length - 1);
  }
}

/** Equal for two names exactly when they may not stand side by side. Also for names of earlier builds. */
export function nameKeyOf(name: string): string {
  return storedNameEqualityKey(name) ?? foldCase(name);
}

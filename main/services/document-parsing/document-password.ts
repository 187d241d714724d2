import { textOf } from '@korvano/shared/text/text-forms.ts';

/** How a reader's child process gets a document's password: never on a command line. */
export const DOCUMENT_PASSWORD_ENV_KEY = 'KORVANO_DOCUMENT_PASSWORD';

/** The password as text; empty for none. */
export function normalizeDocumentPassword(value: unknown): string {
  return value ? textOf(value) : '';
}

/** The environment of a reader's child process: ours, with this document's password or with none. */
export function createPasswordScopedEnv(documentPassword?: unknown): NodeJS.ProcessEnv {
  const { [DOCUMENT_PASSWORD_ENV_KEY]: _other, ...environment } = process.env;
  const password = normalizeDocumentPassword(documentPassword);
  return password ? { ...environment, [DOCUMENT_PASSWORD_ENV_KEY]: password } : environment;
}

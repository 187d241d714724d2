import type { NamespaceEntries } from './define-namespace.ts';
import { documentDetail } from './document-detail.ts';

export const documents: NamespaceEntries = { ...documentDetail };

/*
 * Joins two parts into one namespace; on a shared key, `relationships` wins.
 */
import { collections } from './collections.ts';
import type { NamespaceEntries } from './define-namespace.ts';
import { relationships } from './relationships.ts';

export const organization: NamespaceEntries = { ...collections, ...relationships };

import type { KorvanoNamespaces } from '@korvano/shared/bridge/korvano-api.ts';
import { app } from './app.ts';
import { appearance } from './appearance.ts';
import type { NamespaceEntries } from './define-namespace.ts';
import { diagnostics } from './diagnostics.ts';
import { e2e } from './e2e.ts';
import { featureFlags } from './feature-flags.ts';

/** Every namespace of the page's global object `korvano`. */
export const NAMESPACES: Readonly<Record<keyof KorvanoNamespaces, NamespaceEntries>> = {
  app,
  appearance,
  diagnostics,
  e2e,
  featureFlags,
};

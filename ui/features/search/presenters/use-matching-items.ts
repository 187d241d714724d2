import type { CredentialSummary } from '@korvano/shared/bridge/credentials.ts';
import { startTransition, useEffect, useState } from 'react';
import { searchCredentials } from '../../../api/unbound-channels.ts';
import { isFeatureEnabled } from '../../../config/feature-flags.ts';

const MOST = 250;
const NONE: readonly CredentialSummary[] = [];

/** The passwords, cards and other items that a search's words find too. They are left out when they can't be had. */
export function useMatchingItems(query: string): readonly CredentialSummary[] {
  const [found, setFound] = useState({ query: '', items: NONE });
  useEffect(() => {
    if (!query || !isFeatureEnabled('credentialsVault')) return;
    let isCurrent = true;
    const search = async () => {
      const items = await searchCredentials({ query, limit: MOST });
      // Most searches find none, and the page need not be drawn again.
      if (isCurrent && items.length > 0) startTransition(() => setFound({ query, items }));
    };
    search().catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [query]);
  return found.query === query ? found.items : NONE;
}

import type {
  CredentialHealth,
  CredentialListItem,
  CredentialOrganization,
  CredentialSummary,
} from '@korvano/shared/bridge/credentials.ts';
import { useCallback, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';

interface Lists {
  readonly entries: readonly CredentialListItem[];
  readonly deletedEntries: readonly CredentialSummary[];
  readonly healthReport: CredentialHealth | null;
  readonly credentialOrganization: CredentialOrganization | null;
}

const NOTHING: Lists = {
  entries: [],
  deletedEntries: [],
  healthReport: null,
  credentialOrganization: null,
};

/**
 * The items and the reports on them, as they were last loaded: all together, or not at all. Only the first time the items
 * are there before the reports, for which nobody has to wait.
 */
export function useCredentialLists() {
  const [lists, setLists] = useState<Lists>(NOTHING);
  const [isLoaded, setLoaded] = useState(false);
  const [loading, setLoading] = useState(true);

  const loadLists = useCallback(async (): Promise<readonly CredentialListItem[]> => {
    const { credentials } = getBridge();
    setLoading(true);
    try {
      const entries = await credentials.list({ includeUnreadable: true });
      setLists((shown) => (shown === NOTHING ? { ...NOTHING, entries } : shown));
      setLoaded(true);
      // Asked for together, the reports would hold the items up.
      const [deletedEntries, healthReport, credentialOrganization] = await Promise.all([
        credentials.listDeleted(),
        credentials.getHealth(),
        credentials.getOrganization(),
      ]);
      setLists({ entries, deletedEntries, healthReport, credentialOrganization });
      return entries;
    } finally {
      setLoading(false);
    }
  }, []);

  return { ...lists, isLoaded, loading, loadLists };
}

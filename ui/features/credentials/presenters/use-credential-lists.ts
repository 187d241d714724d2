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
      const listed = credentials.list({ includeUnreadable: true });
      const all = Promise.all([
        listed,
        credentials.listDeleted(),
        credentials.getHealth(),
        credentials.getOrganization(),
      ]);
      const showItems = listed.then((entries) => {
        setLists((shown) => (shown === NOTHING ? { ...NOTHING, entries } : shown));
        setLoaded(true);
      });
      const [[entries, deletedEntries, healthReport, credentialOrganization]] = await Promise.all([
        all,
        showItems,
      ]);
      setLists({ entries, deletedEntries, healthReport, credentialOrganization });
      return entries;
    } finally {
      setLoading(false);
    }
  }, []);

  return { ...lists, isLoaded, loading, loadLists };
}

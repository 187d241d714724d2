import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';

/** What the person chose for single documents, until the application ends. */
const choices = new Map<string, boolean>();
/** The setting as last read. Until then nothing readable is shown. */
let isBlurredByDefault = true;

/** Whether a document's picture is blurred: as the person chose for it, else as the setting says. */
export function usePrivacyBlur() {
  const [, redraw] = useState({});
  useEffect(() => {
    getBridge()
      .settings.getAll()
      .then(({ security }) => {
        isBlurredByDefault = security?.privacyBlur === true;
        redraw({});
      })
      .catch(() => {});
  }, []);
  const isPrivacyBlurEnabled = (documentId: string) => choices.get(documentId) ?? isBlurredByDefault;
  return {
    isPrivacyBlurEnabled,
    togglePrivacyBlur: (documentId: string) => {
      choices.set(documentId, !isPrivacyBlurEnabled(documentId));
      redraw({});
    },
  };
}

import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { readStored, writeStored } from '../../../api/device-storage.ts';

/** What the person chose for single documents, until the application ends. */
const CHOICES = 'korvano.privacyBlurChoices';
const readChoices = () => (readStored(CHOICES) ?? {}) as Readonly<Record<string, boolean>>;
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
  const choices = readChoices();
  const isPrivacyBlurEnabled = (documentId: string) => choices[documentId] ?? isBlurredByDefault;
  return {
    isPrivacyBlurEnabled,
    togglePrivacyBlur: (documentId: string) => {
      writeStored(CHOICES, { ...choices, [documentId]: !isPrivacyBlurEnabled(documentId) });
      redraw({});
    },
  };
}

import { type RefObject, useEffect, useRef, useState } from 'react';
import { useSearchParams } from 'react-router';
import { whilePageGrows } from '../workspace/while-page-grows.ts';

const ORGANIZE_KEYS = ['panel', 'mode', 'collection'];
const ORGANIZE_PANELS: Readonly<Record<string, { mode: OrganizeMode; sectionId: string }>> = {
  duplicates: { mode: 'review', sectionId: 'organization.duplicates' },
};
const SETTINGS_SECTION = /^[a-z0-9][a-z0-9.-]{0,63}$/;

export type OrganizeMode = 'collections' | 'review';

/** Opens the dialog for it at once. */
export const RESTORE_SETTINGS_LINK = '/settings?section=restore';

/** In pixels, with the margin that a section keeps. */
const NEAR_TOP = 40;

/** Opens a section of the page, when it is there, and brings it to the top of the view as soon as the page is high enough. */
function showSection(sectionId: string): void {
  const section = document.querySelector(`[data-section-id="${CSS.escape(sectionId)}"]`);
  const toggle = section?.querySelector<HTMLElement>(':scope > .kvSurfaceHeader .kvSurfaceToggle');
  if (toggle?.getAttribute('aria-expanded') === 'false') toggle.click();
  section?.scrollIntoView();
  const scroller = section?.closest('.kvFrameMain');
  if (!section || !scroller) return;
  const isThere = () =>
    Math.abs(section.getBoundingClientRect().top - scroller.getBoundingClientRect().top) < NEAR_TOP;
  whilePageGrows(scroller, () => {
    if (!isThere()) section.scrollIntoView();
    return isThere();
  });
}

function without(parameters: URLSearchParams, keys: readonly string[]): URLSearchParams {
  return new URLSearchParams([...parameters].filter(([key]) => !keys.includes(key)));
}

/** Opens what a link to the organise page names, and takes the link's keys out of the address. */
export function useOrganizePanelLink(): { initialMode: OrganizeMode; initialCollectionId: string | null } {
  const [parameters, setParameters] = useSearchParams();
  const [link] = useState(() => {
    const panel = parameters.get('panel') ?? '';
    return {
      panel: Object.hasOwn(ORGANIZE_PANELS, panel) ? ORGANIZE_PANELS[panel] : undefined,
      mode: parameters.get('mode'),
      collection: parameters.get('collection')?.trim() || null,
    };
  });
  useEffect(() => {
    if (!ORGANIZE_KEYS.some((key) => parameters.has(key))) return;
    if (link.panel) showSection(link.panel.sectionId);
    setParameters(without(parameters, ORGANIZE_KEYS), { replace: true });
  }, [parameters, setParameters, link]);
  return {
    initialMode: link.panel?.mode ?? (link.mode === 'review' ? 'review' : 'collections'),
    initialCollectionId: link.collection,
  };
}

/** Opens the Settings panel that the address names, and takes its name out of the address. */
export function useSettingsSectionLink(): void {
  const [parameters, setParameters] = useSearchParams();
  useEffect(() => {
    const section = parameters.get('section');
    if (section === null) return;
    const id = section.startsWith('settings.') ? section : `settings.${section}`;
    if (SETTINGS_SECTION.test(id)) showSection(id);
    setParameters(without(parameters, ['section']), { replace: true });
  }, [parameters, setParameters]);
}

/** Opens and closes a `details` element with a state of its owner's. */
export function useDetailsOpen(isOpen: boolean): RefObject<HTMLDetailsElement | null> {
  const reference = useRef<HTMLDetailsElement>(null);
  useEffect(() => {
    if (reference.current && reference.current.open !== isOpen) reference.current.open = isOpen;
  }, [isOpen]);
  return reference;
}

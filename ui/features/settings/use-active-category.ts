import { useState } from 'react';
import type { SettingsCategory } from './settings-categories.tsx';

/** Outlives the page: whoever comes back finds the category last chosen. */
let rememberedId = '';

/** Which category is shown: the one that a link asks for, else the one last chosen, else the first. */
export function useActiveCategory(categories: readonly SettingsCategory[], requestedSection: string) {
  const [activeId, setActiveId] = useState(rememberedId);
  const [followedSection, setFollowedSection] = useState('');
  if (requestedSection !== followedSection) {
    setFollowedSection(requestedSection);
    const sectionId = requestedSection.startsWith('settings.')
      ? requestedSection
      : `settings.${requestedSection}`;
    const target = categories.find(({ sections }) => sections.includes(sectionId));
    if (target) setActiveId(target.id);
  }
  const active = categories.find(({ id }) => id === activeId) ?? categories[0];
  return {
    active,
    selectCategory: (id: string) => {
      rememberedId = id;
      setActiveId(id);
    },
  };
}

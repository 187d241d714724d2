import { render } from '@testing-library/react';
import { MemoryRouter, useLocation } from 'react-router';
import { beforeEach, expect, test, vi } from 'vitest';
import { SurfaceSection } from '../../components/surface-section.tsx';
import { useOrganizePanelLink, useSettingsSectionLink } from './section-links.ts';

const scrollIntoView = vi.fn();
beforeEach(() => {
  scrollIntoView.mockClear();
  Element.prototype.scrollIntoView = scrollIntoView;
});

function open(address: string, useLink: () => unknown, sectionId: string) {
  const seen = { link: undefined as unknown, address: '' };
  const Page = () => {
    const { pathname, search } = useLocation();
    const link = useLink();
    Object.assign(seen, { link, address: `${pathname}${search}` });
    return (
      <SurfaceSection id={sectionId} title="Section" collapsible defaultOpen={false}>
        Body
      </SurfaceSection>
    );
  };
  const { container } = render(
    <MemoryRouter initialEntries={[address]}>
      <Page />
    </MemoryRouter>,
  );
  const isOpen = container.querySelector('[data-section-id]')?.getAttribute('data-expanded') === 'true';
  return { ...seen, isOpen, hasScrolled: scrollIntoView.mock.calls.length > 0 };
}

test.each([
  ['?section=backup-recovery', 'settings.backup-recovery', true],
  ['?section=settings.backup-recovery', 'settings.backup-recovery', true],
  ['?section=Backup_recovery', 'settings.Backup_recovery', false],
])('the settings link %s opens its section: %s %s', (query, sectionId, isFound) => {
  expect(open(`/settings${query}`, useSettingsSectionLink, sectionId)).toMatchObject({
    address: '/settings',
    isOpen: isFound,
    hasScrolled: isFound,
  });
});

test.each([
  ['?panel=duplicates&foo=1', '?foo=1', { initialMode: 'review', initialCollectionId: null }, true],
  [
    '?mode=timeline&collection=%20c1%20',
    '',
    { initialMode: 'collections', initialCollectionId: 'c1' },
    false,
  ],
  ['?panel=toString&mode=review', '', { initialMode: 'review', initialCollectionId: null }, false],
])('the organise link %s leaves %s', (query, rest, link, isFound) => {
  const seen = open(`/vault/organize${query}`, useOrganizePanelLink, 'organization.duplicates');
  expect(seen).toMatchObject({ address: `/vault/organize${rest}`, link, isOpen: isFound });
});

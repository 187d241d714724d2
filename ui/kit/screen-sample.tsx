import { useState } from 'react';
import { BrandMark, Wordmark } from '../components/brand.tsx';
import { Button } from '../components/button.tsx';
import { Checkbox } from '../components/checkbox.tsx';
import { DataTable, type Sort } from '../components/data-table.tsx';
import { FilterTabs } from '../components/filter-tabs.tsx';
import { Icon } from '../components/icon.tsx';
import { IconButton } from '../components/icon-button.tsx';
import { Page } from '../components/page.tsx';
import { PageFrame, PageSheet } from '../components/page-frame.tsx';
import { SideNavigation } from '../components/side-navigation.tsx';
import { Stack } from '../components/stack.tsx';
import { StatStrip } from '../components/stat-strip.tsx';
import { StatusBadge } from '../components/status-badge.tsx';
import { SurfaceSection } from '../components/surface-section.tsx';
import { TextInput } from '../components/text-input.tsx';
import { TileMenu } from '../components/tile-menu.tsx';

const ROWS = [
  ['Home insurance policy 2026', 'policy', 'Northgate Mutual', 'needs_review', '28 Nov 2026', '822 KB'],
  ['Tenancy agreement', 'contract', 'Alder & Co Lettings', 'ready', '25 Nov 2026', '1.8 MB'],
  [
    'Electricity invoice, November',
    'receipt_long',
    'Brightwater Energy',
    'processing',
    '22 Nov 2026',
    '209 KB',
  ],
  ['Passport', 'badge', 'Passport Office', 'ready', '19 Nov 2026', '3.2 MB'],
  ['Tax return 2025', 'account_balance', 'Revenue Service', 'ready', '16 Nov 2026', '674 KB'],
  ['Car insurance certificate', 'policy', 'Harbour Direct', 'failed', '13 Nov 2026', '394 KB'],
  ['Vaccination record', 'medical_services', 'Mill Road Surgery', 'ready', '10 Nov 2026', '96 KB'],
] as const;

/** A screen made of the kit alone. */
export function ScreenSample() {
  const [filter, setFilter] = useState('all');
  const [sort, setSort] = useState<Sort>({ column: 'added', direction: 'descending' });
  return (
    <PageFrame sidebar={<Sidebar />} topBar={<TopBar />}>
      <PageSheet>
        <Page
          title="Documents"
          description="128 documents, all stored on this computer."
          actions={
            <>
              <Button variant="secondary" leadingIcon="create_new_folder">
                New folder
              </Button>
              <Button leadingIcon="add">Import</Button>
            </>
          }
        >
          <StatStrip
            label="Your vault"
            stats={[
              { id: 'documents', label: 'Documents', value: 128, detail: '4 added this month' },
              { id: 'expiring', label: 'Expiring soon', value: 3, detail: 'in the next 30 days' },
              {
                id: 'backup',
                label: 'Last backup',
                value: 'Today',
                detail: <StatusBadge tone="secure">Verified</StatusBadge>,
              },
            ]}
          />
          <Stack gap="sm">
            <FilterTabs
              ariaLabel="Filter documents"
              value={filter}
              onChange={setFilter}
              options={[
                { value: 'all', label: 'All', count: 128 },
                { value: 'review', label: 'To review', count: 3 },
                { value: 'expiring', label: 'Expiring', count: 3 },
              ]}
            />
            <SurfaceSection
              title="Recently added"
              count={7}
              actions={
                <Button variant="ghost" size="sm">
                  Show all
                </Button>
              }
            >
              <DataTable
                label="Documents"
                rows={ROWS}
                rowKey={(row) => row[0]}
                rowProps={(row) => ({ 'aria-selected': row[0] === 'Passport' })}
                sort={sort}
                onSort={setSort}
                columns={[
                  {
                    id: 'select',
                    title: '',
                    width: 20,
                    cell: (row) => (
                      <Checkbox hideLabel label={`Select ${row[0]}`} checked={row[0] === 'Passport'} />
                    ),
                  },
                  {
                    id: 'name',
                    title: 'Name',
                    isRowHeader: true,
                    sortable: true,
                    cell: (row) => (
                      <>
                        <Icon name={row[1]} style={{ marginInlineEnd: 10, color: 'var(--kv-accent)' }} />
                        {row[0]}
                      </>
                    ),
                  },
                  { id: 'issuer', title: 'Issuer', cell: (row) => row[2] },
                  { id: 'state', title: 'Status', cell: (row) => <StatusBadge status={row[3]} /> },
                  { id: 'added', title: 'Added', sortable: true, cell: (row) => row[4] },
                  { id: 'size', title: 'Size', align: 'end', cell: (row) => row[5] },
                  {
                    id: 'menu',
                    title: '',
                    width: 28,
                    cell: (row) => (
                      <TileMenu
                        label={`More actions for ${row[0]}`}
                        sections={[{ id: 'a', items: [{ id: 'open', label: 'Open' }] }]}
                      />
                    ),
                  },
                ]}
              />
            </SurfaceSection>
          </Stack>
        </Page>
      </PageSheet>
    </PageFrame>
  );
}

function Sidebar() {
  return (
    <>
      <Stack direction="row" gap="sm" style={{ paddingInline: 8, fontSize: 19 }}>
        <BrandMark size={32} />
        <Wordmark />
      </Stack>
      <SideNavigation
        label="Workspace sections"
        current="/vault"
        entries={[
          { to: '/vault', label: 'Documents', icon: 'description' },
          { to: '/vault/organize', label: 'Organise', icon: 'folder_copy' },
          { to: '/alerts', label: 'Alerts', icon: 'event_repeat' },
          { to: '/settings', label: 'Settings', icon: 'settings' },
        ]}
      />
    </>
  );
}

function TopBar() {
  return (
    <>
      <TextInput
        aria-label="Search in Korvano"
        leadingIcon="search"
        placeholder="Search documents, people, amounts…"
        style={{ maxWidth: 460, marginInlineEnd: 'auto' }}
      />
      <IconButton icon="notifications" label="Notifications" tooltip="Notifications" />
      <IconButton icon="account_circle" label="Account" />
    </>
  );
}

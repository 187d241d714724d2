import { useState } from 'react';
import { Badge } from '../components/badge.tsx';
import { Banner } from '../components/banner.tsx';
import { Button } from '../components/button.tsx';
import { Checkbox } from '../components/checkbox.tsx';
import { DisclosurePopup } from '../components/disclosure-popup.tsx';
import { EmptyState } from '../components/empty-state.tsx';
import { FilterTabs } from '../components/filter-tabs.tsx';
import { Icon } from '../components/icon.tsx';
import { IconButton } from '../components/icon-button.tsx';
import { LinkButton } from '../components/link-button.tsx';
import { MetadataFieldCard } from '../components/metadata-field-card.tsx';
import { NativeSelect } from '../components/native-select.tsx';
import { Notice } from '../components/notice.tsx';
import { Page } from '../components/page.tsx';
import { PasswordInput } from '../components/password-input.tsx';
import { PopupAnchor, PopupPanel } from '../components/popup-panel.tsx';
import { ProgressBar } from '../components/progress-bar.tsx';
import { Select } from '../components/select.tsx';
import { Grid, Stack } from '../components/stack.tsx';
import { StatusBadge } from '../components/status-badge.tsx';
import { StatusLine } from '../components/status-line.tsx';
import { SurfaceSection } from '../components/surface-section.tsx';
import { Switch } from '../components/switch.tsx';
import { TextAreaField } from '../components/text-area-field.tsx';
import { TextInput } from '../components/text-input.tsx';
import { TileMenu } from '../components/tile-menu.tsx';
import { TopBannerStack } from '../components/top-banner-stack.tsx';

const VARIANTS = [
  'primary',
  'secondary',
  'ghost',
  'link',
  'danger',
  'dangerSecondary',
  'accent',
  'tiny',
  'tinySecondary',
] as const;

/** Every control of the kit on one page, for the eyes of those who build screens. */
export function KitPage() {
  return (
    <>
      <TopBannerStack
        banners={[
          {
            key: 'search',
            priority: 10,
            node: (
              <Banner
                tone="warning"
                icon="build"
                label="Search needs a repair."
                action={<Button variant="tinySecondary">Repair</Button>}
              >
                Some documents can’t be found by their text yet.
              </Banner>
            ),
          },
        ]}
      />
      <Page
        title="The control kit"
        breadcrumbs={[{ label: 'Vault Home', to: '/vault' }, { label: 'Kit' }]}
        description="Every control in its forms."
        actions={
          <>
            <Button variant="secondary">Secondary</Button>
            <Button leadingIcon="add">Primary</Button>
          </>
        }
      >
        <Buttons />
        <Fields />
        <Choices />
        <Messages />
        <Facts />
        <Popups />
      </Page>
    </>
  );
}

function Buttons() {
  return (
    <SurfaceSection title="Buttons" padded>
      <Stack>
        {(['md', 'sm', 'lg'] as const).map((size) => (
          <Stack key={size} direction="row" gap="sm">
            {VARIANTS.map((variant) => (
              <Button key={variant} variant={variant} size={size}>
                {variant}
              </Button>
            ))}
          </Stack>
        ))}
        <Stack direction="row" gap="sm">
          <Button leadingIcon="download">Download</Button>
          <Button variant="secondary" trailingIcon="arrow_forward">
            Next
          </Button>
          <Button variant="ghost" leadingIcon="edit">
            Rename
          </Button>
          <Button disabled>Disabled</Button>
          <Button variant="secondary" disabled>
            Disabled
          </Button>
          <Button variant="ghost" disabled>
            Disabled
          </Button>
          <Button isLoading>Saving…</Button>
          <LinkButton to="/settings" variant="secondary">
            Link
          </LinkButton>
          <LinkButton to="/settings" variant="link">
            Plain link
          </LinkButton>
        </Stack>
        <Stack direction="row" gap="sm">
          <IconButton icon="notifications" label="Notifications" tooltip="Notifications" />
          <IconButton icon="star" label="Starred" />
          <IconButton icon="star_border" label="Not starred" />
          <IconButton icon="close" label="Close" size="sm" />
          <IconButton icon="grid_view" label="Grid" variant="plain" />
          <IconButton icon="delete" label="Delete" disabled />
          {[
            'shield_lock',
            'folder_managed',
            'filter_alt_off',
            'notifications_paused',
            'event_repeat',
            'key',
          ].map((name) => (
            <Icon key={name} name={name} size={24} />
          ))}
        </Stack>
      </Stack>
    </SurfaceSection>
  );
}

function Fields() {
  const [password, setPassword] = useState('correct horse battery');
  return (
    <SurfaceSection title="Fields" padded>
      <Grid>
        <TextInput label="Full name" defaultValue="Ines Marchetti" isRequired />
        <TextInput label="Email" placeholder="name@example.org" description="Optional, for a reply." />
        <TextInput
          label="Passport number"
          defaultValue="12"
          isInvalid
          errorMessage="A passport number has nine characters."
        />
        <PasswordInput
          label="Master password"
          value={password}
          onChange={(change) => setPassword(change.target.value)}
          description="At least 10 characters."
        />
        <TextInput aria-label="Search" leadingIcon="search" placeholder="Search documents" />
        <TextInput label="Amount" trailingIcon="euro" type="number" min={0} defaultValue="120" />
        <Select label="Document type" defaultValue="passport">
          <option value="passport">Passport</option>
          <option value="lease">Lease</option>
        </Select>
        <NativeSelect label="Remind me" defaultValue="30">
          <option value="7">7 days before</option>
          <option value="30">30 days before</option>
        </NativeSelect>
        <TextInput label="Disabled" disabled defaultValue="Can’t be changed" />
        <TextAreaField label="Note" placeholder="Anything worth remembering" rows={3} />
      </Grid>
    </SurfaceSection>
  );
}

function Choices() {
  const [isOn, setOn] = useState(true);
  const [tab, setTab] = useState('all');
  const [kinds, setKinds] = useState<string[]>(['login']);
  return (
    <SurfaceSection title="Choices" padded>
      <Stack>
        <Stack direction="row" gap="lg">
          <Checkbox
            defaultChecked
            label="Existing passport"
            description="Required for identity verification."
          />
          <Checkbox label="Recent photo" />
          <Checkbox label="Disabled" disabled />
          <Switch label="Lock when asleep" stateLabel={isOn ? 'On' : 'Off'} checked={isOn} onChange={setOn} />
          <Switch label="Off" checked={false} />
        </Stack>
        <FilterTabs
          ariaLabel="Filter documents"
          value={tab}
          onChange={setTab}
          options={[
            { value: 'all', label: 'All', count: 128 },
            { value: 'review', label: 'To review', count: 3 },
            { value: 'expiring', label: 'Expiring', count: 0 },
            { value: 'none', label: 'Disabled', disabled: true },
          ]}
        />
        <FilterTabs
          ariaLabel="Kinds"
          size="sm"
          wrap
          value={kinds}
          onChange={setKinds}
          options={[
            { value: 'login', label: 'Logins', icon: 'key', accentVar: '--kv-hue-blue' },
            { value: 'card', label: 'Cards', icon: 'credit_card', accentVar: '--kv-hue-teal' },
            { value: 'note', label: 'Notes', icon: 'sticky_note_2', accentVar: '--kv-hue-amber' },
            { value: 'identity', label: 'Identities', icon: 'badge', accentVar: '--kv-hue-purple' },
          ]}
        />
      </Stack>
    </SurfaceSection>
  );
}

function Messages() {
  return (
    <SurfaceSection title="Messages" padded>
      <Stack gap="sm">
        <Notice
          title="Your vault is backed up"
          detail="The last backup finished today at 09:12."
          tone="success"
        />
        <Notice
          title="Phone sync is paused"
          detail="Your phone needs this update on your computer before it can sync again."
          action={<Button variant="tinySecondary">Update</Button>}
        />
        <Notice
          tone="warning"
          title="Two documents need a look"
          dismiss={<IconButton icon="close" label="Dismiss" size="sm" />}
        />
        <Notice tone="danger" title="Not confirmed" detail="Invalid master password." role="alert" />
        <StatusLine message="Document renamed." />
        <StatusLine message="Could not rename document." className="error" />
        <Stack direction="row" gap="sm">
          <Badge>PDF</Badge>
          <Badge tone="count">12</Badge>
          <Badge tone="success" icon="check">
            Healthy
          </Badge>
          <Badge tone="warning">3 to fix</Badge>
          <StatusBadge status="ready" />
          <StatusBadge status="needs_review" />
          <StatusBadge tone="info">Downloading 40%</StatusBadge>
          <StatusBadge status="failed" icon="error" size="xs" title="Could not finish processing">
            Failed
          </StatusBadge>
          <StatusBadge tone="neutral">Checks automatically</StatusBadge>
        </Stack>
        <ProgressBar label="Downloading" value={42} />
        <ProgressBar label="Reading documents" valueLabel="3 left" />
        <Grid>
          <EmptyState
            title="Nothing here yet"
            message="Import a document and Korvano reads it for you."
            action={<Button>Import Documents</Button>}
          />
          <EmptyState variant="loading" message="Searching your vault." />
          <EmptyState variant="error" title="Search could not run" message="Try again with fewer terms." />
        </Grid>
      </Stack>
    </SurfaceSection>
  );
}

function Facts() {
  return (
    <SurfaceSection
      id="kit.facts"
      title="Facts"
      collapsible
      rows
      count={2}
      description="Collapsible, with rows."
    >
      <MetadataFieldCard
        label="Document number"
        value="YA1234567"
        meta="From the passport’s data page"
        evidence="Page 1, line 4"
      />
      <MetadataFieldCard
        label="Issued"
        value="2021-05-14"
        tone="warning"
        actions={<IconButton icon="edit" label="Edit" size="sm" />}
      />
    </SurfaceSection>
  );
}

function Popups() {
  return (
    <Stack direction="row" justify="end" style={{ minHeight: 300 }} align="start">
      <DisclosurePopup label="More search result options" open>
        <Button variant="ghost" leadingIcon="bookmark">
          Saved searches
        </Button>
        <Button variant="ghost" leadingIcon="analytics">
          Result insights
        </Button>
      </DisclosurePopup>
      <TileMenu
        label="More actions"
        sections={[
          {
            id: 'primary',
            items: [
              { id: 'open', icon: 'open_in_new', label: 'Open', description: 'View details' },
              { id: 'rename', icon: 'edit', label: 'Rename', isDisabled: true },
              { id: 'plain', label: 'Without an icon' },
            ],
          },
          { id: 'danger', items: [{ id: 'trash', icon: 'delete', label: 'Move to Trash', isDanger: true }] },
        ]}
      />
      <div style={{ width: 240 }} />
      <PopupAnchor>
        <IconButton icon="notifications" label="Notifications" />
        <PopupPanel
          title="Notifications"
          summary="2 unread updates"
          actions={
            <Button variant="link" size="sm">
              Mark all read
            </Button>
          }
          footer={
            <Button variant="ghost" size="sm">
              View expiry alerts
            </Button>
          }
        >
          Your passport expires in 30 days.
        </PopupPanel>
      </PopupAnchor>
    </Stack>
  );
}

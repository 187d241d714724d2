import type { ToolFamily } from './records.ts';

export const FAMILIES: readonly ToolFamily[] = Object.freeze([
  {
    id: 'arrange',
    label: 'Arrange',
    icon: 'view_agenda',
    summary: 'Put pages in the right order, in the right file.',
  },
  {
    id: 'shrink',
    label: 'Shrink',
    icon: 'compress',
    summary: 'Make a file small enough for the place it is going.',
  },
  {
    id: 'create',
    label: 'Create',
    icon: 'note_add',
    summary: 'Turn photos, scans and text into a proper PDF.',
  },
  {
    id: 'convert',
    label: 'Convert',
    icon: 'swap_horiz',
    summary: 'Change a file into the format someone asked for.',
  },
  {
    id: 'fill-sign',
    label: 'Fill & Sign',
    icon: 'draw',
    summary: 'Complete a form and sign it, using details already in your vault.',
  },
  {
    id: 'protect',
    label: 'Protect',
    icon: 'shield_lock',
    summary: 'Control what a copy reveals before it leaves your hands.',
  },
  {
    id: 'send',
    label: 'Send',
    icon: 'outbox',
    summary: 'Gather the right documents and hand them over cleanly.',
  },
  {
    id: 'check',
    label: 'Check',
    icon: 'fact_check',
    summary: 'See what changed, and rescue files that will not open.',
  },
]);

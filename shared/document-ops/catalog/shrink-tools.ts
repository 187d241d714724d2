import { choices, grayscaleParam, openPasswordParam, PHOTO_LIMIT_OPTIONS, targetKbParam } from './params.ts';
import type { ToolRecord } from './records.ts';
import { tool } from './tool.ts';

const family = 'shrink';
const status = 'available';

export const SHRINK_TOOLS: readonly ToolRecord[] = [
  tool({
    id: 'fit-to-size',
    family,
    status,
    label: 'Compress to size',
    icon: 'straighten',
    summary: 'Get under an upload limit — "max 200 KB" — while staying as readable as the limit allows.',
    // Its pages become pictures, and only a host that reads their text again keeps the result searchable.
    platforms: ['desktop'],
    requires: ['rasterize'],
    replaces: true,
    params: [
      targetKbParam,
      { ...grayscaleParam, label: 'Allow black & white', help: 'Smaller, and fine for most forms.' },
      openPasswordParam,
    ],
  }),
  tool({
    id: 'compress',
    family,
    status,
    label: 'Compress',
    icon: 'compress',
    summary: 'Make a PDF smaller without aiming for an exact size.',
    platforms: ['desktop'],
    requires: ['rasterize'],
    replaces: true,
    params: [
      {
        key: 'level',
        type: 'select',
        label: 'Quality',
        default: 'balanced',
        options: choices({
          light: 'Light — best quality',
          balanced: 'Balanced',
          strong: 'Strong — smallest',
        }),
      },
      openPasswordParam,
    ],
  }),
  tool({
    id: 'clean-up',
    family,
    status,
    label: 'Remove clutter',
    icon: 'mop',
    summary: 'Repack the file and drop embedded scripts and attachments. Pages look exactly the same.',
    supersededBy: 'scrub-metadata',
    replaces: true,
    params: [openPasswordParam],
  }),
  tool({
    id: 'image-to-size',
    family,
    status,
    label: 'Photo to a size limit',
    icon: 'photo_size_select_small',
    summary: 'Get a photo under a KB limit, keeping as much detail as the limit allows.',
    accepts: 'image',
    requires: ['imageCodec'],
    params: [
      {
        key: 'targetKb',
        type: 'select',
        label: 'Must be under',
        default: '100',
        options: PHOTO_LIMIT_OPTIONS,
      },
      {
        key: 'maxEdge',
        type: 'select',
        label: 'Longest side',
        default: '0',
        options: [
          { value: '0', label: 'Keep as it is' },
          { value: '2000', label: '2000 px' },
          { value: '1200', label: '1200 px' },
          { value: '800', label: '800 px' },
        ],
      },
      grayscaleParam,
    ],
  }),
  tool({
    id: 'batch-compress',
    family,
    label: 'Free up vault space',
    icon: 'inventory_2',
    summary: 'Make many documents of the vault smaller at once.',
    accepts: 'vault',
    maxInputs: 0,
    output: 'files',
    platforms: ['desktop'],
  }),
];

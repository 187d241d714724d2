import { choices, grayscaleParam, openPasswordParam, PHOTO_LIMIT_OPTIONS } from './params.ts';
import type { ToolRecord } from './records.ts';
import { tool } from './tool.ts';

const family = 'create';
const status = 'available';
const NO_LIMIT = { value: 'none', label: 'No limit' };

export const CREATE_TOOLS: readonly ToolRecord[] = [
  tool({
    id: 'images-to-pdf',
    family,
    status,
    label: 'Photos to PDF',
    icon: 'picture_as_pdf',
    summary: 'Turn photos of a document into one PDF, a photo per page.',
    accepts: 'image',
    maxInputs: 0,
    params: [
      {
        key: 'pageSize',
        type: 'select',
        label: 'Page size',
        default: 'a4',
        options: choices({ a4: 'A4', letter: 'US Letter', fit: 'Same as each photo' }),
      },
      {
        key: 'margin',
        type: 'number',
        label: 'Margin',
        default: 24,
        min: 0,
        max: 144,
        unit: 'pt',
        when: { pageSize: ['a4', 'letter'] },
      },
    ],
  }),
  tool({
    id: 'searchable-pdf',
    family,
    status,
    label: 'Recognize text (OCR)',
    icon: 'manage_search',
    summary:
      'Reads a scanned PDF and adds invisible text over each page, so it can be searched, selected and copied. It looks exactly the same.',
    requires: ['recognizeText'],
    replaces: true,
    params: [openPasswordParam],
  }),
  tool({
    id: 'id-photo',
    family,
    status,
    label: 'ID photo',
    icon: 'account_box',
    summary:
      'A passport-style photo at the exact dimensions and file size your form asks for. Crops to the centre, so start with a photo where the face is in the middle.',
    accepts: 'image',
    requires: ['imageCodec'],
    params: [
      {
        key: 'size',
        type: 'select',
        label: 'Photo size',
        default: '35x45',
        options: choices({
          '35x45': '35 × 45 mm',
          '51x51': '51 × 51 mm (2 × 2 in)',
          '25x35': '25 × 35 mm',
          custom: 'Custom, in pixels',
        }),
        help: 'Check your form — sizes differ between countries and applications.',
      },
      {
        key: 'widthPx',
        type: 'number',
        label: 'Width',
        default: 413,
        min: 50,
        unit: 'px',
        when: { size: 'custom' },
      },
      {
        key: 'heightPx',
        type: 'number',
        label: 'Height',
        default: 531,
        min: 50,
        unit: 'px',
        when: { size: 'custom' },
      },
      {
        key: 'targetKb',
        type: 'select',
        label: 'File size limit',
        default: 'none',
        options: [NO_LIMIT, ...PHOTO_LIMIT_OPTIONS],
      },
    ],
  }),
  tool({
    id: 'signature-image',
    family,
    status,
    label: 'Signature image',
    icon: 'signature',
    summary: 'A photo of your signature, trimmed to the ink and sized to the pixels and KB a form asks for.',
    accepts: 'image',
    requires: ['imageCodec'],
    params: [
      { key: 'widthPx', type: 'number', label: 'Width', default: 300, min: 20, unit: 'px', required: true },
      { key: 'heightPx', type: 'number', label: 'Height', default: 120, min: 20, unit: 'px', required: true },
      {
        key: 'targetKb',
        type: 'select',
        label: 'File size limit',
        default: '50',
        options: [NO_LIMIT, ...PHOTO_LIMIT_OPTIONS],
      },
      { key: 'trim', type: 'toggle', label: 'Trim blank space around it', default: true },
      grayscaleParam,
    ],
  }),
  tool({
    id: 'scan-cleanup',
    family,
    label: 'Tidy a photo',
    icon: 'auto_fix_high',
    summary: 'Straighten and brighten the photo of a paper.',
    accepts: 'image',
  }),
  tool({
    id: 'text-to-pdf',
    family,
    label: 'Text to PDF',
    icon: 'description',
    summary: 'Put plain text on proper pages.',
    accepts: 'document',
  }),
];

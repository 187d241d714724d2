import { grayscaleParam, targetKbParam, watermarkTextParam } from './params.ts';
import type { RecipeRecord, RecipeStep } from './records.ts';

const step = (
  tool: string,
  options: RecipeStep['with'] = {},
  more: Partial<RecipeStep> = {},
): RecipeStep => ({
  tool,
  with: options,
  ...more,
});

export const RECIPES: readonly RecipeRecord[] = Object.freeze([
  {
    id: 'ready-to-submit',
    label: 'Ready to submit',
    icon: 'task',
    status: 'available',
    summary:
      'For an upload with a size limit: fits the file under it and removes hidden details on the way out.',
    accepts: 'pdf',
    minInputs: 1,
    maxInputs: 1,
    steps: [step('fit-to-size'), step('scrub-metadata')],
    params: [
      { ...targetKbParam, to: [0, 'targetKb'] },
      { ...grayscaleParam, label: 'Allow black & white', to: [0, 'grayscale'] },
    ],
  },
  {
    id: 'copy-for-someone',
    label: 'Copy for someone',
    icon: 'assignment_ind',
    status: 'available',
    summary:
      'A copy marked with who it is for, with hidden details removed — so an ID you hand over cannot be reused.',
    accepts: 'pdf+image',
    minInputs: 1,
    maxInputs: 0,
    steps: [
      step('merge', {}, { skipWhenSingle: true }),
      step('watermark', { style: 'tiled', opacity: 22 }),
      step('scrub-metadata'),
    ],
    params: [{ ...watermarkTextParam, label: 'Who and what it is for', to: [1, 'text'] }],
  },
  {
    id: 'application-bundle',
    label: 'Application bundle',
    icon: 'inventory_2',
    status: 'available',
    summary: 'Several documents joined into one numbered PDF, in the order you add them.',
    accepts: 'pdf+image',
    minInputs: 2,
    maxInputs: 0,
    steps: [
      step('merge'),
      step('page-numbers', { position: 'bottom-center', format: 'n-of-total' }),
      step('scrub-metadata'),
    ],
    params: [],
  },
  {
    id: 'sign-and-return',
    label: 'Sign and return',
    icon: 'assignment_turned_in',
    status: 'planned',
    summary: 'Fill it, sign it, lock the answers — ready to send back.',
    accepts: 'pdf',
    minInputs: 1,
    maxInputs: 1,
    steps: [step('fill-from-vault'), step('sign'), step('flatten')],
    params: [],
  },
  {
    id: 'share-safe-copy',
    label: 'Share-safe copy',
    icon: 'verified_user',
    status: 'planned',
    summary:
      'Masks your ID numbers, marks who the copy is for, removes hidden details and fits the size limit — in one go.',
    accepts: 'pdf',
    minInputs: 1,
    maxInputs: 1,
    steps: [step('auto-redact'), step('watermark'), step('scrub-metadata'), step('fit-to-size')],
    params: [],
  },
  {
    id: 'archive-a-scan',
    label: 'Archive a scan',
    icon: 'inventory',
    status: 'planned',
    summary: 'Tidy, make searchable and shrink — a phone photo becomes a document worth keeping.',
    accepts: 'image',
    minInputs: 1,
    maxInputs: 0,
    steps: [step('scan-cleanup'), step('images-to-pdf'), step('searchable-pdf'), step('compress')],
    params: [],
  },
] satisfies RecipeRecord[]);

import type { ParamChoice, ToolParam } from './records.ts';

// Options and lists of choices that several tools share.

export const pagesParam: ToolParam = {
  key: 'pages',
  type: 'pages',
  label: 'Pages',
  placeholder: 'All pages — or 1-3, 5, 8-',
  help: 'Leave empty for every page.',
};

/** The password that opens a protected input. */
export const openPasswordParam: ToolParam = {
  key: 'password',
  type: 'password',
  label: 'Current password',
  help: 'Only needed if the file is password-protected.',
  optional: true,
};

export const grayscaleParam: ToolParam = {
  key: 'grayscale',
  type: 'toggle',
  label: 'Black & white',
  default: false,
};

export const choices = (labels: Readonly<Record<string, string>>): readonly ParamChoice[] =>
  Object.entries(labels).map(([value, label]) => ({ value, label }));

export const POSITION_OPTIONS = choices({
  'bottom-center': 'Bottom centre',
  'bottom-right': 'Bottom right',
  'bottom-left': 'Bottom left',
  'top-center': 'Top centre',
  'top-right': 'Top right',
  'top-left': 'Top left',
});

export const CUSTOM_POSITION: ParamChoice = { value: 'custom', label: 'Custom' };

export const PHOTO_LIMIT_OPTIONS = choices({
  20: '20 KB',
  50: '50 KB',
  100: '100 KB',
  200: '200 KB',
  500: '500 KB',
  1024: '1 MB',
});

export const TARGET_SIZE_OPTIONS = choices({
  100: '100 KB',
  200: '200 KB',
  500: '500 KB',
  1024: '1 MB',
  2048: '2 MB',
  5120: '5 MB',
});

export const NUMBER_COLORS = choices({
  '#404040': 'Dark grey',
  '#000000': 'Black',
  '#FFFFFF': 'White',
  '#DBE6F5': 'Light blue',
  '#1D4ED8': 'Blue',
  '#15803D': 'Green',
  '#FACC15': 'Yellow',
  '#EA580C': 'Orange',
  '#DC2626': 'Red',
});

export const BACKGROUND_COLORS: readonly ParamChoice[] = [{ value: 'none', label: 'None' }, ...NUMBER_COLORS];

export const WATERMARK_COLORS: readonly ParamChoice[] = [
  { value: '#737373', label: 'Grey' },
  ...NUMBER_COLORS,
];

export const targetKbParam: ToolParam = {
  key: 'targetKb',
  type: 'select',
  label: 'Must be under',
  default: '200',
  options: TARGET_SIZE_OPTIONS,
  allowCustom: true,
  unit: 'KB',
};

export const watermarkTextParam: ToolParam = {
  key: 'text',
  type: 'text',
  label: 'Text',
  required: true,
  placeholder: 'For opening an account with Example Bank only — 20 Sep 2026',
};

/** How far from an edge of the page, in hundredths of it. */
export function distanceParam(
  key: 'top' | 'left',
  byDefault: number,
  group: string,
  when: ToolParam['when'],
): ToolParam {
  return {
    key,
    type: 'number',
    group,
    label: key === 'top' ? 'From top' : 'From left',
    default: byDefault,
    min: 0,
    max: 100,
    step: 5,
    unit: '%',
    stepper: true,
    ...(when && { when }),
  };
}

import type { ToolRecord } from './records.ts';
import { tool } from './tool.ts';

// Families none of whose tools run yet.

export const CONVERT_TOOLS: readonly ToolRecord[] = [
  tool({
    id: 'pdf-to-images',
    family: 'convert',
    label: 'PDF to images',
    icon: 'image',
    summary: 'Save each page as a picture.',
    output: 'files',
    requires: ['rasterize'],
  }),
  tool({
    id: 'image-convert',
    family: 'convert',
    label: 'Change image format',
    icon: 'photo_library',
    summary: 'Save a photo in the format a form accepts.',
    accepts: 'image',
  }),
  tool({
    id: 'office-to-pdf',
    family: 'convert',
    label: 'Word or Excel to PDF',
    icon: 'article',
    summary: 'Turn an office file into a PDF that looks the same everywhere.',
    accepts: 'document',
    platforms: ['desktop'],
  }),
  tool({
    id: 'pdf-to-text',
    family: 'convert',
    label: 'PDF to text',
    icon: 'notes',
    summary: 'Save the words of a PDF as plain text.',
  }),
  tool({
    id: 'statement-to-sheet',
    family: 'convert',
    label: 'Statement to spreadsheet',
    icon: 'table',
    summary: 'Turn the lines of a statement into a table.',
    platforms: ['desktop'],
  }),
];

export const FILL_SIGN_TOOLS: readonly ToolRecord[] = [
  tool({
    id: 'fill-from-vault',
    family: 'fill-sign',
    label: 'Fill from vault',
    icon: 'edit_document',
    summary: 'Fill a form with details that your vault knows.',
    platforms: ['desktop'],
  }),
  tool({
    id: 'fill-form',
    family: 'fill-sign',
    label: 'Fill a form',
    icon: 'edit_note',
    summary: 'Type your answers into a PDF form.',
  }),
  tool({
    id: 'sign',
    family: 'fill-sign',
    label: 'Sign',
    icon: 'draw',
    summary: 'Put your signature on a page.',
  }),
  tool({
    id: 'annotate',
    family: 'fill-sign',
    label: 'Mark up',
    icon: 'ink_highlighter',
    summary: 'Highlight and comment on a page.',
  }),
];

export const SEND_TOOLS: readonly ToolRecord[] = [
  tool({
    id: 'export-copy',
    family: 'send',
    label: 'Save a copy outside the vault',
    icon: 'save_alt',
    summary: 'A readable copy of a document, where you want it.',
    accepts: 'vault',
  }),
  tool({
    id: 'zip',
    family: 'send',
    label: 'Zip',
    icon: 'folder_zip',
    summary: 'Several files as one.',
    accepts: 'vault',
    maxInputs: 0,
  }),
  tool({
    id: 'rename-from-details',
    family: 'send',
    label: 'Name files from their details',
    icon: 'drive_file_rename_outline',
    summary: 'Names that say what each file is.',
    accepts: 'vault',
    maxInputs: 0,
    output: 'files',
  }),
  tool({
    id: 'pack',
    family: 'send',
    label: 'Application pack',
    icon: 'inventory_2',
    summary: 'Every paper that an application asks for, in one place.',
    accepts: 'vault',
    maxInputs: 0,
    output: 'files',
  }),
];

export const CHECK_TOOLS: readonly ToolRecord[] = [
  tool({
    id: 'compare',
    family: 'check',
    label: 'Compare',
    icon: 'difference',
    summary: 'See what differs between two versions.',
    minInputs: 2,
    maxInputs: 2,
  }),
  tool({
    id: 'repair',
    family: 'check',
    label: 'Repair',
    icon: 'build',
    summary: 'Rescue what is left of a damaged PDF.',
  }),
  tool({
    id: 'verify-signature',
    family: 'check',
    label: 'Check a digital signature',
    icon: 'verified',
    summary: 'Find out who signed a PDF, and whether it was changed since.',
    platforms: ['desktop'],
  }),
];

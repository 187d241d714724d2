// What the vision model is told, and the form of the answers that follow a schema.

const lines = (...all: readonly string[]): string => all.join('\n');

export const DEFAULT_PROMPT = lines(
  '/no_think',
  'You are a deterministic OCR engine.',
  'Transcribe all visible document text exactly.',
  'Preserve line breaks, labels, numbers, punctuation, and document order.',
  'Do not analyze the document.',
  'Do not describe the layout.',
  'Do not include reasoning, plans, markdown commentary, or <think> tags.',
  'Do not summarize, explain, mask, redact, or add missing values.',
  'Return only the transcribed text.',
);

export const STRUCTURED_OCR_PROMPT = lines(
  '/no_think',
  'Return JSON only.',
  'Transcribe all visible document text exactly into the text field.',
  'Do not analyze the document.',
  'Do not include thoughts.',
  'Do not summarize, explain, mask, redact, or add missing values.',
);

export const STRICT_TRANSCRIPTION_RETRY_PROMPT = lines(
  '/no_think',
  'OCR transcription retry.',
  'Copy only the visible text from the document image.',
  'Keep the same document order.',
  'Use plain text lines only.',
  'Do not write a summary, explanation, markdown heading, table, bullet list, or field interpretation.',
  'Do not start with phrases like "Here is", "This image", or "This document".',
  'Return only text that is visibly printed on the document.',
);

export const FIELD_PAIR_PROMPT = lines(
  '/no_think',
  'Return JSON only.',
  'For every printed field on this document, pair the field label with the value that appears beside it on the same row.',
  'Use the exact text shown.',
  'Do not invent fields.',
);

export const INSTRUCTIONS = [
  DEFAULT_PROMPT,
  STRUCTURED_OCR_PROMPT,
  STRICT_TRANSCRIPTION_RETRY_PROMPT,
  FIELD_PAIR_PROMPT,
] as const;

/** The prompt for a program that takes each line as a question of its own. */
export const inOneLine = (prompt: string): string => prompt.replace(/\s*\n\s*/g, ' ').trim();

export const OCR_JSON_SCHEMA = JSON.stringify({
  type: 'object',
  additionalProperties: false,
  properties: { text: { type: 'string' } },
  required: ['text'],
});

export const FIELD_PAIR_JSON_SCHEMA = JSON.stringify({
  type: 'object',
  additionalProperties: false,
  properties: {
    pairs: {
      type: 'array',
      items: {
        type: 'object',
        additionalProperties: false,
        properties: { label: { type: 'string' }, value: { type: 'string' } },
        required: ['label', 'value'],
      },
    },
  },
  required: ['pairs'],
});

export const MAX_FIELD_PAIRS = 40;

import type { ToolRecord } from './records.ts';

type Given = 'id' | 'family' | 'label' | 'icon' | 'summary';

/** A tool with everything that most tools have in common filled in. */
export const tool = (fields: Pick<ToolRecord, Given> & Partial<Omit<ToolRecord, Given>>): ToolRecord =>
  Object.freeze({
    status: 'planned' as const,
    accepts: 'pdf' as const,
    minInputs: 1,
    maxInputs: 1,
    output: 'file' as const,
    params: [],
    platforms: ['desktop', 'ios', 'android'] as const,
    ...fields,
  });

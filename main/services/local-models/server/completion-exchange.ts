/*
 * Translates between the program's completion requests and the JSON of a chat completion server.
 * One half builds the request body from prompt, images and settings; the other reads text, finish
 * reason and token figures out of an answer of unknown shape. Nothing is sent from here and no
 * state is kept.
 */
import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { CompletionMeta, CompletionRequest } from '../completion-types.ts';

const DEFAULT_MAX_TOKENS = 512;

/**
 * Zero, a negative number and NaN all fall back to the default, as a missing value does.
 */
export const maxTokensOf = ({ maxTokens }: CompletionRequest): number =>
  maxTokens !== undefined && maxTokens > 0 ? maxTokens : DEFAULT_MAX_TOKENS;

/** What the server is asked, with the images as addresses. */
export function completionBody(
  request: CompletionRequest,
  images: readonly string[],
  slotId: number,
): JsonRecord {
  const { prompt, systemPrompt, temperature, seed, responseSchema } = request;
  // Without images the content stays a plain string; with them it becomes a list of parts, the
  // prompt first.
  const content =
    images.length === 0
      ? prompt
      : [{ type: 'text', text: prompt }, ...images.map((url) => ({ type: 'image_url', image_url: { url } }))];
  return {
    messages: [
      ...(systemPrompt?.trim() ? [{ role: 'system', content: systemPrompt }] : []),
      { role: 'user', content },
    ],
    max_tokens: maxTokensOf(request),
    temperature: Number.isFinite(temperature) ? temperature : 0,
    chat_template_kwargs: { enable_thinking: false },
    ...repetition(request),
    cache_prompt: true,
    id_slot: slotId,
    stream: false,
    ...(Number.isFinite(seed) && { seed }),
    ...(responseSchema && {
      response_format: {
        type: 'json_schema',
        json_schema: { name: 'korvano_extraction', schema: responseSchema },
      },
    }),
  };
}

/** Without a penalty a model that repeats itself never stops; a window of nothing would switch it off again. */
function repetition({ repeatPenalty = 0, repeatLastN = 0 }: CompletionRequest): JsonRecord {
  // Written as a negation so that NaN also counts as no penalty.
  if (!(repeatPenalty > 0)) return {};
  return { repeat_penalty: repeatPenalty, ...(repeatLastN > 0 && { repeat_last_n: repeatLastN }) };
}

export interface Completion {
  readonly text: string;
  readonly meta: CompletionMeta;
  readonly timings: JsonRecord;
}

/** What the server answered; an answer without a choice is an empty text. */
export function readCompletion(answer: unknown, maxTokens: number): Completion {
  const { choices, usage, timings } = membersOf(answer);
  const choice = membersOf(Array.isArray(choices) ? choices[0] : undefined);
  // Either spelling of the key is accepted.
  const finishReason = choice['finish_reason'] ?? choice['finishReason'];
  // A token count that is missing, zero or not a number becomes null. Without a timings record,
  // the usage figures stand in for it.
  return {
    text: textOf(membersOf(choice['message'])['content']),
    meta: {
      finishReason: typeof finishReason === 'string' ? finishReason : null,
      completionTokens: Number(membersOf(usage)['completion_tokens']) || null,
      maxTokens,
    },
    timings: isRecord(timings) ? timings : membersOf(usage),
  };
}

/*
 * Asks the vision model for captions and values under a JSON schema, which keeps the question from
 * the loaded program, and turns the answer into cleaned pairs.
 */
import { listOf, membersOf } from '@korvano/shared/json/records.ts';
import type { FieldPair } from '@korvano/shared/metadata/records/reader-sources.ts';
import { FIELD_PAIR_JSON_SCHEMA, FIELD_PAIR_PROMPT, MAX_FIELD_PAIRS } from '../prompts.ts';
import { cleanModelOutput, cleanText } from '../texts/clean-answer.ts';
import type { ImageReader } from './read-images.ts';

type Pairs = readonly Pick<FieldPair, 'label' | 'value'>[];

/** The captions on a page with their values; null when nobody looked or the answer was none. */
export function readFieldPairs(
  { runs, settings, recognition }: ImageReader,
  imagePath: string,
  rawTextSource: string,
): Promise<Pairs | null> {
  if (!settings.fieldPairExtractionEnabled) return Promise.resolve(null);
  return recognition.attempt<Pairs | null>(async () => {
    const answer = await runs.ask(recognition, [imagePath], FIELD_PAIR_PROMPT, {
      jsonSchema: FIELD_PAIR_JSON_SCHEMA,
      maxTokens: settings.fieldPairMaxTokens,
    });
    const text = cleanModelOutput(answer, FIELD_PAIR_PROMPT);
    // Greedy, from the first brace to the last, so words around the object fall away: 'Here:
    // {"pairs":[]} done' leaves {"pairs":[]}.
    const json = /\{[\s\S]*\}/.exec(text)?.[0];
    if (!json) return null;
    // A pair with one empty side stays. Blank ones go before the cut, so they take no place within
    // the limit.
    const pairs = listOf(membersOf(JSON.parse(json))['pairs'])
      .map(membersOf)
      .map(({ label, value }) => ({ label: cleanText(label), value: cleanText(value) }))
      .filter(({ label, value }) => label !== '' || value !== '')
      .slice(0, MAX_FIELD_PAIRS);
    // An empty list is still an answer, unlike null, but leaves no trace.
    if (pairs.length > 0)
      recognition.trace.push({
        stage: 'qwen_vision_field_pair_schema',
        rawTextSource,
        pairCount: pairs.length,
      });
    return pairs;
  }, null);
}

import { comparableText, textOf } from '../../text/text-forms.ts';
import type { DocumentFact } from '../records/document-fact.ts';
import { itemsOf } from './items-of.ts';

/** The entity types that say the same as a fact's category. Facts of other categories name no entity. */
const AGREEING_TYPES: Readonly<Record<string, readonly string[]>> = {
  person: ['person'],
  organization: ['organization', 'organisation'],
  identifier: ['identifier'],
  location: ['location', 'address'],
  address: ['location', 'address'],
};

export type EntityCorroboration = NonNullable<DocumentFact['entityCorroboration']>;

/** Judges facts by the entities found in the document. `unknown` is no disagreement: nobody looked, or saw it. */
export function entityJudge(entities: unknown): (value: string, category: string) => EntityCorroboration {
  const typeOfValue = new Map<string, string>();
  for (const { value, type } of itemsOf(entities)) {
    const comparable = comparableText(value);
    if (!typeOfValue.has(comparable)) typeOfValue.set(comparable, textOf(type).toLowerCase());
  }
  return (value, category) => {
    const agreeing = Object.hasOwn(AGREEING_TYPES, category) ? AGREEING_TYPES[category] : undefined;
    const comparable = comparableText(value);
    const type = comparable && typeOfValue.get(comparable);
    if (!agreeing || typeof type !== 'string' || !comparable) return 'unknown';
    return agreeing.includes(type) ? 'agrees' : 'conflicts';
  };
}

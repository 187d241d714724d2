/*
 * Builds a language model whose answers are known beforehand, for measuring what the application
 * makes of them. For each document it sorts candidate values into true ones and others, writes
 * them with the paper's text to a JSON file, and hands that file to the application's own client
 * as its model, with a script as the program. The caller has to shut the client down and remove
 * the file.
 */
import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { UnifiedMultimodalLlamaService } from '@korvano/main/services/local-models/unified-multimodal-llama-service.ts';
import { findDates } from '@korvano/shared/metadata/date-metadata/find-dates.ts';
import { DOC_TYPES } from '@korvano/shared/metadata/document-type/document-types.ts';
import { coerceAmount } from '@korvano/shared/metadata/value-coercion.ts';
import type { MadeDocument } from './corpus.ts';

/**
 * `value` is the form compared with the corpus, `printed` the wording on the paper; it stays empty
 * for document types and the currency.
 */
interface PrintedValue {
  readonly value: string | number;
  readonly printed: string;
}

const MODEL_SERVER = resolve('main/services/local-models/testing/scripted-model-server.mjs');
/**
 * Names from these roles form one pool, so the issuer or the spouse can serve as a wrong owner.
 */
const NAME_KEYS = ['issuer', 'owner', 'guardian', 'spouse', 'nominee', 'beneficiary'];
/**
 * A model that knows the corpus, behind the application's own client. In one question of `wrongEvery` it gives another
 * value of the same kind that the paper prints.
 */
export function startScriptedModel(
  documents: readonly MadeDocument[],
  modelPath: string,
  wrongEvery: number,
) {
  const papers = documents.map((document) => ({ text: document.text, fields: describeFields(document) }));
  // Written before the client is created, so the path it receives already exists. The folder must
  // exist beforehand.
  writeFileSync(modelPath, JSON.stringify({ papers, wrongEvery }));
  return new UnifiedMultimodalLlamaService({ modelPath, mmprojPath: '', binaryPath: MODEL_SERVER });
}

function describeFields({ text, truth }: MadeDocument) {
  const told = (key: string) => truth.get(key)?.flatMap(({ alternatives }) => alternatives) ?? [];
  // Splits by strict equality, so both sides need the same type: amounts are compared as numbers,
  // not strings. With nothing told, all candidates land in `others`.
  const choose = (all: readonly PrintedValue[], wanted: readonly (string | number)[]) => ({
    truth: all.filter(({ value }) => wanted.includes(value)),
    others: all.filter(({ value }) => !wanted.includes(value)),
  });
  const names = NAME_KEYS.flatMap(told).map((name) => ({ value: name, printed: name, isApart: true }));
  const dates = findDates(text).map(({ value, start, end }) => ({ value, printed: text.slice(start, end) }));
  // Finds only amounts with two decimals: "1,234.50" matches, "1,200" does not.
  const amounts = Array.from(text.matchAll(/\d[\d,.]*[.,]\d{2}\b/g), ([printed]) => ({
    value: coerceAmount(printed) ?? 0,
    printed,
  }));
  // Cuts off the kinds before the number: "policy_number/document_id AB 12" leaves "AB 12".
  const numbers = told('number').map((number) => {
    const value = number.replace(/^[a-z0-9_/]+ /, '');
    return { value, printed: value };
  });
  // Keeps only the first of several kinds, here `policy_number`, in the same order as `numbers`.
  const kinds = told('number').map((number) => {
    const [, kind = '', value = ''] = /^([a-z0-9_]+)\S* (.+)$/.exec(number) ?? [];
    return { value: kind, printed: value };
  });
  const [amount = '', currency = ''] = told('amount')[0]?.split(' ') ?? [];
  // Trimmed lines of 5 to 59 characters stand in as other subtypes, titles and places.
  const lines = text
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => line.length > 4 && line.length < 60)
    .map((line) => ({ value: line, printed: line }));
  const types = DOC_TYPES.map((type) => ({ value: type, printed: '' }));
  const printedAs = (key: string) => told(key).map((value) => ({ value, printed: value }));
  return {
    docType: choose(types, told('type')),
    documentSubtype: { truth: printedAs('subtype'), others: lines },
    documentTitle: { truth: printedAs('title'), others: lines },
    primaryLocation: { truth: printedAs('location'), others: lines },
    guardianName: choose(names, told('guardian')),
    spouseName: choose(names, told('spouse')),
    birthDate: choose(dates, told('born')),
    providerName: choose(names, told('issuer')),
    ownerName: choose(names, told('owner')),
    issueDate: choose(dates, told('issued')),
    expiryDate: choose(dates, told('expires')),
    renewalDate: choose(dates, told('renews')),
    amount: choose(amounts, [Number(amount)]),
    currency: { truth: [{ value: currency, printed: '' }], others: [] },
    primaryIdentifierKind: choose(
      kinds,
      kinds.slice(0, 1).map(({ value }) => value),
    ),
    primaryIdentifierValue: choose(
      numbers,
      numbers.slice(0, 1).map(({ value }) => value),
    ),
  };
}

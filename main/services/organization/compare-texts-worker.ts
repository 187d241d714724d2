/*
 * Runs the text comparison off the main thread, answering each pair with one message.
 */
import { parentPort } from 'node:worker_threads';
import { type ComparedText, compareTexts } from '@korvano/shared/duplicates/compare-texts.ts';

parentPort?.on('message', ([left, right]: readonly [ComparedText, ComparedText]) =>
  parentPort?.postMessage(compareTexts(left, right)),
);

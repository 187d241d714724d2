/*
 * Gets the text of pictures from the vision model and decides which of several readings to return.
 * The first answer is cleaned, scored and compared with the platform's text; the steps after it
 * run in a fixed order, and the first to return a decision ends the chain. They are closures over
 * that answer and its quality, and add to one shared list of retries. The trace entry is pushed
 * after them, so that it holds the retries and the decision.
 */
import { nativeOcrTextAllowed } from '../../../domain/ocr/native-ocr-mode.ts';
import { OCR_JSON_SCHEMA, STRICT_TRANSCRIPTION_RETRY_PROMPT, STRUCTURED_OCR_PROMPT } from '../prompts.ts';
import type { Recognition, VisionOcrTraceEntry } from '../recognition.ts';
import { groundsAgainstNativeAnchor } from '../texts/anchor.ts';
import { cleanModelOutput, cleanText } from '../texts/clean-answer.ts';
import { collapseRepeatedLines, finalizePageText } from '../texts/repetitions.ts';
import { parseStructuredOcrOutput, shouldRetryStructuredOcr } from '../texts/structured-answer.ts';
import { scoreOcrTextQuality, type VisionTextQuality } from '../texts/text-quality.ts';
import type { VisionSettings } from '../vision-ocr-options.ts';
import type { ModelRuns } from './model-runs.ts';

export interface ReadOptions {
  /** For the trace alone. */
  readonly ocrProfile?: string;
  readonly maxTokens?: number;
  readonly imageMinTokens?: number;
  readonly allowWorker?: boolean;
  /** What the platform read on the same page. */
  readonly nativeAnchorText?: string;
}

export interface ImageReader {
  readonly runs: ModelRuns;
  readonly settings: VisionSettings;
  readonly recognition: Recognition;
}

/** The decision by which a reading ended, with its text. */
interface Decision {
  readonly decision: string;
  readonly text: string;
}

/**
 * The text of pictures that belong together. The model's first answer counts when it is a transcription and shares words
 * with the platform's reading; else it is asked again in other ways. Fails only when the first question does.
 */
export async function readImages(
  reader: ImageReader,
  imagePaths: readonly string[],
  prompt: string,
  options: ReadOptions = {},
): Promise<string> {
  const { runs, settings, recognition } = reader;
  const { ocrProfile = 'unknown', allowWorker = true, nativeAnchorText = '' } = options;
  const { maxTokens = settings.maxTokens, imageMinTokens = settings.imageMinTokens } = options;
  const limits = { maxTokens, imageMinTokens };
  const { maxRepeatRun, nativeOcrMode } = settings;
  const score = (text: string) => scoreOcrTextQuality(text, maxRepeatRun);
  const anchor = cleanText(nativeAnchorText);
  const retries: VisionOcrTraceEntry[] = [];

  const started = performance.now();
  const answer = await runs.ask(recognition, imagePaths, prompt, { ...limits, allowWorker });
  const first = cleanModelOutput(answer, prompt);
  const quality = score(first);
  const grounding = groundsAgainstNativeAnchor(first, anchor, maxRepeatRun);
  // Taken before any retry, so the time is that of the first question with its cleaning and
  // scoring.
  const primary = { elapsedMs: Math.round(performance.now() - started), ...factsOf(first, quality) };

  // Each step is awaited before the next one starts, and salvage always decides. With the fallback
  // off, the first answer is returned as it is, even when empty, and the trace gets no decision.
  const { decision, text } = settings.structuredFallback
    ? (acceptFirst() ?? (await acceptSummarised()) ?? (await acceptStructured()) ?? salvage())
    : { decision: null, text: first };
  recognition.trace.push({
    stage: 'primary',
    profile: ocrProfile,
    allowWorker,
    ...limits,
    primary: {
      ...primary,
      grounded: grounding.grounded,
      groundingMeasurable: grounding.measurable,
      anchorHits: grounding.overlap.hits,
      anchorCount: grounding.overlap.anchorCount,
    },
    retries,
    ...(decision && { decision }),
  });
  return text;

  function acceptFirst(): Decision | undefined {
    const looksRight = quality.usable || !shouldRetryStructuredOcr(answer.text, first, maxRepeatRun);
    // A measurable anchor outranks quality: a usable answer that is not grounded is refused, while
    // a grounded one that is not usable passes if no retry is called for. Without a measurable
    // anchor only usable counts.
    const isAccepted = grounding.measurable ? grounding.grounded && looksRight : quality.usable;
    return first !== '' && isAccepted ? { decision: 'accepted_primary', text: first } : undefined;
  }

  /** Of a model that told about the page instead of copying it. */
  async function acceptSummarised(): Promise<Decision | undefined> {
    if (!quality.summaryLike) return undefined;
    // Costs no further question to the model, so it comes before the retry.
    if (nativeOcrTextAllowed(nativeOcrMode, first, anchor) && score(anchor).usable)
      return { decision: 'accepted_native_anchor_after_summary', text: anchor };
    return recognition.attempt(async () => {
      const again = await runs.ask(recognition, imagePaths, STRICT_TRANSCRIPTION_RETRY_PROMPT, {
        ...limits,
        allowWorker: false,
      });
      const copied = cleanModelOutput(again, STRICT_TRANSCRIPTION_RETRY_PROMPT);
      const copiedQuality = score(copied);
      retries.push({ stage: 'strict_transcription_retry', ...factsOf(copied, copiedQuality) });
      // An answer that is still not usable wins if it is no summary and scores higher than the
      // first. Otherwise the structured question follows.
      const isBetter = !copiedQuality.summaryLike && copiedQuality.score > quality.score;
      return copiedQuality.usable || isBetter
        ? { decision: 'accepted_strict_transcription_retry', text: copied }
        : undefined;
    }, undefined);
  }

  async function acceptStructured(): Promise<Decision | undefined> {
    return recognition.attempt(async () => {
      // The caller's maxTokens is left aside: with 500 from the caller, 2000 in settings.maxTokens
      // and 3000 in structuredMaxTokens, the limit is 3000.
      const structured = parseStructuredOcrOutput(
        await runs.ask(recognition, imagePaths, STRUCTURED_OCR_PROMPT, {
          maxTokens: Math.max(settings.maxTokens, settings.structuredMaxTokens),
          imageMinTokens,
          jsonSchema: OCR_JSON_SCHEMA,
          allowWorker: false,
        }),
      );
      if (structured === '') return undefined;
      // Repeats are collapsed before scoring, so the text that is judged is the one that may be
      // returned.
      const candidate = shouldRetryStructuredOcr(structured, structured, maxRepeatRun)
        ? collapseRepeatedLines(structured, maxRepeatRun)
        : structured;
      const candidateQuality = score(candidate);
      const { grounded, measurable } = groundsAgainstNativeAnchor(candidate, anchor, maxRepeatRun);
      retries.push({ stage: 'structured_fallback', ...factsOf(candidate, candidateQuality), grounded });
      if ((measurable && !grounded) || candidateQuality.summaryLike) return undefined;
      // When the first answer is not usable, a shorter degenerate run is enough: 3 against 40 wins
      // even with a lower score, provided something visible is left.
      const isBetter =
        first === '' ||
        candidateQuality.score > quality.score ||
        (!quality.usable &&
          candidateQuality.visibleChars > 0 &&
          candidateQuality.degenerateRun < quality.degenerateRun);
      // Keeping the first answer is a decision too: it ends the chain, so that text skips
      // finalizePageText. It is not empty here, as an empty one loses above.
      return isBetter
        ? { decision: 'accepted_structured_fallback', text: candidate }
        : { decision: 'kept_primary_after_structured', text: first };
    }, undefined);
  }

  function salvage(): Decision {
    return { decision: 'salvaged_primary', text: finalizePageText(first, maxRepeatRun) };
  }
}

/**
 * Length and flags only, so these facts carry no text of the document into the trace.
 */
const factsOf = (text: string, quality: VisionTextQuality) => ({
  chars: text.length,
  usable: quality.usable,
  summaryLike: quality.summaryLike,
  degenerate: quality.hasDegenerateRun,
  escapedControlFlood: quality.escapedControlFlood,
});

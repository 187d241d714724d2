/*
 * Puts at most one question to the model for each call and reads the answer into entities.
 * Selecting the values and building the request come first, and either can end the work before the
 * model is asked. From there askForEntities makes the call and turns its failures into
 * diagnostics.
 */
import {
  applyRoleResolution,
  buildRoleResolutionRequest,
  labelsToOffer,
  selectUnlabelledValues,
} from '@korvano/shared/metadata/entity-extraction/unlabelled-value-resolver.ts';
import type { LooseFieldPair } from '@korvano/shared/metadata/pipeline-contracts.ts';
import { type AskModel, askForEntities, type ProviderResult, skipped } from './entity-questions.ts';

const provider = 'llm_role_resolver';

/** Asks the model which of the family's labels fit values that the page prints without a caption. Never fails. */
export class LlmRoleResolver {
  readonly #ask: AskModel;

  constructor(ask: AskModel) {
    this.#ask = ask;
  }

  async resolve({
    fieldPairs,
    transcriptionText,
    profileId,
  }: {
    readonly fieldPairs: readonly LooseFieldPair[] | null;
    readonly transcriptionText: string;
    readonly profileId: string | null;
  }): Promise<ProviderResult> {
    const values = selectUnlabelledValues(fieldPairs);
    if (values.length === 0) return skipped(provider, 'no_unlabelled_values');
    const request = buildRoleResolutionRequest(values, labelsToOffer(profileId));
    if (!request) return skipped(provider, 'nothing_to_ask');
    // The request is spread first, so the provider, purpose and limits set here win over members
    // of the same name.
    return askForEntities(this.#ask, {
      ...request,
      provider,
      purpose: 'role resolution',
      maxTokens: 320,
      timeoutMs: 20_000,
      // The answer is read with the very request that was asked, because the two have to match.
      read: (answer) => applyRoleResolution(answer, { ...request, transcriptionText }),
    });
  }
}

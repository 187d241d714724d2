import {
  applyLabelRecovery,
  buildLabelRecoveryRequest,
  selectUnfilledLabels,
} from '@korvano/shared/metadata/entity-extraction/unfilled-label-recovery.ts';
import type { EntityCandidate } from '@korvano/shared/metadata/records/entity-enrichment.ts';
import { type AskModel, askForEntities, type ProviderResult, skipped } from './entity-questions.ts';

const provider = 'unfilled_label_recovery';

/** Asks the model for what a document of its family normally says and nobody has found. Never fails. */
export class UnfilledLabelRecoveryService {
  readonly #ask: AskModel;

  constructor(ask: AskModel) {
    this.#ask = ask;
  }

  async recover({
    profileId,
    filledCandidates,
    transcriptionText,
  }: {
    readonly profileId: string | null;
    readonly filledCandidates: readonly EntityCandidate[];
    readonly transcriptionText: string;
  }): Promise<ProviderResult> {
    if (!profileId) return skipped(provider, 'no_document_family');
    const labels = selectUnfilledLabels(profileId, filledCandidates);
    if (labels.length === 0) return skipped(provider, 'no_unfilled_labels');
    const request = buildLabelRecoveryRequest(labels, transcriptionText);
    if (!request) return skipped(provider, 'nothing_to_ask');
    return askForEntities(this.#ask, {
      ...request,
      provider,
      purpose: 'label recovery',
      maxTokens: 400,
      timeoutMs: 25_000,
      read: (answer) => applyLabelRecovery(answer, { labels, transcriptionText }),
    });
  }
}

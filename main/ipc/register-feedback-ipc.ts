import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

/** A word of the person to the maker. */
export const registerFeedbackIpc = defineRegistrar(
  ['feedbackService'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['feedback:submit'],
      area: 'feedback',
      operation: 'network-submit',
      sensitivity: 'user-entered-feedback',
      vaultState: 'allowed-while-locked',
      inputValidation: 'feedback-service',
      fileSystem: 'none',
      network: 'feedback-endpoint',
      runtimeGate: 'feedback-config',
      notes: 'Sent by an act of the person alone, and joined to nothing else that is sent.',
    },
  ],
  ({ feedbackService }) => ({ 'feedback:submit': (_event, payload) => feedbackService.submit(payload) }),
);

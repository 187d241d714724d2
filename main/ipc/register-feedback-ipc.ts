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
      operation: 'send-feedback',
      sensitivity: 'text-written-for-the-maker',
      vaultState: 'allowed-while-locked',
      fileSystem: 'none',
      network: 'maker-analytics',
      notes: 'Sent by an act of the person alone, and joined to nothing else that is sent.',
    },
  ],
  ({ feedbackService }) => ({ 'feedback:submit': (_event, payload) => feedbackService.submit(payload) }),
);

import type { SecretOptions } from '@korvano/shared/bridge/credentials.ts';
import { type Dispatch, type SetStateAction, useCallback, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { getBridge } from '../../../api/bridge.ts';
import { useNotifier } from '../../shared/toasts.ts';
import type { CredentialForm } from '../form/credential-form.ts';
import type { RunCredentialAction } from './credential-action.ts';

/** What the person has chosen for generated passwords; the length as it was typed. */
export interface GeneratorChoice {
  readonly length: string;
  readonly uppercase: boolean;
  readonly lowercase: boolean;
  readonly numbers: boolean;
  readonly symbols: boolean;
}

const FIRST_CHOICE: GeneratorChoice = {
  length: '20',
  uppercase: true,
  lowercase: true,
  numbers: true,
  symbols: true,
};

/** Writes passwords, PINs and key pairs that this computer makes into the form, and shows each once it is made. */
export function useSecretGenerator(
  run: RunCredentialAction,
  setForm: Dispatch<SetStateAction<CredentialForm>>,
) {
  const [generatorOptions, setGeneratorOptions] = useState(FIRST_CHOICE);
  const [reveals, setReveals] = useState<Readonly<Record<string, number>>>({});
  const { showSuccess } = useNotifier();
  const hideSecrets = useCallback(() => setReveals({}), []);
  const reveal = (key: string) => setReveals((all) => ({ ...all, [key]: (all[key] ?? 0) + 1 }));
  const last = useRef<Promise<unknown>>(undefined);
  const generate: RunCredentialAction = (options) => {
    const generated = run(options);
    last.current = generated;
    return generated;
  };
  /** Drawn at once, for whoever waits for it. */
  const write = (made: Partial<CredentialForm>) =>
    flushSync(() => setForm((typed) => ({ ...typed, ...made })));
  return {
    hideSecrets,
    /** Resolves when what the person has asked for stands in the form. */
    untilGenerated: () => last.current,
    state: { generatorOptions, reveals },
    actions: {
      setGeneratorOptions,

      handleGenerateSecret: (key: 'pin' | 'password', options: Partial<GeneratorChoice> = {}) =>
        generate({
          busy: `generate:${key}`,
          fallbackError: `Could not generate ${key}.`,
          action: async () => {
            const { value } = await getBridge().credentials.generate(generatorRequest(key, options));
            write({ [key]: value });
            reveal(key);
            showSuccess(key === 'pin' ? 'PIN generated locally.' : 'Password generated locally.');
          },
        }),

      handleGenerateSshKeypair: (keyType: string) =>
        generate({
          busy: 'generate:ssh_key',
          fallbackError: 'Could not generate SSH keypair.',
          action: async () => {
            const pair = await getBridge().credentials.generateSshKeypair({
              keyType: keyType || 'ed25519',
            });
            write(pair);
            reveal('privateKey');
            showSuccess('SSH keypair generated locally.');
          },
        }),
    },
  };
}

function generatorRequest(key: 'pin' | 'password', choice: Partial<GeneratorChoice>): SecretOptions {
  if (key === 'pin') return { mode: 'pin', length: 6 };
  const { length, ...classes } = choice;
  return { ...classes, length: Number(length ?? 20), mode: 'password' };
}

import { rankOfTier, type StepUpTier, type StepUpVerification } from '@korvano/shared/bridge/step-up.ts';
import { useMemo, useRef, useState } from 'react';
import { getBridge } from '../../api/bridge.ts';
import {
  declinedRefusal,
  isStepUpRefusal,
  parseStepUpError,
  type StepUpNeed,
} from '../../api/step-up-bridge.ts';
import { toUserMessage } from './user-message.ts';

/** What is being asked for, and the bridge method on whose behalf; an empty name for any other call. */
export interface StepUpPrompt extends StepUpNeed {
  readonly methodName: string;
  /** What the main process asks it for; empty when the page does. */
  readonly detail: string;
}

export interface StepUpController {
  /** Null while nobody is asked. */
  readonly prompt: StepUpPrompt | null;
  /** Why the last try did not count; empty when there is nothing to say. */
  readonly error: string;
  /** A try is being checked. */
  readonly pending: boolean;
  /** Resolves with whether the person proved their presence. */
  readonly requestStepUp: (
    tier: StepUpTier,
    allowBiometric: boolean,
    methodName?: string,
    detail?: string,
  ) => Promise<boolean>;
  /** Takes back what the main process has asked. */
  readonly withdraw: () => void;
  /**
   * Runs a call that may be refused, asks the person and runs it once more. Only for calls that don't go through
   * `getBridge`, whose methods ask by themselves.
   */
  readonly withStepUp: <Result>(call: () => Promise<Result>, fallbackTier?: StepUpTier) => Promise<Result>;
  readonly submitPassword: (password: string) => Promise<void>;
  readonly submitBiometric: () => Promise<void>;
  readonly cancel: () => void;
}

/** Several requests may be refused at once: they share one prompt, which asks for what the strictest of them needs. */
function strictest(open: StepUpPrompt, next: StepUpPrompt): StepUpPrompt {
  const { tier, methodName, detail } = rankOfTier(next.tier) > rankOfTier(open.tier) ? next : open;
  const allowBiometric = open.allowBiometric && next.allowBiometric;
  return tier === open.tier && allowBiometric === open.allowBiometric
    ? open
    : { tier, allowBiometric, methodName, detail };
}

export function useStepUpController(): StepUpController {
  const [prompt, setPrompt] = useState<StepUpPrompt | null>(null);
  const [error, setError] = useState('');
  const [pending, setPending] = useState(false);
  /** The same prompt, for work that outlives a drawing of the page. */
  const open = useRef<StepUpPrompt | null>(null);
  /** Who waits for the open prompt; each prompt has a list of its own. */
  const waiting = useRef<((isConfirmed: boolean) => void)[]>([]);

  const actions = useMemo(() => {
    const show = (need: StepUpPrompt | null) => {
      open.current = need;
      setPrompt(need);
    };

    const close = (isConfirmed: boolean) => {
      const requests = waiting.current;
      waiting.current = [];
      show(null);
      setPending(false);
      setError('');
      for (const settle of requests) settle(isConfirmed);
    };

    const requestStepUp = (tier: StepUpTier, allowBiometric: boolean, methodName = '', detail = '') => {
      const need = { tier, allowBiometric, methodName, detail };
      if (!open.current) setError('');
      show(open.current ? strictest(open.current, need) : need);
      return new Promise<boolean>((settle) => waiting.current.push(settle));
    };

    const submit = async (proof: Omit<StepUpVerification, 'tier'>) => {
      const requests = waiting.current;
      const isStillAsked = () => waiting.current === requests;
      setPending(true);
      setError('');
      try {
        let provenTier: StepUpTier | undefined;
        // A stricter request may join while a proof is checked; the same proof then goes out for it too.
        while (isStillAsked() && open.current && open.current.tier !== provenTier) {
          provenTier = open.current.tier;
          await getBridge().stepUp.verify({ ...proof, tier: provenTier });
        }
        if (isStillAsked()) close(true);
      } catch (failure) {
        if (!isStillAsked()) return;
        setError(toUserMessage(failure, 'Could not confirm your identity.'));
        setPending(false);
      }
    };

    const withStepUp = async <Result>(
      call: () => Promise<Result>,
      fallbackTier: StepUpTier = 'sensitive',
    ): Promise<Result> => {
      try {
        return await call();
      } catch (failure) {
        if (!isStepUpRefusal(failure)) throw failure;
        const { tier, allowBiometric } = parseStepUpError(failure, fallbackTier);
        if (!(await requestStepUp(tier, allowBiometric))) throw declinedRefusal(failure);
        return await call();
      }
    };

    return {
      requestStepUp,
      withStepUp,
      submitPassword: async (password: string) => {
        if (open.current) await submit({ factor: 'password', password });
      },
      submitBiometric: async () => {
        if (open.current) await submit({ factor: 'biometric' });
      },
      cancel: () => {
        if (open.current) close(false);
      },
      withdraw: () => {
        if (open.current?.detail) close(false);
      },
    };
  }, []);

  return { prompt, error, pending, ...actions };
}

import type { TotpCode } from '@korvano/shared/bridge/credentials.ts';
import { useEffect, useRef, useState } from 'react';
import { useLatest } from '../../shared/use-latest.ts';

export interface LiveTotp {
  readonly code: string;
  readonly secondsRemaining: number;
  readonly expired: boolean;
}

export interface LiveTotpOptions {
  readonly entryId: string;
  /** The code as the item was read with it. */
  readonly source: TotpCode | null;
  /** The item is on screen. */
  readonly active: boolean;
  readonly fetchTotp: (entryId: string) => Promise<TotpCode | null>;
  /** Whether a new code would ask the person for a proof. */
  readonly stepUpRequired: () => Promise<boolean>;
  readonly now?: () => number;
}

interface ReceivedCode {
  readonly code: string;
  readonly expiresAt: number;
}

const TICK_MS = 500;
const RETRY_AFTER_MS = 5_000;

/**
 * The one-time code with its countdown. An expired code is replaced by itself as long as that needs no proof: no prompt
 * ever opens on a clock's behalf.
 */
export function useLiveTotp(options: LiveTotpOptions): LiveTotp | null {
  const { entryId, source, active, now = Date.now } = options;
  const latest = useLatest({ ...options, now });
  const [time, setTime] = useState(now);
  const [received, setReceived] = useState<ReceivedCode | null>(null);
  const [known, setKnown] = useState('');
  const attempt = useRef({ at: Number.NEGATIVE_INFINITY, isUnderWay: false });

  // Another item, or the same one read again.
  const current = source ? `${entryId}:${source.code}` : '';
  if (known !== current) {
    const at = now();
    setKnown(current);
    setTime(at);
    setReceived(source && { code: source.code, expiresAt: at + source.expiresIn * 1000 });
  }

  const isTicking = active && received !== null;
  useEffect(() => {
    if (!isTicking) return;
    const tick = () => setTime(latest.current.now());
    const comeBack = () => {
      if (document.visibilityState !== 'visible') return;
      attempt.current.at = Number.NEGATIVE_INFINITY;
      tick();
    };
    const timer = setInterval(tick, TICK_MS);
    window.addEventListener('focus', comeBack);
    document.addEventListener('visibilitychange', comeBack);
    return () => {
      clearInterval(timer);
      window.removeEventListener('focus', comeBack);
      document.removeEventListener('visibilitychange', comeBack);
    };
  }, [isTicking, latest]);

  const isExpired = received !== null && time >= received.expiresAt;
  useEffect(() => {
    const { current: tried } = attempt;
    if (!isTicking || !isExpired || !entryId || tried.isUnderWay || time - tried.at < RETRY_AFTER_MS) return;
    attempt.current = { at: time, isUnderWay: true };
    const renew = async () => {
      const { stepUpRequired, fetchTotp, now: clock } = latest.current;
      if (await stepUpRequired()) return;
      const fresh = await fetchTotp(entryId);
      if (!fresh || latest.current.entryId !== entryId) return;
      const at = clock();
      setReceived({ code: fresh.code, expiresAt: at + fresh.expiresIn * 1000 });
      setTime(at);
    };
    // Without a new code the expired one stays marked as such.
    void renew()
      .catch(() => {})
      .finally(() => {
        attempt.current.isUnderWay = false;
      });
  }, [isTicking, isExpired, entryId, time, latest]);

  if (!received) return null;
  const secondsRemaining = Math.max(0, Math.ceil((received.expiresAt - time) / 1000));
  return { code: received.code, secondsRemaining, expired: secondsRemaining === 0 };
}

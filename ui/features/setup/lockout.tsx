import { useEffect, useState } from 'react';
import { Notice } from '../../components/notice.tsx';

const WAIT = /(?:Try again in (\d+) seconds?|locked for (\d+) minutes?)/;

/** How long a refusal asks the person to wait, in milliseconds; 0 when it doesn't. */
export function lockoutOf(message: string): number {
  const [, seconds, minutes] = WAIT.exec(message) ?? [];
  return Number(seconds ?? 0) * 1000 + Number(minutes ?? 0) * 60_000;
}

/** Counts down to the next try. It only tells the time: the vault itself decides who may try. */
export function Lockout({ milliseconds }: { milliseconds: number }) {
  const [end] = useState(() => Date.now() + milliseconds);
  const [left, setLeft] = useState(milliseconds);
  useEffect(() => {
    const timer = setInterval(() => setLeft(Math.max(0, end - Date.now())), 1000);
    return () => clearInterval(timer);
  }, [end]);
  if (left === 0) return <Notice tone="info" title="You can try again now." role="status" />;
  const seconds = Math.ceil(left / 1000);
  return (
    // Only the title is read aloud by itself: the time changes every second.
    <Notice tone="warning" title={<span role="alert">Too many wrong tries</span>}>
      <span role="timer">
        Try again in {Math.floor(seconds / 60)}:{String(seconds % 60).padStart(2, '0')}.
      </span>
    </Notice>
  );
}

import { useEffect, useRef } from 'react';
import { Notice } from '../../../components/notice.tsx';

/** What went wrong. It comes into sight, since the person may be far down the page. */
export function ProblemNotice({ message }: { message: string }) {
  const element = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (message) element.current?.scrollIntoView({ block: 'nearest' });
  }, [message]);
  if (!message) return null;
  return <Notice ref={element} tone="danger" role="alert" className="documentProblem" title={message} />;
}

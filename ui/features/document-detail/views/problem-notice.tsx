import { Notice } from '../../../components/notice.tsx';
import { useIntoView } from '../../shared/use-into-view.ts';

/** What went wrong. It comes into sight, since the person may be far down the page. */
export function ProblemNotice({ message }: { message: string }) {
  const element = useIntoView(message);
  if (!message) return null;
  return <Notice ref={element} tone="danger" role="alert" className="documentProblem" title={message} />;
}

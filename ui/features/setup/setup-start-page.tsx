import { useNavigate } from 'react-router';
import { IntroWalkthrough } from './intro-walkthrough.tsx';
import { useIntroWalkthrough } from './use-intro-walkthrough.ts';

export function SetupStartPage() {
  const navigate = useNavigate();
  const walkthrough = useIntroWalkthrough({ onFinish: () => void navigate('/setup/welcome') });
  return <IntroWalkthrough {...walkthrough} />;
}

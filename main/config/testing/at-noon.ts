import { localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import { installE2eClock, setE2eClock } from '../e2e-clock.ts';

// For tests that count days from today: the clock starts at noon, so that no midnight passes while they run.
installE2eClock();
setE2eClock({ now: `${localIsoDate(new Date())}T12:00:00` });

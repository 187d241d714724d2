import { type AutoUpdateState, NO_ROOM_FOR_UPDATE } from '@korvano/shared/bridge/updates.ts';
import { formatDateTime } from '../shared/formats.ts';

interface Wording {
  readonly title: string;
  readonly body: string;
}

/** What the update dialog says of a state that it is shown for. */
export function describeUpdateState(state: AutoUpdateState): Wording {
  const { deadline, error, errorStep, installFailed, mandatory, status, version } = state;
  const subject = version ? `Korvano ${version}` : 'The update';
  if (status === 'ready')
    return {
      title: 'Restart to update Korvano',
      body: mandatory
        ? `${subject} is required. Restart now to keep using Korvano — it takes a few seconds, and your vault will lock and reopen.`
        : `${subject} is ready. Restart to finish updating — it takes a few seconds, and your vault will lock and reopen.${waitUntil(deadline)}`,
    };
  if (status === 'downloading')
    return {
      title: 'Downloading update',
      body: `${subject} is downloading. You can restart as soon as it finishes.`,
    };
  if (status !== 'error') return describeWaitingPhone(state);
  if (installFailed)
    return {
      title: "Korvano couldn't install the update",
      body: `${subject} was downloaded, but this computer couldn't install it after restarting. Download Korvano from our website and install it over this copy — your vault and settings stay as they are. You can keep using Korvano in the meantime.`,
    };
  if (errorStep === 'install')
    return {
      title: "Couldn't restart to update",
      body: `${subject} is downloaded, but Korvano could not restart to install it. Try again, or quit and reopen Korvano. You can keep using it in the meantime.`,
    };
  if (error === NO_ROOM_FOR_UPDATE)
    return {
      title: "Couldn't download the update",
      body: `${error} You can keep using Korvano in the meantime.`,
    };
  return {
    title: "Couldn't download the update",
    body: 'Check your internet connection and try again, or download Korvano from our website. You can keep using Korvano in the meantime.',
  };
}

/** A phone waits for an update that can't be had yet. */
function describeWaitingPhone({ osTooOld, status }: AutoUpdateState): Wording {
  if (status === 'unavailable')
    return {
      title: 'Update Korvano to sync your phone',
      body: 'Install the latest Korvano from the App Store or Microsoft Store to resume syncing. Everything else keeps working here.',
    };
  if (!osTooOld)
    return {
      title: 'Update Korvano to sync your phone',
      body: 'An update for this computer is not available yet. Korvano will download it as soon as it is. Everything else keeps working here.',
    };
  const system = osTooOld.macos ? `macOS ${osTooOld.macos}` : 'a newer version of your operating system';
  return {
    title: 'Update this computer to sync your phone',
    body: `Your phone needs Korvano ${osTooOld.version}, which requires ${system} or later. Update this computer's operating system, and Korvano will then update itself. Until then sync stays paused; everything else keeps working here, and your vault stays available.`,
  };
}

const waitUntil = (deadline: number | null): string =>
  deadline === null
    ? ''
    : ` You can wait until ${formatDateTime(new Date(deadline).toISOString())}; after that the update is required.`;

/** Where Google answers. */
export interface GoogleAddresses {
  readonly authorization: string;
  readonly token: string;
  readonly revocation: string;
  readonly drive: string;
  readonly pickerScript: string;
  /** Whether the person's token may go to this address, which an answer of Google's named. */
  isGoogles(address: string): boolean;
}

const PICTURE_HOSTS = /(?:^|\.)(?:google|googleapis|googleusercontent)\.com$/;

const GOOGLE: GoogleAddresses = {
  authorization: 'https://accounts.google.com/o/oauth2/v2/auth',
  token: 'https://oauth2.googleapis.com/token',
  revocation: 'https://oauth2.googleapis.com/revoke',
  drive: 'https://www.googleapis.com/drive/v3',
  pickerScript: 'https://apis.google.com/js/api.js',
  isGoogles(address) {
    const url = URL.canParse(address) ? new URL(address) : undefined;
    return url?.protocol === 'https:' && PICTURE_HOSTS.test(url.hostname);
  },
};

/** One server may stand for all of Google where a developer says so. */
export function googleAddresses(developersServer = ''): GoogleAddresses {
  const server = developersServer.trim().replace(/\/$/, '');
  if (!server) return GOOGLE;
  return {
    authorization: `${server}/authorize`,
    token: `${server}/token`,
    revocation: `${server}/revoke`,
    drive: `${server}/drive/v3`,
    pickerScript: `${server}/api.js`,
    isGoogles: (address) => address.startsWith(`${server}/`),
  };
}

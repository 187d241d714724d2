import { textOf } from '@korvano/shared/text/text-forms.ts';

export const GOOGLE_DRIVE_REAUTH_REQUIRED_CODE = 'google_drive_reauth_required';
export const GOOGLE_DRIVE_CLIENT_SECRET_REQUIRED_CODE = 'google_drive_client_secret_required';
const LONGEST_DETAIL = 1000;
const SIGNS = ['google drive connection expired', 'reconnect google drive', 'invalid_grant'];

/** An error that callers tell by its code, with what Google answered. */
export function codedError(code: string, message: string, detail = ''): Error {
  return Object.assign(new Error(message), {
    code,
    ...(detail && { detail: detail.slice(0, LONGEST_DETAIL) }),
  });
}

/** The person has withdrawn the permission, or it has run out. */
export const createGoogleDriveReauthRequiredError = (detail?: string): Error =>
  codedError(
    GOOGLE_DRIVE_REAUTH_REQUIRED_CODE,
    'Google Drive connection expired. Please reconnect Google Drive to continue importing files.',
    detail,
  );

export function isGoogleDriveReauthRequiredError(error: unknown): boolean {
  const { code, message } = Object(error) as { code?: unknown; message?: unknown };
  if (code === GOOGLE_DRIVE_REAUTH_REQUIRED_CODE) return true;
  const text = textOf(message).toLowerCase();
  return SIGNS.some((sign) => text.includes(sign));
}

export const isInvalidGrantResponse = (status: number, detail: string): boolean =>
  status === 400 && detail.toLowerCase().includes('invalid_grant');

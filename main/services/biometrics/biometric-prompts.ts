const APP_NAME = 'Korvano';

/** The reason in each biometric sheet. macOS puts it at the end of a sentence of its own: a verb in lower case. */
export const BIOMETRIC_PROMPTS = Object.freeze({
  unlock: `unlock your ${APP_NAME} vault`,
  enable: `enable biometric unlock for ${APP_NAME}`,
  upgrade: `upgrade ${APP_NAME} biometric unlock`,
  confirm: 'confirm it is you',
  enableSecrets: `allow Touch ID to open stored passwords in ${APP_NAME}`,
});

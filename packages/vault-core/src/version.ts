/** The package's release. */
export const VERSION = '1.0.0';

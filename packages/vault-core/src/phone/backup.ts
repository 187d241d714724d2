/** The backup format, as the phone app imports it. */
export * from '../backup/adapter.ts';
export * from '../backup/bundle.ts';
export { configureBundle } from '../backup/bundle-settings.ts';
export * from '../backup/envelope.ts';
export * from '../backup/format.ts';
export * from '../backup/kdf-schemes.ts';
export * from '../backup/relative-path.ts';
export * from '../backup/restorable.ts';
export * from '../backup/serialize-bundle.ts';

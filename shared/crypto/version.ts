export * from '@korvano/vault-core/version.ts';

export * from '@korvano/vault-core/kdf/schemes.ts';

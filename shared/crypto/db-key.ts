export * from '@korvano/vault-core/crypto/db-key.ts';

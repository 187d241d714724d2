export * from '@korvano/vault-core/crypto/credential-keys.ts';

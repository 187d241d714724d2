export * from '@korvano/vault-core/crypto/vault-cipher.ts';

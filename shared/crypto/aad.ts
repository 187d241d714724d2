export * from '@korvano/vault-core/crypto/aad.ts';

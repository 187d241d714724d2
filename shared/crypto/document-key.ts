export * from '@korvano/vault-core/crypto/document-key.ts';

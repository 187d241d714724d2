export * from '@korvano/vault-core/kdf/vault-unlock.ts';

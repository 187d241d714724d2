export * from '@korvano/vault-core/sync/catalog/seal.ts';

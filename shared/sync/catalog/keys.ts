export * from '@korvano/vault-core/sync/catalog/keys.ts';

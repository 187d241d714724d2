export * from '@korvano/vault-core/sync/catalog/canonical-json.ts';

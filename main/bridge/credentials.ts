import type { CredentialsApi } from '@korvano/shared/bridge/credentials.ts';
import { defineNamespace, request, sealed } from './define-namespace.ts';

export const credentials = defineNamespace<CredentialsApi>()({
  list: request('credentials:list', ['options', null]),
  listDeleted: request('credentials:list-deleted', ['limit', null]),
  getHealth: request('credentials:get-health'),
  search: request('credentials:search', ['options', {}]),
  getOrganization: request('credentials:get-organization'),
  generate: request('credentials:generate', ['options', {}]),
  generateSshKeypair: request('credentials:generate-ssh-keypair', ['options', {}]),
  get: request('credentials:get', 'id'),
  copyField: request('credentials:copy-field', 'id', 'field'),
  copyText: request('credentials:copy-text', 'text'),
  create: sealed(request('credentials:create', ['payload', {}], ['draftId', ''])),
  update: sealed(request('credentials:update', 'id', ['payload', {}], ['draftId', ''])),
  clone: request('credentials:clone', 'id'),
  keepDraft: request('credentials:keep-draft', 'draft'),
  dropDraft: request('credentials:drop-draft', 'id'),
  findDraft: request('credentials:find-draft'),
  readDraft: request('credentials:read-draft', 'id'),
  delete: request('credentials:delete', 'id'),
  restore: request('credentials:restore', 'id'),
  purge: request('credentials:purge', 'id'),
});

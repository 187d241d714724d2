export { COMMON_SQL, DESKTOP_SQL } from '@korvano/shared/sync/catalog/ddl.ts';

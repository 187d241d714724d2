export type * from '@korvano/shared/search/search-plan.ts';

/** How a search asks for what expires first. */
export const SORT_WORDING =
  /\b(?:(?:sorted|ordered) by )?(?:soonest expiry(?: first)?|earliest expiry(?: first)?|expiry ascending|expiry earliest first)\b/giu;

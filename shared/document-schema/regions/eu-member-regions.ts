/** The member states that a paper valid across the European Union serves. */
export const EU_MEMBER_REGIONS: readonly string[] = Object.freeze(
  'AT BE BG CY CZ DE DK EE ES FI FR GR HR HU IE IT LT LU LV MT NL PL PT RO SE SI SK'.split(' '),
);

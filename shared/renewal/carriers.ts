/** Whoever takes a letter where it has to go, and has a page that tells where it is. */
export interface Carrier {
  readonly name: string;
  readonly form: RegExp;
  readonly host: string;
  readonly path: string;
  /** The part of the address that holds the number. */
  readonly parameter: string;
}

export const CARRIERS: readonly Carrier[] = [
  {
    name: 'USPS',
    form: /\busps\b|\bu\.s\.p\.s\.|united states postal/i,
    host: 'tools.usps.com',
    path: '/go/TrackConfirmAction',
    parameter: 'tLabels',
  },
  {
    name: 'UPS',
    form: /\bups\b|united parcel/i,
    host: 'www.ups.com',
    path: '/track',
    parameter: 'tracknum',
  },
  {
    name: 'FedEx',
    form: /\bfed\s?ex\b|federal express/i,
    host: 'www.fedex.com',
    path: '/fedextrack/',
    parameter: 'trknbr',
  },
];

/** The carrier's own page about a shipment; null for a carrier that is not known here, and without a number. */
export function trackingAddress(carrierName: string, trackingId: string): string | null {
  const carrier = CARRIERS.find(({ form }) => form.test(carrierName));
  const number = trackingId.replaceAll(/[\s-]+/g, '');
  if (!carrier || !/^[a-z\d]{6,40}$/i.test(number)) return null;
  return `https://${carrier.host}${carrier.path}?${carrier.parameter}=${number}`;
}

/** Answers about the pairing itself, by whose codes phones know them for good. */
export const APPROVAL_REQUIRED = 'approval_required';
export const PAIRING_IN_USE = 'pairing_in_use';
export const PAIRING_EXPIRED = 'pairing_expired';
/** This computer ended the pairing: the phone keeps its papers and may pair again. */
export const PAIRING_DISCONNECTED = 'pairing_disconnected';

export const DEVICE_APPROVAL_ROUTE = '/device/approval';
export const DEVICE_HELLO_ROUTE = '/device/hello';
export const DEVICE_UNPAIR_ROUTE = '/device/unpair';
export const REVOCATION_ACK_ROUTE = '/revocation-ack';

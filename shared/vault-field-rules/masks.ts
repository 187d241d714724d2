/** How values show in a preview: enough to tell them apart, too little to use them. */

const BULLETS = '••••';

export function maskEmailOrUsername(value: string): string {
  const at = value.indexOf('@');
  if (at >= 2) return maskMiddle(value.slice(0, at)) + value.slice(at);
  return value.length > 2 ? maskMiddle(value) : value && `${value.charAt(0)}*`;
}

export function maskCardNumber(value: string): string {
  const digits = value.replace(/\D/g, '');
  return digits && `${BULLETS} ${digits.slice(-4)}`;
}

export function maskIdentifier(value: string): string {
  return value.length > 4 ? `${BULLETS} ${value.slice(-4)}` : BULLETS;
}

function maskMiddle(text: string): string {
  return text.charAt(0) + '*'.repeat(Math.max(1, text.length - 2)) + text.charAt(text.length - 1);
}

/**
 * Ties a sealed answer to the one request that it answers. A phone asks for it with the header's value "1";
 * phones from before get answers without associated data.
 */
export const RESPONSE_BINDING_CAPABILITY = 'responseBinding';
export const RESPONSE_BINDING_VERSION = 1;
export const RESPONSE_BINDING_HEADER = 'x-korvano-bind';

export function responseBindingAad(method: string, requestTarget: string, nonce: string): string {
  return ['kvno-resp-v1', method.toUpperCase(), requestTarget, nonce].join('\n');
}

import { bufB64 } from './bytes.ts';

// A small record travels in a link's hash: its JSON in UTF-8, as base64url (RFC 4648) without padding.

export function b64e(record: object): string {
  const bytes = new TextEncoder().encode(JSON.stringify(record));
  return bufB64(bytes.buffer).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}

/** None for a code that holds no record. Anybody can write a link: its fields are still to be checked. */
export function b64d(code: string): Record<string, unknown> | null {
  try {
    const binary = atob(code.replaceAll('-', '+').replaceAll('_', '/'));
    const bytes = Uint8Array.from(binary, char => char.charCodeAt(0));
    const value = JSON.parse(new TextDecoder('utf-8', { fatal: true }).decode(bytes));
    return typeof value === 'object' && !Array.isArray(value) ? value : null;
  } catch {
    return null;
  }
}

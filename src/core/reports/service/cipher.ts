/*
 * Turns text into encrypted Base64 and back. Text becomes bytes, is padded, encrypted and written
 * as digits; `decrypt` takes the same path backwards with the same key. No state is kept between
 * calls.
 */
import { ecb } from '@noble/ciphers/aes.js';

const BLOCK_BYTES = 16;
const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** AES in ECB mode with zero padding, as Base64: the format that the reporting service requires. */
export function encrypt(text: string, key: string): string {
  const bytes = bytesOf(text);
  // Rounds up to whole blocks: 17 bytes become 32, while 16 stay 16 and gain no extra block.
  const padded = new Uint8Array(Math.ceil(bytes.length / BLOCK_BYTES) * BLOCK_BYTES);
  padded.set(bytes);
  return base64(ecb(bytesOf(key), { disablePadding: true }).encrypt(padded));
}

export function decrypt(text: string, key: string): string {
  const bytes = ecb(bytesOf(key), { disablePadding: true }).decrypt(fromBase64(text));
  const escaped = Array.from(bytes, (byte) => `%${byte.toString(16).padStart(2, '0')}`);
  // The padding goes, and with it zero characters that ended the text. Bytes that aren't UTF-8
  // make the decoding throw.
  return decodeURIComponent(escaped.join('').replace(/(%00)+$/, ''));
}

/** UTF-8. Not all platforms have an encoder. */
function bytesOf(text: string): Uint8Array {
  const bytes = encodeURIComponent(text).match(/%..|./g) ?? [];
  return Uint8Array.from(bytes, (byte) =>
    byte.length > 1 ? Number.parseInt(byte.slice(1), 16) : byte.charCodeAt(0),
  );
}

function base64(bytes: Uint8Array): string {
  let text = '';
  for (let i = 0; i < bytes.length; i += 3) {
    const [first = 0, second, third] = bytes.subarray(i, i + 3);
    const bits = (first << 16) | ((second ?? 0) << 8) | (third ?? 0);
    text += DIGITS.charAt(bits >> 18) + DIGITS.charAt((bits >> 12) & 63);
    text += second === undefined ? '=' : DIGITS.charAt((bits >> 6) & 63);
    text += third === undefined ? '=' : DIGITS.charAt(bits & 63);
  }
  return text;
}

function fromBase64(text: string): Uint8Array {
  const digits = [...text.replace(/=+$/, '')];
  const bits = digits.map((digit) => DIGITS.indexOf(digit).toString(2).padStart(6, '0')).join('');
  // Two digits hold 12 bits: one byte, and 4 spare bits that the pattern drops.
  return Uint8Array.from(bits.match(/.{8}/g) ?? [], (byte) => Number.parseInt(byte, 2));
}

/*
 * Answers whether a digest belongs to one of a few listed passwords, whose own digests are worked
 * out once, when the module loads.
 */
import { Refusal } from '../core/refusal';
import type { AddRoutes } from '../core/routes';

const LEAKED = ['password', '12345678', 'qwertyuiop', 'letmein123', 'sunshine2024', 'samplesample'];
const digests = Promise.all(LEAKED.map(digestOf));

/** Whether a new password is known from a data leak; only its SHA-256 digest is sent. */
export const addRoutes: AddRoutes = ({ everyone }) => {
  everyone.get('/portal-api/v1/password/validation', async (c) => {
    const digest = c.req.query('password') ?? '';
    // Capital hex digits are refused, as `digestOf` writes small ones and `includes` compares
    // exactly.
    if (!/^[\da-f]{64}$/.test(digest)) throw new Refusal(400, 'INVALID_PARAMETER', 'No digest');
    return c.json({ compromised: (await digests).includes(digest) });
  });
};

async function digestOf(text: string): Promise<string> {
  const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  // Without the padding, byte 10 would become `a` instead of `0a`, and the text would be too
  // short.
  return Array.from(new Uint8Array(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

import { tvxResource } from '@/api/tvxResource';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';

const validation = tvxResource('password/validation', {
  base: () => inject('configService').getPivotUrl(),
  // Somebody waits with a password that may be as good as any.
  actions: { get: { method: 'GET', timeout: 5000 } },
});

interface Validation {
  /** It is known from a data leak. */
  compromised: boolean;
}

const answers = new Map<string, Promise<Validation>>();
const forgetAnswers = () => answers.clear();

export const passwordValidationHandler = {
  /** Sends a digest, never the password, and each only once. */
  async checkPasswordCompromised(password: string): Promise<Validation> {
    const digest = await digestOf(password);
    const answer = answers.get(digest) ?? validation.get<Validation>({ password: digest });
    answers.set(digest, answer);
    // Short passwords can be found by their digest.
    sessionLifetime.signal.addEventListener('abort', forgetAnswers, { once: true });
    answer.catch(() => answers.delete(digest));
    return answer;
  },
};

async function digestOf(text: string): Promise<string> {
  const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return Array.from(new Uint8Array(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

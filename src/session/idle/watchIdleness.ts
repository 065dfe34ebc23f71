import type { User } from '@/domain/people/User';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { runAfter } from '@/platform/lifetime';
import { SuspendedSession } from './SuspendedSession';

const IDLE_AFTER = 15 * 60_000;
const SIGNS_OF_LIFE = ['pointerdown', 'pointermove', 'keydown', 'wheel', 'touchstart'];

/** Asks for the password once nobody has touched the page for a while. */
export function watchIdleness(user: User, session: AbortSignal): void {
  let lastSign = Date.now();
  const note = () => {
    lastSign = Date.now();
  };
  for (const sign of SIGNS_OF_LIFE) {
    document.addEventListener(sign, note, { passive: true, capture: true, signal: session });
  }

  const look = async () => {
    const rest = lastSign + IDLE_AFTER - Date.now();
    if (rest > 0) return runAfter(rest, look, session);
    const isResumed = await askForPassword(user, session);
    if (session.aborted) return;
    if (isResumed) {
      note();
      return look();
    }
    inject('router').stateService.go('welcome');
    await inject('userService').logout();
  };
  void look();
}

/** Meanwhile the stored key is away, so that a new start of the page does not go round the question. */
async function askForPassword(user: User, session: AbortSignal): Promise<boolean> {
  const storage = inject('$localStorage');
  const key = await storage.getEncrypted('tarvex.key').catch(() => undefined);
  await storage.removeEncrypted('tarvex.key');
  const check = (password: string) =>
    inject('authService').getAuthentication(user.name ?? '', password);
  const answer = await openLayer(SuspendedSession, { check }).closed;
  if (key && !session.aborted) await storage.setEncrypted('tarvex.key', key);
  return answer === 'resumed';
}

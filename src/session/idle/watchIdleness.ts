import type { User } from '@/domain/people/User';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { latestLifetime, runAfter } from '@/platform/lifetime';
import { storedName } from '@/platform/storedEntries';
import { SuspendedSession } from './SuspendedSession';

const IDLE_AFTER = 15 * 60_000;
const SIGNS_OF_LIFE = ['pointerdown', 'pointermove', 'keydown', 'wheel', 'touchstart'];

/** Stored, so that whoever works in one tab is not idle in the others. */
const LAST_SIGN = 'tarvex.lastSignOfLife';
const idleTime = () => Date.now() - Number(inject('$localStorage').get(LAST_SIGN));
const keepSign = () => inject('$localStorage').set(LAST_SIGN, Date.now());

/** Asks for the password once nobody has touched the application for a while. */
export function watchIdleness(user: User, session: AbortSignal): void {
  const untilNextLook = latestLifetime(session);
  let isAsking = false;

  const look = async () => {
    if (isAsking) return;
    const rest = IDLE_AFTER - idleTime();
    if (rest > 0) return runAfter(rest, look, untilNextLook());
    isAsking = true;
    const isResumed = await askForPassword(user, session);
    isAsking = false;
    if (session.aborted) return;
    if (isResumed) {
      keepSign();
      return look();
    }
    const { globals, stateService } = inject('router');
    const place = { stateToGo: globals.current.name, stateToGoParams: { ...globals.params } };
    stateService.go('welcome', place, { location: false });
    await inject('userService').logout();
  };

  const note = () => {
    const idle = idleTime();
    if (isAsking || idle < 1000) return;
    // A device that has slept wakes up before its timers end.
    if (idle >= IDLE_AFTER) void look();
    else keepSign();
  };
  for (const sign of SIGNS_OF_LIFE) {
    document.addEventListener(sign, note, { passive: true, capture: true, signal: session });
  }
  keepSign();
  void look();
}

/** Meanwhile the stored key is away, so that a new start of the page does not go round the question. */
async function askForPassword(user: User, session: AbortSignal): Promise<boolean> {
  const storage = inject('$localStorage');
  const key = await storage.getEncrypted('tarvex.key').catch(() => undefined);
  await storage.removeEncrypted('tarvex.key');
  const { name = '' } = user.getImpersonator() ?? user;
  const check = (password: string) => inject('authService').getAuthentication(name, password);

  let answer: 'resumed' | 'left' | undefined;
  // Another address closes all that is open, but answers nothing.
  while (!answer && !session.aborted) {
    const question = openLayer(SuspendedSession, { check });
    const isClosed = new AbortController();
    const followOtherTabs = (event: StorageEvent) => {
      if (event.key === storedName(LAST_SIGN)) question.close('resumed');
    };
    addEventListener('storage', followOtherTabs, { signal: isClosed.signal });
    session.addEventListener('abort', () => question.close(), { signal: isClosed.signal });
    answer = await question.closed;
    isClosed.abort();
  }
  if (key && !session.aborted) await storage.setEncrypted('tarvex.key', key);
  return answer === 'resumed';
}

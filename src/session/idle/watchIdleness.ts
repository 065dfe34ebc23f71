import type { User } from '@/domain/people/User';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { latestLifetime, runAfter } from '@/platform/lifetime';
import { storedName } from '@/platform/storedEntries';
import { SuspendedSession } from './SuspendedSession';

const IDLE_AFTER = 15 * 60_000;
const SIGNS_OF_LIFE = ['pointerdown', 'pointermove', 'keydown', 'wheel', 'touchstart'];

/** Whoever works in one tab is not idle in the others; somebody else there says nothing about them. */
const lastSignOf = (person: User) => `tarvex.lastSignOfLife.${person.id}`;

/** Asks for the password once nobody has touched the application for a while. */
export function watchIdleness(user: User, session: AbortSignal): void {
  const person = user.getImpersonator() ?? user;
  const storage = inject('$localStorage');
  const untilNextLook = latestLifetime(session);
  let isAsking = false;
  let lastSignHere: number;

  const keepSign = () => {
    lastSignHere = Date.now();
    storage.set(lastSignOf(person), lastSignHere);
  };
  // Where nothing can be stored, this tab alone counts.
  const idleTime = () =>
    Date.now() - Math.max(lastSignHere, Number(storage.get(lastSignOf(person)) ?? 0));

  const look = async () => {
    if (isAsking) return;
    const rest = IDLE_AFTER - idleTime();
    if (rest > 0) return runAfter(rest, look, untilNextLook());
    isAsking = true;
    const isResumed = await askForPassword(person, session);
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
async function askForPassword(person: User, session: AbortSignal): Promise<boolean> {
  const storage = inject('$localStorage');
  const authService = inject('authService');
  const key = authService.getAuthKey();
  // Somebody else may have signed in from another tab.
  const isOwner = () => storage.get('tarvex.userId') === String(person.id);
  if (isOwner()) await storage.removeEncrypted('tarvex.key');
  const check = (password: string) => authService.getAuthentication(person.name ?? '', password);

  let answer: 'resumed' | 'left' | undefined;
  // Another address closes all that is open, but answers nothing.
  while (!answer && !session.aborted) {
    const question = openLayer(SuspendedSession, { check });
    const isClosed = new AbortController();
    const followOtherTabs = (event: StorageEvent) => {
      if (event.key === storedName(lastSignOf(person))) question.close('resumed');
    };
    addEventListener('storage', followOtherTabs, { signal: isClosed.signal });
    session.addEventListener('abort', () => question.close(), { signal: isClosed.signal });
    answer = await question.closed;
    isClosed.abort();
  }
  const isResumed = answer === 'resumed' && !session.aborted;
  if (isResumed && key && person.id && isOwner()) {
    const newer = await storage.getEncrypted('tarvex.key').catch(() => undefined);
    if (!newer) await authService.persistKeyOnLocalStorage(person.name ?? '', person.id, key);
  }
  return isResumed;
}

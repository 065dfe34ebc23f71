/*
 * Sends one user and password to many devices, then follows up in the background to learn what
 * became of them. Two outcomes are told: first which devices the credentials were sent to, later
 * which of those accepted them. The devices that were sent to carry over from the first step to
 * the second, and so do the failures, which count again in the final telling. The device summary
 * is renewed after each step.
 */
import '../access/access.texts';
import { renewAnswers } from '@/api/sessionAnswers';
import { type Outcome, writeAll } from '@/api/writeAll';
import { tellAnywhere } from '@/components/outcome/outcomeContext';
import type { Device } from '@/domain/devices/Device';
import {
  areCredentialsTried,
  type Credentials,
  sendCredentials,
} from '@/domain/devices/unlockDevice';
import { runAfter, sessionLifetime } from '@/platform/lifetime';
import { translate } from '@/platform/texts';
import { siteNameOf } from '../row/siteNameOf';
import { readChanged } from '../selection/deviceEdits';
import './bulk.texts';
import type { EditedList } from './editDevices';
import { deviceSummary } from './useDeviceSummary';

/**
 * Each attempt begins with a pause, so 15 attempts of 4000 add up to 60000 of waiting at most, not
 * counting the reads between them.
 */
const ATTEMPTS = 15;
const PAUSE = 4000;

/** Gives devices one user and password. Once they have tried them it tells which are still locked. */
export async function setKeys(
  devices: readonly Device[],
  purpose: string,
  credentials: Credentials,
  list: EditedList,
): Promise<void> {
  const what = translate('EDIT_COLUMN.ACCESS_KEYS');
  const sent = await writeAll(devices, (device) => sendCredentials(device, purpose, credentials), {
    failed: 'EDIT_COLUMN.KEYS_NOT_SENT',
    nameOf: (device) => device.enriched_name,
    siteOf: siteNameOf,
    tell: (outcome) =>
      list.tell({
        outcome,
        done: 'EDIT_COLUMN.KEYS_SENT',
        refused: 'EDIT_COLUMN.KEYS_NOT_SENT',
        what,
      }),
  });
  // Renewed once for the sending and again in tellAttempt, since the lock state can change between
  // the two.
  renewAnswers([deviceSummary]);
  // Not awaited: the caller gets its promise back once the sending is over, while the polling goes
  // on.
  void tellAttempt(sent, purpose, list);
}

async function tellAttempt(
  sent: Outcome<Device>,
  purpose: string,
  { tell, ...list }: EditedList,
): Promise<void> {
  // Holds the very objects of sent.done, never copies, so that includes() below can match them by
  // identity.
  let pending = sent.done;
  for (let attempt = 1; attempt <= ATTEMPTS && pending.length > 0; attempt++) {
    await new Promise<void>((resolve) => runAfter(PAUSE, resolve, sessionLifetime.signal));
    const ids = pending.map(({ id }) => id);
    // A read that yields nothing leaves the pending devices as they are, yet uses up an attempt.
    if (await readChanged(ids, list)) {
      pending = pending.filter((device) => !areCredentialsTried(device, purpose));
    }
  }
  // With nothing sent, the loop has not run either and there is no verdict to tell.
  if (sent.done.length === 0) return;
  renewAnswers([deviceSummary]);

  // Two kinds count as locked: those still pending after the last attempt, and those that tried
  // the credentials and stayed locked for this purpose. Of 5 sent, 1 pending and 1 refused leave 3
  // done.
  const locked = sent.done.filter((device) => pending.includes(device) || device.isLocked(purpose));
  const refused = locked.map((device) => ({
    item: device,
    name: device.enriched_name,
    site: siteNameOf(device),
    reason: translate(
      pending.includes(device) ? 'DEVICE.UNLOCK.NO_OUTCOME' : 'EDIT_COLUMN.PASSWORD_REFUSED',
    ),
  }));
  const outcome = {
    done: sent.done.filter((device) => !locked.includes(device)),
    failed: [...sent.failed, ...refused],
  };
  // What is told above the list by now may be about something else.
  const tellNow = outcome.failed.length > 0 ? tell : tellAnywhere;
  tellNow({
    outcome,
    done: 'EDIT_COLUMN.KEYS_ACCEPTED',
    refused: 'EDIT_COLUMN.KEYS_REFUSED',
    what: translate('EDIT_COLUMN.ACCESS_KEYS'),
  });
}

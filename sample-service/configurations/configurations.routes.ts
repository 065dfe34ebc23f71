/*
 * Serves the configuration backups of a device: list, upload, read, delete, relabel, take anew and
 * restore. Handlers get the device's Configuration from the records and leave the changes to it or
 * to restore. The two routes under /configuration wait for reach first, which throws when the
 * device can't be talked to; the history routes work on what is already kept and skip that step.
 */
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { isOneOf, isText, refuseNonsense } from '../core/changes';
import { LazyMap } from '../core/LazyMap';
import { Refusal, unreachable } from '../core/refusal';
import { done } from '../core/resources';
import type { AddRoutes } from '../core/routes';
import type { Device } from '../devices/devices.records';
import type { Backup, Configuration } from './Configuration';
import { refused, restore } from './restore';

/** The collector types and reads line by line. */
const MILLISECONDS_PER_LINE = 2;

/**
 * A label may be null, but the other two fields may not: they are left out or hold one of these
 * values, so force_unsafe: false is refused.
 */
const RESTORING = {
  label: isText,
  force_unsafe: isOneOf(true),
  configuration_type: isOneOf('RUNNING', 'STARTUP'),
};

/** Backups of what a device goes by, and the way back to them. */
export const addRoutes: AddRoutes = ({ device, world }) => {
  const { configurations, timeline } = world.records;
  // The whole text is the key, so equal texts share one digest across devices and requests.
  const digests = new LazyMap((text: string) => bytesToHex(md5(utf8ToBytes(text))));

  // The time of the last check belongs to the configuration, so each backup in one answer carries
  // the same. Cutting the last character drops the Z: 2026-05-10T12:00:00.000Z ends in 00.000.
  const toRecord = ({ lastCheck }: Configuration, { timestamp, label, ...texts }: Backup) => ({
    timestamp,
    label,
    running_md5: digests.get(texts.running),
    startup_md5: digests.get(texts.startup),
    last_update: lastCheck && new Date(lastCheck).toISOString().slice(0, -1),
  });

  /** Talks to the device, which takes as long as its configuration is. */
  async function reach(thing: Device, configuration: Configuration): Promise<void> {
    if (!timeline.isHeard(thing)) throw unreachable();
    const key = thing.device_access_keys.find(
      ({ purpose }) => purpose === 'CONFIGURATION_MANAGEMENT',
    );
    if (key?.authentication_status !== 'AUTHENTICATED') throw refused('BadCredentials');
    // A configuration of 500 lines keeps the caller waiting for 1000 milliseconds. Missing
    // privileges are told only after that, unlike a silent device or bad credentials.
    const lines = configuration.texts.running.split('\n').length;
    await new Promise((resolve) => setTimeout(resolve, lines * MILLISECONDS_PER_LINE));
    if (thing.details.configuration_management === 'INSUFFICIENT_PRIVILEGE') {
      throw refused('InsufficientPrivilege');
    }
  }

  device.get('/configuration-history', (c) => {
    const configuration = configurations.of(c.var.device);
    return c.json(configuration.backups.map((backup) => toRecord(configuration, backup)));
  });
  device.post('/configuration-history', async (c) => {
    const body = await c.req.json<{ payload: string; label: string }>();
    refuseNonsense(body, { payload: isText, label: isText });
    configurations.of(c.var.device).add(readFile(body.payload), body.label);
    return done(c);
  });
  device.get('/configuration-history/:timestamp', (c) => {
    const configuration = configurations.of(c.var.device);
    const backup = configuration.find(c.req.param('timestamp'));
    const { running, startup } = backup;
    return c.json({ ...toRecord(configuration, backup), running, startup });
  });
  device.delete('/configuration-history/:timestamp', (c) => {
    configurations.of(c.var.device).delete(c.req.param('timestamp'));
    return done(c);
  });
  device.put('/configuration-history/:timestamp/label', async (c) => {
    // Only the start is compared, so a charset may follow the type.
    if (!c.req.header('Content-Type')?.startsWith('text/plain')) {
      throw new Refusal(415, 'TEXT_EXPECTED', 'A label is sent as bare text');
    }
    const backup = configurations.of(c.var.device).find(c.req.param('timestamp'));
    backup.label = await c.req.text();
    return done(c);
  });

  device.get('/configuration', async (c) => {
    const configuration = configurations.of(c.var.device);
    await reach(c.var.device, configuration);
    configuration.backUp(c.req.query('label') ?? '');
    return done(c);
  });
  device.post('/configuration/:timestamp', async (c) => {
    const wish = await c.req.json();
    refuseNonsense(wish, RESTORING);
    const configuration = configurations.of(c.var.device);
    const backup = configuration.find(c.req.param('timestamp'));
    await reach(c.var.device, configuration);
    // Such a device passes reach and can be backed up; only writing to it is refused.
    if (c.var.device.details.configuration_management === 'READ_ONLY') {
      throw refused('InsufficientPrivilege');
    }
    // Commands that the device refused still come with status 200; the list is empty when it took
    // everything.
    return c.json({ command_with_error: restore(c.var.device, configuration, backup, wish) });
  });
};

/** Any text may be a configuration; pictures and archives are none. */
function readFile(payload: string): string {
  try {
    const bytes = Uint8Array.from(atob(payload), (letter) => letter.charCodeAt(0));
    // Without fatal, broken bytes would turn into replacement characters and pass as text. A zero
    // byte is valid UTF-8, so the next line looks for it separately.
    const text = new TextDecoder('utf-8', { fatal: true }).decode(bytes);
    if (text.trim() && !text.includes('\0')) return text;
  } catch {
    // Not even text: told below.
  }
  throw new Refusal(400, 'INVALID_FILE', 'This is no configuration');
}

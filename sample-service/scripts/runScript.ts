/*
 * Carries out one call of a script against a device and records what it shows. The prelude inside
 * the sandbox sends requests as text; `answer` looks up the matching function in `answers`, which
 * reads a page or adds to the one `run` object. An unheard device, a refused login or an import
 * ends the run before the sandbox starts. Errors thrown by the script come back as a failed Run,
 * with all that was shown until then.
 */
import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import { withoutTexts } from './checkCode';
import { pageOf, readPage } from './devicePages';
import prelude from './prelude.js?raw';
import type { Sandbox, Thrown } from './sandbox';

type ErrorType =
  | 'AUTHENTICATION_ERROR'
  | 'GENERIC_ERROR'
  | 'IMPORT_NOT_ALLOWED'
  | 'MISSING_DEVICE_ERROR'
  | 'PARSING_ERROR'
  | 'REQUIRE_NOT_ALLOWED'
  | 'RESOURCE_UNAVAILABLE'
  | 'TIMEOUT_ERROR';

export interface ShownTable {
  label: string;
  columnHeaders: { id: string; label: string; unit: string }[];
  rows: Record<string, string>[];
}

/** How a run ended, and what the script showed until then. */
export interface Run {
  outcome: 'success' | 'failure';
  error_type?: ErrorType;
  /** Each line begins with its level: "E: The disk is full". */
  log: string[];
  tables: ShownTable[];
  variables: { uid: string; label: string; value: string; unit: string }[];
}

export interface Order {
  code: string;
  call: string;
  device: Device;
  at: number;
  /** By name. */
  parameters: Record<string, unknown>;
  /** In seconds. */
  timeout: number;
  /** What the device said to the user name and password; "none" were given. */
  login: 'accepted' | 'refused' | 'none';
}

/** More than anybody reads, and little enough to be kept. */
const MOST = 1000;

/** An error that says what kind of failure it is. */
const failure = (type: ErrorType, message: string): Error =>
  Object.assign(new Error(message), { name: type });

export function runScript(world: World, sandbox: Sandbox, order: Order): Run {
  const { code, call, device, at, parameters, timeout, login } = order;
  const run: Run = { outcome: 'success', log: [], tables: [], variables: [] };
  const note = (level: string, text: string) => run.log.push(`${level}: ${text}`);
  const address = device.main_ip_address ?? device.name;
  let slept = 0;

  // Called with the count so far, before anything is added: at 999 one more fits, at 1000 it
  // throws.
  const refuseTooMany = (count: number) => {
    if (count >= MOST) throw new Error(`A script may show ${MOST} things`);
  };
  const answers: Record<string, (...details: never[]) => unknown> = {
    begin: () => ({
      device: { name: device.name, address, vendor: device.vendor, model: device.model },
      parameters,
      now: at,
    }),
    log(level: string, text: string) {
      refuseTooMany(run.log.length);
      note(level, text);
    },
    read(path: string) {
      const page = pageOf(device, path);
      if (!page) throw failure('RESOURCE_UNAVAILABLE', `${address} has no page ${path}`);
      // A login of "none" fails here too, but just on locked pages; open ones can be read without
      // credentials.
      if (page.isLocked && login !== 'accepted') {
        throw failure('AUTHENTICATION_ERROR', `${address} refused the user name or password`);
      }
      note('D', `Read ${path} of ${address}`);
      return readPage(world, device, page, at);
    },
    order(name: string) {
      if (login !== 'accepted') {
        throw failure('AUTHENTICATION_ERROR', `${address} takes orders only from who signs in`);
      }
      note('I', `${address} was told: ${name}`);
    },
    show(label: unknown, value: unknown, unit: unknown) {
      refuseTooMany(run.variables.length);
      const shown = {
        uid: idOf(label),
        label: asText(label),
        value: asText(value),
        unit: asText(unit),
      };
      // Showing the same uid again replaces the earlier value and moves it to the end, so a uid
      // stays unique within a run.
      run.variables = [...run.variables.filter(({ uid }) => uid !== shown.uid), shown];
    },
    showTable(label: unknown, rows: unknown, units: unknown) {
      if (!Array.isArray(rows)) throw new TypeError('The rows of a table come as a list');
      refuseTooMany(run.tables.length);
      refuseTooMany(rows.length);
      // Object turns units that were left out into an empty object, and tableOf then gives each
      // column an empty unit.
      run.tables.push(tableOf(asText(label), rows, Object(units)));
    },
    // Nothing waits here; the seconds are only added up. With a timeout of 30, sleeping 20 and
    // then 10 passes, and one second more throws.
    sleep(seconds: number) {
      slept += seconds;
      if (slept > timeout) throw failure('TIMEOUT_ERROR', `It took more than ${timeout} seconds`);
    },
    require(name: string) {
      throw failure('REQUIRE_NOT_ALLOWED', `Scripts can not require others, such as ${name}`);
    },
  };

  if (!world.records.timeline.isHeard(device, at)) {
    note('E', `${address} does not answer`);
    return { ...run, outcome: 'failure', error_type: 'MISSING_DEVICE_ERROR' };
  }
  if (login === 'refused') {
    note('E', `${address} refused the user name or password`);
    return { ...run, outcome: 'failure', error_type: 'AUTHENTICATION_ERROR' };
  }
  note('I', `Connected to ${address}`);
  // Looks for the call form, import(...), in what withoutTexts leaves of the code.
  if (/\bimport\s*\(/.test(withoutTexts(code))) {
    note('E', 'Scripts can not import others');
    return { ...run, outcome: 'failure', error_type: 'IMPORT_NOT_ALLOWED' };
  }
  const thrown = sandbox.run({
    prelude,
    code,
    call,
    // The request is a JSON list of a name and its details, as `ask` in the prelude builds it. The
    // answer must be text that can be parsed again, so undefined becomes null. That also covers
    // names without a function here, such as "step".
    answer(request) {
      const [name, ...details] = JSON.parse(request);
      return JSON.stringify(answers[name]?.(...(details as never[])) ?? null);
    },
  });
  if (!thrown) return run;
  note('E', thrown.line ? `${thrown.message} (line ${thrown.line})` : thrown.message);
  // A copy with the outcome changed: log, tables and variables keep what came before the error.
  return { ...run, outcome: 'failure', error_type: typeOf(thrown) };
}

const OWN_KINDS: string[] = [
  'AUTHENTICATION_ERROR',
  'REQUIRE_NOT_ALLOWED',
  'RESOURCE_UNAVAILABLE',
  'TIMEOUT_ERROR',
] satisfies ErrorType[];

/**
 * The kind is read from the error's name, which `failure` sets. Other errors, such as the
 * TypeError of showTable, end up as GENERIC_ERROR.
 */
function typeOf({ name }: Thrown): ErrorType {
  if (OWN_KINDS.includes(name)) return name as ErrorType;
  if (name === 'TooLong') return 'TIMEOUT_ERROR';
  if (name === 'SyntaxError') return 'PARSING_ERROR';
  return 'GENERIC_ERROR';
}

function tableOf(label: string, rows: unknown[], units: Record<string, unknown>): ShownTable {
  const records = rows.map((row) => Object(row) as Record<string, unknown>);
  // Columns are the union of the keys of all rows, in the order in which they first appear. Rows
  // with the keys id, name and id, size give id, name, size; a row gets no cell for a key it
  // lacks.
  const ids = [...new Set(records.flatMap(Object.keys))];
  return {
    label,
    columnHeaders: ids.map((id) => ({ id, label: titleOf(id), unit: asText(units[id]) })),
    rows: records.map((row) =>
      Object.fromEntries(Object.entries(row).map(([id, value]) => [id, asText(value)])),
    ),
  };
}

/** "air_time" is shown as "Air time". */
const titleOf = (id: string): string => {
  if (id === 'id') return 'ID';
  const words = id.replaceAll('_', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/**
 * Runs of anything but letters and digits become one underscore: "CPU load (%)" gives "cpu_load_".
 * Labels that differ only in case or punctuation share a uid, so the later one replaces the
 * earlier in `show`.
 */
const idOf = (label: unknown): string =>
  asText(label)
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, '_');

/**
 * Only null and undefined become empty; 0 and false are kept as "0" and "false".
 */
const asText = (value: unknown): string => {
  if (value === null || value === undefined) return '';
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
};

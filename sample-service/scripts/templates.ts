/*
 * Builds the list of ready-made scripts once, when the module loads. Each short entry of TOLD is
 * joined with the source text of its file, gets defaults for what it leaves out, and gets a
 * picture by its category. The resulting TEMPLATES serve the template routes, and the starting
 * scripts and parameters of the library are taken from them. The place in TOLD becomes the id, so
 * the order of the entries matters.
 */
import { markedFunctions } from './checkCode';

export type ValueType = 'STRING' | 'NUMBER' | 'LIST';

/**
 * Has no id yet: that is given when the parameter joins a script. The code finds the value by
 * name.
 */
export interface NewParameter {
  name: string;
  label: string;
  value_type: ValueType;
  /**
   * The type does not tie this to value_type; the helpers number and list keep the two in step.
   */
  value: string | number | null | string[];
}

/** A ready-made script, as the service sends it. */
export interface Template {
  id: number;
  name: string;
  description: string;
  logo_url: string;
  tags: string[];
  category: string;
  usage_count: number;
  version: string;
  code: string;
  /**
   * In seconds, like the timeout below. Scripts made from the template take it as their shortest
   * period.
   */
  sample_period_s: number;
  execution_timeout_s: number;
  requirements: { credentials: boolean; others: string[] };
  tested_on: { name: string; version: string }[];
  has_actions: boolean;
  protocols: string[];
  /** Each a text that holds a list. */
  expected_variables: { independent: string; table?: string };
  parameters: NewParameter[];
}

/**
 * The short form in which templates are written here. What is optional gets its default where
 * TEMPLATES is built.
 */
interface Told {
  /**
   * Without folder and ending: "vpnUsers" stands for ./code/vpnUsers.js.
   */
  file: string;
  /**
   * Also the key by which the starting scripts find their template, so a new name has to be
   * carried over there.
   */
  name: string;
  /** What it is for. */
  tag: string;
  description: string;
  /**
   * Has to be one of the keys of PICTURES; the compiler does not check this, because those keys
   * are plain strings.
   */
  category: string;
  usage_count: number;
  version?: string;
  /**
   * In seconds, 300 if left out.
   */
  period?: number;
  timeout?: number;
  needs?: string[];
  hasLogin?: boolean;
  protocols?: string[];
  tested: [name: string, version: string][];
  /** How many readings, and how many in the table. */
  reads: [number, number?];
  parameters?: NewParameter[];
}

/**
 * Vite resolves this pattern while building, so it has to be a literal. The raw query gives the
 * source as text instead of running it, and eager makes it available at once, as TEMPLATES needs
 * it while the module loads. The keys are the paths as written, such as "./code/vpnUsers.js".
 */
const codes = import.meta.glob<string>('./code/*.js', {
  eager: true,
  query: '?raw',
  import: 'default',
});

/**
 * Sets value_type along with a value of that type, so that entries cannot mix them up.
 */
const number = (name: string, label: string, value: number): NewParameter => ({
  name,
  label,
  value_type: 'NUMBER',
  value,
});
const list = (name: string, label: string, value: string[]): NewParameter => ({
  name,
  label,
  value_type: 'LIST',
  value,
});

/**
 * New entries belong at the end: one put in between would shift the ids after it, and scripts
 * refer to templates by id. In reads, [6, 24] means six single readings and 24 in the table.
 */
const TOLD: Told[] = [
  {
    file: 'upsChargeAndLoad',
    name: 'UPS charge and load',
    tag: 'UPS',
    description: 'Battery, load and time left of most makers.',
    category: 'Power',
    usage_count: 2140,
    version: '2.1',
    tested: [
      ['Rack UPS 1500', '3.1'],
      ['Tower UPS 900', '2.8'],
    ],
    reads: [6, 24],
  },
  {
    file: 'printerSupplies',
    name: 'Printer supplies',
    tag: 'Printers',
    description: 'Toner, drum and paper of most printers.',
    category: 'Office',
    usage_count: 1820,
    period: 3600,
    tested: [['Office printers with a web page', '2019 and newer']],
    reads: [6, 6],
    parameters: [number('warn_below', 'Warn below (%)', 10)],
  },
  {
    file: 'storageHealth',
    name: 'Storage health',
    tag: 'NAS',
    description: 'Volumes, disks and the last backup job.',
    category: 'Storage',
    usage_count: 1710,
    hasLogin: true,
    tested: [['Storage with two or more disks', '7.2']],
    reads: [3, 8],
  },
  {
    file: 'switchPoeBudget',
    name: 'Switch PoE budget',
    tag: 'PoE switches',
    description: 'Power that each port gives, and what is left.',
    category: 'Network',
    usage_count: 1330,
    hasLogin: true,
    needs: ['A switch that powers others'],
    tested: [['24 port switch', '4.1']],
    reads: [2, 24],
    parameters: [
      list('skipped_ports', 'Skipped ports', ['23', '24']),
      number('warn_above', 'Warn above', 85),
    ],
  },
  {
    file: 'certificateDates',
    name: 'Certificate dates',
    tag: 'Web pages',
    description: 'Days until the certificate of the web page ends.',
    category: 'Security',
    usage_count: 1290,
    period: 86_400,
    protocols: ['HTTPS'],
    tested: [['Anything with a web page', 'any']],
    reads: [2],
  },
  {
    file: 'vpnUsers',
    name: 'VPN users',
    tag: 'Routers',
    description: 'Who is connected and since when.',
    category: 'Security',
    usage_count: 640,
    hasLogin: true,
    protocols: ['HTTPS', 'SSH', 'REST'],
    tested: [['Branch router', '6.4']],
    reads: [1],
  },
  {
    file: 'lineUsage',
    name: 'Line usage',
    tag: 'Routers',
    description: 'What comes in and goes out, and through which provider.',
    category: 'Network',
    usage_count: 980,
    tested: [['Branch router', '6.4']],
    reads: [3],
  },
  {
    file: 'wifiClients',
    name: 'Wi-Fi clients',
    tag: 'Access points',
    description: 'Clients and air time of each radio.',
    category: 'Network',
    usage_count: 870,
    tested: [['Ceiling access point', '5.0']],
    reads: [1, 6],
  },
  {
    file: 'roomClimate',
    name: 'Room climate',
    tag: 'Thermostats',
    description: 'Temperature and humidity, with a word when it is too warm.',
    category: 'Building',
    usage_count: 760,
    tested: [['Wall thermostat', '1.9']],
    reads: [3],
    parameters: [number('warmest', 'Too warm from (°C)', 26)],
  },
  {
    file: 'recorderCheck',
    name: 'Recorder check',
    tag: 'Cameras',
    description: 'Days that cameras keep, and gaps in what they record.',
    category: 'Security',
    usage_count: 590,
    hasLogin: true,
    period: 3600,
    tested: [['Dome camera with a card', '2.0']],
    reads: [3],
  },
  {
    file: 'lampHours',
    name: 'Lamp hours',
    tag: 'Projectors',
    description: 'How long the lamp of a screen or projector was on.',
    category: 'Audio and video',
    usage_count: 410,
    period: 21_600,
    tested: [['Meeting room projector', '1.2']],
    reads: [2],
    parameters: [number('lifetime', 'Hours that a lamp lasts', 5000)],
  },
  {
    file: 'serviceWatch',
    name: 'Service watch',
    tag: 'Windows and Linux',
    description: 'Which services of a server do not run, and starts them.',
    category: 'Servers',
    usage_count: 1080,
    hasLogin: true,
    timeout: 60,
    protocols: ['SSH', 'WinRM'],
    tested: [['Servers of most systems', '2016 and newer']],
    reads: [1],
    parameters: [list('services', 'Services that matter', ['booking', 'database', 'web-server'])],
  },
];

/** By kind: what the picture on the card shows. */
const PICTURES: Record<string, string> = {
  'Audio and video': '<path d="M3 5h18v12H3zM8 21h8M12 17v4"/>',
  Building: '<path d="M12 4a2 2 0 0 1 2 2v8a4 4 0 1 1-4 0V6a2 2 0 0 1 2-2zM12 10v7"/>',
  Network: '<path d="M9 3h6v5H9zM3 16h6v5H3zM15 16h6v5h-6zM12 8v4M6 16v-4h12v4"/>',
  Office: '<path d="M7 9V3h10v6M7 17H4v-8h16v8h-3M7 14h10v7H7z"/>',
  Power: '<path d="M3 7h15v10H3zM21 11v2M11 9l-3 3h4l-3 3"/>',
  Security: '<path d="M12 3l8 3v6c0 4-3 7-8 9-5-2-8-5-8-9V6z"/>',
  Servers: '<path d="M4 4h16v6H4zM4 14h16v6H4zM8 7h0M8 17h0"/>',
  Storage: '<path d="M3 13l3-8h12l3 8v6H3zM3 13h18M7 16h0M11 16h0"/>',
};

/**
 * The markup has to be encoded, because the "#" of the stroke colour would otherwise begin the
 * fragment of the address and cut the picture off there.
 */
const pictureOf = (category: string): string =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="#1c2530" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round">${PICTURES[category]}</svg>`,
  )}`;

/**
 * For example, "Certificate dates" stands at place 4 and gets id 5. It brings its own period of
 * 86400 and HTTPS alone, and takes version 1.4, a timeout of 30 and no login from the defaults.
 */
export const TEMPLATES: readonly Template[] = TOLD.map((told, place) => {
  // A name that matches no file gives an empty code and no error, so the spelling has to be exact.
  const code = codes[`./code/${told.file}.js`] ?? '';
  // A single number leaves the table undefined, and the key is then left out: [2] gives only
  // independent "['2']", while [6, 24] adds table "['24']".
  const [independent, table] = told.reads;
  // For has_actions, two marked functions are taken as the usual validate and get_status; a third
  // one makes it true.
  return {
    id: place + 1,
    name: told.name,
    description: told.description,
    logo_url: pictureOf(told.category),
    tags: [told.tag, told.category],
    category: told.category,
    usage_count: told.usage_count,
    version: told.version ?? '1.4',
    code,
    sample_period_s: told.period ?? 300,
    execution_timeout_s: told.timeout ?? 30,
    requirements: { credentials: told.hasLogin ?? false, others: told.needs ?? [] },
    tested_on: told.tested.map(([name, version]) => ({ name, version })),
    has_actions: markedFunctions(code).length > 2,
    protocols: told.protocols ?? ['HTTPS', 'REST'],
    expected_variables: {
      independent: `['${independent}']`,
      ...(table && { table: `['${table}']` }),
    },
    parameters: told.parameters ?? [],
  };
});

/*
 * Supplies the scripts that a company starts with and the parameters that a script starts with.
 * The company of the main owner gets one script for each entry of OWN whose template exists, and
 * other companies start with none. Code, periods and login need come from the template, and the
 * template_id kept on the script later leads to its parameters.
 */
import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { ago } from '../core/time';
import { type NewParameter, TEMPLATES } from './templates';

export interface ScriptParameter extends NewParameter {
  id: number;
}

/** A script of a company, as the service keeps it. */
export interface Script {
  id: number;
  name: string;
  description: string;
  code: string;
  /**
   * Stored with the script, so it has to be set again whenever the code changes.
   */
  code_is_valid: boolean;
  last_saved_time: string;
  credentials_required: boolean;
  /** Both in seconds. */
  minimal_sample_period: number;
  timeout: number;
  /**
   * Absent on a script that was not made from a template; such a script starts without parameters.
   */
  template_id?: number;
}

/**
 * Widens the shared Records type. Since scriptParameters has the Script object itself as key, a
 * copy of a script would be another key.
 */
declare module '../core/records' {
  interface Records {
    /** By company, then by id. */
    scripts: LazyMap<number, Map<number, Script>>;
    /** By script, then by id. */
    scriptParameters: LazyMap<Script, Map<number, ScriptParameter>>;
  }
}

interface Own {
  template: string;
  name?: string;
  description: string;
  /** A slip of the pen: the check refuses it. */
  slip?: [right: string, wrong: string];
}

/** Last saved first. */
const OWN: readonly Own[] = [
  { template: 'Switch PoE budget', description: 'Power that each port gives, and what is left' },
  {
    template: 'Service watch',
    name: 'Door controller restart',
    description: 'Restarts the controller when its page stops answering',
    slip: ['const stopped = ', 'const stopped = = '],
  },
  { template: 'UPS charge and load', description: 'Battery, load and time left' },
  {
    template: 'Room climate',
    name: 'Cold room temperature',
    description: 'Warns the kitchen when it gets too warm',
  },
  { template: 'Recorder check', description: 'Days on the cards, and cameras that do not record' },
  { template: 'VPN users', description: 'Who is connected and since when' },
  {
    template: 'Storage health',
    name: 'Backup NAS health',
    description: 'Volumes, disks and the last backup job',
  },
  { template: 'Certificate dates', description: 'Days until the certificate of the web page ends' },
  {
    template: 'Lamp hours',
    name: 'Projector hours',
    description: 'Lamp hours of the meeting rooms',
  },
];

/**
 * Matches the exact name, so renaming a template means renaming it in OWN as well.
 */
const templateFor = ({ template }: Own) => TEMPLATES.find(({ name }) => name === template);

function ownScripts({ main, now }: World, companyId: number): Map<number, Script> {
  const own = companyId === main.ownerId ? OWN : [];
  return new Map(
    own.flatMap((one, place) => {
      const template = templateFor(one);
      // An entry without a template is skipped, but it still uses up its place, so the ids of the
      // others stay the same.
      if (!template) return [];
      const id = place + 1;
      // Replaces the first occurrence only, and the right text must stand in the template's code
      // for the slip to get in.
      const code = one.slip ? template.code.replace(...one.slip) : template.code;
      // The time of saving goes back 26 hours with each place: 3 hours ago, then 29, then 55,
      // which keeps the order of OWN.
      const script: Script = {
        id,
        name: one.name ?? template.name,
        description: one.description,
        code,
        code_is_valid: !one.slip,
        last_saved_time: ago(now(), 3 + place * 26, 'hours'),
        credentials_required: template.requirements.credentials,
        minimal_sample_period: template.sample_period_s,
        timeout: template.execution_timeout_s,
        template_id: template.id,
      };
      return [[id, script] as const];
    }),
  );
}

export const records = {
  scripts: (world: World) => new LazyMap((companyId: number) => ownScripts(world, companyId)),
  scriptParameters: () =>
    new LazyMap(({ template_id }: Script) => {
      const parameters = TEMPLATES.find(({ id }) => id === template_id)?.parameters ?? [];
      // Each parameter is copied, because the routes change them in place and would otherwise
      // change the template too.
      return new Map(parameters.map((one, place) => [place + 1, { ...one, id: place + 1 }]));
    }),
};

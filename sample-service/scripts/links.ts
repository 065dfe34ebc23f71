import type { Account } from '../accounts/accounts.records';
import type { World } from '../core/records';
import type { ScriptLink } from './ScriptLink';
import { SITES_WITH_SCRIPTS } from './scriptLinks.records';

/** Of all scripts of a company; a site that nobody has touched has none beyond the first ones. */
export function allLinksOf({ records, main }: World, { employer_id }: Account): ScriptLink[] {
  const scripts = new Set(records.scripts.get(employer_id).values());
  for (let place = 0; place < SITES_WITH_SCRIPTS; place++) {
    records.scriptLinks.get(main.siteId + place);
  }
  return [...records.scriptLinks.values()]
    .flatMap((links) => [...links.values()])
    .filter(({ script }) => scripts.has(script));
}

/** In short, as the list of scripts names them. */
export const toldLink = ({ id, device, status, sample_period, script }: ScriptLink) => ({
  id,
  device_id: device.id,
  agent_id: device.agent_id,
  status,
  sample_period,
  minimal_sample_period: script.minimal_sample_period,
});

/** With what the device has of its own. */
export function toldWhole(link: ScriptLink) {
  const { script, values, world } = link;
  link.latest();
  return {
    ...toldLink(link),
    used_variables: link.used_variables,
    parameters: [...world.records.scriptParameters.get(script).values()].map((one) => ({
      ...one,
      custom_driver_parameter_id: one.id,
      value: values.get(one.id) ?? one.value,
    })),
    custom_driver: {
      id: script.id,
      name: script.name,
      credentials_required: script.credentials_required,
    },
  };
}

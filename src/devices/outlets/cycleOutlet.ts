/*
 * Cuts the power of one outlet for a moment, once the user has agreed. The host, the outlet and
 * the devices on it are looked up before the question, because the question names them and the
 * steps after the request use the same list.
 */
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { inject } from '@/platform/injector';
import { lookAgain } from '../actions/lookAgain';
import { noteRestart } from '../actions/restarts';
import { sendWithLoader } from '../actions/sendWithLoader';
import { canCycle, devicesOn, outletName } from './outletControl';
import { translate } from './outlets.texts';

/** Takes the power away for a moment, so that what hangs on the outlet starts anew. */
export async function cycleOutlet(hostId: number, outletId: string): Promise<void> {
  const { getDevice } = inject('deviceService');
  const host = getDevice(hostId);
  const outlet = host?.outlet[outletId];
  // canCycle gives either true or the key of a reason, and such a key is truthy too, hence the
  // strict comparison.
  if (!host || !outlet || canCycle(host, outlet) !== true) return;
  const plugged = devicesOn(outlet);
  const isSure = await tvxPopup.confirm({
    type: 'positive',
    iconClass: 'alert-reboot',
    title: translate('OUTLET.CYCLE.TITLE', { name: outletName(outlet) }),
    subTitle: translate('OUTLET.CYCLE.HINT', {
      host: host.enriched_name,
      names: plugged.map(({ enriched_name }) => enriched_name),
    }),
    okText: translate('OUTLET.CYCLE.NOW'),
  });
  if (!isSure) return;
  const isAccepted = await sendWithLoader(
    () => inject('outletService').performOutletCycle(hostId, outletId),
    {
      loading: 'OUTLET.CYCLE.RUNNING',
      done: 'OUTLET.CYCLE.DONE',
      failed: 'OUTLET.CYCLE.FAILED',
    },
  );
  // Restarts are noted only for an accepted request, while lookAgain gets the host and its devices
  // either way.
  if (isAccepted) noteRestart(plugged);
  lookAgain([host, ...plugged]);
}

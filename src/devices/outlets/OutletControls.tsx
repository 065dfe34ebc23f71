/*
 * Joins the switch of an outlet with the button for a power cycle. An outlet without a switch
 * shows its label instead. While the outlet is marked as switching, its host is refreshed every
 * three seconds, and the live reading ends that once the mark is gone.
 */
import '@/domain/core/entities.texts';
import { useEffect } from 'react';
import { CycleButton } from '@/components/buttons/CycleButton';
import { inject } from '@/platform/injector';
import { runEvery } from '@/platform/lifetime';
import { useLive } from '@/platform/live';
import { askToUnlock } from '../access/askToUnlock';
import { cycleOutlet } from './cycleOutlet';
import { OutletSwitch } from './OutletSwitch';
import { canCycle, hasSwitch } from './outletControl';
import './OutletControls.css';

interface OutletControlsProps {
  hostId: number;
  outletId: string;
  deviceId?: number | undefined;
  label: string;
}

/** An outlet takes some seconds; people wait to see it done. */
const EVERY = 3000;

function useSettling(hostId: number, isSwitching: boolean): void {
  useEffect(() => {
    if (!isSwitching) return;
    const wait = new AbortController();
    // A failed refresh is swallowed, as the next round asks again. A host that is no longer known
    // is passed over.
    const look = () =>
      inject('deviceService')
        .getDevice(hostId)
        ?.refresh()
        .catch(() => {});
    runEvery(EVERY, () => void look(), wait.signal);
    // Stops the rounds when switching ends, the host changes or the controls disappear.
    return () => wait.abort();
  }, [hostId, isSwitching]);
}

/** All that can be done with the power of an outlet. */
export function OutletControls(props: OutletControlsProps) {
  const { hostId, outletId, label } = props;
  const outlet = useLive(() => {
    const host = inject('deviceService').getDevice(hostId);
    const outlet = host?.outlet[outletId];
    return (
      host &&
      outlet && {
        hasSwitch: hasSwitch(outlet),
        right: canCycle(host, outlet),
        isSwitching: Boolean(outlet.switching),
      }
    );
  });
  // Stands before the early return because hooks must run on each render; a missing outlet counts
  // as not switching.
  useSettling(hostId, outlet?.isSwitching ?? false);
  if (!outlet) return null;
  // A locked host keeps the cycle button usable, since pressing it asks to unlock. Other refusals
  // disable the button, and NO_CYCLE leaves it out.
  const isLocked = outlet.right === 'OUTLET.RIGHTS.HOST_LOCKED';
  return (
    <div className="tvx-outlet-controls">
      {outlet.hasSwitch ? <OutletSwitch {...props} /> : <span>{label}</span>}
      {outlet.right !== 'OUTLET.RIGHTS.NO_CYCLE' && (
        <CycleButton
          isDisabled={outlet.right !== true && !isLocked}
          isLocked={isLocked}
          onClickFn={() => (isLocked ? askToUnlock(hostId) : void cycleOutlet(hostId, outletId))}
        />
      )}
    </div>
  );
}

/*
 * Opens a dialog that lists devices by search and links the picked one to an outlet.
 * `addDeviceToOutlet` collects what is linked already and supplies the action, and PlugSelector
 * filters, sorts and hands ids to the rows. A successful link closes the dialog; otherwise it
 * stays open for another try.
 */
import '../devices.texts';
import { useState } from 'react';
import { matchesSearch } from '@/components/elements/elementGroups';
import { nameAmongOthers } from '@/domain/devices/facts/deviceNames';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalHeader } from '@/kit/layers/ModalParts';
import { openLayer } from '@/kit/layers/openLayer';
import { Placeholder } from '@/kit/Placeholder';
import { SearchInput } from '@/kit/SearchInput';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { assignDeviceToPlug } from './assignDeviceToPlug';
import { translate } from './outlets.texts';
import { PlugSelectorItem } from './PlugSelectorItem';

/** Asks which device hangs on an outlet. `isAdditional`: others are known already. */
export function addDeviceToOutlet(hostId: number, outletId: string, isAdditional: boolean): void {
  // `linked` is read once on opening, and an outlet without an entry gives an empty list.
  openLayer(PlugSelector, {
    title: translate(isAdditional ? 'OUTLET.LINK.ADD_FURTHER' : 'OUTLET.LINK.ADD'),
    hostId,
    linked: inject('deviceService').getOutletAssoc(hostId)?.[outletId] ?? [],
    onPick: (deviceId: number) => assignDeviceToPlug(deviceId, hostId, outletId, true),
  });
}

interface PlugSelectorProps extends OpenedProps {
  title: string;
  hostId: number;
  /** What hangs on the outlet already. */
  linked: readonly number[];
  /**
   * Resolves to true when the dialog may close.
   */
  onPick: (deviceId: number) => Promise<boolean>;
}

/**
 * Given for each row alike, so a change to the height of the rows must be carried over here.
 */
const ROW_HEIGHT = 61;
/**
 * Compares digits as numbers, which puts 'UPS 2' before 'UPS 10'.
 */
const byName = new Intl.Collator('en', { numeric: true });

function PlugSelector({ title, hostId, linked, onPick, show, onCloseClick }: PlugSelectorProps) {
  const [search, setSearch] = useState('');
  const [picked, setPicked] = useState<number>();
  // Leaves out the host, which cannot hang on itself, and whatever is not a main device. Sorting
  // works on the array that `filter` has made, so the service's own list keeps its order. The
  // second function names the search and the data revision as what the result depends on.
  const devices = useLive(
    () =>
      inject('deviceService')
        .data.devices.filter(
          (device) =>
            device.id !== hostId && device.isMainDevice() && matchesSearch(device, search),
        )
        .sort((a, b) => byName.compare(nameAmongOthers(a), nameAmongOthers(b)))
        .map(({ id }) => id),
    () => [search, inject('deviceService').data.revision],
  );

  // While a pick is running, `picked` marks its row as busy and takes the action from all rows, so
  // no second link can start. Clearing it makes the rows usable again after a refusal.
  async function pick(deviceId: number) {
    setPicked(deviceId);
    if (await onPick(deviceId)) onCloseClick();
    setPicked(undefined);
  }

  return (
    <Modal show={show} onCloseClick={() => onCloseClick()} title={title}>
      <ModalHeader flexDirection="column">
        <SearchInput
          placeholder={translate('OUTLET.LINK.SEARCH')}
          found={devices.length}
          onChange={setSearch}
        />
      </ModalHeader>
      {devices.length === 0 && (
        <Placeholder iconName="search" title={translate('DEVICE.LIST.NO_MATCH')} />
      )}
      <VirtualRows
        aria-label={title}
        rows={devices}
        question={search}
        keyOf={(id) => id}
        heightOf={() => ROW_HEIGHT}
      >
        {(id) => (
          <PlugSelectorItem
            deviceId={id}
            isLinked={linked.includes(id)}
            isBusy={picked === id}
            onPick={picked === undefined ? () => void pick(id) : undefined}
          />
        )}
      </VirtualRows>
    </Modal>
  );
}

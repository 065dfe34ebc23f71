/*
 * Shows in a modal what the devices of a table offer over SNMP, with a search and a way to define
 * a value by its OID. The outer component loads the watched devices, and Offered asks for their
 * MIBs and chooses between the list and a placeholder. Whatever way a value is added, its sensor
 * goes up through the same onAdded. Adding also renews watchedDevices, which is how the marks in
 * the list learn of it.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalHeader } from '@/kit/layers/ModalParts';
import { SearchInput } from '@/kit/SearchInput';
import type { NewOidSensor } from '@/requests/devices/deviceSensorHandlers';
import { type DevicesOfTable, type WatchedDevice, watchedDevices } from '../watchedDevices';
import { AddEntry } from './AddEntry';
import { mibsOfDevices } from './mibsOfDevices';
import { NoMib } from './NoMib';
import { OwnValuePopup } from './OwnValuePopup';
import { SnmpNodes } from './SnmpNodes';
import { translate } from './snmpValues.texts';

interface SnmpValuesModalProps {
  show: boolean;
  devices: DevicesOfTable;
  onAdded: (sensor: NewOidSensor) => void;
  onClose: () => void;
}

const TEXTS = 'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL';

/** All that the devices of a table offer over SNMP. It stays open, so that several values can be added. */
export function SnmpValuesModal({ show, devices, onAdded, onClose }: SnmpValuesModalProps) {
  // While the modal is hidden there is no question, so the devices aren't loaded for a table whose
  // modal is never opened.
  const reply = useAnswer(show ? watchedDevices(devices) : undefined);
  return (
    <Modal show={show} onCloseClick={onClose} title={translate(`${TEXTS}.TITLE`)}>
      <Loaded reply={reply}>{(known) => <Offered devices={known} onAdded={onAdded} />}</Loaded>
    </Modal>
  );
}

interface OfferedProps {
  devices: readonly WatchedDevice[];
  onAdded: (sensor: NewOidSensor) => void;
}

/**
 * The search and the open popup are state of this inner component, which is rendered only once the
 * devices are known.
 */
function Offered({ devices, onAdded }: OfferedProps) {
  const [search, setSearch] = useState('');
  const [isDefining, setDefining] = useState(false);
  // Every change of the search makes another question; keepsFormer is there for the time until its
  // answer comes. Columns aren't asked for here, as SnmpNodes fetches them when a table is
  // unfolded. A search of blanks only trims to an empty text, whose spread adds no key, so
  // text_match is left out.
  const reply = useAnswer(
    mibsOfDevices({
      device_ids: devices.map(({ id }) => id).sort((one, other) => one - other),
      node_type: ['TABLE', 'SCALAR'],
      ...(search.trim() && { text_match: search }),
    }),
    { keepsFormer: true },
  );
  const placeholder = translate(`${TEXTS}.SEARCH_PLACEHOLDER`);
  // An empty answer has two meanings: with a search nothing matched, without one the devices
  // describe nothing. The popup gets all devices, whereas the marks in the list get those that
  // know the MIB.
  return (
    <>
      <ModalHeader>
        <SearchInput
          autoFocus
          value={search}
          onChange={setSearch}
          loading={reply.isLoading}
          placeholder={placeholder}
          aria-label={placeholder}
        />
      </ModalHeader>
      <ModalContent display="block">
        <AddEntry
          name={translate(`${TEXTS}.DEFINE_CUSTOM_SENSOR_BUTTON.TITLE`)}
          hint={translate(`${TEXTS}.DEFINE_CUSTOM_SENSOR_BUTTON.SUBTITLE`)}
          onClick={() => setDefining(true)}
        />
        <Loaded reply={reply}>
          {(mibs) =>
            mibs.length > 0 ? (
              <SnmpNodes mibs={mibs} devices={devices} onAdded={onAdded} />
            ) : search.trim() ? (
              <NoResultPlaceholder show searchText={search} />
            ) : (
              <NoMib />
            )
          }
        </Loaded>
      </ModalContent>
      {isDefining && (
        <OwnValuePopup devices={devices} onAdded={onAdded} onClose={() => setDefining(false)} />
      )}
    </>
  );
}

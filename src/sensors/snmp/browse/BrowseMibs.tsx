/*
 * Lets people search the values that a device offers and add them one after the other. The search
 * text goes into the question, and its answer fills the list. A SCALAR row adds its sensor
 * straight away, while a COLUMN row opens ColumnRows to choose among its rows. Which values are
 * added isn't kept here but read live from the watched OIDs of the device, so the list needn't be
 * asked for again after a write.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { useWrite } from '@/api/useWrite';
import { Loaded } from '@/components/Loaded';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalHeader } from '@/kit/layers/ModalParts';
import { openLayer } from '@/kit/layers/openLayer';
import { Placeholder } from '@/kit/Placeholder';
import { SearchInput } from '@/kit/SearchInput';
import { useLive } from '@/platform/live';
import { AddMark } from '../../AddMark';
import type { SensorPlace } from '../../sensorPlace';
import { watchedOids } from '../oidSensors';
import { translate } from '../snmpSensors.texts';
import { addingOidSensor, addOidSensor } from './addSensors';
import { ColumnRows } from './ColumnRows';
import { MoreOidInfo } from './MoreOidInfo';
import { NoMibs } from './NoMibs';
import { toNewOidSensor, watchedOid } from './newOidSensor';
import { OidLimitMessage } from './OidLimitMessage';
import { SuggestedOids } from './SuggestedOids';
import { type MibNode, RESULTS_LIMIT, supportedMibs } from './supportedMibs';

interface BrowseMibsProps extends OpenedProps {
  place: SensorPlace;
}

/** All that a device offers over SNMP. It stays open, so that several values can be added. */
export function BrowseMibs({ place, show, onCloseClick }: BrowseMibsProps) {
  const [search, setSearch] = useState('');
  // The text is part of the question, so each change of it asks anew. At most RESULTS_LIMIT nodes
  // are asked for, and a full list is the only sign that more may exist: 299 nodes show no note
  // below the list, 300 do.
  const reply = useAnswer(supportedMibs(place.deviceId, search), { keepsFormer: true });
  // Suggestions show only without a search and above a list that has nodes. An empty list is
  // explained by NoMibs without a search, and by a hint on searching with one.
  return (
    <Modal show={show} onCloseClick={() => onCloseClick()} title={translate('ADD_SNMP.SINGLE')}>
      <ModalHeader>
        <SearchInput
          autoFocus
          value={search}
          onChange={setSearch}
          loading={reply.isLoading}
          placeholder={translate('ADD_SNMP.SEARCH')}
          aria-label={translate('ADD_SNMP.SEARCH')}
        />
      </ModalHeader>
      <ModalContent display="block">
        <OidLimitMessage agentId={place.agentId} />
        <Loaded reply={reply}>
          {({ data: nodes }) =>
            nodes.length === 0 ? (
              <Placeholder
                iconName="search"
                title={translate('ADD_SNMP.NONE')}
                hint={search ? translate('ADD_SNMP.NONE_HINT') : <NoMibs place={place} />}
              />
            ) : (
              <>
                {!search && <SuggestedOids place={place} />}
                <ul>
                  {nodes.map((node) => (
                    <MibNodeRow key={node.oid} place={place} node={node} />
                  ))}
                </ul>
                {nodes.length === RESULTS_LIMIT && (
                  <p>{translate('ADD_SNMP.FIRST_ONES', { count: RESULTS_LIMIT })}</p>
                )}
              </>
            )
          }
        </Loaded>
      </ModalContent>
    </Modal>
  );
}

function MibNodeRow({ place, node }: { place: SensorPlace; node: MibNode }) {
  const { name, node_type } = node;
  // Compares the OID that is really watched, not the one of the node: a SCALAR at 1.3.6.1.2.1.1.3
  // is found as 1.3.6.1.2.1.1.3.0. For a COLUMN the result isn't used, as its OID names no single
  // row.
  const isAdded = useLive(() => watchedOids(place.deviceId).includes(watchedOid(node)));
  // Run only for a SCALAR; a COLUMN must first be narrowed to a row. No value is handed over,
  // unlike in ColumnRows, where it has just been read.
  const { run, isBusy } = useWrite(
    () => addOidSensor(place, toNewOidSensor(node)),
    addingOidSensor(place),
  );
  return (
    <CardRow name={name} hint={<MoreOidInfo place={place} node={node} />}>
      {node_type === 'SCALAR' ? (
        <AddMark name={name} isAdded={isAdded} isAdding={isBusy} onAdd={() => void run()} />
      ) : (
        <Button
          type="option"
          aria-label={translate('ADD_SNMP.CHOOSE_OF', { name })}
          onClick={() => openLayer(ColumnRows, { place, column: node })}
        >
          {translate('ADD_SNMP.CHOOSE')}
        </Button>
      )}
    </CardRow>
  );
}

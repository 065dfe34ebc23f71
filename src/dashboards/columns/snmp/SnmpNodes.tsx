/*
 * Renders what devices offer as one section per MIB, and gives each node the control that fits its
 * type. A scalar can be watched at once, a column first has its rows chosen in ColumnIndexes, and
 * a table unfolds beneath its section. Unfolding goes through TableColumns, which asks for the
 * columns and renders them by SnmpNodes again. Along this path the devices are narrowed to those
 * that know the MIB, and onAdded is handed down unchanged.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import type { NewOidSensor } from '@/requests/devices/deviceSensorHandlers';
import type { WatchedDevice } from '../watchedDevices';
import { AddValueMark } from './AddValueMark';
import { ColumnIndexes } from './ColumnIndexes';
import { type MibNode, type MibOfDevices, mibsOfDevices } from './mibsOfDevices';
import { NoMib } from './NoMib';
import { OidDescription } from './OidDescription';
import { translate } from './snmpValues.texts';
import './SnmpNodes.css';

/**
 * The devices must include those that the MIBs name by id; an id without a device here is neither
 * counted nor offered.
 */
interface SnmpNodesProps {
  mibs: readonly MibOfDevices[];
  devices: readonly WatchedDevice[];
  onAdded: (sensor: NewOidSensor) => void;
}

/** What devices offer, by its MIB. Single values are added here; tables unfold their columns. */
export function SnmpNodes({ mibs, devices, onAdded }: SnmpNodesProps) {
  // One OID for all the sections, so opening a table closes the one that was open before. The
  // nested list of columns has its own state.
  const [openTable, setOpenTable] = useState<string>();
  return mibs.map(({ mib_id, mib_name, device_ids, oids }) => {
    // With devices 1, 2 and 3 and a MIB known to 1 and 3, its marks act on these two alone, and
    // its scalars show a count of 2.
    const supported = devices.filter(({ id }) => device_ids.includes(id));
    const props = { devices: supported, onAdded };
    return (
      <section key={mib_id ?? mib_name} className="tvx-snmp-nodes">
        <h3>{mib_name}</h3>
        <ul>
          {oids.map((node) => {
            const isOpen = node.oid === openTable;
            return (
              <NodeRow key={node.oid} node={node} deviceCount={supported.length}>
                {node.node_type === 'SCALAR' && <AddValueMark {...props} sensor={scalar(node)} />}
                {node.node_type === 'COLUMN' && (
                  <ChooseIndex {...props} node={node} mibName={mib_name} />
                )}
                {node.node_type === 'TABLE' && (
                  <Button
                    type="option"
                    aria-expanded={isOpen}
                    aria-label={translate('SNMP_VALUES.COLUMNS_OF', { name: node.name })}
                    onClick={() => setOpenTable(isOpen ? undefined : node.oid)}
                  >
                    {translate('SNMP_VALUES.COLUMNS')}
                  </Button>
                )}
              </NodeRow>
            );
          })}
        </ul>
        {oids.some(({ oid }) => oid === openTable) && openTable && (
          <TableColumns {...props} oid={openTable} />
        )}
      </section>
    );
  });
}

type OfNodeProps = Omit<SnmpNodesProps, 'mibs'>;

/**
 * Asks for nodes of type COLUMN only, so the nested SnmpNodes gets no further tables to unfold and
 * the recursion ends after one level.
 */
function TableColumns({ oid, ...props }: OfNodeProps & { oid: string }) {
  // Sorted, so that the same devices make the same question in whatever order they come. The
  // comparison is by number, as sort() alone would put 10 before 9. It sorts the new array made by
  // map, not the prop.
  const device_ids = props.devices.map(({ id }) => id).sort((one, other) => one - other);
  const reply = useAnswer(mibsOfDevices({ device_ids, oid, node_type: ['COLUMN'] }));
  return (
    <Loaded reply={reply}>
      {(mibs) => (mibs.length > 0 ? <SnmpNodes {...props} mibs={mibs} /> : <NoMib />)}
    </Loaded>
  );
}

/**
 * ColumnIndexes is mounted only while it is open: closing it ends its reading, and opening it
 * again asks the devices anew.
 */
function ChooseIndex({ node, ...props }: OfNodeProps & { node: MibNode; mibName: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button
        type="option"
        aria-label={translate('SNMP_VALUES.CHOOSE_OF', { name: node.name })}
        onClick={() => setOpen(true)}
      >
        {translate('SNMP_VALUES.CHOOSE')}
      </Button>
      {isOpen && <ColumnIndexes {...props} node={node} onClose={() => setOpen(false)} />}
    </>
  );
}

/** What a device has once stands in row 0. */
const scalar = ({ oid, name, description, value_type }: MibNode): NewOidSensor => ({
  name,
  value_type,
  description: description ?? '',
  oid: `${oid}.0`,
  mib_oid: oid,
});

interface NodeRowProps {
  node: MibNode;
  deviceCount: number;
  children: React.ReactNode;
}

/**
 * The count is handed over for every type of node but shown for scalars only. How many devices
 * have a column is told row by row in ColumnIndexes.
 */
const NodeRow = ({ node, deviceCount, children }: NodeRowProps) => (
  <CardRow
    name={node.name}
    hint={
      <>
        {node.oid} |{' '}
        <OidDescription
          name={node.name}
          fullDescription={node.description ?? ''}
          deviceCount={deviceCount}
          showDeviceCount={node.node_type === 'SCALAR'}
        />
      </>
    }
  >
    {children}
  </CardRow>
);

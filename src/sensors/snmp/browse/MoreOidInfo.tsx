/*
 * Shows the description of a node and, for a SCALAR, the value that the device has now. A COLUMN
 * gets no value here, as it has one for each row. PresentValue asks for the value itself, so
 * nothing is asked until it is rendered.
 */
import '@/domain/core/entities.texts';
import { useAnswer } from '@/api/useAnswer';
import { MibDescription } from '@/components/MibDescription';
import { Spinner } from '@/kit/Spinner';
import type { OidValue } from '@/requests/devices/deviceSensorHandlers';
import type { SensorPlace } from '../../sensorPlace';
import { translate } from '../snmpSensors.texts';
import { watchedOid } from './newOidSensor';
import { columnValues, type MibNode } from './supportedMibs';

interface MoreOidInfoProps {
  place: SensorPlace;
  node: MibNode;
  maxChar?: number;
}

/** What a value means; at length it also tells what a device has there now. */
export const MoreOidInfo = ({ place, node, maxChar }: MoreOidInfoProps) => (
  <MibDescription
    name={node.name}
    text={node.description ?? ''}
    maxChar={maxChar}
    moreText={translate('DEVICE.DETAILS.VIGILS.MORE_INFO')}
  >
    {node.node_type === 'SCALAR' && <PresentValue place={place} node={node} />}
  </MibDescription>
);

function PresentValue({ place: { agentId, deviceId }, node }: Omit<MoreOidInfoProps, 'maxChar'>) {
  const { answer, hasFailed } = useAnswer(columnValues(agentId, deviceId, node.oid));
  // Some devices tell it under the address of the value itself.
  const told = answer?.[node.oid] ?? answer?.[watchedOid(node)];
  // An answer without either address isn't loading any more; it ends in the same text as a
  // failure.
  if (!answer && !hasFailed) return <Spinner width={14} />;
  return <b>{told ? valueText(told) : translate('UNABLE_TO_RETRIEVE_DATA')}</b>;
}

/**
 * A named value keeps its number, such as "up (1)". Only null and undefined become a dash, so 0
 * still shows as 0.
 */
const valueText = ({ value, enum_value }: OidValue): string =>
  enum_value ? `${enum_value} (${value})` : String(value ?? '–');

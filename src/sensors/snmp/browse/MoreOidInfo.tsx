import '@/domain/core/entities.texts';
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Label } from '@/kit/Label';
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
export function MoreOidInfo({ place, node, maxChar = 150 }: MoreOidInfoProps) {
  const [isOpen, setOpen] = useState(false);
  const text = node.description ?? '';
  const isLong = text.length > maxChar;
  const isSingle = node.node_type === 'SCALAR';
  return (
    <>
      {isLong && !isOpen ? `${text.slice(0, maxChar + 1)}… ` : `${text} `}
      {!isOpen && (isLong || isSingle) && (
        <Label
          isLink
          aria-label={translate('ADD_SNMP.MORE_OF', { name: node.name })}
          onClick={() => setOpen(true)}
        >
          {translate('DEVICE.DETAILS.VIGILS.MORE_INFO')}
        </Label>
      )}
      {isOpen && isSingle && <PresentValue place={place} node={node} />}
    </>
  );
}

function PresentValue({ place: { agentId, deviceId }, node }: Omit<MoreOidInfoProps, 'maxChar'>) {
  const { answer, hasFailed } = useAnswer(columnValues(agentId, deviceId, node.oid));
  // Some devices tell it under the address of the value itself.
  const told = answer?.[node.oid] ?? answer?.[watchedOid(node)];
  if (!answer && !hasFailed) return <Spinner width={14} />;
  return <b>{told ? valueText(told) : translate('UNABLE_TO_RETRIEVE_DATA')}</b>;
}

const valueText = ({ value, enum_value }: OidValue): string =>
  enum_value ? `${enum_value} (${value})` : String(value ?? '–');

/*
 * Lists the suggested sensors of a device, each with its own button to add it. The heading for the
 * full list that follows is drawn here as well, so both headings go away together when nothing is
 * suggested. Adding works as for a SCALAR in BrowseMibs: addOidSensor writes, and the live watched
 * OIDs turn the button into a tick.
 */
import { useAnswer } from '@/api/useAnswer';
import { useWrite } from '@/api/useWrite';
import { CardRow } from '@/kit/cards/CardRow';
import { useLive } from '@/platform/live';
import type { NewOidSensor } from '@/requests/devices/deviceSensorHandlers';
import { AddMark } from '../../AddMark';
import type { SensorPlace } from '../../sensorPlace';
import { watchedOids } from '../oidSensors';
import { translate } from '../snmpSensors.texts';
import { addingOidSensor, addOidSensor } from './addSensors';
import { fromSuggestion } from './newOidSensor';
import { suggestedOids } from './supportedMibs';
import './SuggestedOids.css';

/** A short way to what most people watch on such a device; without it they search. */
export function SuggestedOids({ place }: { place: SensorPlace }) {
  // Loading and failure count as no suggestions, so neither shows anything here.
  const { answer: suggested = [] } = useAnswer(suggestedOids(place.agentId, place.deviceId));
  if (suggested.length === 0) return null;
  return (
    <>
      <h3 className="tvx-suggested-oids">{translate('ADD_SNMP.SUGGESTED')}</h3>
      <ul>
        {suggested.map((one) => (
          <SuggestedOid key={one.oid} place={place} suggested={one} />
        ))}
      </ul>
      <h3 className="tvx-suggested-oids">{translate('ADD_SNMP.ALL')}</h3>
    </>
  );
}

interface SuggestedOidProps {
  place: SensorPlace;
  suggested: NewOidSensor;
}

function SuggestedOid({ place, suggested }: SuggestedOidProps) {
  // The same choice as in fromSuggestion, so the row bears the name that the sensor will get.
  const name = suggested.custom_name ?? suggested.name;
  // Compared as it stands, without watchedOid: a suggestion already has the OID that gets watched.
  const isAdded = useLive(() => watchedOids(place.deviceId).includes(suggested.oid));
  const { run, isBusy } = useWrite(
    () => addOidSensor(place, fromSuggestion(suggested)),
    addingOidSensor(place),
  );
  return (
    <CardRow name={name} hint={suggested.description}>
      <AddMark name={name} isAdded={isAdded} isAdding={isBusy} onAdd={() => void run()} />
    </CardRow>
  );
}

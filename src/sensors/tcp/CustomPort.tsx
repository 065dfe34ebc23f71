/*
 * Asks for a port number in a small form and adds a sensor for it under the service that was
 * handed in. The typed text is checked twice, first as a port and then against the ports already
 * watched, and the form can be sent only when both checks pass. Sending goes through addTcpSensor,
 * with the options that addingTcpSensor makes for the same place.
 */
import { useAnswer } from '@/api/useAnswer';
import { tcpSensors } from '@/domain/devices/sensors/tcpSensors';
import type { TcpService } from '@/domain/organizations/tcpServiceTable';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { portProblem } from '@/kit/form/networkProblems';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import type { SensorPlace } from '../sensorPlace';
import { addingTcpSensor, addTcpSensor } from './changeTcpSensors';
import { translate } from './tcp.texts';

interface CustomPortProps extends OpenedProps {
  place: SensorPlace;
  service: TcpService;
}

/** Watches a port that belongs to no known service. */
export function CustomPort({ place, service, show, onCloseClick }: CustomPortProps) {
  const { answer: watched = [] } = useAnswer(tcpSensors(place.agentId, place.deviceId));
  const { values, field } = useFormValues({ port: '' });
  // An empty field gives 0 here, because Number('') is 0. It is never sent, since isReady also
  // wants text in the field.
  const port = Number(values.port);
  // The form of the text is judged first, and the list is searched only if that finds no problem.
  // With 8081 watched, typing "8081" gives the number 8081 and the text that it is watched
  // already.
  const problem =
    portProblem(values.port) ??
    (watched.some((sensor) => sensor.port === port)
      ? translate('DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.WATCHED')
      : undefined);
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate('DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.CUSTOM')}
      submitText={translateKit('KIT.ADD')}
      onSubmit={() => addTcpSensor(place, service, port)}
      {...addingTcpSensor(place)}
      isReady={values.port.trim() !== '' && !problem}
    >
      <Field
        label={translate('DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.PORT')}
        required
        problem={problem}
        {...field('port')}
      >
        {(control) => <Input autoFocus inputMode="numeric" autoComplete="off" {...control} />}
      </Field>
    </FormPopup>
  );
}

/*
 * Shows a form with one required name, and creates a switch that is linked to the given port. On
 * submit the switch is made first, then the link is told to others, and at last the opener hears
 * of it through onAdded.
 */
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { translate } from './interfaces.texts';
import { createUnmanagedSwitch, type PortPlace, tellLinked } from './manualLinks';

interface AddUnmanagedSwitchProps extends OpenedProps {
  place: PortPlace;
  onAdded: () => void;
}

/** A switch without an address, which the collector can never see: made and linked in one step. */
export function AddUnmanagedSwitch({
  place,
  onAdded,
  show,
  onCloseClick,
}: AddUnmanagedSwitchProps) {
  const { values, field } = useFormValues({ name: '' });
  async function add() {
    // Awaited before anything is announced: if it fails, the form shows its failure text, and
    // neither the message nor onAdded follows. Spaces around the name are cut off.
    await createUnmanagedSwitch(place, values.name.trim());
    // Deliberately not awaited, so onAdded doesn't wait for the telling to finish.
    void tellLinked(place, 'DEVICE.INTERFACES.UNMANAGED_HUB_CREATED');
    onAdded();
  }
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate('DEVICE.INTERFACES.UNMANAGED_SWITCH_POPUP.TITLE')}
      subTitle={translate('DEVICE.INTERFACES.UNMANAGED_SWITCH_POPUP.SUBTITLE', {
        number: place.number,
      })}
      submitText={translateKit('KIT.ADD')}
      onSubmit={add}
      failed="DEVICE.INTERFACES.UNMANAGED_HUB_NOT_CREATED"
    >
      <Field
        label={translate('DEVICE.INTERFACES.UNMANAGED_SWITCH_POPUP.NAME')}
        required
        {...field('name')}
      >
        {(control) => <Input autoFocus autoComplete="off" {...control} />}
      </Field>
    </FormPopup>
  );
}

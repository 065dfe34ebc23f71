/*
 * Shows a form for a host that is watched by address or name, and creates it on the site that the
 * opener hands in. The host is judged on each render by newHostProblem, which knows the site's
 * listed devices; the service may still refuse what passes here, and add then rejects without a
 * banner.
 */
import type { Agent } from '@/domain/sites/Agent';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { inject } from '@/platform/injector';
import { translate } from './extendedMonitoring.texts';
import { genericType, newHostProblem } from './ownDeviceForm';
import { TypeField } from './TypeField';

/** A device outside the network of the site, found by its address or name. */
export function AddHostPopup({ site, show, onCloseClick }: OpenedProps & { site: Agent }) {
  // The type is preset to the generic one. If the type list has none, genericType gives '' and the
  // person has to choose.
  const { values, field } = useFormValues(() => ({ name: '', host: '', type: genericType() }));

  // Trims the host as newHostProblem does, so that what was checked is what is sent: '
  // shop.example.com ' goes out as 'shop.example.com'.
  async function add() {
    const name = values.name.trim();
    await site.createExternalIPDevice({
      name,
      host: values.host.trim(),
      type: Number(values.type),
    });
    inject('messageBannerListService').pushMessage({
      title: translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.EXTERNAL_IP_CREATED', { name }),
      timeout: 8000,
    });
  }

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      icon="internet"
      title={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.TITLE')}
      submitText={translateKit('KIT.ADD')}
      onSubmit={add}
      failed="DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.NOT_CREATED"
    >
      <Field label={translate('DEVICE.EXTEND_MONITORING.FORM.NAME')} required {...field('name')}>
        {(control) => <Input autoFocus autoComplete="off" {...control} />}
      </Field>
      <Field
        label={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.HOST')}
        hint={translate('DEVICE.EXTEND_MONITORING.EXTERNAL_IP.CREATE.HOST_HINT')}
        required
        problem={newHostProblem(values.host)}
        {...field('host')}
      >
        {(control) => <Input inputMode="url" autoComplete="off" {...control} />}
      </Field>
      <TypeField {...field('type')} />
    </FormPopup>
  );
}

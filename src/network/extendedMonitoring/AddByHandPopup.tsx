/*
 * Shows a form for a device that is entered without an address, and creates it on the site that
 * the opener hands in. The form's values are text from start to end; add trims them and turns the
 * type into a number just before sending. Location and zone are optional and share PlaceField,
 * which proposes the places already in use but accepts new ones.
 */
import { useId } from 'react';
import { getExistingRooms, getExistingZones } from '@/domain/devices/existingPlaces';
import type { Agent } from '@/domain/sites/Agent';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { inject } from '@/platform/injector';
import { translate } from './extendedMonitoring.texts';
import { TypeField } from './TypeField';

/** A device that no network knows. */
export function AddByHandPopup({ site, show, onCloseClick }: OpenedProps & { site: Agent }) {
  const { values, field } = useFormValues({ name: '', type: '', location: '', zone: '' });

  // The banner waits for the creation: a rejection leaves add before pushMessage and passes to
  // FormPopup, which has the text for a failure.
  async function add() {
    const name = values.name.trim();
    // The select holds the type's id as text, so '12' goes out as 12. An empty one would become 0,
    // which is why TypeField is marked as required.
    await site.createDummyDevice({
      name,
      type: Number(values.type),
      location: values.location.trim(),
      zone: values.zone.trim(),
    });
    inject('messageBannerListService').pushMessage({
      title: translate('DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.DEVICE_CREATED', { name }),
      timeout: 8000,
    });
  }

  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      icon="edit"
      title={translate('DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.CREATE_TITLE')}
      submitText={translateKit('KIT.ADD')}
      onSubmit={add}
      failed="DEVICE.EXTEND_MONITORING.DUMMY_DEVICE.NOT_CREATED"
    >
      <Field label={translate('DEVICE.EXTEND_MONITORING.FORM.NAME')} required {...field('name')}>
        {(control) => <Input autoFocus autoComplete="off" {...control} />}
      </Field>
      <TypeField {...field('type')} />
      <PlaceField
        label={translate('DEVICE.EXTEND_MONITORING.FORM.LOCATION')}
        known={getExistingRooms()}
        {...field('location')}
      />
      <PlaceField
        label={translate('DEVICE.EXTEND_MONITORING.FORM.ZONE')}
        known={getExistingZones()}
        {...field('zone')}
      />
    </FormPopup>
  );
}

interface PlaceFieldProps {
  label: string;
  /** Those of other devices are proposed, so that the same place has one name. */
  known: readonly string[];
  value: string;
  onChange: (place: string) => void;
}

/**
 * Label, value and onChange go on to Field; known feeds the datalist alone. Its entries serve as
 * React keys, so they must not repeat.
 */
function PlaceField({ known, ...field }: PlaceFieldProps) {
  // Location and zone are on the page together, and each input must point to a list of its own.
  const listId = useId();
  return (
    <Field {...field}>
      {(control) => (
        <>
          <Input autoComplete="off" list={listId} {...control} />
          <datalist id={listId}>
            {known.map((place) => (
              <option key={place} value={place} />
            ))}
          </datalist>
        </>
      )}
    </Field>
  );
}

/*
 * Edits a shared alert in a modal form, or makes a new one. Two things are kept apart: `values` is
 * what the person has entered, `saved` is what the service is known to hold. Saving works from
 * both and moves `saved` on through `setSaved`, so a second attempt after a partial failure can
 * continue from there. Success closes the modal; a changed name or a deleted alert leaves it open
 * with `saved` adjusted.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/form/Field';
import { Form } from '@/kit/form/Form';
import { useFormValues } from '@/kit/form/useFormValues';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { AlertLook } from './AlertLook';
import { ChannelsPart } from './ChannelsPart';
import { deleteSharedAlert } from './deleteSharedAlert';
import { EventsPart } from './EventsPart';
import { explainDeleted } from './explainDeleted';
import { type SavedAlert, saveSharedAlert } from './saveSharedAlert';
import { type SharedAlertForm, toSharedAlertForm } from './sharedAlertForm';
import { translate } from './sharedAlerts.texts';
import './SharedAlertEditor.css';

const LONGEST_NAME = 255;

interface SharedAlertEditorProps extends OpenedProps {
  /** The alert to edit; without one a new alert is made. */
  profileId?: number | undefined;
}

/** What a shared alert watches, and who is told. It stays open until the service has accepted it. */
export function SharedAlertEditor({ show, onCloseClick, profileId }: SharedAlertEditorProps) {
  // Read once, when the editor opens. The channels stay those of that moment, even if another
  // screen fetches them again meanwhile.
  const [saved, setSaved] = useState<SavedAlert>(() => ({
    profileId,
    form: readForm(profileId),
    channels: inject('userService').getUser().communicationChannels ?? [],
  }));
  const { values, field, compare } = useFormValues(saved.form);
  const savedId = saved.profileId;
  const close = () => onCloseClick();
  // Taken from the property and not from `saved`, whose id may change while saving. An alert
  // created at the first attempt and completed at the second is still reported as created.
  const isNew = profileId === undefined;

  function onSaved() {
    track(isNew ? 'SHARED_ALERT_CREATED' : 'SHARED_ALERT_EDIT');
    inject('globalLoaderService').showSuccess(
      translate(
        isNew ? 'SHARED_ALERTS_MODULE.ALERT_CREATED' : 'SHARED_ALERTS_MODULE.ALERT_UPDATED',
      ),
    );
    close();
  }
  function compareName(name: string) {
    // Whoever types the former name again then means it.
    setSaved((before) => ({ ...before, form: { ...before.form, name } }));
    // The form is compared with the stored name in place, and the entered name is handed over
    // trimmed: ' Wards ' goes in as 'Wards'.
    compare({ ...values, name }, { name: values.name.trim() });
  }
  // The result tells the form whether the refusal has been explained here.
  function explainRefusal(error: unknown): boolean {
    const isGone = explainDeleted(error, translate('SHARED_ALERTS.SAVE_AS_NEW'));
    // Dropping the id makes the next save create an alert, and the blank form as a baseline keeps
    // it from being measured against the deleted one.
    if (isGone) setSaved((before) => ({ ...before, profileId: undefined, form: readForm() }));
    return isGone;
  }
  // Asks about the name as last stored, not the one being typed. The editor stays open unless the
  // alert was deleted.
  async function remove(id: number) {
    if (await deleteSharedAlert(id, saved.form.name)) close();
  }

  return (
    <Modal
      show={show}
      onCloseClick={close}
      blockDropdownClick
      heightFitContent
      className="tvx-shared-alert-editor"
      title={translate(isNew ? 'SHARED_ALERTS.NEW' : 'SHARED_ALERTS.EDIT')}
    >
      <Form
        submitText={translate('SHARED_ALERTS.SAVE')}
        onSubmit={() => saveSharedAlert(saved, values, setSaved, compareName)}
        explains={explainRefusal}
        failed="SHARED_ALERTS.NOT_SAVED"
        onSaved={onSaved}
        onCancel={close}
        remove={
          savedId !== undefined && (
            <Button
              variant="negative"
              leftIcon={<SvgIcon iconName="delete" size={2} />}
              onClick={() => void remove(savedId)}
            >
              {translate('SHARED_ALERTS.DELETE')}
            </Button>
          )
        }
      >
        <section className="tvx-shared-alert-editor__head">
          <Field label={translate('SHARED_ALERTS.NAME')} required {...field('name')}>
            {(control) => <Input {...control} maxLength={LONGEST_NAME} />}
          </Field>
          <AlertLook color={field('color')} isEnabled={field('isEnabled')} />
        </section>
        <ChannelsPart {...field('channelIds')} />
        <EventsPart {...field('events')} />
      </Form>
    </Modal>
  );
}

const readForm = (profileId?: number): SharedAlertForm =>
  toSharedAlertForm(
    profileId === undefined
      ? undefined
      : inject('userService').getUser().getEventProfile(profileId),
  );

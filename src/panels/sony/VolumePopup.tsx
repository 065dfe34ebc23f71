/*
 * Opens a form in which a volume is typed and then sent. The popup gets the sound as it was at the
 * click and keeps the typed text as its own state until it is submitted. Each change has to pass
 * takesVolume first, so a number above the upper bound never gets into the field.
 */
import { useState } from 'react';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { Input } from '@/kit/Input';
import type { OpenedProps } from '@/kit/layers/layerList';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { translate } from '../panels.texts';
import { type Sound, takesVolume } from './sonySettings';

export function openVolume(deviceId: number, sound: Sound): void {
  openLayer(VolumePopup, { deviceId, sound });
}

interface VolumePopupProps extends OpenedProps {
  deviceId: number;
  sound: Sound;
}

function VolumePopup({ deviceId, sound, show, onCloseClick }: VolumePopupProps) {
  const { outletId, from, to } = sound;
  // Later changes of the sound do not move this value, as useState takes its argument only at the
  // first render.
  const [volume, setVolume] = useState(sound.volume);
  // Without both bounds takesVolume refuses each change, so the volume stays as it was. With 10 to
  // 60 a typed 4 is taken, since 45 may follow, but it counts as a problem until then. An emptied
  // field is judged as 0 and sent as '0'.
  const bounds =
    from === undefined || to === undefined
      ? translate('AUDIO.NO_BOUNDS')
      : translate('AUDIO.BOUNDS', { from, to });
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate('AUDIO.VOLUME_STATUS_POPUP.TITLE')}
      submitText={translate('APPLY')}
      onSubmit={() =>
        inject('outletService').setOutletSound(deviceId, outletId, {
          volume: volume === '' ? '0' : volume,
        })
      }
      failed="PANELS.NOT_CHANGED"
    >
      <Field
        label={translate('AUDIO.VOLUME_STATUS_POPUP.INPUT_LABEL')}
        hint={bounds}
        problem={Number(volume) < (from ?? 0) ? bounds : undefined}
        value={String(volume)}
        onChange={(typed) => takesVolume(typed, sound) && setVolume(typed)}
      >
        {(control) => (
          <Input
            inputMode="numeric"
            autoComplete="off"
            // What is typed replaces it: added to it, most numbers would be too high.
            autoFocus
            {...control}
          />
        )}
      </Field>
    </FormPopup>
  );
}

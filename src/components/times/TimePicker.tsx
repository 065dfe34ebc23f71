/*
 * Shows a time on a button and lets people change it in a popup. The steps in the popup go two
 * ways at once: into local state, which redraws the popup, and to the caller, whose form follows
 * while the popup is still open.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { Button } from '@/kit/Button';
import { focusChosen } from '@/kit/listKeys';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from '../forms.texts';
import { TimeSteps } from './TimeSteps';
import { type TimeOfDay, timeText } from './timeOfDay';

interface TimePickerProps {
  value: TimeOfDay;
  /** Called with every step; "Cancel" puts back what was there, and nothing else does. */
  onChange: (time: TimeOfDay) => void;
  popupTitle: string;
  subtitle?: string | undefined;
}

/** A time of day that is set in a popup. */
export function TimePicker({ value, onChange, popupTitle, subtitle }: TimePickerProps) {
  const open = () =>
    inject('tvxPopup').customFlat({
      forceOpening: true,
      title: popupTitle,
      subTitle: subtitle,
      cssClass: 'tvx-popup-timepicker',
      contentTemplate: <Steps start={value} onChange={onChange} />,
      buttons: [
        {
          text: translate('TIME.SET'),
          type: 'primary',
          rightIcon: 'tick2',
          isOkButton: true,
          // Nothing is left to do here, since the last step has already reached the caller.
          onTap() {},
        },
        {
          text: translate('CANCEL'),
          type: 'secondary',
          rightIcon: 'close',
          // This is the value from the render whose button was clicked; later steps don't alter
          // it.
          onTap: () => onChange(value),
        },
      ],
    });
  return (
    <Button
      aria-label={`${popupTitle}: ${timeText(value)}`}
      rightIcon={<SvgIcon iconName="clock" size={2} />}
      onClick={() => void open()}
    >
      {timeText(value)}
    </Button>
  );
}

function Steps({ start, onChange }: { start: TimeOfDay; onChange: (time: TimeOfDay) => void }) {
  // The popup gets its element once per opening, with a fixed start, so later values must show
  // through this state.
  const [time, setTime] = useState(start);
  const steps = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    // Lets the arrow keys work at once, without a Tab first.
    if (steps.current) focusChosen(steps.current, '[role="spinbutton"]');
  }, []);
  return (
    <div ref={steps}>
      <TimeSteps
        value={time}
        onChange={(next) => {
          setTime(next);
          onChange(next);
        }}
      />
    </div>
  );
}

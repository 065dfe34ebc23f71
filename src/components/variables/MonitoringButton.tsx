/*
 * Shows a button for the alerts of a value and, anchored to it, a layer with a dropdown that is
 * loaded lazily. One open flag drives both the button and the layer. Opening and closing go
 * through the same helper, which also tells the parent.
 */
import { Suspense, useState } from 'react';
import { AnchoredLayer } from '@/kit/layers/AnchoredLayer';
import { lazyPart } from '@/kit/lazyPart';
import { PartMissing } from '@/kit/PartMissing';
import { Spinner } from '@/kit/Spinner';
import { CallToActionButton } from './CallToActionButton';
import { type MonitoringProfileDropdownProps, monitoringDropdown } from './monitoringDropdown';
import { translate } from './variables.texts';

interface MonitoringButtonProps extends Omit<MonitoringProfileDropdownProps, 'onCloseDropDown'> {
  isActive: boolean;
  onToggle: (isOpen: boolean) => void;
}

/**
 * The loader comes from whatever part has registered a dropdown. With none registered the promise
 * rejects, because resolving to nothing would leave no component to render.
 */
const Dropdown = lazyPart<MonitoringProfileDropdownProps>(
  () => monitoringDropdown()?.() ?? Promise.reject(new Error('Nothing watches values')),
  PartMissing,
);

/** The bell of a value: blue when somebody is told about it. */
export function MonitoringButton({ isActive, onToggle, ...variable }: MonitoringButtonProps) {
  // The element is kept in state and not in a ref object, so that mounting the button renders
  // again and hands `AnchoredLayer` a real anchor.
  const [button, setButton] = useState<HTMLButtonElement | null>(null);
  const [isOpen, setOpen] = useState(false);
  // Use this for every change of the flag. `WithCallToActionCell` keeps its hover buttons visible
  // as long as it was last told `true`, so a close that skipped `onToggle` would leave them
  // standing.
  const show = (next: boolean) => {
    setOpen(next);
    onToggle(next);
  };
  return (
    <>
      <CallToActionButton
        ref={setButton}
        iconName={isActive ? 'alerts-active' : 'alerts-add'}
        label={translate('CALL_TO_ACTION_BUTTONS.MONITORING')}
        variant={isActive ? 'positive' : 'neutral'}
        aria-pressed={isActive}
        aria-expanded={isOpen}
        onClick={() => show(!isOpen)}
      />
      <AnchoredLayer anchor={button} isOpen={isOpen} onClose={() => show(false)}>
        <Suspense fallback={<Spinner />}>
          <Dropdown {...variable} onCloseDropDown={() => show(false)} />
        </Suspense>
      </AnchoredLayer>
    </>
  );
}

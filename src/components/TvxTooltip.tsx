/*
 * Shows a help button with a dialog behind it, and remembers in local storage for whom the dialog
 * has opened by itself. On mounting, an effect looks up a key made of the app, the tooltip and the
 * user, and opens the dialog if nothing is stored there. Later the button or the parent's ref
 * opens it, both through the same function.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Button } from '@/kit/Button';
import { Modal } from '@/kit/layers/Modal';
import { SvgIcon } from '@/kit/SvgIcon';
import { Tab, Tabs } from '@/kit/Tabs';
import { injectOptional } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';
import { rootScope } from '@/platform/rootScope';
import { translate } from './components.texts';

interface TvxTooltipProps {
  /** The two name what a person has seen already. */
  app: string;
  tooltipName: string;
  title: string;
  /**
   * With a label, the button shows it beside a small icon; without one, the icon stands alone and
   * the title becomes the accessible name.
   */
  buttonLabel?: string;
  template: ReactNode;
  /** A second tab, for those who want to know more. */
  additionalTemplate?: ReactNode;
  /**
   * Stops the button and the ref from opening the dialog, but not the first opening by itself.
   */
  clickDisabled?: boolean;
  /** Offers the tab of the screen where something can be scheduled. */
  scheduleLabel?: string;
  ref?: Ref<{ openDialog(): void }>;
}

/** Help behind an icon. It opens by itself the first time that somebody meets it. */
export function TvxTooltip({
  app,
  tooltipName,
  title,
  buttonLabel,
  template,
  additionalTemplate,
  clickDisabled = false,
  scheduleLabel,
  ref,
}: TvxTooltipProps) {
  const [isOpen, setOpen] = useState(false);
  // Kept outside the Modal, so a dialog that is closed and opened again still has the tab chosen
  // last.
  const [tab, selectTab] = useState(0);
  const userId = injectOptional('userService')?.getUser().getId();
  // For app "network", tooltip "history" and user 7 this is "network.tooltip.history.user.7".
  // Changing the pattern would show all help once more to everybody.
  const seen = `${app}.tooltip.${tooltipName}.user.${userId}`;
  useEffect(() => {
    if ($localStorage.get(seen) === 'true') return;
    // Marked on opening, not on closing, so a reload with the dialog still open doesn't bring it
    // back.
    $localStorage.set(seen, true);
    setOpen(true);
  }, [seen]);
  // An open dialog stays open whatever clickDisabled says; a closed one opens only when clicks are
  // allowed.
  const openDialog = () => setOpen((before) => before || !clickDisabled);
  useImperativeHandle(ref, () => ({ openDialog }));

  return (
    <>
      <Button
        type="navigation"
        aria-label={buttonLabel ? undefined : title}
        leftIcon={buttonLabel && <SvgIcon iconName="info" size="small" />}
        onClick={openDialog}
      >
        {buttonLabel ?? <SvgIcon iconName="info" />}
      </Button>
      <Modal show={isOpen} heightFitContent title={title} onCloseClick={() => setOpen(false)}>
        {additionalTemplate && (
          <Tabs px="none" py="none" mb="md" value={tab} onChange={selectTab}>
            <Tab label={translate('TOOLTIP.INFO')} />
            <Tab label={translate('TOOLTIP.LEARN_MORE')} />
          </Tabs>
        )}
        <div role="tabpanel">{tab === 0 ? template : additionalTemplate}</div>
        {scheduleLabel && (
          <Button
            my="md"
            variant="positive"
            onClick={() => {
              rootScope.$broadcast('switchMenuTab', { menu: 'scheduled' });
              setOpen(false);
            }}
          >
            {scheduleLabel}
          </Button>
        )}
      </Modal>
    </>
  );
}

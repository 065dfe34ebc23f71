/*
 * Puts help behind a button and shows it in a modal. An effect looks in local storage for a mark
 * of this user and, if there is none, writes it and opens the modal; later openings come from the
 * button or from a parent through the ref. The modal holds one or two tabs, depending on the
 * additional template, and may end with a button that broadcasts a menu switch and closes it.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Button } from '@/kit/Button';
import { Modal } from '@/kit/layers/Modal';
import { SvgIcon } from '@/kit/SvgIcon';
import { injectOptional } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';
import { rootScope } from '@/platform/rootScope';
import { translate } from '../components.texts';
import { TvxTabs } from './TvxTabs';

interface TvxTooltipProps {
  /** The two name what a person has seen already. */
  app: string;
  tooltipName: string;
  title: string;
  buttonLabel?: string;
  template: ReactNode;
  /** A second tab, for those who want to know more. */
  additionalTemplate?: ReactNode;
  /**
   * Keeps the button and the ref from opening the help; the first opening still happens by itself.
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
  const [tab, selectTab] = useState('info');
  const userId = injectOptional('userService')?.getUser().getId();
  // For the app "network", the name "history" and a user 7 this is
  // "network.tooltip.history.user.7". Another shape of key would open help again for everybody who
  // has seen it. Without a user service it ends in "undefined", so all such visits share one mark.
  const seen = `${app}.tooltip.${tooltipName}.user.${userId}`;
  useEffect(() => {
    // The mark is written as a boolean but compared as text, so this relies on the storage giving
    // back the string.
    if ($localStorage.get(seen) === 'true') return;
    $localStorage.set(seen, true);
    setOpen(true);
  }, [seen]);
  // Can only open: a dialog that is already open stays so, even while clicks are disabled.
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
        <TvxTabs
          value={tab}
          onChange={selectTab}
          tabs={{
            info: { label: translate('TOOLTIP.INFO'), content: template },
            'additional-info': {
              label: translate('TOOLTIP.LEARN_MORE'),
              content: additionalTemplate,
              disabled: !additionalTemplate,
            },
          }}
        />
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

/*
 * Renders a button that opens the merge dialog and a second one that explains merging. The user's
 * right decides whether the row appears at all, while the rule about the chosen devices goes to
 * the merge button and, where it refuses, adds its reason to the explanation.
 */
import { use, useState } from 'react';
import { LearnMore } from '@/components/LearnMore';
import { mayMergeDevices } from '@/domain/people/userRights';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { DeviceSource } from '../row/DeviceSource';
import { MergeDevicesModal } from './MergeDevicesModal';
import { translate } from './merged.texts';
import { canMerge } from './mergeRules';
import './MergeDeviceActionRow.css';

interface MergeDeviceActionRowProps {
  deviceIds: readonly number[];
  onDevicesMerged: () => void;
}

/** Makes one device of those that are one machine. It stays in sight and says what it is for. */
export function MergeDeviceActionRow({ deviceIds, onDevicesMerged }: MergeDeviceActionRowProps) {
  const getDevice = use(DeviceSource);
  // The dialog is mounted only while this is true, so it opens with no address chosen each time.
  const [isOpen, setOpen] = useState(false);
  // An id whose device is not found is dropped before the check: two ids with one of them unknown
  // count as a single device, which canMerge refuses.
  const { mayMerge, isPossible } = useLive(() => ({
    mayMerge: mayMergeDevices(inject('userService').getUser()),
    isPossible: canMerge(deviceIds.flatMap((id) => getDevice(id) ?? [])),
  }));
  // Only exactly true passes, so a refusal given as a text, which is truthy, hides the row as
  // well.
  if (mayMerge !== true) return null;
  // canMerge answers with true or the key of a text, never with false, so whatever is not true can
  // be translated.
  const reason = isPossible === true ? undefined : translate(isPossible);
  return (
    <div className="tvx-merge-row" data-testid="mergeDeviceActionRow">
      <Button
        type="navigation"
        data-testid="mergeDeviceLinkButton"
        leftIcon={<SvgIcon iconName="merge" size={1} />}
        right={isPossible}
        onClick={() => setOpen(true)}
      >
        {translate('MERGE_DEVICES.TITLE')}
      </Button>
      <Button
        type="navigation"
        aria-label={translate('MERGE_DEVICES.INFO')}
        title={translate('MERGE_DEVICES.INFO')}
        onClick={() => explain(reason)}
      >
        <SvgIcon iconName="unknown-border" size={1} />
      </Button>
      {isOpen && (
        <MergeDevicesModal
          deviceIds={deviceIds}
          onCloseClick={() => setOpen(false)}
          onDevicesMerged={onDevicesMerged}
        />
      )}
    </div>
  );
}

/**
 * Without a reason nothing is added after the general text, as React renders undefined as nothing.
 */
function explain(reason: string | undefined): void {
  void inject('tvxPopup').alert({
    forceOpening: true,
    type: 'positive',
    iconClass: 'merge',
    title: translate('MERGE_DEVICES.TITLE'),
    subTitle: (
      <>
        {translate('MERGE_DEVICES.INFO_POPUP.BODY')} {reason}
        <br />
        <br />
        <LearnMore address="MERGE_DEVICES.GUIDE_LINK" />
      </>
    ),
  });
}

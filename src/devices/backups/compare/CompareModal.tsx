/*
 * Opens a modal that shows one backup next to another, or by itself, and starts a restore from
 * there. openCompare is the way in; the modal keeps the chosen counterpart in its state, Compared
 * draws the texts, and header and footer follow from how that choice relates to the backup. There
 * may be no choice, a different backup, or the same backup again, which stands for its running
 * against its startup configuration. A restore can lead back to openCompare.
 */
import { useState } from 'react';
import { isFailure } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { openLayer } from '@/kit/layers/openLayer';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { SvgIcon } from '@/kit/SvgIcon';
import {
  type ConfigurationBackup,
  type ConfigurationType,
  configurationHistory,
  configurationTexts,
} from '@/requests/devices/configurationHandlers';
import { type BackedUpDevice, nameOf, timeOf } from '../backedUpDevice';
import { translate } from '../backups.texts';
import { restoreBackup } from '../restoreBackup';
import { ChooseBackup } from './ChooseBackup';
import { Compared } from './Compared';
import '@/components/differences/Comparison.css';

interface CompareModalProps extends OpenedProps {
  device: BackedUpDevice;
  backup: ConfigurationBackup;
  /** The backup itself: what was running against what a restart would bring. Without one it shows alone. */
  other?: ConfigurationBackup | undefined;
}

/** A backup beside another one, or alone. */
export const openCompare = (
  device: BackedUpDevice,
  backup: ConfigurationBackup,
  other?: ConfigurationBackup,
): void => void openLayer(CompareModal, { device, backup, other });

/**
 * The `other` of the caller only seeds the state, so a later change of that prop has no effect on
 * what is compared.
 */
function CompareModal({ device, backup, other: first, show, onCloseClick }: CompareModalProps) {
  const [chosen, setChosen] = useState(first);
  const history = useAnswer(configurationHistory(device.siteId, device.deviceId)).answer;
  // Asked here only to learn whether the backup still exists; drawing its text is left to
  // Compared.
  const text = useAnswer(configurationTexts(device.siteId, device.deviceId, backup.timestamp));
  // A text that has been read outweighs a later 404. Once this is true, the footer keeps nothing
  // but the close button.
  const isGone = !text.answer && isFailure(text.error, 404);
  const current = history?.current;
  const isFixing = chosen?.timestamp === backup.timestamp;
  // Two timestamps with one hash: nothing changed in the running configuration in between. A
  // backup beside itself is left out, because its hashes match by definition while its startup
  // configuration may still differ.
  const isSame = !isFixing && chosen?.running_md5 === backup.running_md5;
  // On a former device a choice with an equal running configuration counts as none, and the backup
  // shows alone. `chosen` still holds it, so the selection popup has it checked.
  const other = device.isFormer && isSame ? undefined : chosen;

  // The plain restore button gives no type, and then the options have no `type` key at all;
  // spreading undefined adds nothing.
  const restore = (type?: ConfigurationType) =>
    restoreBackup(device, backup, {
      ...(type && { type }),
      onTaken: () => onCloseClick(),
      // Opens a further modal rather than changing this one, with the present configuration as the
      // other side.
      compare: (restored, present) => openCompare(device, restored, present),
    });
  const choose = () =>
    tvxPopup.custom({
      popupId: 'tvx-backup-selection-popup',
      isFlat: true,
      title: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.SELECT_CONFIGURATION_BACKUP'),
      // The current configuration leads the list, if there is one, and the past ones follow. The
      // shown backup is filtered out, so running against startup can't be picked here: only the
      // caller of openCompare can ask for it.
      contentTemplate: ({ closeCurrentPopup }) => (
        <ChooseBackup
          device={device}
          backups={[...(current ? [current] : []), ...(history?.past ?? [])].filter(
            ({ timestamp }) => timestamp !== backup.timestamp,
          )}
          current={current}
          chosen={chosen}
          onChoose={(backup) => {
            // This `backup` is the picked one and shadows the backup of the modal.
            setChosen(backup);
            closeCurrentPopup();
          }}
        />
      ),
      buttons: [{ text: translate('CANCEL'), isCancelButton: true, onTap() {} }],
    });

  // An undefined title falls back to the name of the backup, which the header relies on outside
  // the running and startup case. In that case both sides share one timestamp and would both get
  // the badge, so neither does.
  const side = (one: ConfigurationBackup, title = nameOf(one)) => (
    <div className="tvx-compare__name">
      <strong>{title}</strong>
      {one.timestamp === current?.timestamp && !isFixing && (
        <Badge variant="positive">
          {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.CURRENTLY_RUNNING')}
        </Badge>
      )}
      <small>{timeOf(one, device)}</small>
    </div>
  );
  // Worded by `other` and not by `chosen`, so a choice that was dropped reads as if none had been
  // made.
  const chooseButton = (
    <Button type="option" onClick={choose}>
      {translate(
        other
          ? 'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.CHOOSE'
          : 'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.COMPARE',
      )}
    </Button>
  );

  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      blockDropdownClick
      className="tvx-compare"
      modalWrapperClassName="tvx-compare__body"
      title={
        <span className="tvx-compare__title">
          {translate(
            other
              ? 'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.TITLE'
              : 'DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.VIEW_TITLE',
          )}
          <small>{[device.name, device.siteName].filter(Boolean).join(', ')}</small>
        </span>
      }
    >
      <header className="tvx-compare__sides">
        {side(
          backup,
          isFixing
            ? translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.RUNNING')
            : undefined,
        )}
        <div className="tvx-compare__other">
          {other &&
            side(
              other,
              isFixing
                ? translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.STARTUP')
                : undefined,
            )}
          {chooseButton}
        </div>
      </header>
      <Compared device={device} backup={backup} other={other} />
      <footer className="tvx-compare__buttons">
        <Button onClick={() => onCloseClick()}>{translate('CLOSE')}</Button>
        {!isGone && isFixing && (
          <>
            <Button onClick={() => restore('STARTUP')}>
              {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.APPLY_STARTUP')}
            </Button>
            <Button variant="positive" onClick={() => restore('RUNNING')}>
              {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.SAVE_RUNNING')}
            </Button>
          </>
        )}
        {!isGone && !isFixing && (
          <Button
            variant="positive"
            leftIcon={<SvgIcon iconName="restore" />}
            onClick={() => restore()}
          >
            {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.RESTORE', {
              name: backup.label || timeOf(backup, device),
            })}
          </Button>
        )}
      </footer>
    </Modal>
  );
}

/*
 * Explains the collector in a dialog, lists the platforms it runs on and, if there is a shop page,
 * offers a button that hands its address to the external browser. The list is read from
 * platformNames, so a platform added there appears here as well.
 */
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { SvgIcon } from '@/kit/SvgIcon';
import { pageOf } from '@/platform/guidePage';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { translate } from './introduction.texts';
import { platformNames } from './platformNames';

/** What has to stand in a network, and where to get it. */
export function CollectorModal({ show, onCloseClick }: OpenedProps) {
  // An empty result leaves out the whole buy button; the texts and the list don't depend on it.
  const shop = pageOf(settings.WEB_SITE_URL, '/get-tarvex-hardware/');
  // The sentence above the list already names the box, so it is taken out here and not told twice.
  const { 'tarvex-box': _box, ...others } = platformNames;
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      title={translate('WELCOME.HARDWARE.TITLE')}
      heightFitContent
      className="tvx-collector"
    >
      <p>{translate('WELCOME.HARDWARE.WHAT')}</p>
      <p>{translate('WELCOME.HARDWARE.WHERE')}</p>
      <ul className="tvx-collector__platforms">
        {Object.values(others).map((name) => (
          <li key={name}>{name}</li>
        ))}
      </ul>
      {shop && (
        <Button
          variant="positive"
          rightIcon={<SvgIcon iconName="open-outside" />}
          onClick={() => inject('externalBrowser').openUrl(shop, false)}
        >
          {translate('WELCOME.HARDWARE.BUY')}
        </Button>
      )}
    </Modal>
  );
}

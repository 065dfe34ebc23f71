import { useLive } from '@/platform/live';
import { Button } from '../Button';
import { translate } from '../kit.texts';
import { SvgIcon } from '../SvgIcon';
import { globalLoaderService } from './globalLoaderService';
import { ModalLayer } from './ModalLayer';
import { Notices } from './Notices';
import { showAboveLayers } from './showAboveLayers';
import { TvxSpinner } from './TvxSpinner';
import './GlobalLoader.css';

const { loader } = globalLoaderService;
const readLoader = () => ({ ...loader, cancel: Boolean(loader.cancel) });

/** The loader that blocks the screen, and the toast that tells how it ended. */
export function GlobalLoader() {
  const { display, displayConfirmed, displayError, message, toggle, icon, cancel } =
    useLive(readLoader);
  return (
    <>
      <ModalLayer
        show={display}
        isPassing
        className="tvx-global-loader"
        aria-label={message}
        onHide={(reason) => reason !== 'backdrop' && loader.cancel?.()}
      >
        <div className="tvx-global-loader__card">
          <TvxSpinner displaySpinner isGlobal message={message} toggle={toggle} />
          {cancel && <Button onClick={() => loader.cancel?.()}>{translate('CANCEL')}</Button>}
        </div>
      </ModalLayer>
      <Notices isUrgent={displayError}>
        {displayConfirmed && (
          <p
            ref={showAboveLayers}
            popover="manual"
            className={`tvx-toast tvx-toast--${displayError ? 'error' : 'success'}`}
          >
            <SvgIcon iconName={icon} />
            {message}
          </p>
        )}
      </Notices>
    </>
  );
}

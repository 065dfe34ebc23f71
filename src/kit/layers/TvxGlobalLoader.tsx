/*
 * Draws the state of globalLoaderService: a modal spinner while `display` is set, a toast while
 * `displayConfirmed` is, as an alert if `displayError` is set too.
 */
import { useLive } from '@/platform/live';
import { SvgIcon } from '../SvgIcon';
import { globalLoaderService } from './globalLoaderService';
import { ModalLayer } from './ModalLayer';
import { showAboveLayers } from './showAboveLayers';
import { TvxSpinner } from './TvxSpinner';
import './TvxGlobalLoader.css';

/**
 * The service changes one object in place, so a copy keeps the values of one reading together.
 */
const readLoader = () => ({ ...globalLoaderService.loader });

/** The loader that blocks the screen, and the toast that tells how it ended. */
export function TvxGlobalLoader() {
  // showLoader and the toasts each clear the other's flag, so the two don't show together.
  const { display, displayConfirmed, displayError, message, toggle, icon } = useLive(readLoader);
  return (
    <>
      <ModalLayer show={display} className="tvx-global-loader" aria-label={message}>
        <TvxSpinner displaySpinner isGlobal message={message} toggle={toggle} />
      </ModalLayer>
      <div role={displayError ? 'alert' : 'status'}>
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
      </div>
    </>
  );
}

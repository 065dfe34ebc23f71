import { useLive } from '@/platform/live';
import { Spinner } from '../Spinner';
import { SvgIcon } from '../SvgIcon';
import { globalLoaderService } from './globalLoaderService';
import { ModalLayer } from './ModalLayer';
import { SpinnerMessage } from './SpinnerMessage';
import './TvxGlobalLoader.css';

const readLoader = () => ({ ...globalLoaderService.loader });

/** The loader that blocks the screen, and the toast that tells how it ended. */
export function TvxGlobalLoader() {
  const { display, displayConfirmed, displayError, message, toggle, icon } = useLive(readLoader);
  return (
    <>
      <ModalLayer show={display} className="tvx-global-loader" aria-label={message}>
        <Spinner width={44} />
        <SpinnerMessage key={message} message={message} toggle={toggle} />
      </ModalLayer>
      <div role={displayError ? 'alert' : 'status'}>
        {displayConfirmed && (
          <p className={`tvx-toast ${displayError ? 'tvx-toast--error' : ''}`}>
            <SvgIcon iconName={icon} />
            {message}
          </p>
        )}
      </div>
    </>
  );
}

import { useLive } from '@/platform/live';
import { Button } from '../Button';
import { translate } from '../kit.texts';
import { MessageBanner } from '../messages/MessageBanner';
import { globalLoaderService } from './globalLoaderService';
import { ModalLayer } from './ModalLayer';
import { Notices } from './Notices';
import { TvxSpinner } from './TvxSpinner';
import './GlobalLoader.css';

const { loader } = globalLoaderService;
const readLoader = () => ({ ...loader, cancel: Boolean(loader.cancel) });

/** The loader that blocks the screen, and the notice that tells how it ended. */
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
          <MessageBanner
            variant={displayError ? 'negative' : 'success'}
            titleIconName={icon}
            titleText={message}
            titleTextThreshold={Number.POSITIVE_INFINITY}
          />
        )}
      </Notices>
    </>
  );
}

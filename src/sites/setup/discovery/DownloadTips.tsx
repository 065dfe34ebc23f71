/*
 * Leads through three tips in one popup, from choosing a computer to activating the collector. The
 * page number picks the title and message and decides whether the button goes on or closes.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { noteOpening } from '@/kit/layers/doublePress';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Popup } from '@/kit/layers/Popup';
import { UserGuideLink } from '@/kit/layers/UserGuideLink';
import { translate as translateSetup } from '../setup.texts';
import { translate } from './discovery.texts';

/**
 * Each pair is a title and its message. The page count and the last page follow from the length,
 * so a tip can be added here alone.
 */
const tips = [
  ['AGENT_DISCOVERY.TIPS.CHOOSE', 'AGENT_DISCOVERY.TIPS.CHOOSE_HINT'],
  ['AGENT_DISCOVERY.TIPS.INSTALL', 'AGENT_DISCOVERY.TIPS.INSTALL_HINT'],
  ['AGENT_DISCOVERY.TIPS.ACTIVATE', 'AGENT_DISCOVERY.TIPS.ACTIVATE_HINT'],
] as const;

/** How a collector gets onto a computer, page by page: a phone can't be one. */
export function DownloadTips({ show, onCloseClick }: OpenedProps) {
  const [page, setPage] = useState(0);
  // The page starts at 0 and stops at 2, where the button closes instead of going on, so the
  // fallback mainly satisfies the type of an indexed read.
  const [title, message] = tips[page] ?? tips[0];
  const isLast = page === tips.length - 1;
  function goOn() {
    noteOpening();
    setPage(page + 1);
  }
  return (
    <Popup
      show={show}
      onCloseClick={onCloseClick}
      title={translate(title)}
      subTitle={translate('AGENT_DISCOVERY.TIPS.PAGE', { page: page + 1, count: tips.length })}
      message={translate(message)}
      variant="positive"
      primaryButton={
        <Button onClick={() => (isLast ? onCloseClick() : goOn())}>
          {translate(isLast ? 'DONE' : 'AGENT_DISCOVERY.TIPS.NEXT')}
        </Button>
      }
    >
      <UserGuideLink
        link={translateSetup(
          'AGENT_SETUP_LAUNCHER.CONTENT_SECTION.INSTALL_TARVEX_BOX_SECTION.HELP_CENTER_LINK',
        )}
        text={translate('AGENT_DISCOVERY.TIPS.MORE')}
      />
    </Popup>
  );
}

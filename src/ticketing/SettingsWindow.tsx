/*
 * Holds the settings of a connected ticket system and, where it has boards, a second tab for its
 * sites. The draft of the connection lives here, above both tabs, so typed values survive a switch
 * between them. The settings close the window through onCloseClick, with or without renewed
 * credentials; the frame and the button of the sites tab go through close, which may ask first. If
 * the boards report an invalid connection, a question offers the way back to the settings.
 */
import { Activity, useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { askToLeave } from '@/components/useUnsavedWork';
import { Button } from '@/kit/Button';
import { classNames } from '@/kit/htmlEnhancer';
import { PopupFrame } from '@/kit/layers/PopupFrame';
import { UserGuideLink } from '@/kit/layers/UserGuideLink';
import { Tab, Tabs } from '@/kit/Tabs';
import { inject } from '@/platform/injector';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { hasBoards } from './boards/boardQuestions';
import { TicketBoards } from './boards/TicketBoards';
import { ConnectionSettings } from './ConnectionSettings';
import type { SetupAnswers } from './CredentialsStep';
import { guideOf } from './guideOf';
import { translate } from './ticketing.texts';
import type { TicketSystem } from './ticketSystem';
import { useConnectionForm } from './useConnectionForm';
import './SettingsWindow.css';

interface SettingsWindowProps {
  system: TicketSystem;
  channel: CommunicationChannel;
  show: boolean;
  /** With new credentials, for which the choices have to be made anew. */
  onCloseClick(renewed?: SetupAnswers): void;
}

/** How a ticket system is connected, and which sites open their tickets on which of its boards. */
export function SettingsWindow({ system, channel, show, onCloseClick }: SettingsWindowProps) {
  // Counts as true until the answer is there, so the tabs show at first and go only if the answer
  // is false.
  const { answer: canHaveSites = true } = useAnswer(hasBoards(system.id));
  const [showsSites, setShowsSites] = useState(false);
  // Also tells whether something was changed, which close needs even while the settings are
  // hidden.
  const draft = useConnectionForm(system, channel.connection);

  // Asks only when the sites are shown and the draft has changes. On the settings tab it closes at
  // once, as the typed values are in plain sight.
  async function close() {
    // What was typed is out of sight there, and easily forgotten.
    if (!showsSites || !draft.isChanged || (await askToLeave())) onCloseClick();
  }

  // Activity hides the settings without dropping their state, such as refusals beside the fields.
  // The boards, in contrast, are mounted anew each time their tab is opened. Their tab brings a
  // close button that answers Escape, since the settings' own buttons are hidden there.
  return (
    <PopupFrame
      show={show}
      // A press beside it would lose what was typed.
      onHide={(reason) => reason !== 'backdrop' && void close()}
      title={translate(system.label)}
      aside={<UserGuideLink link={guideOf(system)} text={translate('KIT.GUIDE')} />}
      hasCircle={false}
      cardClassName={classNames('tvx-ticket-window', showsSites && 'tvx-ticket-window--wide')}
      // The settings bring their own.
      buttons={
        showsSites
          ? [
              {
                element: (
                  <Button key="close" onClick={() => void close()}>
                    {translate('CLOSE')}
                  </Button>
                ),
                answers: 'Escape',
              },
            ]
          : []
      }
    >
      {canHaveSites && (
        <Tabs
          px="none"
          py="none"
          gap="lg"
          aria-label={translate(system.label)}
          value={showsSites ? 1 : 0}
          onChange={(index) => setShowsSites(index === 1)}
        >
          <Tab label={translate('TICKETING.SETTINGS')} />
          <Tab label={translate('TICKETING.SITES')} />
        </Tabs>
      )}
      <Activity mode={showsSites ? 'hidden' : 'visible'}>
        <ConnectionSettings
          system={system}
          channel={channel}
          draft={draft}
          onCloseClick={onCloseClick}
        />
      </Activity>
      {showsSites && (
        <TicketBoards
          system={system.id}
          closedStatus={channel.connection?.default_closed_status as { id: number } | undefined}
          onInvalid={() => void offerToFix(system, () => setShowsSites(false))}
        />
      )}
    </PopupFrame>
  );
}

/**
 * Gets the way to the fix as a function, so it need not know about tabs.
 */
async function offerToFix({ name }: TicketSystem, fix: () => void): Promise<void> {
  // Resolves once the question is answered, so the tab doesn't change before that.
  const isWanted = await inject('tvxPopup').confirm({
    forceOpening: true,
    title: translate('SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTION_ERROR.TITLE', {
      ticketingSystem: name,
    }),
    subTitle: translate('SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTION_ERROR.SUBTITLE', {
      ticketingSystem: name,
    }),
    okText: translate('SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTION_ERROR.FIX_BUTTON'),
    cancelText: translate('OK_GOT_IT'),
  });
  // Any other answer leaves the sites open as they are.
  if (isWanted) fix();
}

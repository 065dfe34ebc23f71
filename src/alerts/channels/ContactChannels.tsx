import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { keepFocusIn } from '@/kit/layers/focusedPlace';
import { ONE_MINUTE } from '@/platform/dates';
import { ChannelSections } from './ChannelSections';
import { translate } from './channels.texts';
import { contactChannels } from './channelsQuestion';
import './ContactChannels.css';

/** Where alerts are sent: people add and delete channels here. */
export function ContactChannels() {
  const known = useAnswer(contactChannels(), { every: ONE_MINUTE });
  return (
    <div className="tvx-contact-channels" ref={keepFocusIn}>
      <header>
        <h2>{translate('ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.TITLE')}</h2>
        <p>{translate('ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.DESCRIPTION_1')}</p>
        <p>
          {translate('ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.DESCRIPTION_2')}{' '}
          <b>{translate('ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.EMAILS')}</b>{' '}
          <b>{translate('ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.MESSAGING')}</b>{' '}
          {translate('ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.AND')}{' '}
          <b>{translate('ALERTS_SETTINGS.CONTACT_CHANNELS.HEADER.WEBHOOKS')}</b>
        </p>
      </header>
      <Loaded reply={known}>{() => <ChannelSections />}</Loaded>
    </div>
  );
}

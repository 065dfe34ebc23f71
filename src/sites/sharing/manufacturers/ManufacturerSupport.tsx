/*
 * Shows a card with a switch for each manufacturer of the open site. The makers come from
 * siteManufacturers, the accesses through AccessSwitches, and accessOfManufacturer() joins both
 * into a state that sets the switch and its hint. A flip is first confirmed by
 * isSureAboutManufacturer(), then carried out by switchManufacturer(), with siteAccesses named as
 * the answer to renew.
 */
import { useAnswer } from '@/api/useAnswer';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SwitchField } from '@/kit/form/SwitchField';
import { momentText, now, ONE_MINUTE } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { AccessSwitches } from '../AccessSwitches';
import { siteAccesses, siteManufacturers } from '../sharingQuestions';
import { isSureAboutManufacturer } from './isSureAboutManufacturer';
import { accessOfManufacturer, type ManufacturerAccess } from './manufacturerAccess';
import { translate } from './manufacturers.texts';
import { switchManufacturer } from './switchManufacturer';
import { timeLeft } from './timeLeft';

/** Makers of devices whose support can be let in on the open site for some hours. */
export function ManufacturerSupport() {
  const siteId = useOpenSiteId();
  // Cut to whole minutes, so the value changes once a minute and not with each tick. An access
  // that ends at 12:34:30 therefore still counts as granted until 12:35.
  const minute = useLive(() => Math.floor(now() / ONE_MINUTE)) * ONE_MINUTE;
  const zone = useLive(() => inject('agentService').getAgent(siteId)?.timezone);

  const hintOf = ({ state, endTime }: ManufacturerAccess): string => {
    // Goes first because this state has NaN as its end, which makes no time to show.
    if (state === 'NONE') return translate('MANUFACTURERS.NOT_SHARED');
    return state === 'GRANTED'
      ? translate('MANUFACTURERS.FULL_ACCESS', { left: timeLeft(endTime - minute) })
      : translate(`MANUFACTURERS.${state}`, { time: momentText(endTime, zone) });
  };

  return (
    <TitledCard
      title={translate('MANUFACTURERS.TITLE')}
      hint={translate('MANUFACTURERS.FOR_THREE_HOURS')}
    >
      <AccessSwitches
        siteId={siteId}
        offered={useAnswer(siteManufacturers(siteId))}
        none={translate('MANUFACTURERS.NONE')}
      >
        {(manufacturer, { manufacturerSupport }) => {
          const { name, user } = manufacturer;
          // Uses the same minute as the hint, so the two agree: an access that is still granted
          // has more than zero milliseconds left.
          const access = accessOfManufacturer(manufacturer, manufacturerSupport, minute);
          return (
            <SwitchField
              key={name}
              label={name}
              hint={user?.name ? hintOf(access) : translate('MANUFACTURERS.NO_SUPPORT')}
              value={access.state === 'GRANTED'}
              disabled={!user?.name}
              asks={(isOn) => isSureAboutManufacturer(siteId, name, isOn)}
              onChange={(isOn) => switchManufacturer(siteId, manufacturer, isOn)}
              failed="MANUFACTURERS.NOT_CHANGED"
              renews={[siteAccesses]}
            />
          );
        }}
      </AccessSwitches>
    </TitledCard>
  );
}

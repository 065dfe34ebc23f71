/*
 * Shows the account's own alert switch, the state of the daily digest and the way to the portal.
 * The switch reads the user in the store, which a repeated question keeps up to date, while a
 * choice still being confirmed or saved is held here and goes before it.
 */
import { useId, useState } from 'react';
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import type { RootState } from '@/domain/core/store';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { SvgIcon } from '@/kit/SvgIcon';
import { Toggle } from '@/kit/Toggle';
import { ONE_MINUTE } from '@/platform/dates';
import { track } from '@/platform/track';
import { confirmAccountAlerts, switchAccountAlerts } from './accountAlerts';
import { openPortalServices } from './openPortalServices';
import { personalAlerts } from './personalAlertsQuestion';
import { translate } from './settings.texts';
import './PersonalAlerts.css';

/**
 * A value that is not known yet reads as off.
 */
const onOrOff = (isOn: boolean | undefined) =>
  translate(isOn ? 'ALERTS_SETTINGS.ON' : 'ALERTS_SETTINGS.OFF');

/** Whether the signed-in person is told at all. */
export function PersonalAlerts() {
  const id = useId();
  // The answer is not used here: the question writes a changed level to the user, and the selector
  // below reads it from there.
  useAnswer(personalAlerts(), { every: ONE_MINUTE });
  const isOn = useSelector(({ user }: RootState) => user.current?.alert_level === 'ALL');
  const hasDigest = useSelector(({ user }: RootState) => user.current?.dailyDigestAlert);
  // Undefined means that no change is under way. It is joined with ?? because a wanted false must
  // win over a stored true; with || the switch would jump back.
  const [wanted, setWanted] = useState<boolean>();

  async function change(next: boolean) {
    track('SIDEMENU_ALERT_CHANGE');
    setWanted(next);
    // Nothing is sent unless the person agrees.
    if (await confirmAccountAlerts(next)) await switchAccountAlerts(next);
    // After Cancel or a failed save this returns the switch to the stored level; after a
    // successful one the store speaks for itself again.
    setWanted(undefined);
  }

  return (
    <Card Component="section" className="tvx-personal-alerts">
      <span className="tvx-personal-alerts__icon">
        <SvgIcon iconName="account-settings" size={2} />
      </span>
      <label htmlFor={id}>
        <b>{translate('ALERTS_SETTINGS.PERSONAL_ALERTS.YOURS')}</b>
        <small>{translate('ALERTS_SETTINGS.PERSONAL_ALERTS.HINT')}</small>
      </label>
      <span className="tvx-personal-alerts__digest">
        {translate('ALERTS_SETTINGS.PERSONAL_ALERTS.DAILY_DIGEST')} <b>{onOrOff(hasDigest)}</b>
      </span>
      <Button
        type="navigation"
        variant="positive"
        rightIcon={<SvgIcon iconName="open-outside" size={1} />}
        onClick={openPortalServices}
      >
        {translate('ALERTS_SETTINGS.PERSONAL_ALERTS.PORTAL')}
      </Button>
      <span className="tvx-personal-alerts__switch">
        {onOrOff(wanted ?? isOn)}
        <Toggle
          id={id}
          checked={wanted ?? isOn}
          onChange={({ target }) => void change(target.checked)}
        />
      </span>
    </Card>
  );
}

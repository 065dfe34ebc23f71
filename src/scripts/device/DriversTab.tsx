/*
 * Draws one card for each script associated with the device, newest first, below a banner for
 * those that have stopped. The associations come from the store, while the readings are a separate
 * answer handed to every card, so cards can be drawn before or without readings. Both questions
 * are asked again every minute. Adding a script opens a layer that gets the device and its update
 * callback as its place.
 */
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useDevice, useDeviceHost } from '@/devices/detail/DeviceHost';
import { scrollToDetailsSection } from '@/devices/detail/scrollToDetailsSection';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { Button } from '@/kit/Button';
import { keepFocusIn } from '@/kit/layers/focusedPlace';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { ONE_MINUTE } from '@/platform/dates';
import { customDriverAssociationsSelectors } from '../associations/associationsSelectors';
import { translate } from '../scripts.texts';
import { SelectDriverPopup } from './apply/SelectDriverPopup';
import { DeviceDriverRow } from './DeviceDriverRow';
import { FailingDriversBanner } from './FailingDriversBanner';
import { deviceReadings } from './readings/deviceReadings';
import { scriptsOnDevice } from './scriptsOnDevice';
import './DriversTab.css';

/** The scripts of a device, and what they read there. */
export function DriversTab() {
  const { deviceId, onDeviceUpdate } = useDeviceHost();
  const siteId = useDevice((device) => device.agent_id);
  const cards = useRef<HTMLDivElement>(null);
  const associated = useSelector((state: RootState) =>
    customDriverAssociationsSelectors.selectAssociationsByDeviceId(state, deviceId),
  );
  // Gives false while the site is unknown. The result also decides whether the button for adding
  // is drawn.
  const isCollaborated = useSelector(
    (state: RootState) =>
      siteId !== undefined && agentsSelectors.selectIsCollaboratedById(state, siteId) === true,
  );
  // Until the site is known there is no question to ask, yet the hook itself has to run on every
  // draw.
  const readings = useAnswer(siteId === undefined ? undefined : deviceReadings(siteId, deviceId), {
    every: ONE_MINUTE,
  });
  // The answer is not read here; the cards follow the associations in the store.
  useAnswer(siteId === undefined ? undefined : scriptsOnDevice(siteId, deviceId), {
    every: ONE_MINUTE,
  });
  // Stands below the hooks because React needs the same hooks in the same order on each draw.
  if (siteId === undefined) return null;
  // Sorted as a copy, since `sort` changes its array in place and this one comes from a selector.
  // Ids 3, 12 and 7 become 12, 7 and 3, and the banner names its scripts in the same order.
  const newestFirst = [...associated].sort((one, other) => other.id - one.id);

  // Relies on each card carrying its association id in `data-script`. The search stays inside this
  // tab, and an id without a card does nothing.
  function show(associationId: number): void {
    const current = cards.current?.querySelector<HTMLElement>(`[data-script="${associationId}"]`);
    if (current) scrollToDetailsSection({ ref: { current } });
  }

  return (
    <div ref={cards} className="tvx-device-scripts">
      <header>
        <div>
          <h2>{translate('SITE_METRICS_MANAGER.AUTOMATION_AND_SCRIPTS_TITLE')}</h2>
          <small>{translate('CUSTOM_DRIVERS.HEADER.DESCRIPTION')}</small>
        </div>
        {!isCollaborated && (
          <Button
            variant="positive"
            data-testid="open-driver-association-modal"
            leftIcon={<SvgIcon iconName="plus" size={2} />}
            onClick={() => openLayer(SelectDriverPopup, { place: { deviceId, onDeviceUpdate } })}
          >
            {translate('CUSTOM_DRIVERS.ADD_AUTOMATION_AND_SCRIPTS')}
          </Button>
        )}
      </header>
      <FailingDriversBanner associatedDrivers={newestFirst} onShow={show} />
      <div ref={keepFocusIn} className="tvx-device-scripts__cards">
        {newestFirst.map((association) => (
          <DeviceDriverRow
            key={association.id}
            siteId={siteId}
            isCollaborated={isCollaborated}
            association={association}
            readings={readings.answer}
          />
        ))}
        {/* Once for all cards: what they are and do is known without it. */}
        {newestFirst.length > 0 && <Loaded reply={readings}>{() => null}</Loaded>}
      </div>
    </div>
  );
}

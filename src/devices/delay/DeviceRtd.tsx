import type { RoundTripDelay } from '@/domain/devices/facts/roundTripDelay';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './delay.texts';
import { latestPing, usualRange } from './delayScale';
import './DeviceRtd.css';

interface DeviceRtdProps {
  rtd: RoundTripDelay;
  deviceOnline: boolean;
  /** The site's collector measures regularly. */
  isScanned: boolean;
}

const at = (place: number) => ({ left: `${place}%` });
/** A text keeps inside the scale, wherever its place is. */
const textAt = (place: number) => ({ ...at(place), transform: `translateX(-${place}%)` });

/** "3ms" with room before the unit, as figures stand everywhere. */
const spaced = (text: string) =>
  text
    .split(/(?=ms)/)
    // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text have nothing but their place
    .map((part, index) => (index === 0 ? part : <span key={index}>{part}</span>));

/** How fast the device has just answered, beside what is usual for it. */
export function DeviceRtd({ rtd, deviceOnline, isScanned }: DeviceRtdProps) {
  const range = usualRange(rtd);
  const ping = latestPing(rtd, deviceOnline, isScanned);
  return (
    <div className="tvx-device-rtd">
      <p className="tvx-device-rtd__latest">
        <span>
          {ping.label}
          {ping.notice && (
            <span className="tvx-device-rtd__notice">
              <SvgIcon iconName="alert-stroke" size="tiny" /> {ping.notice}
            </span>
          )}
        </span>
        <b className={classNames(!ping.isDisabled && ping.style)}>{spaced(ping.value)}</b>
      </p>
      <div className="tvx-device-rtd__scale">
        {range && (
          <>
            <span
              className={classNames('tvx-device-rtd__range', range.style)}
              style={{ ...at(range.start), width: `${range.left + range.right}%` }}
            />
            <small style={textAt(range.middle)}>{spaced(range.label)}</small>
          </>
        )}
        {ping.place !== undefined && (
          <span
            className={classNames(
              'tvx-device-rtd__point',
              ping.style,
              ping.isDisabled && 'tvx-device-rtd__point--disabled',
            )}
            style={at(ping.place)}
          />
        )}
      </div>
      {!isScanned && <p>{translate('DEVICE.DELAY.NOT_SCANNED')}</p>}
    </div>
  );
}

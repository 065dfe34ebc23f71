import { DevicesTile } from './tiles/DevicesTile';
import './SiteDashboard.css';

/** The open site at a glance, and the ways to its screens. */
export function SiteDashboard() {
  return (
    <ul className="tvx-dashboard">
      <DevicesTile />
    </ul>
  );
}

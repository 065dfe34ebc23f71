import { translate } from '@/platform/texts';
import './SiteStatus.css';

/** A dot and a word: round while online, square when down. */
export function SiteStatus({ isOnline }: { isOnline: boolean }) {
  return (
    <span className={`tvx-site-status ${isOnline ? 'tvx-site-status--online' : ''}`}>
      {translate(isOnline ? 'SITES.ONLINE' : 'SITES.OFFLINE')}
    </span>
  );
}

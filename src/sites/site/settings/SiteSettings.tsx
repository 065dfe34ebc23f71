/*
 * Draws the cards that features put into the `siteSettingSections` slot, or a placeholder when
 * none of them is to be shown.
 */
import { CardSections } from '@/components/CardSections';
import { Placeholder } from '@/kit/Placeholder';
import { slot } from '@/platform/feature';
import { useLive } from '@/platform/live';
import { translate } from './settings.texts';
import './SiteSettings.css';

/** How the open site is set up; each feature adds its cards. */
export function SiteSettings() {
  // The live read yields only ids, and the sections are looked up again by them when drawing, in
  // the order of the slot. An undefined from `isShown` hides the card.
  const shown = useLive(() =>
    slot('siteSettingSections')
      .filter(({ isShown }) => isShown())
      .map(({ id }) => id),
  );
  return (
    <div className="tvx-site-settings">
      {shown.length === 0 ? (
        <Placeholder
          iconName="edit"
          title={translate('SITE.SETTINGS.NONE')}
          hint={translate('SITE.SETTINGS.NONE_HINT')}
        />
      ) : (
        <CardSections
          sections={slot('siteSettingSections').filter(({ id }) => shown.includes(id))}
        />
      )}
    </div>
  );
}

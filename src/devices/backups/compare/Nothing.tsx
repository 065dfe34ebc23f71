/*
 * Puts an icon and one translated title where a configuration text would otherwise stand.
 */
import { Placeholder } from '@/kit/Placeholder';
import type { TextKey } from '@/platform/texts';
import { translate } from '../backups.texts';

export const Nothing = ({ title }: { title: TextKey }) => (
  <Placeholder iconName="backup-past" title={translate(title)} className="tvx-compare__waiting" />
);

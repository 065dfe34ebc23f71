/*
 * Puts an icon before the words of a section title in the script setup.
 */
import type { ReactNode } from 'react';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';

export const SetupTitle = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <span className="tvx-script-setup-title">
    <SvgIcon iconName={icon} size={2} />
    {children}
  </span>
);

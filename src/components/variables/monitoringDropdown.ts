import type { ComponentType } from 'react';
import { slot } from '@/platform/feature';

/** What opens from the bell beside a value. It is drawn anew each time. */
export interface MonitoringProfileDropdownProps {
  variableId: number;
  variableName: string;
  variablePath: string;
  variableMetric: string;
  variableUnit: string;
  onCloseDropDown: () => void;
}

declare module '@/platform/feature' {
  interface Parts {
    /** One feature gives it; without it no value has a bell. */
    monitoringDropdown?: (() => Promise<ComponentType<MonitoringProfileDropdownProps>>)[];
  }
}

export const monitoringDropdown = () => slot('monitoringDropdown')[0];

import type { ReactNode } from 'react';
import { Placeholder } from '@/kit/Placeholder';
import type { IconName } from '@/kit/SvgIcon';

interface FakeSectionProps {
  icon: IconName;
  title: string;
  /** Leads to what the section stands for. */
  button?: ReactNode;
  elementsNumber?: number;
  isVisible: boolean;
}

/** Stands for a section of a screen that somebody has to ask for. */
export function FakeSection({ icon, title, button, elementsNumber, isVisible }: FakeSectionProps) {
  if (!isVisible) return null;
  return (
    <Placeholder iconName={icon} title={[title, elementsNumber].join(' ')}>
      {button}
    </Placeholder>
  );
}

export { FakeSection as Latency };

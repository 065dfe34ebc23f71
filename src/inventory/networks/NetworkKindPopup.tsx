import { LearnMore } from '@/components/LearnMore';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Popup } from '@/kit/layers/Popup';
import type { NetworkSection } from './networkInterfacesSections';

interface NetworkKindPopupProps extends OpenedProps {
  section: NetworkSection;
}

/** What networks of this kind are, and where the guide tells more. */
export const NetworkKindPopup = ({ section, ...opened }: NetworkKindPopupProps) => (
  <Popup.Alert {...opened} title={section.title} message={section.fullDescription}>
    <LearnMore address={section.guideLink} />
  </Popup.Alert>
);

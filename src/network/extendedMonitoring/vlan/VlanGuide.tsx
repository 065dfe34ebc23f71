/*
 * Shows a short illustrated guide in a modal, one slide at a time. The order of the slides array
 * is the order of the guide, and one index in state picks the picture, the text and the optional
 * footer. The step count, the Back button and the label of the main button all follow from that
 * index and the array's length, so another slide needs no more than another entry.
 */
import { type ReactNode, useState } from 'react';
import { LearnMore } from '@/components/LearnMore';
import { Button } from '@/kit/Button';
import { noteOpening } from '@/kit/layers/doublePress';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalFooter } from '@/kit/layers/ModalParts';
import type { TextKey } from '@/platform/texts';
import { translate } from '../extendedMonitoring.texts';
import collector from './collector.svg';
import devices from './devices.svg';
import trunk from './trunk.svg';
import './VlanGuide.css';

interface Slide {
  picture: string;
  text: TextKey;
  /**
   * A component rather than a finished element, so its texts are looked up when the slide is drawn
   * and not when the module loads. Left out where nothing stands below the text.
   */
  Footer?: () => ReactNode;
}

const slides: Slide[] = [
  {
    picture: trunk,
    text: 'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.SLIDE_1',
    Footer: () => (
      <LearnMore address="DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.GUIDE_URL" />
    ),
  },
  {
    picture: collector,
    text: 'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.SLIDE_2',
  },
  {
    picture: devices,
    text: 'DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.SLIDE_3',
    Footer: () => (
      <>
        {translate('DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.SLIDE_3_FOOTER')}
        <br />
        <a href={`mailto:${translate('SUPPORT_MAIL')}`}>{translate('SUPPORT_MAIL')}</a>
      </>
    ),
  },
];
/**
 * An index, not a count: three slides give 2.
 */
const LAST = slides.length - 1;

/** How one collector comes to see several VLANs, in three pictures. */
export function VlanGuide({ show, onCloseClick }: OpenedProps) {
  const [place, setPlace] = useState(0);
  // The cast holds because place starts at 0 and the buttons keep it within 0 and LAST: Back is
  // drawn only above 0, and the main button steps forward only below LAST.
  const { picture, text, Footer } = slides[place] as Slide;
  // Both directions pass through here, so noteOpening is called before each change of slide.
  // Closing from the last slide goes straight to onCloseClick.
  function goTo(next: number) {
    noteOpening();
    setPlace(next);
  }
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      heightFitContent
      title={translate('DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MENU_LABEL')}
    >
      <ModalContent display="block" className="tvx-vlan-guide">
        <h3>{translate('DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.TITLE')}</h3>
        <p>{translate('DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.RESTRICTIONS')}</p>
        <img src={picture} alt="" />
        <div aria-live="polite">
          <p>
            <b>
              {translate('DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.STEP', {
                step: place + 1,
                steps: slides.length,
              })}
            </b>{' '}
            {translate(text)}
          </p>
          <p>{Footer && <Footer />}</p>
        </div>
      </ModalContent>
      <ModalFooter>
        {place > 0 && (
          <Button onClick={() => goTo(place - 1)}>
            {translate('DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.BACK')}
          </Button>
        )}
        <Button
          variant="positive"
          onClick={() => (place < LAST ? goTo(place + 1) : onCloseClick())}
        >
          {place < LAST
            ? translate('DEVICE.EXTEND_MONITORING.VLAN_CONFIGURATION.MODAL.NEXT')
            : translate('DONE')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

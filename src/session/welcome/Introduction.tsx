/*
 * Leads a visitor through four slides that end at the sign-up. One index, the current slide,
 * decides the text, the label of the main button and the step of NetworkPicture; the main button,
 * a swipe and the page buttons at the bottom change it. The texts are loaded when the module is,
 * before the component first renders. Buttons to the demo and the sign-up appear if the router may
 * open those screens, and the second slide also offers CollectorModal.
 */
import '../session.texts';
import { type TouchEvent, useRef, useState } from 'react';
import { Button } from '@/kit/Button';
import { noteOpening } from '@/kit/layers/doublePress';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { loadTranslations, type TextKey } from '@/platform/texts';
import { CollectorModal } from './CollectorModal';
import { introductionTexts, translate } from './introduction.texts';
import { NetworkPicture } from './NetworkPicture';
import { platformNames } from './platformNames';
import './Introduction.css';

loadTranslations(introductionTexts);

interface Slide {
  title: TextKey;
  message?: TextKey;
  button: TextKey;
}

/**
 * The order matters beyond this list: NetworkPicture chooses its state by the same index, and the
 * link to the collector belongs to index 1.
 */
const slides: Slide[] = [
  { title: 'WELCOME.TITLE', button: 'WELCOME.FIND_OUT_MORE' },
  {
    title: 'WELCOME.SLIDES.1_ITEM.TITLE',
    message: 'WELCOME.SLIDES.1_ITEM.MESSAGE',
    button: 'NEXT',
  },
  {
    title: 'WELCOME.SLIDES.2_ITEM.TITLE',
    message: 'WELCOME.SLIDES.2_ITEM.MESSAGE',
    button: 'NEXT',
  },
  {
    title: 'WELCOME.SLIDES.3_ITEM.TITLE',
    message: 'WELCOME.SLIDES.3_ITEM.MESSAGE',
    button: 'SIGN_UP',
  },
];
/**
 * The highest index, 3 with four slides, and not their number.
 */
const LAST = slides.length - 1;
/** Pixels; a shorter touch is a tap. */
const SWIPE = 40;

/** Four slides on what the product does. The picture goes on with them: one incident, from end to end. */
export function Introduction({ platform }: { platform: string | undefined }) {
  // Stays between 0 and LAST, whoever sets it, so the lookup in slides below finds an entry. It is
  // also the key of the text block, which is therefore mounted anew for each slide.
  const [currentSlide, setCurrentSlide] = useState(0);
  // Where the finger came down. A ref will do, since nothing on the screen depends on it and no
  // render is needed.
  const touchedAt = useRef(0);
  const { stateService } = inject('router');
  const canOpen = inject('canOpen');

  const goToNextStep = () => {
    noteOpening();
    if (currentSlide < LAST) setCurrentSlide(currentSlide + 1);
    else stateService.go('signup');
  };
  // A finger that goes left leads on, one that goes right leads back. From 200 to 150 the way is
  // 50, its sign 1, and slide 1 becomes 2; from 150 to 200 it is -50 and slide 1 becomes 0.
  const onTouchEnd = ({ changedTouches }: TouchEvent) => {
    const way = touchedAt.current - (changedTouches[0]?.clientX ?? 0);
    if (Math.abs(way) < SWIPE) return;
    // Swiping past either end stays there: on slide 3 a further 1 makes 4, which is cut back to 3.
    // Unlike the button, a swipe does not go on to the sign-up.
    setCurrentSlide(Math.min(Math.max(currentSlide + Math.sign(way), 0), LAST));
  };

  const { title, message, button } = slides[currentSlide] as Slide;
  return (
    <div
      className="tvx-introduction"
      onTouchStart={({ touches }) => {
        touchedAt.current = touches[0]?.clientX ?? 0;
      }}
      onTouchEnd={onTouchEnd}
    >
      <NetworkPicture step={currentSlide} />
      <div className="tvx-introduction__text" aria-live="polite" key={currentSlide}>
        <h2>{translate(title)}</h2>
        {message && <p>{translate(message)}</p>}
        {platform && <p>{translate('WELCOME.COLLECTOR', { platform: platformNames[platform] })}</p>}
      </div>
      <div className="tvx-introduction__actions">
        {(currentSlide < LAST || canOpen('signup')) && (
          <Button onClick={goToNextStep}>{translate(button)}</Button>
        )}
        {canOpen('demo') && (
          <Button type="navigation" onClick={() => stateService.go('demo')}>
            {translate('WELCOME.DEMO')}
          </Button>
        )}
        {currentSlide === 1 && (
          <Button type="navigation" onClick={() => openLayer(CollectorModal, {})}>
            {translate('WELCOME.HARDWARE.LINK')}
          </Button>
        )}
        <div className="tvx-introduction__pages">
          {slides.map((slide, index) => (
            <button
              key={slide.title}
              type="button"
              aria-label={translate('WELCOME.SLIDE', { number: index + 1 })}
              aria-current={index === currentSlide || undefined}
              onClick={() => setCurrentSlide(index)}
            />
          ))}
        </div>
      </div>
    </div>
  );
}

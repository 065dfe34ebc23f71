/*
 * Draws the gallery examples for cards, for waiting and for the round button. The entry maps each
 * caption to one function below. These hold no state, so the boxes keep the loading state written
 * into them.
 */
import type { GalleryEntry } from '../../gallery/galleryEntry';
import { Button } from './Button';
import { Card } from './Card';
import { Label } from './Label';
import { LoadingBox } from './LoadingBox';
import { RoundButton } from './RoundButton';
import { Spinner } from './Spinner';
import { SvgIcon } from './SvgIcon';

export const entry: GalleryEntry = {
  name: 'Cards, loading',
  use: 'For what belongs together on light ground. Not around a single control, and never a card in a card.',
  examples: { Card: WithHeader, 'Loading box': Loading, Spinner: Spinners, 'Round button': Round },
};

/**
 * Box lays out a row by default, so the card asks for a column to put the header above the block.
 */
function WithHeader() {
  return (
    <Card p="md" flexDirection="column" style={{ maxWidth: 420 }}>
      <Card.Header title="Backups" description="The last one is 3 hours old" />
      <Card.Block title="Core switch">
        <Label>Aligned with the running configuration</Label>
      </Card.Block>
    </Card>
  );
}

/**
 * Three cases side by side: loading with the label left in place, loading with the label hidden
 * and a text below, and not loading. The last passes `rightText` to show that it stays out of
 * sight when nothing loads.
 */
function Loading() {
  return (
    <div className="gallery-columns">
      <Card>
        <LoadingBox loading width="100%" center="both" p="md" spinnerWidth={30}>
          <Label>12 logs</Label>
        </LoadingBox>
      </Card>
      <Card>
        <LoadingBox
          loading
          hideChildrenOnLoading
          width="100%"
          center="both"
          p="md"
          spinnerWidth={30}
          bottomText="Reading the interfaces"
        >
          <Label>Hidden meanwhile</Label>
        </LoadingBox>
      </Card>
      <Card>
        <LoadingBox width="100%" center="both" p="md" rightText="Never seen">
          <Label>24 interfaces</Label>
        </LoadingBox>
      </Card>
    </div>
  );
}

function Spinners() {
  return (
    <div className="gallery-row">
      <Spinner width={12} />
      <Spinner />
      <Spinner width={30} color="offline" />
      <Spinner width={50} color="dark-gray" />
    </div>
  );
}

/**
 * The round buttons need an `aria-label`, as a plus icon gives them no text to be named by.
 */
function Round() {
  return (
    <div className="gallery-row">
      <RoundButton aria-label="Add a file">
        <SvgIcon iconName="plus" />
      </RoundButton>
      <RoundButton size="small" aria-label="Add a file">
        <SvgIcon iconName="plus" size={1} />
      </RoundButton>
      <RoundButton disable aria-label="Add a file">
        <SvgIcon iconName="plus" />
      </RoundButton>
      <Button type="navigation">Beside it</Button>
    </div>
  );
}

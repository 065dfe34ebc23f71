/*
 * Shows what can stand in a place without content, one example for each reason. `entry` maps a
 * caption to the component that draws it; these are function declarations and therefore hoisted,
 * so the object can name them before they appear. Nothing changes on a click: the buttons have no
 * handlers, and trying again calls an empty function.
 */
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import type { GalleryEntry } from '../../gallery/galleryEntry';
import { ErrorPlaceholder } from './ErrorPlaceholder';
import { ForbiddenPlaceholder } from './ForbiddenPlaceholder';
import { NoResultPlaceholder } from './NoResultPlaceholder';

export const entry: GalleryEntry = {
  name: 'Placeholders',
  use: 'For a place that has nothing to show, and why. For a failure beside content that is there: a message banner.',
  examples: {
    'On its way': Loading,
    'Nothing there yet': Empty,
    'A search found nothing': NotFound,
    'Filtered to nothing': Filtered,
    'The request failed': Failed,
    'Not for this user': Forbidden,
  },
};

/**
 * `loading` is fixed, so this example never reaches its content.
 */
function Loading() {
  return (
    <Card>
      <LoadingBox
        loading
        hideChildrenOnLoading
        width="100%"
        center="both"
        p="lg"
        bottomText="Reading the devices of Riverside Office"
      />
    </Card>
  );
}

function Empty() {
  return (
    <Placeholder
      iconName="site-explorer"
      title="No sites yet"
      hint="A site appears here as soon as its collector is installed."
    >
      <Button variant="positive">Add a site</Button>
    </Placeholder>
  );
}

/**
 * The tags are part of the searched text: the example makes visible how the placeholder treats
 * markup in it.
 */
function NotFound() {
  return <NoResultPlaceholder show searchText="<b>pinter</b>" />;
}

function Filtered() {
  return (
    <Placeholder
      iconName="search"
      title="No device passes the 7 filters"
      hint="Take some of them off to see more."
    >
      <Button>Clear filters</Button>
    </Placeholder>
  );
}

function Failed() {
  return <ErrorPlaceholder show onTryAgainClickCallback={() => {}} />;
}

function Forbidden() {
  return (
    <Card>
      <ForbiddenPlaceholder />
    </Card>
  );
}

import { Placeholder } from '@/kit/Placeholder';
import { translate } from './controllers.texts';

/** For an old link to a node. */
export const NodeGone = () => (
  <Placeholder
    iconName="devices"
    title={translate('CONTROLLERS.NODE_GONE')}
    hint={translate('CONTROLLERS.NODE_GONE_HINT')}
  />
);

import { ScreenStrip } from '@/components/ScreenStrip';
import { Button } from '@/kit/Button';
import { loadPageAgain } from '@/kit/loadPageAgain';
import { translate } from './demo.texts';

/** Nobody takes the demo for an account of their own. */
export const DemoStrip = () => (
  <ScreenStrip
    variant="info"
    iconName="info"
    firstRow={translate('DEMO.NAME')}
    secondRow={translate('DEMO.PASSES')}
  >
    <Button onClick={() => loadPageAgain(`${location.pathname}#/signup`)}>
      {translate('DEMO.SIGN_UP')}
    </Button>
  </ScreenStrip>
);

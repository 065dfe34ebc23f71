import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import { loadPageAgain } from '@/kit/loadPageAgain';
import { Placeholder } from '@/kit/Placeholder';
import { translate } from '../sites.texts';

export function MapMissing() {
  return (
    <Box p="lg">
      <Placeholder
        role="alert"
        iconName="no-network"
        title={translate('SITES.NO_MAP')}
        hint={translate('SITES.NO_MAP_HINT')}
      >
        <Button onClick={() => void loadPageAgain()}>{translate('SCREEN.RELOAD')}</Button>
      </Placeholder>
    </Box>
  );
}

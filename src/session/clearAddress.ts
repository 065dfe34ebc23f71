import { movePageQueryBehindRoute } from '@/platform/movePageQueryBehindRoute';
import { forgetExpectedReturn } from './handOff/expectedReturn';
import { readHandOver } from './handOff/handOver';
import { hideMarketplaceLink } from './signUp/marketplaceLink';

movePageQueryBehindRoute();
if (readHandOver().size === 0) forgetExpectedReturn();
hideMarketplaceLink();

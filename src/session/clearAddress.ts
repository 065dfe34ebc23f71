import { movePageQueryBehindRoute } from '@/platform/movePageQueryBehindRoute';
import { readHandOver } from './handOff/handOver';
import { hideMarketplaceLink } from './signUp/marketplaceLink';

movePageQueryBehindRoute();
readHandOver();
hideMarketplaceLink();

/*
 * Tidies the page's address on import; an expected return is given up only if no hand-over is
 * found.
 */
import { movePageQueryBehindRoute } from '@/platform/movePageQueryBehindRoute';
import { giveUpReturn } from './handOff/expectedReturn';
import { readHandOver } from './handOff/handOver';
import { hideMarketplaceLink } from './signUp/marketplaceLink';

movePageQueryBehindRoute();
if (readHandOver().size === 0) giveUpReturn();
hideMarketplaceLink();

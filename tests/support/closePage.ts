import { cleanup } from '@testing-library/react';
import { afterAll } from 'vitest';

/** What is still drawn would hear of timers after the page has gone, and fail a test that has passed. */
afterAll(cleanup);

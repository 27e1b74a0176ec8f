import { afterEach, vi } from 'vitest';

/** The clock that a test has wound by hand goes by itself again, whatever has come of the test. */
afterEach(() => void vi.useRealTimers());

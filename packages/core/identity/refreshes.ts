import { Turns } from '@core/lifecycle';

/**
 * Every token refresh runs in here. The shell and the shared features hold the same refresh token,
 * which works once: whose turn it is looks first whether the other has brought new tokens.
 */
export const refreshes = new Turns();

import type { Tokens } from '@core/http';
import { Turns } from '@core/lifecycle';
import { Subject } from 'rxjs';

/**
 * Tells the shell that the shared features are left without a login: there were no new tokens for a refused
 * one. The shell finds out whether the login has ended, or the service only gave no answer.
 */
export const lostLogins = new Subject<void>();

/** Tells the shell about the tokens that a request of a shared feature has obtained. */
export const refreshedTokens = new Subject<Tokens>();

/**
 * Every token refresh runs in here. The shell and the shared features hold the same refresh token,
 * which works once: whose turn it is looks first whether the other has brought new tokens.
 */
export const refreshes = new Turns();

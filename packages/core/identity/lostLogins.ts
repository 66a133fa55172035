import { Subject } from 'rxjs';

/**
 * Tells the shell that the shared features are left without a login: there were no new tokens for a refused
 * one. The shell finds out whether the login has ended, or the service only gave no answer.
 */
export const lostLogins = new Subject<void>();

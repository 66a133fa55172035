import type { Tokens } from '@core/http';
import { Subject } from 'rxjs';

/** Tells the shell about the tokens that a request of a shared feature has obtained. */
export const refreshedTokens = new Subject<Tokens>();

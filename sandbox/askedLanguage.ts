import { tryGetContext } from 'hono/context-storage';

/** The language of the agent whose request is being answered. */
export const askedLanguage = () => (tryGetContext()?.req.query('locale') === 'th' ? 'th' : 'en');

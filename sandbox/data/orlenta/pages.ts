import type { Routes, World } from '../../World';
import { listingManagementPage } from '../listingManagementPage';
import { messageButton, webPage } from '../webPage';
import { signedInByCookies } from './logins';

const paragraph = (text: string) => `<p>${text}</p>`;

/** Writes listings, one step after the other. */
const creationPage = (id = '') => {
  const payload = { page: 'lm', status: 'SUSPENDED', listingId: id };
  return webPage(
    id ? `Edit listing ${Number(id)}` : 'New listing',
    `<p id="step">Step 2</p>
    ${messageButton('Save', { action: 'handleRedirection', payload })}
    ${messageButton('Leave', { action: 'handleExit' })}
    <script>
      document.addEventListener('handleWebviewMessage', ({ detail }) => {
        if (detail.action === 'goToPreviousStep') step.textContent = 'Step 1';
      });
    </script>`,
  );
};

/** The pages of the brand's site that only agents see. */
export const agentPages = (app: Parameters<Routes>[0], world: World) => {
  const signedIn = signedInByCookies(world);

  app.get('/users/user-profile', signedIn, (c) => {
    const { fullName, email } = c.var.agent.user;
    // Where the site sends whoever it does not know any more.
    const login = `${new URL(c.req.url).origin}/orlenta-web/login?client_id=app`;
    const content = `${paragraph(email)}<a href="${login}">Change password</a>`;
    return c.html(webPage(fullName, content));
  });
  app.get('/login', (c) => c.html(webPage('Log in', paragraph('Please log in.'))));

  app.get('/users/settings/notifications', signedIn, (c) =>
    c.html(
      webPage('Your notifications', '<label><input type="checkbox" checked> New leads</label>'),
    ),
  );
  app.get('/pro/market-analytics', signedIn, (c) =>
    c.html(webPage('The market', paragraph('Prices have risen by 2% this year.'))),
  );
  app.on('GET', ['/pro/trendwell', '/pro/trendwell/watchlist/:id'], signedIn, (c) => {
    const id = c.req.param('id');
    const watchlist = id ? `Watchlist ${Number(id)}` : 'Your watchlists';
    return c.html(webPage(watchlist, paragraph('Three new listings in Mont Kiara.')));
  });

  app.on('GET', ['/pro/listing-creation', '/pro/listing-creation/:id'], signedIn, (c) =>
    c.html(creationPage(c.req.param('id'))),
  );
  app.get('/pro/listing-management', signedIn, (c) =>
    c.html(listingManagementPage(world, c.var.agent, 'ORL')),
  );
};

import type { Agent } from '../agents';
import type { World } from '../World';
import { listingsOf, titleOf } from './listings';
import { messageButton, webPage } from './webPage';

const redirect = (text: string, payload: object) =>
  messageButton(text, { action: 'handleRedirection', payload });

/** My Listings as a page. The app tells it which listings to show. */
export function listingManagementPage(world: World, { user }: Agent, brand: 'VD' | 'ORL' = 'VD') {
  const rows = listingsOf(world)
    .filter(({ agentId }) => agentId === user.agentId)
    .map((listing) => {
      const { id, status: statusCode } = listing;
      const buttons = [
        redirect('Edit', { page: `editListingLegacy${brand}`, id, statusCode }),
        redirect('Leads', { page: `leadManagementLegacy${brand}`, id }),
        redirect('Performance', { page: 'listingPerformanceInsights', id, url: 'performance' }),
      ];
      return `<li data-status="${statusCode}" data-id="${id}">
        <div>${titleOf(listing)}<br>${buttons.join(' ')}</div>
      </li>`;
    });
  return webPage(
    'Listing management',
    `${redirect('Create listing', { page: 'createListing' })}
    ${brand === 'VD' ? redirect('Notifications', { page: 'notificationsLegacyVD' }) : ''}
    <ul>${rows.join('')}</ul>
    <script>
      const show = ({ listingStatus = 'ACT', freeText = '' } = {}) => {
        for (const row of document.querySelectorAll('li')) {
          const isShown = listingStatus.includes(row.dataset.status) && row.dataset.id.includes(freeText);
          row.style.display = isShown ? '' : 'none';
        }
      };
      document.addEventListener('handleWebviewMessage', ({ detail }) => {
        if (detail.metadata) show(detail.metadata);
      });
      show();
    </script>`,
  );
}

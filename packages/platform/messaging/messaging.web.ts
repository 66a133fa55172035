import { askSandbox } from '@platform/sandbox';
import type { ContentCard } from './messaging';

const listeners = new Set<() => void>();
let cards: ContentCard[] = [];

async function requestCards() {
  cards = await askSandbox('messaging', '/cards');
  for (const listener of listeners) listener();
}

async function mark(id: string, state: Partial<ContentCard>) {
  cards = cards.map((card) => (card.id === id ? { ...card, ...state } : card));
  await askSandbox('messaging', `/cards/${encodeURIComponent(id)}`, state);
}

const tell = (path: string, body: object) => {
  askSandbox('messaging', path, body).catch(() => {});
};

export const messaging: typeof import('./messaging').messaging = {
  /** A page is started by a notification when its address says so: "?push=" and the link. */
  async initialPush() {
    const url = new URLSearchParams(location.search).get('push');
    return url ? { url } : null;
  },

  requestPushPermission: () => tell('/permission', {}),
  changeUser: (userId) => tell('/user', { userId }),
  addAlias: (name, label) => tell('/user', { alias: { name, label } }),
  setEmail: (email) => tell('/user', { email }),

  requestCards,
  cards: async () => cards,
  onCards(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  logCardImpression: (id) => mark(id, { viewed: true }),
  logCardClicked: (id) => mark(id, { clicked: true }),
  logCardDismissed: (id) => mark(id, { dismissed: true }),
};

import { askSandbox } from '@platform/sandbox';

const runningUpdate = 'updateId';
const updateId = sessionStorage.getItem(runningUpdate);

const newest = () => askSandbox<{ id: string | null }>('updates', '/newest');

export const updates: typeof import('./updates').updates = {
  isEnabled: true,
  updateId,
  isEmbeddedLaunch: updateId === null,

  async check() {
    const { id } = await newest();
    return { isAvailable: id !== null && id !== updateId };
  },

  async download() {
    const { id } = await newest();
    if (id) sessionStorage.setItem(runningUpdate, id);
  },

  async reload() {
    location.reload();
  },
};

type Handler = () => unknown;

const handlers: Handler[] = [];

export function onBackPress(handle: Handler) {
  handlers.push(handle);
  return () => {
    handlers.splice(handlers.lastIndexOf(handle), 1);
  };
}

/** The browser's own dialog that lies above everything else. */
const topDialog = () => [...document.querySelectorAll<HTMLDialogElement>('dialog[open]')].at(-1);

// The framework draws its modals beside the app.
const hasModal = () => !!document.querySelector('body > :not(#root) [aria-modal=true]');

/** Asks first who listened last. True when the press was handled. */
export function pressBack() {
  const dialog = topDialog();
  if (dialog) {
    if (dialog.dispatchEvent(new Event('cancel', { cancelable: true }))) dialog.close();
    return true;
  }
  // As on a phone, a modal takes the press. Here it knows the Escape key alone.
  if (hasModal()) return document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return [...handlers].reverse().some((handle) => handle() !== false);
}

let isForDialog = false;

// On a keyboard one leaves what lies above a page by the Escape key.
document.addEventListener('keydown', ({ key }) => {
  isForDialog = !!topDialog();
  if (key === 'Escape' && !isForDialog && !hasModal()) pressBack();
});

// The key that closes a dialog is let go when that is gone. A modal beneath it would close as well.
window.addEventListener(
  'keyup',
  (event) => {
    if (isForDialog) event.stopPropagation();
    isForDialog = false;
  },
  true,
);

type Handler = () => unknown;

const handlers: Handler[] = [];

export function onBackPress(handle: Handler) {
  handlers.push(handle);
  return () => {
    handlers.splice(handlers.lastIndexOf(handle), 1);
  };
}

// The framework draws its modals beside the app.
const hasModal = () => !!document.querySelector('body > :not(#root) [aria-modal=true]');

/** Asks first who listened last. True when the press was handled. */
export function pressBack() {
  // As on a phone, a modal takes the press. Here it knows the Escape key alone.
  if (hasModal()) return document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return [...handlers].reverse().some((handle) => handle() !== false);
}

// On a keyboard one leaves what lies above a page by the Escape key.
document.addEventListener('keydown', ({ key }) => {
  if (key === 'Escape' && !hasModal()) pressBack();
});

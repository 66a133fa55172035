type Handler = () => unknown;

const handlers: Handler[] = [];

export function onBackPress(handle: Handler) {
  handlers.push(handle);
  return () => {
    handlers.splice(handlers.lastIndexOf(handle), 1);
  };
}

/** Asks first who listened last. True when the press was handled. */
export const pressBack = () => [...handlers].reverse().some((handle) => handle() !== false);

// On a keyboard one leaves what lies above a page by the Escape key.
document.addEventListener('keydown', ({ key }) => {
  if (key === 'Escape') pressBack();
});

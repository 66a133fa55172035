/** On a keyboard one leaves what lies above a page by the Escape key. */
export function onBackPress(handle: () => unknown) {
  const takeKey = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') handle();
  };
  document.addEventListener('keydown', takeKey);
  return () => document.removeEventListener('keydown', takeKey);
}

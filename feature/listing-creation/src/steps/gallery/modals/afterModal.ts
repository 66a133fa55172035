/**
 * Opens a dialog with a text field once the window before it has closed: in a browser that one takes
 * the focus along. All other windows wait for each other by themselves.
 */
export const afterModal = (open: () => void) => {
  setTimeout(open, 500);
};

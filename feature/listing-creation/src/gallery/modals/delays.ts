/** A phone shows no overlay while another one is closing. */
const later = (milliseconds: number) => (open: () => unknown) => {
  setTimeout(open, milliseconds);
};

export const afterModal = later(500);
export const afterMenu = later(800);

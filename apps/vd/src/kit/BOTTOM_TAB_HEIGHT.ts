/** How much of the screen the tab bar covers. */
export const BOTTOM_TAB_HEIGHT = 84;

/** Of a bar with its title on one line, and of one that also holds a search. */
export enum NavBarHeight {
  Small = 88,
  Large = 155,
}

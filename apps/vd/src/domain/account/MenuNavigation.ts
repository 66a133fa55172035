export interface MenuNavigation {
  navigate(route: string, params?: object): void;
}

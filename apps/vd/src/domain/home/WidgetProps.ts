/** What the server says of a widget; any of it may be missing. */
export interface WidgetProps<Data extends object = object> {
  /** Its name in the layout, by which it can be put away. */
  layoutName?: string;
  id?: string;
  title?: string;
  cta?: string;
  ctaTitle?: string;
  data?: Partial<Data>;
}

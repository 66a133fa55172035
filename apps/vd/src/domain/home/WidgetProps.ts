/** What the server says of a widget; any of it may be missing. */
export interface WidgetProps<Data extends object = object> {
  /** Its place in the layout, by which it can be put away. */
  layoutId?: string;
  id?: string;
  title?: string;
  cta?: string;
  ctaTitle?: string;
  data?: Partial<Data>;
}

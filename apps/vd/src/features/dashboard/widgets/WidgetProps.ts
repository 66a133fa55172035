/** What the server says of a widget; any of it may be missing. */
export interface WidgetProps<Data extends object = object> {
  id?: string;
  title?: string;
  cta?: string;
  ctaTitle?: string;
  data?: Partial<Data>;
}

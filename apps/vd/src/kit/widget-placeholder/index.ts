export { WidgetPlaceholder, type WidgetPlaceholderProps } from './WidgetPlaceholder';

export { type Widget, WidgetFactory, type WidgetFactoryProps } from './WidgetFactory';

export { WidgetFactory, type WidgetFactoryProps } from './WidgetFactory';

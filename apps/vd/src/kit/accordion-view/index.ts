export { AccordionView, type AccordionViewProps } from './AccordionView';

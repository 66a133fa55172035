import { ScreenMessage } from './ScreenMessage';

/** Stands in the place of a feature that is still to come. */
export const NotBuiltScreen = () => (
  <ScreenMessage
    title="navigation.not_built.title"
    description="navigation.not_built.description"
  />
);

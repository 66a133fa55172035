import { GiveFeedback } from '.';

export const Prompt = () => <GiveFeedback />;

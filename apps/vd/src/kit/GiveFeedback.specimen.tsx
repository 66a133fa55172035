import { GiveFeedback } from '@vd/kit/GiveFeedback';

export const Prompt = () => <GiveFeedback />;

import { useAtomValue } from 'jotai';
import { autoFillWithAiV2EnabledAtom } from '../../core/parameterAtoms';
import { AiGeneration } from './ai/AiGeneration';
import { AutoFillV2 } from './auto-fill/AutoFillV2';

export const AiGenerationSection = () =>
  useAtomValue(autoFillWithAiV2EnabledAtom) ? <AutoFillV2 /> : <AiGeneration />;

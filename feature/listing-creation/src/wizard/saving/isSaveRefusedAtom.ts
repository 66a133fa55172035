import { flowAtom } from '../../base/flowAtom';

/** True once the listing could not be saved. From then on the agent may leave without saving. */
export const isSaveRefusedAtom = flowAtom(false);

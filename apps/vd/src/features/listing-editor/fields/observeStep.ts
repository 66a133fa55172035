import { observeAll } from '@vd/domain/observeAll';
import { type AnnotationsMap, observableRef } from 'mobx';
import type { DataScreen } from './DataScreen';

/** Ends the constructor of a step. What has to stay the very same object is not copied. */
export const observeStep = <Step extends DataScreen>(
  step: Step,
  exceptions?: AnnotationsMap<Step, never>,
) =>
  observeAll<DataScreen>(step, {
    fieldTags: observableRef,
    fields: observableRef,
    propertyAddresses: observableRef,
    prevFieldTags: observableRef,
    appStateStore: false,
    ...exceptions,
  });

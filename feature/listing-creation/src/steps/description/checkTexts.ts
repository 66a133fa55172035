import * as fields from '../../draft/description/descriptionFields';

/** Has the headline and the description of one side checked, as after AI has written them. */
export function checkTexts(isPrimary: boolean) {
  const checks = isPrimary
    ? [fields.validatePrimaryHeadlineAction, fields.validatePrimaryDescriptionAction]
    : [fields.validateSecondaryHeadlineAction, fields.validateSecondaryDescriptionAction];
  for (const check of checks) check.next();
}
